/*
 * Draws the top of a study page: an optional way back, the title, and a button that does the same
 * as the title. A page that scrolls shares one `offset` with two layers that work against each
 * other: `Ground` fades in behind the header while `Sky` fades out above the page. Both read the
 * shared value in animated styles, so scrolling moves them without rendering the header again.
 */
import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import Animated, {useAnimatedStyle, type SharedValue} from 'react-native-reanimated';

import {createStyles, shade} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useDarkMode} from '../../../hooks/useDarkMode';
import {marginTop} from '../../../utils/device/statusBarRoom';
import type {StudyTour} from './StudyTour';
import {useWayOut} from './useWayOut';

interface Props {
  title: string;
  /** Stands beside the title. */
  mark?: ReactNode;
  /** Stands before the button. */
  chip?: ReactNode;
  /** Both the title and the button lead to the drawer. */
  onPress: () => void;
  /**
   * Gets hold of two views, the title as 2 and the button as 3. Both are marked
   * `collapsable={false}`, because Android may otherwise flatten a plain wrapper away and leave
   * the ref without a native view.
   */
  tour?: StudyTour;
  /** The partner's colours. */
  isBlue?: boolean;
  /** How far the page is scrolled: the header becomes a white one. */
  offset?: SharedValue<number>;
  /** A second row. */
  children?: ReactNode;
}

/** What is being studied, and the way to something else. */
export function StudyHeader({title, mark, chip, onPress, tour, isBlue = false, offset, children}: Props) {
  const styles = useStyles();
  // Also decides whether the back button is there: without a way out the row begins with the
  // title.
  const goBack = useWayOut();
  // `Ground` comes first among the children, so it lies behind the row. In the style arrays the
  // blue variants follow the base styles, since the later colour wins.
  return (
    <View style={[styles.header, isBlue && styles.blue]}>
      {offset && <Ground offset={offset} />}
      <View style={styles.row}>
        {goBack && (
          <Touchable aria-label="返回" style={styles.back} onPress={goBack}>
            <Icon type="Entypo" name="chevron-left" style={[styles.arrow, isBlue && styles.white]} />
          </Touchable>
        )}
        <Touchable aria-label={title || '选择要学习的内容'} style={styles.names} onPress={onPress}>
          <View ref={tour?.at(2)} collapsable={false} style={styles.name}>
            <Text numberOfLines={1} style={[styles.title, isBlue && styles.white]}>
              {title}
            </Text>
            {mark}
          </View>
        </Touchable>
        {chip}
        <View ref={tour?.at(3)} collapsable={false}>
          <Touchable style={[styles.button, isBlue && styles.clear]} onPress={onPress}>
            <Icon type="MaterialCommunityIcons" name="swap-horizontal-circle" style={styles.icon} />
            <Text style={styles.word}>切换</Text>
          </Touchable>
        </View>
      </View>
      {children}
    </View>
  );
}

function Ground({offset}: {offset: SharedValue<number>}) {
  const styles = useStyles();
  // Full after 100 points of scrolling: 50 gives 0.5 and 250 stays at 1. The lower bound catches a
  // page pulled down past its top, where -30 gives 0.
  const look = useAnimatedStyle(() => ({opacity: Math.min(1, Math.max(0, offset.get() / 100))}));
  return <Animated.View style={[StyleSheet.absoluteFill, styles.ground, look]} />;
}

/** The light above the page; it goes as the page is scrolled. */
export function Sky({offset}: {offset: SharedValue<number>}) {
  const isDark = useDarkMode();
  // The counterpart of `Ground`: at 30 points this is 0.7 and the ground 0.3.
  const look = useAnimatedStyle(() => ({opacity: Math.min(1, Math.max(0, 1 - offset.get() / 100))}));
  // Has to stay below the hooks, which must run in the same order when the mode changes.
  if (isDark) return null;
  return (
    <Animated.View style={[sky, look]}>
      <LinearGradient colors={['#CFE0FF', '#E6EFFF', '#F6F9FE']} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

/**
 * Lies over 340 points of the page, so it must let touches through to what is there.
 */
const sky = {position: 'absolute', top: 0, right: 0, left: 0, height: 340, pointerEvents: 'none'} as const;
/**
 * `names` takes the free width and `title` may shrink, so a long title is cut before it pushes out
 * the mark or the button.
 */
const useStyles = createStyles({
  header: {paddingTop: marginTop},
  blue: {backgroundColor: shade('#285DDD', '#2B4579')},
  ground: {backgroundColor: shade('#FFFFFF', 'transparent')},
  row: {flexDirection: 'row', alignItems: 'center', gap: 10, height: 60, paddingHorizontal: 16},
  back: {justifyContent: 'center', height: 44, marginLeft: -8},
  arrow: {fontSize: 26, color: shades.text},
  names: {flex: 1, alignItems: 'flex-start', justifyContent: 'center', height: 44},
  name: {flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%'},
  title: {flexShrink: 1, fontSize: 18, lineHeight: 26, fontWeight: '600', color: shades.strongText},
  white: {color: 'white'},
  button: {flexDirection: 'row', alignItems: 'center', gap: 3, height: 30, paddingLeft: 6, paddingRight: 10, borderRadius: 15, backgroundColor: shades.accent},
  clear: {backgroundColor: '#FFFFFF2E'},
  icon: {fontSize: 18, color: 'white'},
  word: {fontSize: 12, fontWeight: '500', color: 'white'},
});
