import {AppState} from 'react-native';

import {AppSet} from '../../host/AppSet';
import {ImShow} from '../../host/ImShow';
import {isIOS, isPad} from '../../utils/device/deviceUtils';
import {orientation} from '../../utils/device/orientation';
import {StatusBar} from '../../utils/device/StatusBar';
import {videoBackPlayStore} from '../../utils/storage/stores';
import type {Player} from './Player';

const isIPad = () => isIOS() && isPad;
const showStatusBar = (isShown: boolean) => StatusBar.setHidden(!isShown);

/**
 * Turns the phone; the page's layout event then gives the player its new size. An iPhone's host turns it as well, but not
 * against the lock that the app has set at its start; iPads have none.
 */
export function turn(toLandscape: boolean) {
  showStatusBar(!toLandscape);
  if (!isIPad()) {
    if (toLandscape) orientation.lockToLandscape();
    else orientation.lockToPortrait();
  }
  if (isIOS()) void ImShow.switchLandscapeAndPortrait?.(toLandscape ? '0' : '1');
}

function turnFor(player: Player, toLandscape: boolean) {
  player.hasTurned = true;
  player.uprightSince = toLandscape ? Infinity : Math.min(player.uprightSince, Date.now());
  turn(toLandscape);
}

export function showFullScreen(player: Player) {
  const {props} = player;
  if (props.isKeyBoardShow?.()) props.onChangeOrientation?.(true);
  else turnFor(player, true);
}

/** Every phone turns within this time. A large screen may never turn, whatever an app asks: there a later press leaves the page. */
const TURN = 1000;
const canLeave = ({state, props, uprightSince}: Player): boolean => state.isFullScreen && !props.isLandscape && Date.now() - uprightSince < TURN;
/** Whether there is anywhere to go back to. */
export const canGoBack = (player: Player): boolean => canLeave(player) || player.props.onTapBackButton !== undefined;

/** Turns the phone upright; false where the film doesn't fill the screen, or its page always lies on its side. */
export function leaveFullScreen(player: Player): boolean {
  const isLeaving = canLeave(player);
  // Its host can't turn an iPad against the player's lock.
  if (isLeaving && player.state.lockOrientation && isIPad()) orientation.release();
  if (isLeaving) turnFor(player, false);
  return isLeaving;
}

/** An iPad turns on every page. */
function keepUpright() {
  if (isIOS() && !isIPad()) void AppSet.setAppOrientationState?.(0);
}

/** Out of full screen, or out of the page. */
export function goBack(player: Player) {
  if (leaveFullScreen(player)) return;
  showStatusBar(true);
  keepUpright();
  player.props.onTapBackButton?.();
}

export function toggleLock(player: Player) {
  const {lockOrientation} = player.state;
  player.hasTurned = true;
  if (!lockOrientation) void orientation.lockToSide();
  else if (isIPad() && !player.props.isLandscape) orientation.release();
  else orientation.lockToLandscape();
  player.set({lockOrientation: !lockOrientation});
}

/** Lets an iPhone turn while a player is in front. What comes then finds a phone upright, and a tablet that turns with the student's hands. */
export function allowTurning(player: Player): () => void {
  if (isIOS()) void AppSet.setAppOrientationState?.(1);
  return () => {
    keepUpright();
    if (!isPad) leaveFullScreen(player);
    else if (player.hasTurned) freeTablet(player);
  };
}

function freeTablet(player: Player) {
  if (isIOS()) leaveFullScreen(player);
  showStatusBar(true);
  orientation.release();
  player.hasTurned = false;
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
    else if (canLeave(player) && (!isPad || player.hasTurned)) {
      showStatusBar(true);
      if (!isIOS()) orientation.lockToPortrait();
    }
    if (!(await playsOn())) player.set({isPaused: true, isNetworkChange: false});
  });
  return () => subscription.remove();
}
