import {useDeferredValue, useEffect, type ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle} from 'react-native';
import {GestureDetector, usePanGesture} from 'react-native-gesture-handler';
import Animated, {Easing, useAnimatedStyle, useSharedValue, withTiming, type SharedValue} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {holdSwipes, seen, swallowClick} from './browser';
import {turnOf} from './turn';

interface PagerProps {
  count: number;
  /** The page that shows. A change of one slides there, a longer way is a jump. */
  index: number;
  onChange: (index: number) => void;
  renderPage: (index: number) => ReactNode;
  /** Refuses swipes, all of them or those that lead forward. */
  lock?: 'all' | 'forward';
  /** Something inside a page is dragged: the finger's way means nothing to the pager. */
  isStill?: boolean;
  /** A swipe wanted this page, which is locked or lies beyond the ends. */
  onRefused?: (index: number) => void;
  /** So many pages stand ready on either side. */
  reach?: number;
  style?: StyleProp<ViewStyle>;
}

const SLIDE = {duration: 260, easing: Easing.out(Easing.cubic)};
/** A shorter swipe is a flick, in milliseconds. */
const FLICK = 300;
/** What a page gives way where a swipe leads nowhere. */
const SLACK = 0.25;
/** Beyond the ends a short, level pull is enough to ask for more. */
const PULL = 20;
const LEVEL = 10;

/** Pages side by side that turn by a swipe, a flick or a mouse. Only those near the shown one are mounted. */
export function Pager({count, index, onChange, renderPage, lock, isStill = false, onRefused, reach = 1, style}: PagerProps) {
  const window = useWindowDimensions();
  const width = useSharedValue(window.width);
  // Both count in pages: what shows, and what it comes to rest on.
  const position = useSharedValue(index);
  const rest = useSharedValue(index);
  const start = useSharedValue({position: 0, x: 0, time: 0});

  useEffect(() => {
    const way = Math.abs(index - rest.get());
    if (way === 0) return;
    rest.set(index);
    position.set(way === 1 ? withTiming(index, SLIDE) : index);
  }, [index, position, rest]);

  const allowed = (page: number): number => {
    'worklet';
    const low = lock === 'all' ? rest.get() : Math.max(0, rest.get() - 1);
    const high = lock ? rest.get() : Math.min(count - 1, rest.get() + 1);
    return Math.min(Math.max(page, low), high);
  };
  const refuse = (page: number) => onRefused?.(page);

  const pan = usePanGesture({
    enabled: !isStill,
    activeOffsetX: [-10, 10],
    failOffsetY: [-12, 12],
    onBegin: ({absoluteX}) => {
      start.set({position: position.get(), x: absoluteX, time: Date.now()});
    },
    onActivate: () => {
      start.set({...start.get(), position: position.get()});
    },
    onUpdate: ({translationX}) => {
      const wanted = start.get().position - translationX / width.get();
      const possible = allowed(wanted);
      position.set(possible + (wanted - possible) * SLACK);
    },
    onDeactivate: ({absoluteX, translationY, velocityX, canceled}) => {
      scheduleOnRN(swallowClick);
      const way = absoluteX - start.get().x;
      const time = Date.now() - start.get().time;
      // A flick is over in too few events to have a speed at its end.
      const speed = time < FLICK ? way / time : velocityX / 1000;
      const turn = canceled ? 0 : turnOf(-way / width.get(), -speed / width.get());
      const neighbour = rest.get() - Math.sign(way);
      const isPull = !canceled && Math.abs(way) > PULL && Math.abs(translationY) <= LEVEL;
      const isEnd = neighbour < 0 || neighbour >= count;
      const wanted = isEnd ? (isPull ? neighbour : rest.get()) : rest.get() + turn;
      const next = allowed(wanted);
      if (next !== wanted) scheduleOnRN(refuse, wanted);
      if (next !== rest.get()) scheduleOnRN(onChange, next);
      rest.set(next);
      position.set(withTiming(next, SLIDE));
    },
  });

  // The neighbours of a page are built when there is time, not while it opens or slides in.
  const centre = useDeferredValue(index, NaN);
  const near = Array.from({length: 2 * reach + 1}, (_, place) => centre - reach + place);
  const pages = (near.includes(index) ? near : [...near, index]).filter((page) => page >= 0 && page < count);

  return (
    <GestureDetector gesture={pan}>
      <View
        ref={holdSwipes}
        style={[styles.pager, style]}
        onLayout={({nativeEvent: {layout}}) => layout.width && width.set(layout.width)}
      >
        {pages.map((page) => (
          <Page key={page} page={page} position={position} width={width} isShown={page === index}>
            {renderPage(page)}
          </Page>
        ))}
      </View>
    </GestureDetector>
  );
}

interface PageProps {
  page: number;
  position: SharedValue<number>;
  width: SharedValue<number>;
  isShown: boolean;
  children: ReactNode;
}

function Page({page, position, width, isShown, children}: PageProps) {
  const place = useAnimatedStyle(() => {
    const away = page - position.get();
    return {transform: [{translateX: away * width.get()}], ...seen(Math.abs(away) < 1)};
  });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, place]} aria-hidden={!isShown}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({pager: {flex: 1, overflow: 'hidden'}});
