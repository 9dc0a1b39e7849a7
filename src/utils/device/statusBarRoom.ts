import {apiLevel, isIOS, isIphoneX, statusBarHeight} from './deviceUtils';

const onAndroid = apiLevel() < 19 ? 0 : statusBarHeight();

/** What a page keeps free under the status bar. */
export const marginTop = isIOS() ? (isIphoneX() ? 44 : 20) : onAndroid;
/** The same with the header's own space. */
export const paddingTop = isIOS() ? (isIphoneX() ? 50 : 30) : onAndroid;
