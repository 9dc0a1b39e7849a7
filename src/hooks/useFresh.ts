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

/** The part of it for a page that sees to its visits itself: calls back when he returns to the app, and to this page in it. */
export function useBackInApp(onBack: () => unknown): void {
  const isInFront = useInFront();
  const handle = useEffectEvent(onBack);
  useEffect(() => (isInFront ? listenToBackInApp(() => void handle()) : undefined), [isInFront]);
}
