import {useRoute} from '@react-navigation/native';

import {useAppDispatch} from '../../hooks/useApp';
import {useParams} from '../../hooks/useParams';
import {AppSet} from '../../host/AppSet';
import {ImShow} from '../../host/ImShow';
import {inTime} from '../../host/inTime';
import {WeChat} from '../../host/WeChat';
import {closeScreen} from '../../navigation/closeScreen';
import {goOneKeyLogin} from '../../navigation/signInGate';
import {useAppEvent} from '../../utils/events';
import {harmless} from '../../utils/harmless';
import {appConfig} from '../../utils/request/appConfig';
import {Toast} from '../../utils/Toast';
import {usePageSignIn} from './usePageSignIn';

/** The ways to sign in from the sign-in screen. `isAgreed` asks for the tick where it is missing. */
export function useSignIn(isAgreed: () => boolean) {
  const dispatch = useAppDispatch();
  const params = useParams<'Login'>();
  const {key} = useRoute();
  const {waitingFor, signIn} = usePageSignIn({welcomeAt: 'bottom', refusalAt: 'center'});
  // Who has signed in on a page of the host needs this one no more. Who signs in here is led on by `usePageSignIn`.
  useAppEvent('Login', () => waitingFor || closeScreen(key));

  async function login(attempt: () => Promise<unknown>) {
    if (isAgreed() && (await signIn(attempt))) await ImShow.login?.().catch(harmless);
  }

  async function weChatLogin() {
    const isInstalled = await WeChat.isWXAppInstalled?.().catch(harmless);
    if (!isInstalled) return Toast.show({text: '未安装微信不能登录', position: 'center'});
    const answer = await WeChat.sendAuthRequest?.('snsapi_userinfo', 'wechat_sdk_plm').catch(harmless);
    if (!answer?.code) return Toast.show({text: '微信登录失败,请重试', position: 'center'});
    const {code = ''} = answer;
    await signIn(() => dispatch({type: 'app/wechatLogin', payload: {code, appid: appConfig.WECHAT_APP_ID}}));
  }

  async function touristLogin() {
    if (!isAgreed()) return;
    const attempt = async () => {
      const isSaved = dispatch({type: 'app/saveDeviceInfo'});
      // The school should know the phone by then. One that doesn't tell what it is would be waited for without an end.
      if (await inTime(AppSet.getPushDeviceInfo?.())) await isSaved;
      await dispatch({type: 'app/touristLogin'});
    };
    await signIn(attempt, {bringsRecord: true});
  }

  return {waitingFor, login, weChatLogin, touristLogin, oneKeyLogin: () => goOneKeyLogin(params)};
}
