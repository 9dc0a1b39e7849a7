import {Page} from '../../components/Page';
import {Row, Rows} from '../../components/Rows';
import UpdateDialogModal from '../../components/UpdateDialog/UpdateDialogModal';
import {useApp, useAppDispatch} from '../../hooks/useApp';
import {useResetPassword, useSignOut} from './settings/account';
import {SignOutButton} from './settings/SignOutButton';

/** The settings of the partner's students. */
export default function QELTASetting() {
  const dispatch = useAppDispatch();
  const login = useApp((app) => app.login);
  const resetPassword = useResetPassword();
  const signOut = useSignOut();
  const leavePartner = async () => {
    await signOut();
    // Only now do requests come without the partner's code, and the school shows all its exams.
    void dispatch({type: 'app/getCategory'});
  };
  return (
    <Page title="设置">
      <Rows>
        <Row label="重置密码" onPress={resetPassword} />
      </Rows>
      {login && <SignOutButton onPress={leavePartner} />}
      <UpdateDialogModal isNeedShow={false} />
    </Page>
  );
}
