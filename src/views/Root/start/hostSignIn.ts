import {resumeAfterSignIn, welcomeStudent} from '../../../navigation/afterSignIn';
import {requestFromHost} from '../../../navigation/signInGate';
import {isIOS} from '../../../utils/device/deviceUtils';
import {listen} from '../../../utils/events';
import {Toast} from '../../../utils/Toast';
import type {AppAccess} from './appAccess';

/** By then the request for the record has ended, one way or the other. */
const RECORD_LIMIT = 10_000;

/** Signs in with the tokens that the host's own sign-in pages hand over as JSON text. */
export function listenToHostSignIn({dispatch, state, until}: AppAccess): () => void {
  async function signIn(attempt: () => Promise<unknown>) {
    dispatch({type: 'app/showLoading'});
    try {
      await attempt();
    } catch (failure) {
      Toast.showError(failure, 'top', 'fail');
    } finally {
      dispatch({type: 'app/hideLoading'});
    }
  }

  async function welcome() {
    dispatch({type: 'app/hideLoading'});
    await welcomeStudent();
  }

  async function visitorLogin(text: string) {
    const {status} = JSON.parse(text) as {status: string};
    await dispatch({type: 'app/visitorLogin', payload: {token: status}});
    await welcome();
  }

  async function flashLogin(text: string) {
    const {status, params} = JSON.parse(text) as {status: string; params?: string};
    const {token} = isIOS() ? {token: status} : (JSON.parse(status) as {token: string});
    await dispatch({type: 'app/flashLogin', payload: {token}});
    await welcome();
    if (!params) return;
    // Which tabs there are to return to is known from the student's record, which is on its way.
    await until(({login, user}) => !login || user.uid !== '', RECORD_LIMIT);
    await resumeAfterSignIn(requestFromHost(params), state().user);
  }

  const subscriptions = [
    listen('TouristLoginToken', (text) => signIn(() => visitorLogin(text))),
    listen('GetOneKeyLoginToken', (text) => signIn(() => flashLogin(text))),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}
