import type {AppAccess} from '../../../models/app/appAccess';
import {resumeAfterSignIn, welcomeStudent} from '../../../navigation/afterSignIn';
import {requestFromHost} from '../../../navigation/signInGate';
import {isIOS} from '../../../utils/device/deviceUtils';
import {listen} from '../../../utils/events';
import {Toast} from '../../../utils/Toast';

/** Signs in with the tokens that the host's own sign-in pages hand over as JSON text. */
export function listenToHostSignIn({dispatch, newcomer}: AppAccess): () => void {
  /** A host may hand a token over twice: the school would refuse the second, and say so to a student who is signed in. */
  let underWay: string | undefined;
  async function signIn(text: string, attempt: (text: string) => Promise<unknown>) {
    if (text === underWay) return;
    underWay = text;
    dispatch({type: 'app/showLoading'});
    try {
      await attempt(text);
    } catch (failure) {
      Toast.showError(failure, 'top', 'fail');
    } finally {
      underWay = undefined;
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
    await resumeAfterSignIn(requestFromHost(params), await newcomer());
  }

  const subscriptions = [
    listen('TouristLoginToken', (text) => signIn(text, visitorLogin)),
    listen('GetOneKeyLoginToken', (text) => signIn(text, flashLogin)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}
