import {act, render, waitFor} from '@testing-library/react';

import type {RouteName, RouteParams} from '../views/routeParams';

/**
 * Starts the whole app and opens a screen in it: the real navigator, store and client.
 * The school of `useSchool` answers.
 */
export async function renderScreen<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
  localStorage.setItem('isLoadWelcome', '1');
  localStorage.setItem('phone-opens-all', '1');
  const {default: Application, store} = await import('../appStore');
  const {isReadyRef, navigateByName, navigationRef} = await import('../navigation/navigationRef');
  const page = render(<Application />);
  await waitFor(() => expect(isReadyRef.current && navigationRef.getRootState()?.routes[0]?.name).toBe('AppNavigator'));
  await act(async () => navigateByName(name, params));
  return {...page, store};
}
