import type {SignInAnswer} from '../models/app/actions';
import {xhr} from '../utils/request/clients';
import {get, post} from '../utils/request/service';

export const loginApi = {
  password: post<SignInAnswer, {username: string; password: string}>(xhr, '/login/password', ['username', 'password']),
  codeLogin: post<SignInAnswer, {mobile: string; code: string}>(xhr, '/login/codeLogin', ['mobile', 'code']),
  touristLogin: post<SignInAnswer>(xhr, '/login/touristLogin'),
  /** Success means that the stored token is still valid. */
  isLogin: get<unknown>(xhr, '/login/isLogin'),
  mLogout: post<unknown>(xhr, '/login/mLogout', [], {isSignOut: true}),
  sendCode: post<unknown, {mobile: string}>(xhr, '/login/sendCode', ['mobile']),
  mobileIsBind: get<boolean, {mobile: string}>(xhr, '/login/mobileIsBind', ['mobile']),
};
