import {StackActions, useNavigation, useRoute} from '@react-navigation/native';
import {useState} from 'react';
import {Keyboard} from 'react-native';

import {useAppDispatch} from '../../hooks/useApp';
import {useParams} from '../../hooks/useParams';
import {ImShow} from '../../host/ImShow';
import {WeChat} from '../../host/WeChat';
import {appConfig} from '../../utils/request/appConfig';
import {useAppEvent} from '../../utils/events';
import {isFromNativePage, navigate, navigationHelper} from '../../navigation';
import {resumeAfterSignIn, welcomeStudent} from '../../navigation/afterSignIn';
import {Toast} from '../../utils/Toast';

const nothing = () => undefined;

/** The ways to sign in from this screen, and what follows. `isAgreed` asks for the tick where it is missing. */
export function useSignIn(isAgreed: () => boolean) {
  const dispatch = useAppDispatch();
  const params = useParams<'Login'>();
  const close = useClose();
  const [waitingFor, setWaitingFor] = useState<string>();
  // Every road ends here, the host's own sign-in pages among them.
  useAppEvent('Login', close);

  async function enter() {
    const user = await dispatch({type: 'app/fetchUserInfo'});
    if (user && !user.mobile && !user.isTourist) return navigate('AssociatedMobile', {fromLogin: true});
    await resumeAfterSignIn(params, {close, isPartner: Boolean(user?.isQELTA)});
  }

  /** Covers the app until the school has answered; false when it refuses. */
  async function isAccepted(attempt: () => Promise<unknown>): Promise<boolean> {
    navigationHelper.showLoading();
    try {
      await attempt();
      await welcomeStudent('bottom');
      return true;
    } catch (failure) {
      Toast.showError(failure, 'center');
      return false;
    } finally {
      navigationHelper.hideLoading();
    }
  }

  async function login(attempt: () => Promise<unknown>) {
    Keyboard.dismiss();
    if (!isAgreed()) return;
    setWaitingFor('正在登录…');
    try {
      if (!(await isAccepted(attempt))) return;
      setWaitingFor('登录成功，正在进入…');
      await enter();
      await ImShow.login?.().catch(nothing);
    } finally {
      setWaitingFor(undefined);
    }
  }

  async function weChatLogin() {
    const isInstalled = await WeChat.isWXAppInstalled?.().catch(nothing);
    if (!isInstalled) return Toast.show({text: '未安装微信不能登录', position: 'center'});
    const answer = await WeChat.sendAuthRequest?.('snsapi_userinfo', 'wechat_sdk_plm').catch(nothing);
    if (!answer?.code) return Toast.show({text: '微信登录失败,请重试', position: 'center'});
    try {
      await dispatch({type: 'app/wechatLogin', payload: {code: answer.code, appid: appConfig.WECHAT_APP_ID}});
    } catch {
      return;
    }
    await enter();
    await welcomeStudent('bottom');
  }

  async function touristLogin() {
    if (!isAgreed()) return;
    await isAccepted(async () => {
      await dispatch({type: 'app/saveDeviceInfo'});
      await dispatch({type: 'app/touristLogin'});
      isFromNativePage(params);
    });
  }

  return {waitingFor, login, weChatLogin, touristLogin, oneKeyLogin: () => navigationHelper.goLogin(params)};
}

/** Takes this screen out of the stack once, even from under one that has opened above it. */
function useClose() {
  const navigation = useNavigation();
  const {key} = useRoute();
  return () => {
    const stack = navigation.getState();
    if (stack?.routes.some((route) => route.key === key)) {
      navigation.dispatch({...StackActions.pop(), source: key, target: stack.key});
    }
  };
}
