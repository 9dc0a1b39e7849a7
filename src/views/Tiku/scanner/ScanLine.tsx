/*
 * Moves a line down over the scanner's picture for as long as `isMoving` is true.
 */
import {useEffect} from 'react';
import {Image, StyleSheet} from 'react-native';
import Animated, {cancelAnimation, Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming} from 'react-native-reanimated';

import {screenH} from '../../../utils/device/deviceUtils';

/**
 * Three quarters of the screen's height above its own place: -600 on a screen 800 high.
 */
const ABOVE = -(screenH * 3) / 4;

/** Sweeps down over the picture again and again. */
export function ScanLine({isMoving}: {isMoving: boolean}) {
  const offset = useSharedValue(ABOVE);
  useEffect(() => {
    if (isMoving) offset.set(withRepeat(withTiming(1, {duration: 3000, easing: Easing.linear}), -1));
    // Cancelling leaves the offset as it is, so the line stops where it stands.
    return () => cancelAnimation(offset);
  }, [isMoving, offset]);
  const moved = useAnimatedStyle(() => ({transform: [{translateY: offset.get()}]}));
  return (
    <Animated.View style={moved}>
      <Image source={require('../image/icon_scan_bg.png') as number} style={styles.line} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({line: {width: 345, height: 30}});
