import {useEffect, useEffectEvent} from 'react';

import {listenToBackKey} from '../host/backKey';
import {useInFront} from './useInFront';

/**
 * Takes the hardware back key while `active` and its screen is in front: a press means what the student sees.
 * The handler says whether it has dealt with it.
 */
export function useBackKey(handler: () => boolean, active = true) {
  const onBack = useEffectEvent(handler);
  const isListening = useInFront() && active;
  useEffect(() => (isListening ? listenToBackKey(() => onBack()) : undefined), [isListening]);
}
