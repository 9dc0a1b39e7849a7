/*
 * Draws two circles of the same size over each other: the whole track, and on it an arc made from
 * a single dash as long as the share. The drawing is positioned absolutely, so the children are
 * centred in the box as if it were not there.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Circle, Svg} from 'react-native-svg';

import {createStyles, shade, useShade} from './createStyles';
import {shades} from './shades';

interface Props {
  /** From 0 to 1. */
  share: number;
  size?: number;
  width?: number;
  color?: string;
  /** What the ring goes round. */
  trackColor?: string;
  label?: string;
  /** Stands in the middle. */
  children?: ReactNode;
}

/** A share as a ring that fills clockwise from the top. */
export function Ring({share, size = 80, width = 8, color = shades.accent, trackColor, label = '进度', children}: Props) {
  const styles = useStyles();
  const track = useShade(shade('#E8EEFA', '#4A4A4A'));
  // What is not a number counts as 0, and 1.4 as a full ring.
  const filled = Math.min(Math.max(Number(share) || 0, 0), 1);
  const middle = size / 2;
  // A stroke lies half on each side of its radius: with 80 and 8 the radius is 36 and the outer
  // edge just reaches 40.
  const radius = (size - width) / 2;
  const circle = {cx: middle, cy: middle, r: radius, strokeWidth: width, fill: 'none'};
  // At a radius of 36 about 226, so a share of 0.25 gives a dash of about 56.5. The gap is a full
  // round long, which keeps a second dash from showing.
  const length = 2 * Math.PI * radius;
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(filled * 100)}
      style={[styles.box, {width: size, height: size}]}
    >
      <View style={styles.ring}>
        <Svg width={size} height={size}>
          <Circle {...circle} stroke={trackColor ?? track} />
          {filled > 0 && (
            <Circle
              {...circle}
              stroke={color}
              strokeLinecap="round"
              strokeDasharray={`${filled * length} ${length}`}
              transform={`rotate(-90 ${middle} ${middle})`}
            />
          )}
        </Svg>
      </View>
      {children}
    </View>
  );
}

const useStyles = createStyles({
  box: {alignItems: 'center', justifyContent: 'center'},
  ring: {position: 'absolute'},
});
