/*
 * Draws a thin bar filled to a given percentage and tells screen readers the same number.
 */
import {View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';

/** How much of a course has been learned, in percent. */
export function ProgressBar({percent}: {percent: number}) {
  const styles = useStyles();
  // Text such as "45" counts as 45, what is no number as 0, -5 as 0 and 130 as 100, so the width
  // and the spoken value stay within the track.
  const filled = Math.min(Math.max(Number(percent) || 0, 0), 100);
  return (
    <View role="progressbar" aria-label="学习进度" aria-valuenow={filled} aria-valuemin={0} aria-valuemax={100} style={styles.track}>
      <View style={[styles.fill, {width: `${filled}%`}]} />
    </View>
  );
}

const useStyles = createStyles({
  track: {width: 110, height: 4, overflow: 'hidden', borderRadius: 2, backgroundColor: shades.line},
  fill: {height: '100%', backgroundColor: shades.accent},
});
