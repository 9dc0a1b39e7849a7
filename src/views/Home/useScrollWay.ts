import {useRef, useState} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

/** A finger trembles. */
const LEAST = 8;

/**
 * Which way the student scrolls; "first" once, when he begins. It is told by the way of the page alone: a wheel
 * has neither a beginning nor an end.
 */
export function useScrollWay() {
  const [way, setWay] = useState<'none' | 'first' | 'down' | 'up'>('none');
  const last = useRef(0);
  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {contentOffset, contentSize, layoutMeasurement} = nativeEvent;
    // An iPhone's page springs back when it is pulled beyond its ends.
    const y = Math.max(0, Math.min(contentOffset.y, contentSize.height - layoutMeasurement.height));
    const moved = y - last.current;
    if (Math.abs(moved) < LEAST && y > 0) return;
    last.current = y;
    setWay(way === 'none' ? 'first' : moved > 0 ? 'down' : 'up');
  };
  return {way, onScroll};
}
