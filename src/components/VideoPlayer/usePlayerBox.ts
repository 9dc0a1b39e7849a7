import {useRef, useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';

import type {VideoPlayerRef} from './types';
import {changeLayout} from './videoUtils';

/** The view that holds a player, if there is a film: it fits that into itself, and knows when it fills the screen. */
export function usePlayerBox(hasFilm = true) {
  const player = useRef<VideoPlayerRef>(null);
  const [isWide, setWide] = useState(false);
  const onLayout = (event: LayoutChangeEvent) => {
    const {width, height} = event.nativeEvent.layout;
    setWide(width > height);
    changeLayout(player.current, event);
  };
  return {player, isFullScreen: hasFilm && isWide, onLayout};
}
