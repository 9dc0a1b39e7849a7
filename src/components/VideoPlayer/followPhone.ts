import type {VideoPlayer} from 'expo-video';
import {AppState} from 'react-native';

import type {Player} from './Player';

/** A film that has just been told to play, or moved to another place, may stand still for less than that. */
const SETTLED = 500;

/**
 * The phone, too, stops a film and lets it go on: for a call, without its headphones, by their button. The player follows
 * once nothing has changed for a moment. A film that waits for the line stands still without being stopped, and one that
 * hasn't played yet is still beginning.
 */
export function followPhone(player: Player, video: VideoPlayer, isPaused: boolean): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const follow = () => {
    // There the phone's own notice has the buttons.
    if (AppState.currentState === 'background') return;
    if (isPaused && video.playing) player.play();
    if (!isPaused && !video.playing && video.status === 'readyToPlay') player.pause();
  };
  const look = () => {
    clearTimeout(timer);
    timer = setTimeout(follow, SETTLED);
  };
  const subscriptions = [
    video.addListener('playingChange', look),
    video.addListener('statusChange', () => timer && look()),
    AppState.addEventListener('change', look),
  ];
  return () => {
    clearTimeout(timer);
    subscriptions.forEach((subscription) => subscription.remove());
  };
}
