import type {LoginParams} from '../../views/Login/params';
import {appConfig} from '../appConfig';
import {emit} from '../events';
import {QELTAStudy, Webview} from '../routeNames';
import {goCustomer} from './customerService';
import {isFromNativePage} from './nativeCall';
import {navigateByName} from './navigationRef';
import {goMainTabWithName, isInTab} from './tabs';
import {openWebPage} from './webPage';

interface Road {
  /** Closes the sign-in screen; the one-key road has none. */
  close: () => void;
  isPartner: boolean;
}

/** Carries out what the student wanted before the sign-in. */
export async function resumeAfterSignIn(request: LoginParams | undefined, {close, isPartner}: Road): Promise<void> {
  isFromNativePage(request);
  const {url, routeName, pageParams, routeParams, fromPage, callBack} = request ?? {};
  const params = pageParams ?? routeParams;
  if ((routeParams as {refresh?: boolean} | undefined)?.refresh) emit('studyRefresh');

  const page = url ?? (routeName === Webview ? (pageParams as {url?: string} | undefined)?.url : undefined);
  if (page || !routeName || routeName === Webview) {
    close();
    if (page === appConfig.CUSTOMER_SERVICE_URL) await goCustomer(fromPage ?? '');
    else if (page) await openWebPage(page);
    else if (typeof callBack === 'function') callBack();
    return;
  }

  // A visitor's study tab is another one once he turns out to be a partner's student.
  const isStudyTab = ['Study', 'NewStudy', QELTAStudy].includes(routeName);
  if (isStudyTab && (isPartner || routeName === QELTAStudy)) {
    goMainTabWithName(isPartner ? QELTAStudy : 'Study');
  } else if (!isInTab(routeName)) {
    close();
    navigateByName(routeName, params);
  }
}
