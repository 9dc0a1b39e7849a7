/*
 * Loads what the app keeps about the student and the device, and puts it into the store, partly
 * with a copy in storage. Most questions to the school go through `learn`; when it yields nothing,
 * the effect ends without a change. A student's record, whether fetched or handed in, passes
 * through `know`, which stores it, starts `saveUserDevice` and `hasStudyPlan`, and then announces
 * "Login".
 */
import {AppSet} from '../../host/AppSet';
import {appApi} from '../../services/appApi';
import {commonApi} from '../../services/commonApi';
import {commonStudyPlanApi, studyPlanApi} from '../../services/studyPlanApi';
import {userApi} from '../../services/userApi';
import {changeDarkModel} from '../../utils/device/darkMode';
import {isIOS} from '../../utils/device/deviceUtils';
import {emit} from '../../utils/events';
import {harmless} from '../../utils/harmless';
import {isSignedOut} from '../../utils/request/mayPass';
import {Storage} from '../../utils/storage/Storage';
import {loginStore, userInfoStore} from '../../utils/storage/stores';
import type {EffectsOf, EffectTools} from './actions';
import {learn, stopAsking} from './learn';
import type {UserInfo} from './types';

/** From now on the app knows who has signed in. */
async function know(record: UserInfo, {put}: EffectTools) {
  // The uid is made text once, so that storage, state and the "Login" event all carry the same
  // form.
  const user = {...record, uid: String(record.uid)};
  userInfoStore.set(user).catch(harmless);
  loginStore.setUid(user.uid);
  loginStore.setUserInfo(JSON.stringify(user));
  put({type: 'app/saveUserDevice'});
  put({type: 'app/hasStudyPlan'});
  // Awaited so that listeners of "Login" find the partner's code already stored. Should it reject,
  // the student would not reach the store and "Login" would not be sent.
  await loginStore.saveOEM(user.oem);
  // Listeners of "Login" read the student from the store.
  put({type: 'app/SET_USER_INFO', payload: user});
  emit('Login', user.uid);
  emit('updateTabEmitter');
}

/** What the client needs to know about the student and the device. Failures keep what is there, without a word. */
export const userDataEffects: EffectsOf<
  | 'getCategory'
  | 'fetchOemInfo'
  | 'saveDeviceInfo'
  | 'saveUserDevice'
  | 'hasStudyPlan'
  | 'fetchUserInfo'
  | 'hearUserInfo'
  | 'initDark'
  | 'checkOldStudyStatus'
> = {
  async getCategory(_, tools) {
    try {
      const found = await learn({request: userApi.getOemExamTypeList, action: {type: 'app/getCategory'}, isForAll: true}, tools);
      if (!found) return;
      // A failed write is swallowed here, so the fresh categories still reach the state. A failed
      // load skips both steps.
      await Storage.setStorageValue('CATEGORY_LIST', JSON.stringify(found.answer)).catch(harmless);
      tools.put({type: 'app/updateState', payload: {category: found.answer}});
    } catch {}
  },

  async fetchOemInfo(_, tools) {
    // `as const` keeps the action's type a literal; otherwise it would widen to a plain string.
    const question = {request: commonApi.getTrainInfo, action: {type: 'app/fetchOemInfo'}, isForAll: true} as const;
    const oem = (await learn(question, tools).catch(harmless))?.answer;
    if (oem) tools.put({type: 'app/SET_OEM_INFO', payload: oem});
    return oem;
  },

  async saveDeviceInfo(_, {put}) {
    try {
      // The host method is optional: without it there is no device, and nothing is sent.
      const device = await AppSet.getPushDeviceInfo?.();
      if (!device) return;
      // iOS is 1 and everything else 0 here, whereas `flashLogin` sends 2 and 1 for its
      // `platForm`.
      const answer = await appApi.saveDeviceInfo({...device, platform: isIOS() ? 1 : 0});
      put({type: 'app/setPush', payload: Boolean(answer.status)});
    } catch {}
  },

  async saveUserDevice() {
    try {
      const device = await AppSet.getPushDeviceInfo?.();
      if (!device) return;
      const {id} = await appApi.getDeviceInfo({uuid: device.uuid});
      await appApi.saveUserDevice({id});
    } catch {}
  },

  async hasStudyPlan(_, tools) {
    const {put} = tools;
    // The two requests fail differently: without an answer on contracts the list counts as empty,
    // but a failing plan request rejects the whole question and leads to the `catch` below.
    const request = async () => ({
      plan: await studyPlanApi.getStudyPlanStatus(),
      contracts: (await commonStudyPlanApi.getCommonStudyPlanStatus().catch(harmless)) ?? [],
    });
    try {
      const found = await learn({request, action: {type: 'app/hasStudyPlan'}}, tools);
      if (!found) return undefined;
      const {plan, contracts} = found.answer;
      // Stored before the early return, so the contracts are in the state when the sender receives
      // `false`. The other ways out give `undefined`.
      put({type: 'app/SIGN_INFO', payload: contracts});
      if (contracts.length > 0) return false;
      // An empty answer says nothing: a running plan stays.
      if (plan?.status === undefined) return undefined;
      // A missing list counts as an empty one. The timer is set before the dispatch below, but
      // that runs synchronously, so listeners find the new plan in the state.
      if (!plan.unAgreedArticleList?.length) setTimeout(() => emit('clickSkipImmediately'), 300);
      put({
        type: 'app/SET_STUDY_PLAN_STATUS',
        payload: {
          studyPlanStatus: plan.status,
          studyPlanAppendStatus: plan.appendStatus,
          unAgreedArticleList: plan.unAgreedArticleList,
        },
      });
    } catch {
      // Unlike a failed `getCategory`, a failure here wipes what was known: a plan of 10 becomes
      // 0, and agreements and contracts are emptied.
      put({type: 'app/SET_STUDY_PLAN_STATUS', payload: {studyPlanStatus: 0, studyPlanAppendStatus: 0, unAgreedArticleList: []}});
      put({type: 'app/SIGN_INFO', payload: []});
    }
  },

  async fetchUserInfo(_, tools) {
    const {put, select} = tools;
    try {
      put({type: 'app/saveDeviceInfo'});
      const found = await learn({request: userApi.askUserInfo, action: {type: 'app/fetchUserInfo'}}, tools);
      if (!found) return undefined;
      await know(found.answer, tools);
      // Read back from the store, so the sender gets the record as the state holds it, with the
      // uid as text.
      return select().user;
    } catch (failure) {
      // Only a refusal that means signed out ends the sign-in; after another failure, such as a
      // lost network, `login` stays as it was.
      if (isSignedOut(failure)) put({type: 'app/LOGOUT'});
      return undefined;
    }
  },

  async hearUserInfo(record, tools) {
    // The record is taken up only if `stopAsking` returns a truthy value. It then has the same
    // effects as a fetched one, "Login" included.
    if (stopAsking('app/fetchUserInfo')) await know(record, tools);
  },

  async initDark(_, {put}) {
    try {
      const isDark = await AppSet.getDarkMode?.();
      // Without the host method this parses the text "undefined" to NaN, which is neither 2 nor 3,
      // so the automatic change stays on. An answer of "2" turns it off.
      const type = parseInt(String(await AppSet.getDarkModeType?.()), 10);
      await changeDarkModel(type);
      // A theme chosen in an earlier run still holds.
      put({type: 'app/isAutoChangeDarkMode', flag: type !== 2 && type !== 3});
      put({type: 'app/changeDarkMode', darkMode: String(isDark) === 'true'});
    } catch {}
  },

  async checkOldStudyStatus(_, {put}) {
    put({type: 'app/CHECK_OLD_STUDY', payload: (await Storage.getStorageValue('isOldStudy')) === '1'});
  },
};
