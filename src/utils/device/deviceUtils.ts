import {Dimensions} from 'react-native';

import {platform} from '../../host/platform';
import {deviceFacts} from './deviceFacts';

const window = Dimensions.get('window');
const screen = Dimensions.get('screen');
/** A phone may lie on its side when the app starts, which then turns it upright. Half a screen can be wide without that. */
const isOnItsSide = !deviceFacts.isTablet && window.width > window.height && screen.width > screen.height;

/** The window at load, of a phone as it stands upright. Nothing here follows a turn of the device; only `isPortrait` reads the current window. */
export const screenW = isOnItsSide ? window.height : window.width;
export const screenWidth = screenW;
export const screenH = isOnItsSide ? window.width : window.height;
export const screenHeight = isOnItsSide ? screen.width : screen.height;

export const isIOS = platform.isIOS;
/** Android's API level; 0 on iOS. */
export const apiLevel = platform.apiLevel;
export const statusBarHeight = () => platform.statusBarHeight();
export {deviceFacts};

export const isPad = deviceFacts.isTablet || (isIOS() && screenHeight / screenWidth < 1.6);

export const isPortrait = (): boolean => {
  const {width, height} = Dimensions.get('window');
  return height > width;
};

/** An iPhone with a notch or an island: all of them, and no others, are more than twice as long as wide. */
export const isIphoneX = () => isIOS() && !deviceFacts.isTablet && Math.max(screenH, screenW) > 2 * Math.min(screenH, screenW);

/** Scales a length of the 375-point design to this phone; tablets take 1.2 times the design's value. */
export const scaleSize = (length: number, scaled = true): number =>
  scaled ? Math.round(isPad ? length * 1.2 : (length * screenW) / 375) : length;

export const setSpText = (size: number): number => scaleSize(size);

/** An iPhone that shows activities round its camera. */
export const isLiveActivity = (): boolean => isIOS() && ['393 852', '430 932'].includes([screenW, screenH].sort((one, other) => one - other).join(' '));
