import {BackHandler, Platform} from 'react-native';

import {hostModule} from './hostModule';

/** iOS: the npm package `react-native-exit-app`. Without it the app stays open when its privacy policy is refused. */
const RNExitApp = hostModule<{exitApp(): void}>('RNExitApp');

/** Asks on a press of the hardware back key, the newest listener first; true keeps the key from the others. */
export const listenToBackKey = (handler: () => boolean): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};

export function exitApp(): void {
  if (Platform.OS === 'ios') void RNExitApp.exitApp?.();
  else BackHandler.exitApp();
}
