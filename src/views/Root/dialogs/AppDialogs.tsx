import './tokenOverdue';

import {lazy, Suspense, useDeferredValue, useState} from 'react';

import {useAppEvent} from '../../../utils/events';

const Dialogs = lazy(() => import('./Dialogs'));

/** The app-wide dialogs. They load after the first paint; what happens before that is kept for them. */
export function AppDialogs() {
  const hasPainted = useDeferredValue(true, false);
  const [isRouterReady, setRouterReady] = useState(false);
  useAppEvent('routerOnReady', () => setRouterReady(true));

  return <Suspense>{hasPainted && <Dialogs isRouterReady={isRouterReady} />}</Suspense>;
}
