import type {UserInfo} from '../models/app/types';
import {emit} from '../utils/events';
import {appConfig} from '../utils/request/appConfig';
import {CookieSet} from '../utils/request/cookies';
import {loginStore} from '../utils/storage/stores';
import {Toast} from '../utils/Toast';
import type {LoginParams} from '../views/Login/params';
import {closeScreens} from './closeScreen';
import {goCustomer} from './customerService';
import {isFromNativePage} from './nativeCall';
import {navigate, navigateByName} from './navigationRef';
import {QELTAStudy, QELTAUser, signInPages, Study, User, Webview} from './routeNames';
import {goMainTabWithName, isInTab, partnerTabs} from './tabs';
import {openWebPage} from './webPage';

/** What follows every new token: the web pages get it, and the student hears that it has worked. */
export async function welcomeStudent(position: 'top' | 'bottom' = 'top'): Promise<void> {
  CookieSet('token', await loginStore.get());
  Toast.show({text: '提示：登录成功', position, type: 'success'});
}

/** Whether the student still has to add a phone number: not before his record has come, and never with a visitor's account. */
export const lacksNumber = ({uid, mobile, isTourist}: Pick<UserInfo, 'uid' | 'mobile' | 'isTourist'>): boolean =>
  Boolean(uid) && !mobile && !isTourist;

/**
 * A partner's students have other tabs than all the rest. Who has asked for a tab before he signed in may turn out to be
 * either, and gets the one of his own that matches it: by this table, or by `partnerTabs`.
 */
const ordinaryTabs: Record<string, string | undefined> = {[QELTAStudy]: Study, [QELTAUser]: User};

/**
 * The way on after every form of signing in: the sign-in pages close, and what the student wanted before opens.
 * Whose account has no phone number binds one instead.
 */
export function resumeAfterSignIn(request: LoginParams | undefined, user?: UserInfo): Promise<void> | void {
  closeScreens(signInPages);
  if (user && lacksNumber(user)) return navigate('AssociatedMobile', {fromLogin: true});
  isFromNativePage(request);
  const {url, routeName, pageParams, routeParams, fromPage, callBack} = request ?? {};
  const params = pageParams ?? routeParams;
  if ((routeParams as {refresh?: boolean} | undefined)?.refresh) emit('studyRefresh');

  const page = url || (routeName === Webview ? (pageParams as {url?: string} | undefined)?.url : undefined);
  if (page) return page === appConfig.CUSTOMER_SERVICE_URL ? goCustomer(fromPage ?? '') : openWebPage(page);
  if (!routeName || routeName === Webview) return typeof callBack === 'function' ? void callBack() : undefined;

  const tab = (user?.isQELTA ? partnerTabs[routeName] : ordinaryTabs[routeName]) ?? routeName;
  if (tab === QELTAStudy || tab === QELTAUser) goMainTabWithName(tab);
  else if (!isInTab(tab)) navigateByName(tab, params);
}
