import {useApp, useAppDispatch} from '../../../hooks/useApp';
import {useOnePress} from '../../../hooks/useOnePress';
import {useStudentRecord} from '../../../hooks/useStudentRecord';
import {ImShow} from '../../../host/ImShow';
import {fromHere} from '../../../navigation/fromHere';
import {Tab} from '../../../navigation/routeNames';
import {debugLog, failureText} from '../../../services/debugLogApi';

/** A new password is set by a code to the student's own number; then he is back on the tabs. */
export function useResetPassword(): () => void {
  const login = useApp((app) => app.login);
  const student = useStudentRecord();
  const {press} = useOnePress(async () => {
    const here = fromHere();
    if (!login) return here.navigate('Login');
    const {mobile} = await student();
    if (!mobile) here.navigate('AssociatedMobile', {isBindMobile: true});
    else here.navigate('ForgetPassword', {mobile, Type: 'modify', routeName: Tab});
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
