/*
 * Binds a phone number to the account in two steps: a code is sent to the typed number, then
 * number and code go to the school together. The number typed here feeds both steps, and the
 * current one from the route is used to refuse a number that wouldn't change anything. The store
 * learns the new number only after the school has accepted it.
 */
import {useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';

import {CodeField, MobileField} from '../../components/Field';
import {Form, plainHeader} from '../../components/Form';
import {Page} from '../../components/Page';
import {SendCodeButton, useSendCode} from '../../components/SendCode';
import {WideButton} from '../../components/WideButton';
import {useAppDispatch} from '../../hooks/useApp';
import {useParams} from '../../hooks/useParams';
import {navigationHelper} from '../../navigation';
import {fromHere} from '../../navigation/fromHere';
import {loginApi} from '../../services/loginApi';
import {userApi} from '../../services/userApi';
import {currentSignIn} from '../../utils/storage/signIn';
import {simplePhoneNum} from '../../utils/texts/texts';
import {Toast} from '../../utils/Toast';

/** Gives the account its first phone number, or another one. */
export default function BindOrReplacePhoneNum() {
  const dispatch = useAppDispatch();
  // An empty string stands for no number yet, which also picks the title for binding and leaves
  // out the note.
  const {mobile: current = ''} = useParams<'BindOrReplacePhoneNum'>();
  const [phoneNum, setPhoneNum] = useState('');
  const [code, setCode] = useState('');

  // The checks that need no request come first. Each rejection ends the function before a code is
  // sent.
  const sending = useSendCode(async () => {
    if (!phoneNum) return Promise.reject({msg: '请输入手机号码'});
    if (phoneNum === current) return Promise.reject({msg: '请输入新的手机号码'});
    if (await userApi.isNumberTaken(phoneNum)) {
      return Promise.reject({msg: '该手机号码已经绑定，请使用新的号码来绑定或者联系客服'});
    }
    return loginApi.sendCode({mobile: phoneNum});
  });
  const askForCode = () => {
    if (!code) Toast.show({text: '提示：验证码不能为空', position: 'top'});
  };
  // The button stays disabled until both fields hold text, so neither is checked again here.
  const bindOrReplacePhoneNum = async () => {
    const here = fromHere();
    Keyboard.dismiss();
    // Taken before the request, so that it can be asked afterwards whether the same sign-in still
    // holds.
    const {holds} = await currentSignIn();
    navigationHelper.showLoading();
    try {
      await userApi.bindMobile({mobile: phoneNum, code});
    } catch (failure) {
      // The finally block runs on this return too, so the loading sign goes away after a failure
      // as well.
      return Toast.showError(failure, 'top');
    } finally {
      navigationHelper.hideLoading();
    }
    // Without this, a number bound under one sign-in could be written into the state of the next.
    if (!(await holds())) return;
    dispatch({type: 'app/modifyMobile', mobile: phoneNum});
    here.goBack();
  };

  return (
    <Page header={plainHeader} style={styles.page}>
      <Form title={current ? '修改手机号码' : '绑定手机号码'} note={current ? `您已经绑定手机${simplePhoneNum(current)}` : undefined}>
        <View style={styles.fields}>
          <MobileField
            placeholder="请输入手机号码"
            returnKeyType="done"
            value={phoneNum}
            onChangeText={setPhoneNum}
            onSubmitEditing={askForCode}
          />
          <CodeField
            returnKeyType="next"
            value={code}
            onChangeText={setCode}
            onSubmitEditing={askForCode}
          >
            <SendCodeButton {...sending} waiting="秒后重新发送" />
          </CodeField>
        </View>
        <WideButton label="确定" disabled={!phoneNum || !code} onPress={bindOrReplacePhoneNum} />
      </Form>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: {alignItems: 'center'},
  fields: {gap: 14, marginBottom: 24},
});
