import {useEffect, useEffectEvent} from 'react';

import type {ModuleEvents} from '../host/events';
import {listenToHost} from '../host/hostModule';

/** Calls back on an event of a module of the host, while the component is mounted. */
export function useHostEvent<Module extends keyof ModuleEvents>(module: Module, event: keyof ModuleEvents[Module], handler: () => unknown) {
  const onEvent = useEffectEvent(handler);
  useEffect(() => {
    const subscription = listenToHost(module, event, () => void onEvent());
    return () => subscription?.remove();
  }, [module, event]);
}
