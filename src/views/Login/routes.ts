import type {Routes} from '../../utils/navigation/routes';
import type {LoginParams} from './params';

/** What each screen takes when it opens. */
export interface LoginScreens {
  Login: LoginParams | undefined;
  /** With what the sign-in screen was asked for. */
  Register: LoginParams & {Type: 'register' | 'reset'};
  ForgetPassword: undefined;
  SMSCodeLogin: undefined;
  PasswordLogin: undefined;
  AssociatedMobile: {isBindMobile?: boolean; fromLogin?: boolean} | undefined;
}

export const loginRoutes: Routes<LoginScreens> = {
  Login: {title: '登录', screen: () => import('./Login')},
  Register: {title: '注册'},
  ForgetPassword: {title: '找回密码'},
  SMSCodeLogin: {title: '发送验证码'},
  PasswordLogin: {title: '密码登录'},
  /** Leaving it signs out, so no swipe does. */
  AssociatedMobile: {title: '绑定手机', screen: () => import('./AssociatedMobile'), gestureEnabled: false},
};
