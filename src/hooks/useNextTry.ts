import {useEffect, useEffectEvent} from 'react';

import {mayPass} from '../utils/request/mayPass';
import {network} from '../utils/request/network';
import {useInFront} from './useInFront';
import type {Read} from './useRequest';

/** Until a lost read is tried again. */
const PAUSE = 10_000;

/**
 * Asks again for what a dead spot has kept back, until it comes. What the school refuses stays so. It is for a page that
 * the student watches while something turns; any other reads anew when he comes back to it.
 */
export function useNextTry({data, error, reload}: Read): void {
  const isInFront = useInFront();
  const isLost = isInFront && Boolean(data && error && mayPass(error));
  const ask = useEffectEvent(reload);
  useEffect(() => {
    if (!isLost) return;
    const timer = setInterval(() => void ask(), PAUSE);
    const stop = network.subscribe(() => void (network.isOnline() && ask()));
    return () => {
      clearInterval(timer);
      stop();
    };
  }, [isLost]);
}
