/*
 * Draws the picture of the rank over a halo that keeps turning; the halo shows from the start, the
 * rank once winRatio is known. The ratio 0 is a known one and gets its picture too.
 */
import {Image, StyleSheet, View} from 'react-native';
import Animated, {type CSSAnimationKeyframes} from 'react-native-reanimated';

import {useDarkMode} from '../../../hooks/useDarkMode';
import ImageRes from '../../../image/ImageRes';
import {isPad} from '../../../utils/device/deviceUtils';
import {bandPercentage, getImageRes} from './bands';

/** The student's rank in front of a halo that turns. */
export function Rank({winRatio}: {winRatio?: number}) {
  const isDark = useDarkMode();
  return (
    <View style={styles.box}>
      <Animated.View style={[styles.halo, {opacity: isDark ? 0.2 : 0.5}, turning]}>
        <Image source={ImageRes[isPad ? 'pad_aperture' : 'aperture']} style={styles.rays} />
      </Animated.View>
      {winRatio !== undefined && <Image source={getImageRes(bandPercentage(winRatio))} style={styles.rank} />}
    </View>
  );
}

/**
 * A full turn ends as it began, so the endless repetition shows no jump; linear timing keeps it at
 * 12 degrees a second.
 */
const turn: CSSAnimationKeyframes = {to: {transform: [{rotate: '360deg'}]}};
const turning = {
  animationName: turn,
  animationDuration: '30s',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;

/**
 * On a tablet the box grows from 200 by 190 to 300 by 285. The halo is wider than the box, but its
 * absolute position keeps it from stretching the layout.
 */
const size = isPad ? 1.5 : 1;
const styles = StyleSheet.create({
  box: {alignItems: 'center', justifyContent: 'center', width: 200 * size, height: 190 * size},
  halo: {position: 'absolute'},
  rays: {width: 270 * size, height: 270 * size},
  rank: {width: 200 * size, height: 180 * size},
});
