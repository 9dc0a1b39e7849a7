import {useEffect, useEffectEvent} from 'react';

import {listenToBackKey} from '../host/backKey';

/** Takes the hardware back key while `active`; the handler says whether it has dealt with the press. */
export function useBackKey(handler: () => boolean, active = true) {
  const onBack = useEffectEvent(handler);
  useEffect(() => (active ? listenToBackKey(() => onBack()) : undefined), [active]);
}
