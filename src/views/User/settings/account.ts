import {useApp, useAppDispatch} from '../../../hooks/useApp';
import {useOnePress} from '../../../hooks/useOnePress';
import {ImShow} from '../../../host/ImShow';
import {fromHere} from '../../../navigation/fromHere';
import {Tab} from '../../../navigation/routeNames';
import {debugLog, failureText} from '../../../services/debugLogApi';
import {NETWORK_FAILURE} from '../../../utils/request/fetchRequest';
import {Toast} from '../../../utils/Toast';

/** A new password is set by a code to the student's own number; then he is back on the tabs. */
export function useResetPassword(): () => void {
  const login = useApp((app) => app.login);
  const known = useApp((app) => app.user);
  const dispatch = useAppDispatch();
  const {press} = useOnePress(async () => {
    const here = fromHere();
    if (!login) return here.navigate('Login');
    const user = known.uid ? known : await dispatch({type: 'app/fetchUserInfo'});
    if (!user) return Toast.showError(NETWORK_FAILURE);
    if (!user.mobile) here.navigate('AssociatedMobile', {isBindMobile: true});
    else here.navigate('ForgetPassword', {mobile: user.mobile, Type: 'modify', routeName: Tab});
  });
  return press;
}

/** Leaves the account, the messaging client with it, and shows "我的" as a visitor sees it. */
export function useSignOut(): () => Promise<void> {
  const dispatch = useAppDispatch();
  return async () => {
    const here = fromHere();
    await dispatch({type: 'app/logout'});
    here.goMainTabWithName('User');
    ImShow.logout?.().catch((failure: unknown) => debugLog({module: '退出失败', level: 'error', content: failureText(failure)}));
  };
}
