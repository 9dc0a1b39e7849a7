/*
 * Gathers the functions of the neighbouring modules under one import, both as the
 * `navigationHelper` record and as named exports. Most entries are those functions themselves; the
 * record's own additions are `navigate` and the three that send an action to the store.
 */
import {storeDispatcher} from '../utils/storeDispatcher';
import {getContinueStudyUrl} from './continueStudyUrl';
import {goCustomer} from './customerService';
import {goWebview} from './goWebview';
import {gLiveByCourseInfo, goLive} from './live';
import {isFromNativePage} from './nativeCall';
import {goBack, navigateByName} from './navigationRef';
import {openModule} from './openModule';
import {enterRecordLesson} from './recordLesson';
import {checkLogin, goLogin, goLoginWithNoOneKeyLogin} from './signInGate';
import {goMainTabWithName, isInTab} from './tabs';
import {goAndroidWebviewForXiaoMi, startAndroidWebView, startiOSWebView} from './webPage';

/**
 * The overlay's actions are sent without anybody waiting for them, so a failure is swallowed here
 * instead of becoming an unhandled rejection. `navigationHelper.dispatch` is the bare one, and its
 * callers have to deal with failures.
 */
const tell: typeof storeDispatcher.dispatch = (action) => storeDispatcher.dispatch(action).catch(() => undefined as never);

/** Everything that moves between screens without a screen's own navigation, in one record. */
export const navigationHelper = {
  // Takes one record and goes by name through `navigateByName`; the `navigate` exported below is
  // another function, with the name and the params as separate arguments.
  navigate: ({routeName, params}: {routeName: string; params?: unknown}) => navigateByName(routeName, params),
  goBack,
  dispatch: storeDispatcher.dispatch,
  setTopLevelNavigator: storeDispatcher.setTopLevelNavigator,
  /** Each needs its `hideLoading` in a final step: the overlay takes every touch and has no time limit. */
  showLoading: () => void tell({type: 'app/showLoading'}),
  hideLoading: () => void tell({type: 'app/hideLoading'}),
  retryFunction: (retry: () => unknown) => void tell({type: 'app/retryFunc', payload: retry}),
  checkLogin,
  goLogin,
  goLoginCheckWithOneKeyLogin: goLogin,
  goLoginWithNoOneKeyLogin,
  isFromNativePage,
  goMainTabWithName,
  isInTab,
  getContinueStudyUrl,
  openModule,
  goWebview,
  startAndroidWebView,
  startiOSWebView,
  goAndroidWebviewForXiaoMi,
  goCustomer,
  goLive,
  gLiveByCourseInfo,
  enterRecordLesson,
};

export {navigate, push, replace} from './navigationRef';
export {askTeacher} from './teachers';
export {openNativeModule} from './nativeCall';
export {getContinueStudyUrl, PracticeType} from './continueStudyUrl';
export {goBack, goCustomer, goLive, goWebview, gLiveByCourseInfo, enterRecordLesson, isFromNativePage, isInTab, checkLogin, openModule};
export default navigationHelper;
