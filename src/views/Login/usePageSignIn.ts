import {useRef, useState} from 'react';
import {Keyboard} from 'react-native';
import {useStore} from 'react-redux';

import {useParams} from '../../hooks/useParams';
import {accessTo} from '../../models/app/appAccess';
import {navigationHelper} from '../../navigation';
import {resumeAfterSignIn, welcomeStudent} from '../../navigation/afterSignIn';
import {fromHere} from '../../navigation/fromHere';
import {Toast} from '../../utils/Toast';

interface Places {
  welcomeAt?: 'top' | 'bottom';
  refusalAt?: 'top' | 'center';
}

/** Signs in from a page and leads on to what the student wanted before. `waitingFor` says meanwhile what is under way. */
export function usePageSignIn({welcomeAt = 'top', refusalAt = 'top'}: Places = {}) {
  const {dispatch, newcomer} = accessTo(useStore());
  const params = useParams<'Login'>();
  const [waitingFor, setWaitingFor] = useState<string>();
  // The done key of a keyboard can come twice before the page has drawn anew.
  const isUnderWay = useRef(false);

  /** Covers the app until the school has answered; false when it refuses. */
  async function isAccepted(attempt: () => Promise<unknown>): Promise<boolean> {
    navigationHelper.showLoading();
    try {
      await attempt();
      await welcomeStudent(welcomeAt);
      return true;
    } catch (failure) {
      Toast.showError(failure, refusalAt);
      return false;
    } finally {
      navigationHelper.hideLoading();
    }
  }

  /** Resolves with whether it has worked. Some attempts ask for the student's record by themselves. */
  async function signIn(attempt: () => Promise<unknown>, {bringsRecord = false} = {}): Promise<boolean> {
    if (isUnderWay.current) return false;
    isUnderWay.current = true;
    const here = fromHere();
    Keyboard.dismiss();
    setWaitingFor('正在登录…');
    try {
      if (!(await isAccepted(attempt))) return false;
      setWaitingFor('登录成功，正在进入…');
      if (!bringsRecord) void dispatch({type: 'app/fetchUserInfo'});
      const user = await newcomer();
      await resumeAfterSignIn(here.isHere() ? params : undefined, user);
      return true;
    } finally {
      isUnderWay.current = false;
      setWaitingFor(undefined);
    }
  }
  return {waitingFor, signIn};
}
