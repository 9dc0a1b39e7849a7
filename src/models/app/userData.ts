import {AppSet} from '../../host/AppSet';
import {appApi} from '../../services/appApi';
import {commonApi} from '../../services/commonApi';
import {commonStudyPlanApi, studyPlanApi} from '../../services/studyPlanApi';
import {userApi} from '../../services/userApi';
import {changeDarkModel} from '../../utils/device/darkMode';
import {isIOS} from '../../utils/device/deviceUtils';
import {emit} from '../../utils/events';
import {Storage} from '../../utils/storage/Storage';
import {loginStore, userInfoStore} from '../../utils/storage/stores';
import type {EffectsOf} from './actions';

const nothing = () => undefined;

/** What the client needs to know about the student and the device. Failures keep what is there, without a word. */
export const userDataEffects: EffectsOf<
  | 'getCategory'
  | 'fetchOemInfo'
  | 'saveDeviceInfo'
  | 'saveUserDevice'
  | 'hasStudyPlan'
  | 'fetchUserInfo'
  | 'initDark'
  | 'checkOldStudyStatus'
> = {
  async getCategory(_, {put}) {
    try {
      const category = await userApi.getOemExamTypeList();
      await Storage.setStorageValue('CATEGORY_LIST', JSON.stringify(category));
      put({type: 'app/updateState', payload: {category}});
    } catch {}
  },

  async fetchOemInfo(_, {put}) {
    const oem = await commonApi.getTrainInfo().catch(nothing);
    if (oem) put({type: 'app/SET_OEM_INFO', payload: oem});
    return oem;
  },

  async saveDeviceInfo(_, {put}) {
    try {
      const device = await AppSet.getPushDeviceInfo?.();
      if (!device) return;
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

  async hasStudyPlan(_, {put}) {
    try {
      const plan = await studyPlanApi.getStudyPlanStatus();
      const contracts = (await commonStudyPlanApi.getCommonStudyPlanStatus().catch(nothing)) ?? [];
      put({type: 'app/SIGN_INFO', payload: contracts});
      if (contracts.length > 0) return false;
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
      put({type: 'app/SET_STUDY_PLAN_STATUS', payload: {studyPlanStatus: 0, studyPlanAppendStatus: 0, unAgreedArticleList: []}});
      put({type: 'app/SIGN_INFO', payload: []});
    }
  },

  async fetchUserInfo(_, {put, select}) {
    try {
      put({type: 'app/saveDeviceInfo'});
      const answer = await userApi.getUserInfo();
      const user = {...answer, uid: String(answer.uid)};
      userInfoStore.set(user).catch(nothing);
      loginStore.setUid(user.uid);
      loginStore.setUserInfo(JSON.stringify(user));
      put({type: 'app/saveUserDevice'});
      put({type: 'app/hasStudyPlan'});
      await loginStore.saveOEM(user.oem);
      // Listeners of "Login" read the student from the store.
      put({type: 'app/SET_USER_INFO', payload: user});
      emit('Login', user.uid);
      emit('updateTabEmitter');
      return select().user;
    } catch {
      put({type: 'app/LOGOUT'});
      return undefined;
    }
  },

  async initDark(_, {put}) {
    try {
      const isDark = await AppSet.getDarkMode?.();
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
