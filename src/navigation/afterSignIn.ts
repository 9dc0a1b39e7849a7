import type {LoginParams} from '../views/Login/params';
import {appConfig} from '../utils/request/appConfig';
import {CookieSet} from '../utils/request/cookies';
import {emit} from '../utils/events';
import {QELTAStudy, QELTAUser, Study, User, Webview} from './routeNames';
import {loginStore} from '../utils/storage/stores';
import {Toast} from '../utils/Toast';
import {goCustomer} from './customerService';
import {isFromNativePage} from './nativeCall';
import {navigateByName} from './navigationRef';
import {goMainTabWithName, isInTab, partnerTabs} from './tabs';
import {openWebPage} from './webPage';

/** What follows every new token: the web pages get it, and the student hears that it has worked. */
export async function welcomeStudent(position: 'top' | 'bottom' = 'top'): Promise<void> {
  CookieSet('token', await loginStore.get());
  Toast.show({text: '提示：登录成功', position, type: 'success'});
}

interface Road {
  /** Closes the sign-in screen; the one-key road has none. */
  close: () => void;
  isPartner: boolean;
}

// Whose student a visitor is shows only after the sign-in.
const ordinaryTabs: Record<string, string | undefined> = {[QELTAStudy]: Study, [QELTAUser]: User};

/** Carries out what the student wanted before the sign-in. */
export async function resumeAfterSignIn(request: LoginParams | undefined, {close, isPartner}: Road): Promise<void> {
  isFromNativePage(request);
  const {url, routeName, pageParams, routeParams, fromPage, callBack} = request ?? {};
  const params = pageParams ?? routeParams;
  if ((routeParams as {refresh?: boolean} | undefined)?.refresh) emit('studyRefresh');

  const page = url || (routeName === Webview ? (pageParams as {url?: string} | undefined)?.url : undefined);
  if (page || !routeName || routeName === Webview) {
    close();
    if (page === appConfig.CUSTOMER_SERVICE_URL) await goCustomer(fromPage ?? '');
    else if (page) await openWebPage(page);
    else if (typeof callBack === 'function') callBack();
    return;
  }

  const tab = (isPartner ? partnerTabs[routeName] : ordinaryTabs[routeName]) ?? routeName;
  if (tab === QELTAStudy || tab === QELTAUser) {
    goMainTabWithName(tab);
  } else if (!isInTab(tab)) {
    close();
    navigateByName(tab, params);
  }
}
