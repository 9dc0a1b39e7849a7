import {useRef, useState} from 'react';

import {Toast} from '../utils/Toast';

/**
 * Lets one press through at a time: while what it started is under way, the next one does nothing.
 * A failure that `onPress` lets through becomes a toast.
 */
export function useGuardedPress(onPress: (() => unknown) | undefined): () => void {
  // A second press may come before the view has drawn anew.
  const isUnderWay = useRef(false);
  const press = async () => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    try {
      await onPress?.();
    } catch (failure) {
      Toast.showError(failure);
    } finally {
      isUnderWay.current = false;
    }
  };
  return () => void press();
}

/** The same for a view that shows what is under way. */
export function useOnePress(onPress: (() => unknown) | undefined) {
  const [isBusy, setBusy] = useState(false);
  const press = useGuardedPress(async () => {
    setBusy(true);
    try {
      await onPress?.();
    } finally {
      setBusy(false);
    }
  });
  return {isBusy, press};
}
