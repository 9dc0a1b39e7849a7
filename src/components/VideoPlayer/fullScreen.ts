import {AppState} from 'react-native';

import {AppSet} from '../../host/AppSet';
import {ImShow} from '../../host/ImShow';
import {isIOS, isPad} from '../../utils/device/deviceUtils';
import {orientation} from '../../utils/device/orientation';
import {StatusBar} from '../../utils/device/StatusBar';
import {videoBackPlayStore} from '../../utils/storage/stores';
import type {Player} from './Player';

const showStatusBar = (isShown: boolean) => StatusBar.setHidden(!isShown);

/**
 * Turns the phone; the page's layout event then gives the player its new size. An iPhone's host turns it as well, but not
 * against the lock that the app has set at its start; iPads have none.
 */
export function turn(toLandscape: boolean) {
  showStatusBar(!toLandscape);
  if (!isIOS() || !isPad) {
    if (toLandscape) orientation.lockToLandscape();
    else orientation.lockToPortrait();
  }
  if (isIOS()) void ImShow.switchLandscapeAndPortrait?.(toLandscape ? '0' : '1');
}

export function showFullScreen({props}: Player) {
  if (props.isKeyBoardShow?.()) props.onChangeOrientation?.(true);
  else turn(true);
}

const canLeave = ({state, props}: Player): boolean => state.isFullScreen && !props.isLandscape;
/** Whether there is anywhere to go back to. */
export const canGoBack = (player: Player): boolean => canLeave(player) || player.props.onTapBackButton !== undefined;

/** Turns the phone upright; false where the film doesn't fill the screen, or its page always lies on its side. */
export function leaveFullScreen(player: Player): boolean {
  const isLeaving = canLeave(player);
  if (isLeaving) turn(false);
  return isLeaving;
}

/** Out of full screen, or out of the page. */
export function goBack(player: Player) {
  if (leaveFullScreen(player)) return;
  showStatusBar(true);
  if (isIOS()) void AppSet.setAppOrientationState?.(0);
  player.props.onTapBackButton?.();
}

export function toggleLock(player: Player) {
  const {lockOrientation} = player.state;
  if (lockOrientation) orientation.lockToLandscape();
  else void orientation.lockToSide();
  player.set({lockOrientation: !lockOrientation});
}

/** Lets an iPhone turn while a player is in front. */
export function allowTurning(): () => void {
  if (!isIOS()) return () => undefined;
  void AppSet.setAppOrientationState?.(1);
  return () => void AppSet.setAppOrientationState?.(0);
}

/**
 * Leaves full screen when the app goes to the background, but for a page that always lies on its side, and stops unless the
 * student lets videos play on there.
 */
export function followApp(player: Player): () => void {
  const playsOn = async () => (await videoBackPlayStore.get()) === '1';
  void playsOn().then((canPlayInBackground) => player.set({canPlayInBackground}));
  const subscription = AppState.addEventListener('change', async (next) => {
    if (next !== 'background') return;
    if (!player.isFullScreen) player.set({lockOrientation: false});
    else if (canLeave(player)) {
      showStatusBar(true);
      if (!isIOS()) orientation.lockToPortrait();
    }
    if (!(await playsOn())) player.set({isPaused: true, isNetworkChange: false});
  });
  return () => subscription.remove();
}
