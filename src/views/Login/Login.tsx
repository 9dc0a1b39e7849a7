/*
 * Shows one card with two faces, an account form and an SMS form, and below it the other ways to
 * sign in. The fields of both faces are state of this screen, and `face` decides which pair is
 * checked and sent. A press on a button goes through `login`, `submit` and `send` to
 * `signIn.login`; the done key enters at `submit`. The params choose the first face or start
 * WeChat, and the `refreshLoginType` event does the same while the screen is open.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {Form, formWidth, plainHeader} from '../../components/Form';
import {Page} from '../../components/Page';
import {WideButton} from '../../components/WideButton';
import {useAppDispatch} from '../../hooks/useApp';
import {useKeyboardShown} from '../../hooks/useKeyboardShown';
import {useLastPress} from '../../hooks/useLastPress';
import {useParams} from '../../hooks/useParams';
import ImageRes from '../../image/ImageRes';
import {navigate} from '../../navigation';
import {useAppEvent} from '../../utils/events';
import {Toast} from '../../utils/Toast';
import {useAgreement} from './parts/Agreement';
import {MoreLoginTypeView} from './parts/MoreLoginTypeView';
import {PasswordForm} from './parts/PasswordForm';
import {VerifyCodeForm} from './parts/VerifyCodeForm';
import {useSignIn} from './useSignIn';
import {useTurningCard} from './useTurningCard';

type Face = 'account' | 'mobile';

export default function Login() {
  const dispatch = useAppDispatch();
  const params = useParams<'Login'>();
  // A `loginType` of 1 opens the SMS face; 2, 3 or none at all opens the account face, so with 3
  // that form is what stands behind WeChat.
  const {face, turnTo, turning} = useTurningCard<Face>(params.loginType === 1 ? 'mobile' : 'account');
  const agreement = useAgreement();
  // `isAgreed` is passed as a function, because calling it both reads the tick and brings up the
  // tip when the tick is missing.
  const signIn = useSignIn(agreement.isAgreed);
  const isTyping = useKeyboardShown();
  // The fields are kept here since turning the card unmounts one form and mounts the other; what
  // was typed is still there on the way back.
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [mobile, setMobile] = useState('');
  const [verifyCode, setVerifyCode] = useState('');

  // The effect event reads the current params and `signIn` without being a dependency, so the
  // effect below can keep its empty list and start WeChat at the mount, not again on each render.
  // `void` keeps a promise from being returned to React as a cleanup.
  const startWeChat = useEffectEvent(() => params.loginType === 3 && void signIn.weChatLogin());
  useEffect(() => void startWeChat(), []);
  // Type 3 leaves the face as it is and starts WeChat; 1 turns to the SMS form and another number
  // to the account form.
  useAppEvent('refreshLoginType', (loginType) => {
    if (loginType === 3) void signIn.weChatLogin();
    else turnTo(loginType === 1 ? 'mobile' : 'account');
  });

  // The account name is trimmed, so " 138 " goes out as "138"; the password goes as typed, because
  // a space may belong to it.
  const send = useLastPress(
    () =>
      signIn.login(() =>
        face === 'account'
          ? dispatch({type: 'app/accountLogin', payload: {username: username.trim(), password}})
          : dispatch({type: 'app/mobileLogin', payload: {mobile, code: verifyCode}}),
      ),
    300,
  );
  /** The keyboard's done key sends what there is; the buttons ask for both fields. */
  const submit = () => !signIn.waitingFor && send();
  const login = () => {
    // `&&` gives the second text when the first is filled and an empty string otherwise, so
    // `isFilled` is truthy just when both fields have something in them. The names go into the
    // toast.
    const [isFilled, names] = face === 'account' ? [username && password, '账号/密码'] : [mobile && verifyCode, '手机号码/验证码'];
    if (isFilled) submit();
    else Toast.show({text: `提示：${names}不能为空`, position: 'center'});
  };

  return (
    <Page title="登录" header={plainHeader} style={styles.page}>
      <Image source={ImageRes.logo} style={styles.logo} />
      <Animated.View style={turning}>
        {face === 'account' ? (
          <Form title="账户登录">
            <PasswordForm
              username={username}
              password={password}
              onUsernameChange={setUsername}
              onPasswordChange={setPassword}
              onSubmitEditing={submit}
              onForget={() => navigate('Register', {...params, Type: 'reset'})}
              onRegister={() => navigate('Register', {...params, Type: 'register'})}
            />
            <WideButton label="登录" waitingFor={signIn.waitingFor} onPress={login} />
          </Form>
        ) : (
          <Form title="短信验证登录" note="新用户登录后将自动创建账号">
            <VerifyCodeForm
              mobile={mobile}
              code={verifyCode}
              onMobileChange={setMobile}
              onCodeChange={setVerifyCode}
              onSubmitEditing={submit}
            />
            <WideButton label="验证码登录" waitingFor={signIn.waitingFor} onPress={login} />
          </Form>
        )}
      </Animated.View>
      <View style={[styles.ways, isTyping && styles.hidden]}>
        <MoreLoginTypeView
          verifyCodeLogin={face === 'mobile'}
          agreement={agreement}
          oneKeyLoginAction={signIn.oneKeyLogin}
          weChatAction={signIn.weChatLogin}
          changeCodeAction={() => turnTo('mobile')}
          changeAccountAction={() => turnTo('account')}
          touristLoginAction={signIn.touristLogin}
        />
      </View>
    </Page>
  );
}

/**
 * `marginTop: 'auto'` pushes the other ways to the bottom of the page. While the keyboard is up
 * they are hidden by style and not unmounted, so their state outlasts the typing.
 */
const styles = StyleSheet.create({
  page: {alignItems: 'center', gap: 24},
  logo: {width: 60, height: 60, marginTop: 12},
  ways: {width: formWidth, marginTop: 'auto', paddingTop: 8},
  hidden: {display: 'none'},
});
