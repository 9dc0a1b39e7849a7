/*
 * Draws a day's share of right answers as a ring with the percentage inside and the label below,
 * or an empty ring with a short notice if nothing was answered.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {Ring} from '../../../components/Ring';
import {shades} from '../../../components/shades';
import {scaleSize} from '../../../utils/device/deviceUtils';

interface Props {
  color: string;
  /** Without answers there is no rate. */
  isDone: boolean;
  /** Percent. */
  value: number;
  label: string;
}

/** How many answers of a day were right. */
export function AccuracyRate({color, isDone, value, label}: Props) {
  const styles = useStyles();
  // The ring wants a fraction, so 80 becomes 0.8. Without answers the value is ignored in both
  // places, and the ring stays at 0.
  return (
    <View style={styles.rate}>
      <Ring label={label} size={scaleSize(70)} width={7} color={color} share={isDone ? value / 100 : 0}>
        <Text style={isDone ? styles.value : styles.none}>{isDone ? `${value}%` : '未做题\n我的正确率'}</Text>
      </Ring>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

/**
 * The notice has two lines inside a ring of 70, hence its much smaller type.
 */
const useStyles = createStyles({
  rate: {alignItems: 'center', gap: 8},
  value: {fontSize: 16, fontWeight: '500', color: shades.text},
  none: {fontSize: 10, lineHeight: 14, textAlign: 'center', color: shades.quietText},
  label: {fontSize: 13, lineHeight: 18, color: shades.softText},
});
