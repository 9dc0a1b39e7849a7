/*
 * Edits one profile text, named by the route's field, and saves it through saveField. The page
 * closes only after a save that went through.
 */
import {useRef} from 'react';

import {Card} from '../../components/Card';
import {Field} from '../../components/Field';
import {HeaderButton} from '../../components/HeaderButton';
import {Page} from '../../components/Page';
import {useAppDispatch} from '../../hooks/useApp';
import {useParams} from '../../hooks/useParams';
import {fromHere} from '../../navigation/fromHere';
import {Toast} from '../../utils/Toast';
import {saveField} from './profile/saveField';

/** Changes one text of the profile. */
export default function ModifyUserField() {
  const dispatch = useAppDispatch();
  const {field = '', value = ''} = useParams<'ModifyUserField'>();
  // A ref is enough because the input keeps its own text; typing needs no render.
  const temp = useRef(value);

  const modifyUserField = async () => {
    const here = fromHere();
    // Read once before the wait, so the text saved and the text put in the store are the same even
    // if typing goes on.
    const text = temp.current;
    if (!text) return Toast.show({text: '输入不能为空'});
    try {
      // A falsy answer leaves the page open and the store untouched.
      if (!(await saveField(field, text))) return;
    } catch (failure) {
      return Toast.show({text: `保存失败${(failure as {msg?: string}).msg ?? ''}`});
    }
    // The store is told about the nickname only; other fields skip this step.
    if (field === 'nickname') dispatch({type: 'app/modifyNickName', nickName: text});
    here.goBack();
  };

  return (
    <Page title="修改" action={<HeaderButton label="保存" onPress={modifyUserField} />}>
      <Card>
        <Field
          placeholder={field === 'nickname' ? '输入昵称' : '输入姓名'}
          defaultValue={value}
          onChangeText={(text) => (temp.current = text)}
        />
      </Card>
    </Page>
  );
}
