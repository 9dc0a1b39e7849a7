/*
 * Wraps a scroller and opens a strip above it while it is pulled down from its top. DOM listeners,
 * attached once, follow the gesture in the local variables `start` and `way`; the state `pull`
 * only carries the distance into the drawing. Letting go passes the distance to `onEnd`, which
 * decides about the refresh and closes the strip, unless `refreshing` holds it open.
 */
import {useEffect, useEffectEvent, useRef, useState, type ComponentRef, type ReactNode} from 'react';
import {ActivityIndicator, Text, View, type RefreshControlProps} from 'react-native';

import {createStyles} from './createStyles';
import {swallowClick} from './Pager/browser';
import {shades} from './shades';

/**
 * Compared with the halved distance, so the finger has to travel more than 100 pixels.
 */
const FAR_ENOUGH = 50;
const REST = 44;

/** Browsers can't be pulled: a finger or a mouse that draws the top of the scroller down does it here. */
export function RefreshControl({refreshing, onRefresh, title, style, children}: RefreshControlProps & {children?: ReactNode}) {
  const styles = useStyles();
  const place = useRef<ComponentRef<typeof View>>(null);
  const [pull, setPull] = useState(0);
  // The listeners live as long as the component; as an effect event this still sees the current
  // `refreshing` and `onRefresh`.
  const onEnd = useEffectEvent((way: number) => {
    if (way > 0) swallowClick();
    if (way > FAR_ENOUGH && !refreshing) void onRefresh?.();
    setPull(0);
  });

  useEffect(() => {
    const box = place.current as unknown as HTMLElement;
    let start: number | undefined;
    let way = 0;
    // The scroller must be the last child of the box. If it is scrolled down at all, `start` stays
    // undefined and the gesture is left to ordinary scrolling.
    const begin = (y: number) => (start = box.lastElementChild?.scrollTop ? undefined : y);
    const move = (y: number) => {
      if (start === undefined) return;
      // The strip follows at half the finger's pace and stops at 88: a drag of 120 gives 60, an
      // upward one 0.
      way = Math.min(Math.max(0, y - start) / 2, 2 * REST);
      setPull(way);
    };
    // Clearing `start` makes a second ending harmless, such as the mouse leaving after its button
    // was released.
    const end = () => {
      if (start !== undefined) onEnd(way);
      start = undefined;
      way = 0;
    };
    const listeners: Record<string, (event: never) => void> = {
      touchstart: ({touches}: TouchEvent) => begin(touches[0]?.clientY ?? 0),
      touchmove: ({touches}: TouchEvent) => move(touches[0]?.clientY ?? 0),
      touchend: end,
      touchcancel: end,
      mousedown: ({clientY}: MouseEvent) => begin(clientY),
      mousemove: ({clientY}: MouseEvent) => move(clientY),
      mouseup: end,
      mouseleave: end,
    };
    Object.entries(listeners).forEach(([name, listener]) => box.addEventListener(name, listener as EventListener));
    return () => Object.entries(listeners).forEach(([name, listener]) => box.removeEventListener(name, listener as EventListener));
  }, []);

  const height = refreshing ? REST : pull;
  return (
    <View ref={place} style={style}>
      <View style={[styles.sign, {height}]}>
        {height > 0 && <ActivityIndicator size="small" color={shades.accent} />}
        {refreshing && <Text style={styles.title}>{title}</Text>}
      </View>
      {children}
    </View>
  );
}

const useStyles = createStyles({
  sign: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, overflow: 'hidden'},
  title: {fontSize: 12, color: shades.quietText},
});
