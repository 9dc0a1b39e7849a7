import {useState} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import Touchable from '../../../components/Touchable';
import {useApp} from '../../../hooks/useApp';
import {useClock} from '../../../hooks/useClock';
import {useUnlessRefused} from '../../../hooks/useFailure';
import {useRequest} from '../../../hooks/useRequest';
import ImageRes from '../../../image/ImageRes';
import {goWebview} from '../../../navigation';
import {userOrderApi, type OrderToPay} from '../../../services/homeApi';
import {inMilliseconds} from '../../../utils/dates/serverTime';
import {appConfig} from '../../../utils/request/appConfig';
import {useHomeFocus} from '../useHomeFocus';

export enum OrderStatus {
  waitpay = 1,
  payed,
  refunded,
  canceled,
  closed,
  deleted,
  Refunding,
}

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** The first order that waits for its payment and can still get it. */
export const orderToPay = (orders: readonly OrderToPay[], now = Date.now()): OrderToPay | undefined =>
  orders.find(({status, deadTime}) => status === OrderStatus.waitpay && inMilliseconds(deadTime) > now);

/** "25小时10分钟": days count as hours, so that nobody thinks he has less. Nothing once the time is over. */
export function computedTime(deadTime: string, now = Date.now()): string | undefined {
  const left = inMilliseconds(deadTime) - now;
  return left > 0 ? `${Math.floor(left / HOUR)}小时${Math.floor((left % HOUR) / MINUTE)}分钟` : undefined;
}

/** Reminds a student of an order that waits for its payment. */
export function OrderPayTip() {
  const uid = useApp((app) => app.user.uid);
  return uid ? <Tip key={uid} /> : null;
}

function Tip() {
  const styles = useStyles();
  // Who closes the tip or follows it knows of the order: until the next start it stays away, and the school is not asked any more.
  const [isClosed, setClosed] = useState(false);
  const read = useRequest(
    () => userOrderApi.getUserOrders({orderStatus: OrderStatus.waitpay, page: 1, pageSize: 100}),
    [],
    {quiet: true, enabled: !isClosed},
  );
  useHomeFocus(read.reload);
  const known = useUnlessRefused(read);
  const orders = (!isClosed && known?.list) || [];
  const now = useClock(Math.max(0, ...orders.map(({deadTime}) => inMilliseconds(deadTime) || 0)));
  const order = orderToPay(orders, now);
  const time = order && computedTime(order.deadTime, now);
  if (!time) return null;

  const pay = () => {
    void goWebview({url: `${appConfig.BASE_URL}/i/order/list`});
    setClosed(true);
  };
  return (
    <View style={styles.bar}>
      <Text numberOfLines={1} style={styles.text}>
        您的订单将在<Text style={styles.time}>{` ${time} `}</Text>后失效
        <Text role="link" style={styles.text} onPress={pay}>
          ，立即支付
        </Text>
      </Text>
      <Touchable aria-label="关闭" style={styles.close} onPress={() => setClosed(true)}>
        <Image source={ImageRes.close_circle} style={styles.icon} />
      </Touchable>
    </View>
  );
}

const useStyles = createStyles({
  bar: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 40, paddingLeft: 12, paddingRight: 44, backgroundImage: 'linear-gradient(90deg, #D9E1FF, #EAEFFF)'},
  text: {fontSize: 13, fontWeight: '500', color: '#262B3C'},
  time: {color: '#C4321F'},
  close: {position: 'absolute', right: 0, alignItems: 'center', justifyContent: 'center', width: 44, height: 40},
  icon: {width: 18, height: 18},
});
