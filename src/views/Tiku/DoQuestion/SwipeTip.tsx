/*
 * Fades a swipe hint in and out once per mount. A single shared value, `progress`, drives both
 * opacity and position, so whoever sets it last decides what is seen. The view stays mounted
 * afterwards, invisible and letting touches through.
 */
import {useEffect} from 'react';
import {StyleSheet, Text} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withDelay, withSequence, withTiming} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import Icon from '../../../components/Icon';
import {useStore} from '../../../utils/Store';
import {useSession} from './engine/useSession';

const MOVE = {duration: 500};

/** Tells at each opening how to go on, for a moment. */
export function SwipeTip() {
  const {bottom} = useSafeAreaInsets();
  const progress = useSharedValue(0);
  useEffect(() => {
    // Waits until 500 ms, is fully visible at 1000, holds until 2500 and is gone at 3000.
    progress.set(withSequence(withDelay(500, withTiming(1, MOVE)), withDelay(1500, withTiming(0, MOVE))));
  }, [progress]);
  // What the app says after an answer stands in the same place.
  const isAnswered = useStore(useSession(), ({questions, curIndex}) => Boolean(questions[curIndex]?.isAnalysisMode));
  // Must stay below the effect above: on a question already in analysis both run at mount, and
  // this later assignment cancels the sequence.
  useEffect(() => {
    if (isAnswered) progress.set(withTiming(0));
  }, [isAnswered, progress]);
  // At 0 the tip is clear and 10 points low, at 0.5 half visible and 5 low, at 1 in place.
  const look = useAnimatedStyle(() => ({opacity: progress.get(), transform: [{translateY: 10 - 10 * progress.get()}]}));

  return (
    <Animated.View style={[styles.tip, {bottom: 90 + bottom}, look]}>
      <Icon type="Ionicons" name="arrow-back" style={styles.icon} />
      <Text style={styles.text}>向左滑动切换下一题哦..</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  tip: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: '#000000B3',
    pointerEvents: 'none',
  },
  icon: {fontSize: 16, color: '#FFFFFF'},
  text: {fontSize: 13, color: '#FFFFFF'},
});
