import type {Routes} from '../../navigation/routes';
import type {LoginParams} from './params';

/** What each screen takes when it opens. */
export interface LoginScreens {
  Login: LoginParams | undefined;
  /** With what the sign-in screen was asked for. */
  Register: LoginParams & {Type: 'register' | 'reset'};
  /** The number that the code goes to. "modify": a signed-in student sets a new password. */
  ForgetPassword: LoginParams & {mobile: string; Type: 'register' | 'reset' | 'modify'};
  /** Notices and links open these two. */
  SMSCodeLogin: LoginParams | undefined;
  PasswordLogin: LoginParams | undefined;
  AssociatedMobile: {isBindMobile?: boolean; fromLogin?: boolean} | undefined;
}

export const loginRoutes: Routes<LoginScreens> = {
  Login: {title: '登录', screen: () => import('./Login'), leadsTo: ['Register']},
  Register: {title: '注册', screen: () => import('./Register'), leadsTo: ['ForgetPassword']},
  ForgetPassword: {title: '找回密码', screen: () => import('./ForgetPassword')},
  SMSCodeLogin: {title: '发送验证码', screen: () => import('./SMSCodeLogin')},
  PasswordLogin: {title: '密码登录', screen: () => import('./PasswordLogin'), leadsTo: ['Register']},
  /** Leaving it signs out, so no swipe does. */
  AssociatedMobile: {title: '绑定手机', screen: () => import('./AssociatedMobile'), gestureEnabled: false},
};
