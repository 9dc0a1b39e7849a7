import {appApi} from '../../services/appApi';
import {legacyLoginApi} from '../../services/legacyLoginApi';
import {loginApi} from '../../services/loginApi';
import {userApi} from '../../services/userApi';
import {reportPlace} from '../../shared/places/reportPlace';
import {deviceFacts, isIOS} from '../../utils/device/deviceUtils';
import {emit} from '../../utils/events';
import {harmless} from '../../utils/harmless';
import {clearCookies} from '../../utils/request/cookies';
import {NETWORK_FAILURE} from '../../utils/request/fetchRequest';
import {isSignedOut} from '../../utils/request/mayPass';
import {currentSignIn, type SignIn} from '../../utils/storage/signIn';
import {loginStore, userInfoStore} from '../../utils/storage/stores';
import {Toast} from '../../utils/Toast';
import type {EffectsOf, EffectTools, SignInAnswer} from './actions';
import {clearMessaging} from './clearMessaging';
import {learn} from './learn';
import {defaultUser, nothingOfStudent} from './state';

function forgetStudent({put, select}: EffectTools) {
  loginStore.removeUid();
  put({type: 'app/SET_USER_INFO', payload: defaultUser()});
  put({type: 'app/updateState', payload: {...nothingOfStudent(), signInfo: [], signIns: select().signIns + 1}});
  emit('conversationUnreadNum', {num: 0});
}

/** The app counts as signed in, and reports where. The student's record follows by `fetchUserInfo`. */
function signedIn({put}: EffectTools, withUserInfo: boolean) {
  put({type: 'app/LOGIN'});
  put({type: 'app/submitLocationInfo'});
  if (withUserInfo) put({type: 'app/fetchUserInfo'});
}

interface Options {
  withUserInfo: boolean;
  /** Who is signed in already only gets a new token. */
  isSameStudent?: boolean;
}

/** Takes up the sign-in that the school has answered with. An answer without a token is none. */
async function takeToken(answer: Partial<SignInAnswer> | undefined, tools: EffectTools, {withUserInfo, isSameStudent}: Options): Promise<string> {
  const token = answer?.token;
  if (!token) throw NETWORK_FAILURE;
  if (!isSameStudent && token !== (await loginStore.get())) {
    // The new student's own record comes later. Until then the name and the partner school of the one before him would be his.
    forgetStudent(tools);
    await loginStore.saveOEM(defaultUser().oem);
  }
  await loginStore.set(token);
  signedIn(tools, withUserInfo);
  return token;
}

/** Clears what belongs to the student who leaves, unless somebody else has signed in meanwhile. */
async function signOut({holds}: SignIn, tools: EffectTools): Promise<unknown> {
  const {put} = tools;
  const answer = await loginApi.mLogout().catch(harmless);
  if (!(await holds())) return answer;

  // All of this happens without a pause: whatever a new student had stored in between would be cleared, too.
  const cleared = Promise.all([loginStore.remove(), loginStore.saveOEM(defaultUser().oem), userInfoStore.remove()]).catch(harmless);
  loginStore.removeUserInfo();
  clearCookies();
  appApi.versionInfo({versionCode: deviceFacts.appVersion}).catch(harmless);
  put({type: 'app/LOGOUT'});
  forgetStudent(tools);
  clearMessaging(put);
  emit('updateTabEmitter');
  await cleared;
  return answer;
}

/** The sign-outs under way, by token: however many ask for one, the school hears of it once. */
const signingOut = new Map<string | null, Promise<unknown>>();

export const signInEffects: EffectsOf<
  | 'checkLogin'
  | 'accountLogin'
  | 'touristLogin'
  | 'mobileLogin'
  | 'wechatLogin'
  | 'flashLogin'
  | 'visitorLogin'
  | 'codeResetPassword'
  | 'bindMobile'
  | 'submitLocationInfo'
  | 'logout'
> = {
  async checkLogin(_, tools) {
    const {put, select} = tools;
    try {
      const isConfirmed = await learn({request: loginApi.isLogin, action: {type: 'app/checkLogin'}}, tools);
      // Whatever the school says: without a token nobody is signed in.
      const token = isConfirmed && (await loginStore.get());
      if (token) {
        put({type: 'app/LOGIN'});
        if (!select().signIns) put({type: 'app/updateState', payload: {signIns: 1}});
        await loginStore.set(token);
      }
    } catch (refusal) {
      if (isSignedOut(refusal)) put({type: 'app/LOGOUT'});
    }
    return select().login;
  },

  async accountLogin(account, tools) {
    const answer = await loginApi.password(account).catch((failure: {code?: number; msg?: string}) => {
      Toast.show({text: failure.msg});
      // The message has been shown; without it the sender's own toast stays silent.
      throw {code: failure.code};
    });
    await takeToken(answer, tools, {withUserInfo: false});
    return answer;
  },

  async touristLogin(_, tools) {
    const answer = await loginApi.touristLogin();
    await takeToken(answer, tools, {withUserInfo: true});
    return answer;
  },

  async mobileLogin(account, tools) {
    const answer = await loginApi.codeLogin(account);
    await takeToken(answer, tools, {withUserInfo: false});
    return answer;
  },

  async wechatLogin(account, tools) {
    return takeToken(await legacyLoginApi.wechatQuickLogin(account), tools, {withUserInfo: false});
  },

  async flashLogin({token: oneKeyToken}, tools) {
    const answer = await legacyLoginApi.flashLogin({token: oneKeyToken, platForm: isIOS() ? 2 : 1});
    return takeToken(answer, tools, {withUserInfo: true});
  },

  async visitorLogin(fromHost, tools) {
    await takeToken(fromHost, tools, {withUserInfo: true});
  },

  async codeResetPassword(account, tools) {
    const answer = await legacyLoginApi.codeResetPassword(account);
    return takeToken(answer, tools, {withUserInfo: true, isSameStudent: account.mobile === tools.select().user.mobile});
  },

  async bindMobile(account, tools) {
    const {holds} = await currentSignIn();
    const answer = await userApi.bindMobile(account);
    if (await holds()) signedIn(tools, true);
    return answer;
  },

  submitLocationInfo: () => reportPlace('login'),

  async logout(_, tools) {
    const signIn = await currentSignIn();
    const {token} = signIn;
    if (!signingOut.has(token)) signingOut.set(token, signOut(signIn, tools).finally(() => signingOut.delete(token)));
    return signingOut.get(token);
  },
};
