import {BackHandler} from 'react-native';

/** Asks on a press of the hardware back key, the newest listener first; true keeps the key from the others. */
export const listenToBackKey = (handler: () => boolean): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};

export const exitApp = (): void => BackHandler.exitApp();
