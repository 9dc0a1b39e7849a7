/*
 * Asks the server whether a number already has an account and goes on to `ForgetPassword` when the
 * answer suits the flow. One page serves both registering and resetting; `params.Type` picks the
 * flow, and `flows` holds what differs in wording. When the answer suits the other flow, a tip
 * offers to switch to it by changing that param in place.
 */
import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {MobileField} from '../../components/Field';
import {Form, plainHeader} from '../../components/Form';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {WideButton} from '../../components/WideButton';
import {useOnePress} from '../../hooks/useOnePress';
import {useParams} from '../../hooks/useParams';
import {fromHere} from '../../navigation/fromHere';
import {loginApi} from '../../services/loginApi';
import {Toast} from '../../utils/Toast';
import {Agreement, useAgreement} from './parts/Agreement';

/**
 * `other` names the flow that the tip leads to, so the two entries must point at each other. `as
 * const` keeps those names as literal types.
 */
const flows = {
  register: {title: '账号注册', other: 'reset', tip: '该手机号码已注册 点击', way: ' 密码找回>'},
  reset: {title: '找回密码', other: 'register', tip: '该手机号码还未注册 点击', way: ' 立即注册>'},
} as const;

/** Takes the number for a new account, or for a new password of an old one. */
export default function Register() {
  const styles = useStyles();
  const navigation = useNavigation();
  const params = useParams<'Register'>();
  // A missing or unknown `Type` counts as registering, so `flows[type]` finds an entry in each
  // case.
  const type = params.Type === 'reset' ? 'reset' : 'register';
  const {title, other, tip, way} = flows[type];
  const agreement = useAgreement();
  const [mobile, setMobile] = useState('');
  // Starts as false though the field is empty: a first press then reaches `check` and is answered
  // by a toast. After that it follows the text.
  const [disabled, setDisabled] = useState(false);
  const [showTips, setShowTips] = useState(false);

  // A new text hides the tip, because the answer was about the number before it.
  const change = (text: string) => {
    setMobile(text);
    setDisabled(!text);
    setShowTips(false);
  };
  // The order matters: an empty number is told first, and `isAgreed` comes after it because it
  // shows its own tip. Resetting skips it, since the tick is rendered for registering alone.
  // `isBusy` locks the field meanwhile, so the number on screen stays the one being checked.
  const check = useOnePress(async () => {
    if (!mobile) return Toast.show({text: '提示：手机号码不能为空', position: 'center'});
    if (type === 'register' && !agreement.isAgreed()) return;
    // Taken before the request, while this page is surely the one that was pressed.
    const here = fromHere();
    try {
      const isBound = Boolean(await loginApi.mobileIsBind({mobile}));
      // Resetting needs a bound number and registering a free one. A bound number while
      // registering gives `true === false`, so the tip shows; a free one gives `false === false`
      // and goes on.
      if (isBound === (type === 'reset')) here.navigate('ForgetPassword', {...params, mobile, Type: type});
      else setShowTips(true);
    } catch (failure) {
      Toast.showError(failure, 'top');
    }
  });
  /** The other flow suits this number. What the page was opened for stays in its params. */
  const changeParams = () => {
    setShowTips(false);
    // `setParams` merges, so the other params survive. The page stays mounted too, and the number
    // needn't be typed again for the next check.
    navigation.setParams({Type: other} as object);
  };

  return (
    <Page header={plainHeader} style={styles.page}>
      <Form title={title}>
        <MobileField value={mobile} editable={!check.isBusy} onChangeText={change} onSubmitEditing={check.press} />
        {showTips && (
          <Text role="link" style={styles.tip} onPress={changeParams}>
            {tip}
            <Text style={styles.way}>{way}</Text>
          </Text>
        )}
        <WideButton
          label="下一步"
          disabled={disabled}
          waitingFor={check.isBusy ? '正在核对号码…' : undefined}
          style={layout.button}
          onPress={check.press}
        />
      </Form>
      {type === 'register' && (
        <View style={layout.agreement}>
          <Agreement {...agreement} />
        </View>
      )}
    </Page>
  );
}

const layout = StyleSheet.create({
  button: {marginTop: 24},
  agreement: {marginTop: 24},
});
const useStyles = createStyles({
  page: {alignItems: 'center'},
  tip: {marginTop: 12, fontSize: 13, lineHeight: 20, color: shades.wrong},
  way: {color: shades.accentText},
});
