/*
 * Keeps an account name and a password, checks that both are filled and dispatches them through
 * `signIn`. The button and the keyboard's done key share `submit`, so both follow the same check.
 * The links for a lost password and a new account lead to `Register`, which tells the two apart by
 * `Type`.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {Form, plainHeader} from '../../components/Form';
import {Page} from '../../components/Page';
import {WideButton} from '../../components/WideButton';
import {useAppDispatch} from '../../hooks/useApp';
import {useLastPress} from '../../hooks/useLastPress';
import {useParams} from '../../hooks/useParams';
import {navigate} from '../../navigation';
import {Toast} from '../../utils/Toast';
import {Consent} from './parts/Consent';
import {PasswordForm} from './parts/PasswordForm';
import {usePageSignIn} from './usePageSignIn';

/** Signs in with an account and its password. */
export default function PasswordLogin() {
  const dispatch = useAppDispatch();
  const {signIn, waitingFor} = usePageSignIn();
  // Passed on whole to `Register`, with `Type` added, so that what the sign-in was opened for
  // isn't lost on that detour.
  const params = useParams<'PasswordLogin'>();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');

  // Just the name is trimmed; a space in the password is sent as part of it.
  const login = useLastPress(
    () => signIn(() => dispatch({type: 'app/accountLogin', payload: {username: username.trim(), password}})),
    300,
  );
  // The button is disabled while a field is empty, so the toast is there for the done key, which
  // can be pressed at any time.
  const submit = () => (username && password ? login() : Toast.show({text: '提示：账号/密码不能为空', position: 'top'}));

  return (
    <Page header={plainHeader} style={styles.page}>
      <Form title="账号登录">
        <PasswordForm
          usernameHint="请输入手机号"
          passwordHint="请输入登录密码"
          forgetText="忘记密码？"
          username={username}
          password={password}
          onUsernameChange={setUsername}
          onPasswordChange={setPassword}
          onSubmitEditing={submit}
          onForget={() => navigate('Register', {...params, Type: 'reset'})}
          onRegister={() => navigate('Register', {...params, Type: 'register'})}
        />
        <WideButton label="登 录" disabled={!username || !password} waitingFor={waitingFor} onPress={submit} />
      </Form>
      <Consent />
    </Page>
  );
}

const styles = StyleSheet.create({page: {alignItems: 'center'}});
