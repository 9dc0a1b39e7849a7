import {useRef, useState} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

/** A finger trembles, and a page that is pulled springs back. */
const LEAST = 8;

/**
 * Which way the student scrolls; "first" once, when he begins. It is told by the way of the page alone: a wheel
 * has neither a beginning nor an end.
 */
export function useScrollWay() {
  const [way, setWay] = useState<'none' | 'first' | 'down' | 'up'>('none');
  const last = useRef(0);
  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const y = Math.max(0, nativeEvent.contentOffset.y);
    const moved = y - last.current;
    if (Math.abs(moved) < LEAST && y > 0) return;
    last.current = y;
    setWay(way === 'none' ? 'first' : moved > 0 ? 'down' : 'up');
  };
  return {way, onScroll};
}
