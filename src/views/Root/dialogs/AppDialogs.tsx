import '../../../utils/request/tokenOverdue';

import {useDeferredValue, useState} from 'react';

import {useAppEvent} from '../../../utils/events';
import Dialogs from './Dialogs';

/** The app-wide dialogs. They are drawn after the first paint; what happens before that is kept for them. */
export function AppDialogs() {
  const hasPainted = useDeferredValue(true, false);
  const [isRouterReady, setRouterReady] = useState(false);
  useAppEvent('routerOnReady', () => setRouterReady(true));

  return hasPainted && <Dialogs isRouterReady={isRouterReady} />;
}
