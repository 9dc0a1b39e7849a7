import {useRef, useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';

import type {VideoPlayerRef} from './types';
import {changeLayout} from './videoUtils';

/** The view that holds a player: it fits the film into itself, and knows when that fills the screen. */
export function usePlayerBox() {
  const player = useRef<VideoPlayerRef>(null);
  const [isFullScreen, setFullScreen] = useState(false);
  const onLayout = (event: LayoutChangeEvent) => {
    const {width, height} = event.nativeEvent.layout;
    setFullScreen(width > height);
    changeLayout(player.current, event);
  };
  return {player, isFullScreen, onLayout};
}
