import type {LayoutChangeEvent} from 'react-native';

import type {VideoPlayerRef} from './types';

export {defaultVideoHeight, screenHeight, screenWidth, statusBarHeight} from './playerState';

/** Fits the player into the box that holds it, from that box's `onLayout`: a wide box is full screen. */
export function changeLayout(player: VideoPlayerRef | null | undefined, {nativeEvent: {layout}}: Pick<LayoutChangeEvent, 'nativeEvent'>) {
  if (!player) return;
  const {width, height} = layout;
  const isFullScreen = width > height;
  player.updateLayout(width, isFullScreen ? height : (9 * width) / 16, isFullScreen);
}
