import type {NavigationState, PartialState} from '@react-navigation/native';

import {navigationRef} from '../../../navigation/navigationRef';

const holdsTabs = (state?: NavigationState | PartialState<NavigationState>): boolean =>
  state?.routes.some((route) => route.name === 'Tab' || holdsTabs(route.state)) ?? false;

/** Nothing is open above the tabs. */
export const isOnTabs = (): boolean => navigationRef.getRootState()?.routes.at(-1)?.state?.routes.at(-1)?.name === 'Tab';

/**
 * Runs a step that opens something: at once, or as soon as the launch screen or the guide has made way for the tabs.
 * Before that there is nothing to open it in.
 */
export function whenRouterReady(step: () => void): void {
  if (navigationRef.isReady() && holdsTabs(navigationRef.getRootState())) return step();
  const stop = navigationRef.addListener('state', () => {
    if (!holdsTabs(navigationRef.getRootState())) return;
    stop();
    step();
  });
}
