import {alert} from '../components/Overlay/alert';
import {AppSet} from '../host/AppSet';
import {inTime} from '../host/inTime';
import {isIOS} from '../utils/device/deviceUtils';
import {loginStore} from '../utils/storage/stores';
import type {LoginParams} from '../views/Login/params';
import {navigateByName, navigationRef} from './navigationRef';
import {Login, Webview} from './routeNames';
import {openWebPage} from './webPage';

/** A request travels through the host as text; its function would be lost on the way. */
let waitingCallBack: LoginParams['callBack'];

/** The request that comes back from the one-key page, with its function. */
export function requestFromHost(text: string): LoginParams {
  const request = JSON.parse(text) as LoginParams;
  const callBack = waitingCallBack;
  waitingCallBack = undefined;
  return {...request, callBack};
}

const openScreen = (request?: LoginParams) => navigateByName(Login, request);

/** The host's own page, or the sign-in screen where it doesn't open. */
async function openOneKeyPage(request?: LoginParams): Promise<void> {
  if (!AppSet.shanYanLogin) return openScreen(request);
  waitingCallBack = request?.callBack;
  const screen = () => navigationRef.current?.getCurrentRoute()?.key;
  const asked = screen();
  const open = async () => AppSet.shanYanLogin?.(request ? JSON.stringify(request) : '');
  // The student may close the host's page without a word from it, and go on: a late failure opens nothing over that.
  await inTime(open().catch(() => screen() === asked && openScreen(request)));
}

let opening: Promise<void> | undefined;

/** A second tap waits for what the first one opens. */
function once(open: () => Promise<void>): Promise<void> {
  opening ??= open().finally(() => (opening = undefined));
  return opening;
}

/** One-key sign-in when the host offers it, else the sign-in screen. */
export const goLogin = (request?: LoginParams): Promise<void> =>
  once(async () => {
    const isOffered = String(await inTime(AppSet.canShanYanLogin?.())) === '1';
    return isOffered ? openOneKeyPage(request) : openScreen(request);
  });

/** For a button that shows only where the host offers this: a slow host need not be asked again. */
export const goOneKeyLogin = (request?: LoginParams): Promise<void> => once(() => openOneKeyPage(request));

export async function goLoginWithNoOneKeyLogin(): Promise<void> {
  if (isIOS()) navigateByName(Login);
  else await goLogin();
}

/** Opens a screen that needs an account, or the sign-in first. */
export async function checkLogin({routeName, params}: {routeName: string; params?: unknown}): Promise<void> {
  if (!(await loginStore.get())) return goLogin({routeName, pageParams: params});
  if (routeName !== Webview) return navigateByName(routeName, params);
  const url = (params as {url?: string} | undefined)?.url;
  if (url) await openWebPage(url);
  else alert('url 不存在');
}
