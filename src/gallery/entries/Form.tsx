/*
 * Shows Form with a title, a note, one field and a button, centred across the width of the page.
 */
import {Field} from '../../components/Field';
import {Form} from '../../components/Form';
import {WideButton} from '../../components/WideButton';
import {State} from '../State';

export default function FormEntry() {
  return (
    <State name="Form" style={{alignItems: 'center'}}>
      <Form title="密码登录" note="请使用学校账号">
        <Field placeholder="请输入账号" />
        <WideButton label="登录" />
      </Form>
    </State>
  );
}
