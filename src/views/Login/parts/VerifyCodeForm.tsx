/*
 * Draws the number field and the code field, with the send button inside the latter. Both texts
 * belong to the page, which gets each change through a callback and signs in by itself; the one
 * request made from here is the one for a code.
 */
import {StyleSheet, View} from 'react-native';

import {CodeField, MobileField} from '../../../components/Field';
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
  // The callback is made anew on each render and so carries the number of that render. What the
  // hook returns is spread over the button, so the two have to agree on their props.
  const sending = useSendCode(() => legacyLoginApi.sendVerifyCode({mobile}), onSendCodeSuccsss);
  return (
    <View style={styles.fields}>
      <MobileField lead={null} placeholder="请输入手机号码" value={mobile} onChangeText={onMobileChange} />
      <CodeField
        returnKeyType="done"
        value={code}
        onChangeText={onCodeChange}
        onSubmitEditing={onSubmitEditing}
      >
        <SendCodeButton {...sending} />
      </CodeField>
    </View>
  );
}

const styles = StyleSheet.create({fields: {gap: 14, marginBottom: 24}});
