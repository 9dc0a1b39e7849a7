import {useAppDispatch} from '../../../hooks/useApp';
import {ImShow} from '../../../host/ImShow';
import type {AppModelState} from '../../../models/app/state';
import {debugLog, failureText} from '../../../services/debugLogApi';
import {navigate, navigationHelper} from '../../../navigation';

/** A new password is set by a code to the student's own number. */
export function resetPassword({login, user}: Pick<AppModelState, 'login' | 'user'>): void {
  if (!login) navigate('Login');
  else if (!user.mobile) navigate('AssociatedMobile', {isBindMobile: true});
  else navigate('ForgetPassword', {mobile: user.mobile, Type: 'modify'});
}

/** Leaves the account, the messaging client with it, and shows "我的" as a visitor sees it. */
export function useSignOut(): () => Promise<void> {
  const dispatch = useAppDispatch();
  return async () => {
    await dispatch({type: 'app/logout'});
    navigationHelper.goMainTabWithName('User');
    ImShow.logout?.().catch((failure: unknown) => debugLog({module: '退出失败', level: 'error', content: failureText(failure)}));
  };
}
