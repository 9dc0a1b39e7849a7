/*
 * Draws a gold pill button with its label over a gradient; what a press does is left to the
 * caller.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text} from 'react-native';

import Touchable from '../../../components/Touchable';

/** Begins a new attempt. */
export function DoAnswerBtn({onPress}: {onPress: () => void}) {
  return (
    <Touchable style={styles.button} onPress={onPress}>
      <LinearGradient colors={['#FFE9B0', '#FFC65C']} style={StyleSheet.absoluteFill} />
      <Text style={styles.label}>开始答题</Text>
    </Touchable>
  );
}

/**
 * The radius is half the height, and the clipping cuts the absolutely placed gradient to the round
 * ends.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    alignSelf: 'center',
    width: 220,
    height: 46,
    borderRadius: 23,
  },
  label: {fontSize: 16, fontWeight: '600', color: '#7A4A08'},
});
