import {StyleSheet, View} from 'react-native';

import {Field} from '../../../components/Field';
import {SendCodeButton, useSendCode} from '../../../components/SendCode';
import {legacyLoginApi} from '../../../services/legacyLoginApi';

interface Props {
  mobile: string;
  code: string;
  onMobileChange: (mobile: string) => void;
  onCodeChange: (code: string) => void;
  /** The done key of the code. */
  onSubmitEditing?: () => void;
  onSendCodeSuccsss?: () => void;
}

/** A mobile number and the code that is sent to it. */
export function VerifyCodeForm({mobile, code, onMobileChange, onCodeChange, onSubmitEditing, onSendCodeSuccsss}: Props) {
  const sending = useSendCode(() => legacyLoginApi.sendVerifyCode({mobile}), onSendCodeSuccsss);
  return (
    <View style={styles.fields}>
      <Field placeholder="请输入手机号码" inputMode="tel" autoComplete="tel" value={mobile} onChangeText={onMobileChange} />
      <Field
        placeholder="请输入验证码"
        inputMode="numeric"
        autoComplete="one-time-code"
        returnKeyType="done"
        value={code}
        onChangeText={onCodeChange}
        onSubmitEditing={onSubmitEditing}
      >
        <SendCodeButton {...sending} />
      </Field>
    </View>
  );
}

const styles = StyleSheet.create({fields: {gap: 14, marginBottom: 24}});
