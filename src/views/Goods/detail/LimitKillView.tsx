/*
 * Draws the bar of a limited discount with its price and a countdown. The phase comes from the
 * caller and picks both the moment counted to and the wording, while `useClock` supplies the
 * current time.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {useClock} from '../../../hooks/useClock';
import type {DiscountActivity} from '../../../services/goodsRecords';
import {toNormal} from '../../../utils/dates/duration';
import {isIOS} from '../../../utils/device/deviceUtils';
import {price} from '../../../utils/money/money';
import {phaseEnd, type Phase} from './discount';

/** A discount for a limited time: its price, and the time until it begins or ends. */
export function LimitKillView({limitInfo, phase}: {limitInfo: DiscountActivity; phase: Phase}) {
  const styles = useStyles();
  // The start for `coming`, the end for every other phase. The wording below says 结束 only for
  // `running`, so the two agree for `coming` and `running`.
  const end = phaseEnd(limitInfo, phase);
  // Whole seconds, held at 0 once the moment has passed.
  const left = Math.max(0, Math.floor((end - useClock(end)) / 1000));
  // Hours, minutes and seconds, each rounded down: 93,784 seconds give 26, 3 and 4. Hours aren't
  // wrapped at 24, as there is no field for days.
  const parts = [left / 3600, (left / 60) % 60, left % 60].map((part) => toNormal(Math.floor(part)));
  // Cut, not rounded: 199.90 shows as 199.
  const amount = Number(price(limitInfo.discountPrice)).toFixed(2).split('.')[0];
  return (
    <View style={styles.bar}>
      <Text style={styles.sign}>{isIOS() ? 'ⓚ' : '¥'}</Text>
      <Text style={styles.price}>{amount}</Text>
      <Text style={styles.tag}>限时折扣</Text>
      <Text style={styles.until}>{`距离活动${phase === 'running' ? '结束' : '开始'}还剩：`}</Text>
      <View role="timer" style={styles.time}>
        {parts.map((part, index) => (
          <Text key={index} style={styles.colon}>
            {index > 0 && ' : '}
            <Text style={styles.part}>{part}</Text>
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * Tabular figures are equally wide, so the time doesn't shift sideways as it counts.
 */
const useStyles = createStyles({
  bar: {flexDirection: 'row', alignItems: 'center', height: 50, paddingHorizontal: 12, backgroundColor: '#D9381F'},
  sign: {fontSize: 14, color: 'white'},
  price: {marginLeft: 2, fontSize: 24, fontWeight: '600', color: 'white'},
  tag: {marginLeft: 6, paddingHorizontal: 6, borderRadius: 9, fontSize: 11, lineHeight: 18, overflow: 'hidden', color: '#B32410', backgroundColor: 'white'},
  until: {flex: 1, marginRight: 4, fontSize: 11, textAlign: 'right', color: 'white'},
  time: {flexDirection: 'row'},
  colon: {fontSize: 13, fontWeight: '600', color: 'white', fontVariant: ['tabular-nums']},
  part: {fontSize: 15},
});
