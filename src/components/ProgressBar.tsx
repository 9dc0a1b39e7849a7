/*
 * Draws a filled bar inside a clipped track and reports the same clamped percentage to screen
 * readers. The styles of `start` come last in both style lists, so they override the rounded
 * corners of track and fill alike.
 */
import {View, type DimensionValue} from 'react-native';

import {shade, useShade} from './createStyles';
import {shades} from './shades';

interface Props {
  /** How much of the track is filled, from 0 to 100. */
  percent: number;
  height?: number;
  width?: DimensionValue;
  backgroundColor?: string;
  /** Counts only together with `backgroundColor`. */
  color?: string;
  borderRadius?: number;
  /** The bar begins with square corners. */
  notAllRadius?: boolean;
}

const FILL = shades.accent;

export function ProgressBar({percent: given, height = 4, width = '100%', backgroundColor, color = FILL, borderRadius = 6, notAllRadius = false}: Props) {
  // Anything that is not a number counts as 0, and the rest is held within the track: 130 becomes
  // 100, -5 becomes 0.
  const percent = Math.min(Math.max(Number(given) || 0, 0), 100);
  const track = useShade(shade('#EBF1FF', '#5A5A5A'));
  const start = notAllRadius && {borderTopLeftRadius: 0, borderBottomLeftRadius: 0};
  const fill = {height, width: `${percent}%`, borderRadius: 6, backgroundColor: backgroundColor ? color : FILL} as const;
  return (
    <View
      role="progressbar"
      aria-label="进度"
      aria-valuenow={percent}
      style={[{overflow: 'hidden', height, width, borderRadius, backgroundColor: backgroundColor ?? track}, start]}
    >
      <View style={[fill, start]} />
    </View>
  );
}
