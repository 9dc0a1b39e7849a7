import type {Store} from '@reduxjs/toolkit';

import type {AppDispatch} from '../../../models/app/actions';
import type {AppModelState} from '../../../models/app/state';

/** How the app-wide listeners reach the shared state: always as it is now, not as a view drew it last. */
export interface AppAccess {
  state: () => AppModelState;
  dispatch: AppDispatch;
  /** Waits for a moment at which the state is so. */
  until: (isSo: (state: AppModelState) => boolean) => Promise<void>;
}

export function accessTo(store: Store): AppAccess {
  const state = () => (store.getState() as {app: AppModelState}).app;
  return {
    state,
    dispatch: store.dispatch as unknown as AppDispatch,
    until: (isSo) =>
      new Promise((resolve) => {
        const stop = store.subscribe(check);
        function check() {
          if (!isSo(state())) return;
          stop();
          resolve();
        }
        check();
      }),
  };
}

/** At the start the student's record may come before the flag, or the flag before the record. */
export const isSignedIn = ({login, user}: AppModelState): boolean => login || user.uid !== '';
