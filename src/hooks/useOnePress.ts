import {useState} from 'react';

import {Toast} from '../utils/Toast';

/**
 * Lets one press through at a time: while what it started is under way, the next one does nothing.
 * A failure that `onPress` lets through becomes a toast.
 */
export function useOnePress(onPress: (() => unknown) | undefined) {
  const [isBusy, setBusy] = useState(false);
  const press = async () => {
    if (isBusy) return;
    setBusy(true);
    try {
      await onPress?.();
    } catch (failure) {
      Toast.showError(failure);
    } finally {
      setBusy(false);
    }
  };
  return {isBusy, press: () => void press()};
}
