/*
 * Keeps a number and a code, has the code sent by `loginApi.sendCode` and dispatches both through
 * `signIn`. Sending and signing in are separate roads that share the number: `useSendCode` drives
 * the button inside the code field, while `submit` serves the large button and the done key.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CodeField, MobileField} from '../../components/Field';
import {Form, plainHeader} from '../../components/Form';
import {Page} from '../../components/Page';
import {SendCodeButton, useSendCode} from '../../components/SendCode';
import {WideButton} from '../../components/WideButton';
import {useAppDispatch} from '../../hooks/useApp';
import {useLastPress} from '../../hooks/useLastPress';
import {loginApi} from '../../services/loginApi';
import {Toast} from '../../utils/Toast';
import {Consent} from './parts/Consent';
import {usePageSignIn} from './usePageSignIn';

/** Signs in with a number and the code that is sent to it. */
export default function SMSCodeLogin() {
  const dispatch = useAppDispatch();
  const {signIn, waitingFor} = usePageSignIn();
  const [mobile, setMobile] = useState('');
  const [code, setCode] = useState('');
  // The hook is called here and not inside the button, because the request needs this page's
  // number; its result is spread onto `SendCodeButton`.
  const sending = useSendCode(() => loginApi.sendCode({mobile}));

  // The dispatch is wrapped in a function so that `signIn` decides when it starts.
  const login = useLastPress(
    () => signIn(() => dispatch({type: 'app/mobileLogin', payload: {mobile, code}})),
    300,
  );
  // With a field empty the large button is disabled, so the toast answers the done key of the code
  // field.
  const submit = () => (mobile && code ? login() : Toast.show({text: '提示：手机号码/验证码不能为空', position: 'top'}));

  return (
    <Page header={plainHeader} style={styles.page}>
      <Form title="短信验证登录" note="新用户登录后将自动创建账号">
        <View style={styles.fields}>
          <MobileField value={mobile} onChangeText={setMobile} />
          <CodeField
            returnKeyType="done"
            value={code}
            onChangeText={setCode}
            onSubmitEditing={submit}
          >
            <SendCodeButton {...sending} />
          </CodeField>
        </View>
        <WideButton label="登 录" disabled={!mobile || !code} waitingFor={waitingFor} onPress={submit} />
      </Form>
      <Consent />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: {alignItems: 'center'},
  fields: {gap: 14, marginBottom: 24},
});
