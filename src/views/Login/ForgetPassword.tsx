/*
 * Takes the code sent to a number, along with a new password, and hands both to one dispatch that
 * runs inside `signIn`. The number comes from the route's params, where `Register` puts it after
 * its check; code and password are state of this page. An empty code ends in a toast and a
 * password that fails `passwordTest` in the red rule below the field.
 */
import {useState} from 'react';
import {Text} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {CodeField, Field} from '../../components/Field';
import {Form, plainHeader} from '../../components/Form';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {WideButton} from '../../components/WideButton';
import {useAppDispatch} from '../../hooks/useApp';
import {useLastPress} from '../../hooks/useLastPress';
import {useParams} from '../../hooks/useParams';
import {simplePhoneNum} from '../../utils/texts/texts';
import {Toast} from '../../utils/Toast';
import {CodeSender} from './parts/CodeSender';
import {passwordTest} from './passwordTest';
import {usePageSignIn} from './usePageSignIn';

const askForCode = () => Toast.show({text: '提示：验证码不能为空', position: 'top'});

/** Sets a password by the code that the number gets, and signs in with it: for a new account, a lost password, a new one. */
export default function ForgetPassword() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const {signIn, waitingFor} = usePageSignIn();
  // Without a number in the params `mobile` is an empty string, so the note, the code sender and
  // the payload still get a string.
  const {mobile = ''} = useParams<'ForgetPassword'>();
  // Changes nothing but the wording of the note, from "will be sent" to "has been sent", once
  // `CodeSender` reports it.
  const [isSent, setSent] = useState(false);
  const [code, setCode] = useState('');
  const [password, setPassword] = useState('');
  const [showErrorInfo, setShowErrorInfo] = useState(false);

  // The password is tested on the press, so the rule isn't shown while the first try is still
  // being typed. The code isn't looked at here: the button is disabled without one and the done
  // key asks for it, so a new caller has to make that check itself.
  const login = useLastPress(() => {
    if (!passwordTest(password)) return setShowErrorInfo(true);
    // `signIn` gets a function rather than a running request, so nothing is dispatched until it
    // calls it.
    return signIn(() => dispatch({type: 'app/codeResetPassword', payload: {mobile, code, newPassword: password}}), {bringsRecord: true});
  }, 100);

  return (
    <Page header={plainHeader} style={styles.page}>
      <Form title="验证码" note={`验证码${isSent ? '已' : '将'}发送至${simplePhoneNum(mobile)}`}>
        <CodeField
          returnKeyType="next"
          value={code}
          onChangeText={setCode}
          onSubmitEditing={() => code || askForCode()}
        >
          <CodeSender mobile={mobile} onSent={() => setSent(true)} />
        </CodeField>
        <Text style={styles.caption}>设置密码</Text>
        <Field
          placeholder="请输入密码"
          secureTextEntry
          autoComplete="new-password"
          returnKeyType="done"
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={() => (code ? login() : askForCode())}
        />
        {showErrorInfo && (
          <Text role="alert" style={styles.rule}>
            密码为8-20位数字、字母组或符号组合，至少要包含字母+数字
          </Text>
        )}
        <WideButton label="立即登录" disabled={!code || !password} waitingFor={waitingFor} style={styles.button} onPress={login} />
      </Form>
    </Page>
  );
}

const useStyles = createStyles({
  page: {alignItems: 'center'},
  caption: {marginTop: 20, marginBottom: 10, fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.text},
  rule: {marginTop: 10, fontSize: 12, lineHeight: 18, color: shades.wrong},
  button: {marginTop: 24},
});
