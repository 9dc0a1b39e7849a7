import {BackHandler, Platform} from 'react-native';

import {hostModule} from './hostModule';

/** An iPhone app can't end itself through React Native. */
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
