/*
 * Shows the plain field, the mobile number field and the code field with its send button. The last
 * two are controlled by state kept here.
 */
import {useState} from 'react';

import {CodeField, Field, MobileField} from '../../components/Field';
import {SendCodeButton, useSendCode} from '../../components/SendCode';
import {State} from '../State';

export default function FieldEntry() {
  const [mobile, setMobile] = useState('');
  const [code, setCode] = useState('');
  // The sender resolves at once without a request, so the countdown can be tried with no code
  // sent.
  const sending = useSendCode(async () => undefined);
  const style = {paddingHorizontal: 16};
  return (
    <>
      <State name="Field" style={style}>
        <Field placeholder="请输入账号" />
      </State>
      <State name="MobileField" style={style}>
        <MobileField value={mobile} onChangeText={setMobile} />
      </State>
      <State name="CodeField, SendCodeButton：按下后倒数 120 秒" style={style}>
        <CodeField value={code} onChangeText={setCode}>
          <SendCodeButton {...sending} />
        </CodeField>
      </State>
    </>
  );
}
