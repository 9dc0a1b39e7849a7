import type {Store} from '@reduxjs/toolkit';

import type {AppDispatch} from './actions';
import type {AppModelState} from './state';
import type {UserInfo} from './types';

/** The shared state for what isn't a view: always as it is now, while a view sees it as it was last drawn. */
export interface AppAccess {
  state: () => AppModelState;
  dispatch: AppDispatch;
  /**
   * Who has signed in, as soon as his record has come: it tells which tabs are his, and which of the open pages.
   * On a dead line the app goes on without it.
   */
  newcomer: () => Promise<UserInfo>;
}

/** By then the request for the record has ended, one way or the other. */
const RECORD_LIMIT = 10_000;

export function accessTo(store: Store): AppAccess {
  const state = () => (store.getState() as {app: AppModelState}).app;
  return {
    state,
    dispatch: store.dispatch as unknown as AppDispatch,
    newcomer: () =>
      new Promise((resolve) => {
        const stop = store.subscribe(check);
        const timer = setTimeout(end, RECORD_LIMIT);
        function end() {
          stop();
          clearTimeout(timer);
          resolve(state().user);
        }
        function check() {
          const {login, user} = state();
          if (!login || user.uid) end();
        }
        check();
      }),
  };
}

/** At the start the student's record may come before the flag, or the flag before the record. */
export const isSignedIn = ({login, user}: AppModelState): boolean => login || user.uid !== '';
