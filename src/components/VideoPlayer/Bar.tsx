import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import {StyleSheet, type ViewStyle} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

const SHADE = '#000000B3';
const CLEAR = '#00000000';

/** A row of controls along an edge of the picture, on a shade that darkens towards the edge. */
export function Bar({edge, style, children}: {edge: 'top' | 'bottom'; style: ViewStyle; children: ReactNode}) {
  return (
    <Animated.View entering={FadeIn.duration(150)} style={[styles.bar, {[edge]: 0}, style]}>
      <LinearGradient colors={edge === 'top' ? [SHADE, CLEAR] : [CLEAR, SHADE]} style={StyleSheet.absoluteFill} />
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {position: 'absolute', right: 0, left: 0, flexDirection: 'row', alignItems: 'center'},
});
