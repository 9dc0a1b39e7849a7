import {useLayoutEffect, useRef, useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';

import type {VideoPlayerRef} from './types';
import {changeLayout} from './videoUtils';

/** The view that holds a player, if there is a film: it fits that into itself, and knows when it fills the screen. */
export function usePlayerBox(hasFilm = true) {
  const player = useRef<VideoPlayerRef>(null);
  const [box, setBox] = useState<LayoutChangeEvent['nativeEvent']>();
  // A film may come when its box has long stood.
  useLayoutEffect(() => {
    if (box && hasFilm) changeLayout(player.current, {nativeEvent: box});
  }, [box, hasFilm]);
  const isWide = box !== undefined && box.layout.width > box.layout.height;
  return {player, isFullScreen: hasFilm && isWide, onLayout: ({nativeEvent}: LayoutChangeEvent) => setBox(nativeEvent)};
}
