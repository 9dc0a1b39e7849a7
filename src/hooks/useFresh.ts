import {useEffect, useEffectEvent} from 'react';

import {listenToBackInApp} from '../navigation/backInApp';
import {useInFront} from './useInFront';
import {useReturn} from './useReturn';

/**
 * Reads anew each time the student has the page before him again: whether he comes back from another screen, from a page
 * or player of the host, or from another app, he may have changed there what it shows.
 */
export function useFresh(read: () => unknown): void {
  const isInFront = useInFront();
  const readAnew = useEffectEvent(read);
  useReturn(read);
  useEffect(() => (isInFront ? listenToBackInApp(() => void readAnew()) : undefined), [isInFront]);
}
