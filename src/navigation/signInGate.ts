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

/** One-key sign-in when the host offers it, else the sign-in screen. */
export async function goLogin(request?: LoginParams): Promise<void> {
  const openScreen = () => navigateByName(Login, request);
  const isOffered = String(await inTime(AppSet.canShanYanLogin?.())) === '1';
  if (!isOffered || !AppSet.shanYanLogin) return openScreen();
  waitingCallBack = request?.callBack;
  const screen = () => navigationRef.current?.getCurrentRoute()?.key;
  const asked = screen();
  const openOneKeyPage = async () => AppSet.shanYanLogin?.(request ? JSON.stringify(request) : '');
  // The student may close the host's page without a word from it, and go on: a late failure opens nothing over that.
  await inTime(openOneKeyPage().catch(() => screen() === asked && openScreen()));
}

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
