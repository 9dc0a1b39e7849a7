/*
 * A button that floats above the bottom edge while another day than today shows, and springs down
 * out of sight when today does. It stays mounted in both places, so the movement can be animated;
 * hidden, it is also taken from touch and from screen readers.
 */
import {useEffect} from 'react';
import {Text} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';

import {createStyles, shade} from '../createStyles';
import Icon from '../Icon';
import {shades} from '../shades';
import Touchable from '../Touchable';

interface Props {
  /** The day that shows. */
  day: string;
  today: string;
  onPress: () => void;
}

/** How far it dives when there is no way to go. */
const DEPTH = 100;

/** Leads back from another week to today's. */
export function TodayButton({day, today, onPress}: Props) {
  const styles = useStyles();
  // Days are compared, not weeks: another day of today's own week brings the button up too.
  const isThere = day === today;
  // Starts at its resting place, so nothing moves on the first drawing. With bottom 65 and height
  // 28 its top edge is 93 up, so a dive of 100 clears the edge by 7.
  const depth = useSharedValue(isThere ? DEPTH : 0);
  useEffect(() => depth.set(withSpring(isThere ? DEPTH : 0)), [depth, isThere]);
  const place = useAnimatedStyle(() => ({transform: [{translateY: depth.get()}]}));
  return (
    <Animated.View style={[styles.place, place]} aria-hidden={isThere} pointerEvents={isThere ? 'none' : 'box-none'}>
      <Touchable style={styles.button} onPress={onPress}>
        {day > today && <Icon type="Ionicons" name="chevron-back" style={styles.text} />}
        <Text style={styles.text}>回到今天</Text>
        {day < today && <Icon type="Ionicons" name="chevron-forward" style={styles.text} />}
      </Touchable>
    </Animated.View>
  );
}

const useStyles = createStyles({
  place: {position: 'absolute', right: 0, bottom: 65, left: 0, zIndex: 1, alignItems: 'center'},
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: shades.surface,
    boxShadow: shade('0 2px 10px #1B3A7A33', 'none'),
  },
  text: {fontSize: 13, color: shades.accentText},
});
