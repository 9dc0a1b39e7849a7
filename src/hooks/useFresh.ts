import {useEffect, useEffectEvent} from 'react';

import {listenToBackInApp} from '../navigation/backInApp';
import {useInFront} from './useInFront';
import {useReturn} from './useReturn';

/**
 * Reads anew each time the student has the page before him again: whether he comes back from another screen, from a page
 * or player of the host, or from another app, he may have changed there what it shows.
 */
export function useFresh(read: () => unknown): void {
  useReturn(read);
  useBackInApp(read);
}

/**
 * Calls back when the student returns from another app, or from a page or player of the host, to this page. It is for a page
 * that already reads at each visit; any other takes `useFresh`.
 */
export function useBackInApp(onBack: () => unknown): void {
  const isInFront = useInFront();
  const handle = useEffectEvent(onBack);
  useEffect(() => (isInFront ? listenToBackInApp(() => void handle()) : undefined), [isInFront]);
}
