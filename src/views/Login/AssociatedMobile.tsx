/*
 * Leads through two steps on one screen: first the phone number, checked for being taken, then the
 * code that binds it to the account. `isCodeStep` decides which form is drawn, while number and
 * code are kept above both and outlast the change between them. A successful binding goes on to
 * the home tab. Going back from the first step signs the student out, by the arrow and the back
 * key alike. Messages from `useTip` appear in a panel below the form.
 */
import {useEffect, useState} from 'react';
import {Image, Keyboard, Text, View} from 'react-native';

import {BackArrow} from '../../components/BackArrow';
import {createStyles, shade} from '../../components/createStyles';
import {CodeField, MobileField} from '../../components/Field';
import {Form, plainHeader} from '../../components/Form';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {WideButton} from '../../components/WideButton';
import {useAppDispatch} from '../../hooks/useApp';
import {useBackKey} from '../../hooks/useBackKey';
import {useOnePress} from '../../hooks/useOnePress';
import {useParams} from '../../hooks/useParams';
import {goBack, navigationHelper, replace} from '../../navigation';
import {welcomeStudent} from '../../navigation/afterSignIn';
import {fromHere} from '../../navigation/fromHere';
import {userApi} from '../../services/userApi';
import {harmless} from '../../utils/harmless';
import {simplePhoneNum} from '../../utils/texts/texts';
import {Toast} from '../../utils/Toast';
import {CodeSender} from './parts/CodeSender';

/**
 * React Native turns a required image into a number that stands for the asset, hence the cast.
 */
const waring = require('./image/waring.png') as number;

/** Makes a student whose account has no phone number add one. Who refuses is signed out again. */
export default function AssociatedMobile() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const {fromLogin} = useParams<'AssociatedMobile'>();
  const [isCodeStep, setCodeStep] = useState(false);
  const [mobile, setMobile] = useState('');
  // The number to which a code last went, not merely that one went. If he goes back and changes
  // the number, `sentTo` no longer equals `mobile`, and the note says again that the code will be
  // sent.
  const [sentTo, setSentTo] = useState('');
  const [code, setCode] = useState('');
  const {tip, showError} = useTip();

  const check = useOnePress(async () => {
    // It would lie over the tip.
    Keyboard.dismiss();
    try {
      // A number in use ends here with a tip and leaves him on the first step, where he can type
      // another.
      if (await userApi.isNumberTaken(mobile)) return showError({msg: '该手机号已经被绑定，请使用其他手机号'});
      setCodeStep(true);
    } catch (failure) {
      showError(failure);
    }
  });

  // The order counts: the number is bound first, then the student is welcomed, then the home tab
  // opens. If binding or welcoming fails, the tip tells why and he stays on the code step.
  const login = useOnePress(async () => {
    Keyboard.dismiss();
    const here = fromHere();
    navigationHelper.showLoading();
    try {
      await dispatch({type: 'app/bindMobile', payload: {mobile, code}});
      await welcomeStudent();
      here.goMainTabWithName('Home');
    } catch (failure) {
      showError(failure);
    } finally {
      // Runs after success and failure alike, otherwise the loading sign would stay over the page.
      navigationHelper.hideLoading();
    }
  });

  // On the code step this only returns to the number. From the first step he leaves the screen:
  // back to where he came from if that was the sign-in, else the sign-in takes this screen's
  // place.
  const logout = () => {
    if (isCodeStep) return setCodeStep(false);
    if (fromLogin) goBack();
    else replace('Login');
    Toast.show({text: '登录失败，请重新登录', position: 'top'});
    // Nobody waits for the sign-out: the screen has been told to leave already, and a failure ends
    // in `harmless`.
    dispatch({type: 'app/logout'}).catch(harmless);
  };
  useBackKey(() => {
    logout();
    // Tells that the key is dealt with, so that the usual way back does not run as well.
    return true;
  });

  // Only the length is checked here; whether the number can be used is for `check` to find out.
  const canCheck = mobile.length === 11;
  const canLogin = code.length === 6;
  // The keyboard's own key works even while the button is disabled. With no code it gives a hint,
  // with 1 to 5 characters it does nothing, and with 6 it signs in.
  const submitCode = () => {
    if (!code) Toast.show({text: '提示：验证码不能为空', position: 'top'});
    else if (canLogin) login.press();
  };

  return (
    <Page header={{...plainHeader, leftComponent: <BackArrow onPress={logout} />}} style={styles.page}>
      {isCodeStep ? (
        <Form title="验证码" note={`验证码${sentTo === mobile ? '已' : '将'}发送至${simplePhoneNum(mobile)}`}>
          <CodeField
            returnKeyType="next"
            maxLength={6}
            value={code}
            onChangeText={setCode}
            onSubmitEditing={submitCode}
          >
            <CodeSender mobile={mobile} label="发送验证码" onSent={() => setSentTo(mobile)} />
          </CodeField>
          <WideButton
            label="立即登录"
            disabled={!canLogin}
            waitingFor={login.isBusy ? '正在登录…' : undefined}
            style={styles.button}
            onPress={login.press}
          />
        </Form>
      ) : (
        <Form title="关联手机号" note="关联成功后，您也可通过手机号一键登录">
          <MobileField
            maxLength={11}
            value={mobile}
            editable={!check.isBusy}
            onChangeText={setMobile}
            onSubmitEditing={() => canCheck && check.press()}
          />
          <WideButton
            label="下一步"
            disabled={!canCheck}
            waitingFor={check.isBusy ? '正在核对号码…' : undefined}
            style={styles.button}
            onPress={check.press}
          />
        </Form>
      )}
      {tip && <TipPanel {...tip} />}
    </Page>
  );
}

interface Tip {
  text: string;
  isError: boolean;
}

/**
 * Serves as the first tip, so it stands there from the first drawing on.
 */
const notice = {text: '根据国家法规对于账号实名的要求，进行下一步操作前，请先完成手机绑定', isError: false};

/** The notice on opening stays for 5 seconds, what went wrong for 2. */
function useTip() {
  const [tip, setTip] = useState<Tip | undefined>(notice);
  useEffect(() => {
    if (!tip) return;
    // Each new tip clears the timer of the one before. An error in the 4th second stays its full 2
    // seconds and is not cut off when the notice's 5 are over.
    const timer = setTimeout(() => setTip(undefined), tip.isError ? 2000 : 5000);
    return () => clearTimeout(timer);
  }, [tip]);
  const showError = (failure: unknown) => {
    const text = (failure as {msg?: string} | undefined)?.msg;
    // A failure without a message changes nothing. Otherwise the tip is a new object each time, so
    // even the same text twice starts the 2 seconds afresh.
    if (text) setTip({text, isError: true});
  };
  return {tip, showError};
}

/**
 * The picture marks an error only; the opening notice is shown as plain text.
 */
function TipPanel({text, isError}: Tip) {
  const styles = useStyles();
  return (
    <View style={styles.tip}>
      {isError && <Image source={waring} style={styles.waring} />}
      <Text role="alert" style={styles.tipText}>
        {text}
      </Text>
    </View>
  );
}

/**
 * The tip takes the full width on a narrow page and stops growing at 345; `page` then keeps it
 * centred.
 */
const useStyles = createStyles({
  page: {alignItems: 'center'},
  button: {marginTop: 24},
  tip: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    width: '100%',
    maxWidth: 345,
    minHeight: 145,
    marginTop: 12,
    padding: 24,
    borderRadius: 16,
    backgroundColor: shades.surface,
    boxShadow: shade('0 8px 28px #1B3A7A29', '0 8px 28px #00000066'),
  },
  waring: {width: 35, height: 35},
  tipText: {fontSize: 15, lineHeight: 24, textAlign: 'center', color: shades.text},
});
