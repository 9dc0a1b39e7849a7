import type {Dispatch} from '@reduxjs/toolkit';
import {act, render, waitFor} from '@testing-library/react';

import type {AppDispatch} from '../models/app/actions';
import type {RouteName, RouteParams} from '../views/routeParams';

let hasStarted = false;

/**
 * Starts the whole app and opens a screen in it: the real navigator, store and client.
 * The school of `useSchool` answers.
 */
export async function renderScreen<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
  localStorage.setItem('isLoadWelcome', '1');
  localStorage.setItem('phone-opens-all', '1');
  const {default: Application, store} = await import('../appStore');
  if (hasStarted) await startAnew(store.dispatch);
  hasStarted = true;
  const {isReadyRef, navigateByName, navigationRef} = await import('../navigation/navigationRef');
  const page = render(<Application />);
  await waitFor(() => expect(isReadyRef.current && navigationRef.getRootState()?.routes[0]?.name).toBe('AppNavigator'));
  await act(async () => navigateByName(name, params));
  return {...page, store};
}

/** The store outlives a test, and would take the next one's student for another than its own. */
async function startAnew(dispatch: Dispatch) {
  const [{appModel}, {initialState}] = await Promise.all([import('../models/app'), import('../models/app/state')]);
  dispatch({type: 'app/updateState', payload: initialState});
  await appModel.subscriptions.setup({dispatch: dispatch as unknown as AppDispatch});
}
