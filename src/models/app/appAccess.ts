import type {Store} from '@reduxjs/toolkit';

import type {AppDispatch} from '../../../models/app/actions';
import type {AppModelState} from '../../../models/app/state';

/** How the app-wide listeners reach the shared state: always as it is now, not as a view drew it last. */
export interface AppAccess {
  state: () => AppModelState;
  dispatch: AppDispatch;
  /** Waits for a moment at which the state is so, but no longer than `limit` milliseconds. */
  until: (isSo: (state: AppModelState) => boolean, limit: number) => Promise<void>;
}

export function accessTo(store: Store): AppAccess {
  const state = () => (store.getState() as {app: AppModelState}).app;
  return {
    state,
    dispatch: store.dispatch as unknown as AppDispatch,
    until: (isSo, limit) =>
      new Promise((resolve) => {
        const stop = store.subscribe(check);
        const timer = setTimeout(end, limit);
        function end() {
          stop();
          clearTimeout(timer);
          resolve();
        }
        function check() {
          if (isSo(state())) end();
        }
        check();
      }),
  };
}

/** At the start the student's record may come before the flag, or the flag before the record. */
export const isSignedIn = ({login, user}: AppModelState): boolean => login || user.uid !== '';
