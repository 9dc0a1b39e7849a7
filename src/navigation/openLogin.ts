import {emit} from '../utils/events';
import type {LoginParams} from '../views/Login/params';
import {navigateByName} from './navigationRef';
import {Login} from './routeNames';

type Params = Record<string, unknown>;

/** Opens the sign-in for a notice, a link or a host call that waits for it. */
export function openLogin(params: Params): void {
  const {resourceValue, params: more} = params as {resourceValue?: string; params?: unknown};
  const loginType = Number(params.loginType ?? 2);
  const own: LoginParams = {...(resourceValue !== 'login' && {url: resourceValue}), loginType};
  let request: LoginParams = own;
  if (typeof more === 'object' && more !== null) request = {...own, ...more};
  else if (params.entry === 'downloadCenter' || params.nativeModuleName) request = {...params, ...own};
  // A sign-in screen that is open already changes its form.
  emit('refreshLoginType', loginType);
  navigateByName(Login, request);
}
