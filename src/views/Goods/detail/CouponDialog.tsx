/*
 * Shows a product's coupons in a bottom panel and lets the student take them. The page opens and
 * closes it through the ref's handle, while the list itself comes from the page and is read anew
 * through `reload`. A press on a card goes through `useOnePress` to `receive`, which either asks
 * the server or, for someone signed out, closes the panel and leaves the sign-in to `afterHide`. A
 * coupon counts as taken if the list says so or if it was taken here.
 */
import {useImperativeHandle, useRef, useState, type Ref} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useApp} from '../../../hooks/useApp';
import {useOnePress} from '../../../hooks/useOnePress';
import ImageRes from '../../../image/ImageRes';
import {goLogin} from '../../../navigation/signInGate';
import {goodsApi} from '../../../services/goodsApi';
import type {GoodsCoupon} from '../../../services/goodsRecords';
import {TimeUtil} from '../../../utils/dates/TimeUtil';
import {BottomPanel} from './BottomPanel';
import {couponValue} from './coupons';

export interface CouponDialogHandle {
  showOrDismiss: (visible: boolean) => void;
}
interface Props {
  couponList: readonly GoodsCoupon[];
  /** Reads them anew. */
  reload: () => unknown;
  ref: Ref<CouponDialogHandle>;
}

/** A product's coupons. A signed-in student takes each once. */
export function CouponDialog({couponList, reload, ref}: Props) {
  const styles = useStyles();
  const isLogin = useApp((app) => app.login);
  const [isVisible, showOrDismiss] = useState(false);
  // Ids taken since this dialog was mounted. They mark a card at once, without waiting for the
  // page to bring a list with the new `receiverStatus`.
  const [taken, setTaken] = useState<number[]>([]);
  // A ref, since it only carries a wish from `receive` to `afterHide` and nothing drawn depends on
  // it.
  const wantsSignIn = useRef(false);
  // The empty dependency list is enough because a state setter stays the same function for the
  // component's whole life.
  useImperativeHandle(ref, () => ({showOrDismiss}), []);

  async function receive(id: number) {
    // Signed out, nothing is sent to the server. The wish is noted before the panel closes, so
    // that `afterHide` finds it.
    if (!isLogin) {
      wantsSignIn.current = true;
      return showOrDismiss(false);
    }
    try {
      await goodsApi.receiveGoodsCouponActivity({id});
      // Reached only when the request succeeded. The updater form keeps ids added by other cards
      // whose requests ended in the meantime.
      setTaken((all) => [...all, id]);
    } catch (failure) {
      // The school may have given it, and only its answer got lost.
      void reload();
      // Thrown on so that the caller, `useOnePress`, still learns of the failure; the reload above
      // runs on its own and isn't waited for.
      throw failure;
    }
  }
  const afterHide = () => {
    if (wantsSignIn.current) void goLogin();
    // Cleared after every hiding; otherwise a later plain close would lead to the sign-in again.
    wantsSignIn.current = false;
  };

  return (
    <BottomPanel visible={isVisible} title="优惠" onClose={() => showOrDismiss(false)} onHidden={afterHide}>
      <Text style={styles.note}>可领取优惠券</Text>
      {couponList.map((coupon) => (
        <CouponCard
          key={coupon.id}
          coupon={coupon}
          isTaken={coupon.receiverStatus === 1 || taken.includes(coupon.id)}
          onTake={() => receive(coupon.id)}
        />
      ))}
    </BottomPanel>
  );
}

/**
 * One coupon. `useOnePress` is called per card, so a request under way disables this card's button
 * and leaves the others usable.
 */
function CouponCard({coupon, isTaken, onTake}: {coupon: GoodsCoupon; isTaken: boolean; onTake: () => Promise<void>}) {
  const styles = useStyles();
  const {isBusy, press} = useOnePress(onTake);
  // The large text and the small one below it. Type 3 with a value of 85 gives 8.5折 over 立享; type
  // 1 gives the amount over the sum that must be spent.
  const [value, condition] = couponValue(coupon);
  const date = (time: string) => TimeUtil.formatTime(time, 'YYYY.MM.DD');
  return (
    <View style={styles.card}>
      <View style={[styles.value, isTaken && styles.takenValue]}>
        <Text style={styles.amount}>{value}</Text>
        <Text style={styles.condition}>{condition}</Text>
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={1} style={[styles.name, isTaken && styles.besideStamp]}>
          {coupon.name}
        </Text>
        <Text numberOfLines={2} style={[styles.text, isTaken && styles.besideStamp]}>
          {coupon.description}
        </Text>
        <View style={styles.foot}>
          <Text style={styles.text}>
            {isTaken ? '领取后2天内有效' : `${date(coupon.availableStartTime)}-${date(coupon.availableEndTime)}`}
          </Text>
          <Touchable disabled={isTaken || isBusy} style={[styles.take, isTaken && styles.taken]} onPress={press}>
            <Text style={[styles.takeText, isTaken && styles.takenText]}>{isTaken ? '可用商品' : '点击领取'}</Text>
          </Touchable>
        </View>
      </View>
      {isTaken && <Image source={ImageRes.received} aria-label="已领取" style={styles.stamp} />}
    </View>
  );
}

/**
 * `besideStamp` keeps the name and description clear of the stamp, which lies absolutely over the
 * card's top right corner: 50 wide and 4 from the edge reaches 54 in, and the margin of 40 plus
 * the padding of 12 leaves 52.
 */
const useStyles = createStyles({
  note: {fontSize: 13, color: shades.quietText},
  card: {flexDirection: 'row', minHeight: 110, overflow: 'hidden', borderRadius: 12, backgroundColor: shade('#FFF4F1', '#3D3533')},
  value: {alignItems: 'center', justifyContent: 'center', width: 104, backgroundColor: '#D9381F'},
  takenValue: {backgroundColor: shade('#7A818D', '#5A5A5A')},
  amount: {fontSize: 24, fontWeight: '600', color: 'white'},
  condition: {marginTop: 2, fontSize: 11, color: 'white'},
  facts: {flex: 1, gap: 4, padding: 12},
  name: {fontSize: 15, lineHeight: 21, fontWeight: '600', color: shades.text},
  text: {fontSize: 11, lineHeight: 16, color: shades.softText},
  foot: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 'auto'},
  take: {paddingHorizontal: 10, borderRadius: 13, backgroundColor: '#D9381F'},
  taken: {backgroundColor: shades.line},
  takeText: {fontSize: 12, lineHeight: 26, color: 'white'},
  takenText: {color: shades.softText},
  besideStamp: {marginRight: 40},
  stamp: {position: 'absolute', top: 4, right: 4, width: 50, height: 50},
});
