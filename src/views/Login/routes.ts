import type {Routes} from '../../utils/routes';
import type {LoginParams} from './params';

/** What each screen takes when it opens. */
export interface LoginScreens {
  Login: LoginParams | undefined;
  Register: undefined;
  ForgetPassword: undefined;
  SMSCodeLogin: undefined;
  PasswordLogin: undefined;
  AssociatedMobile: {isBindMobile?: boolean; fromLogin?: boolean} | undefined;
}

export const loginRoutes: Routes<LoginScreens> = {
  Login: {title: '登录'},
  Register: {title: '注册'},
  ForgetPassword: {title: '找回密码'},
  SMSCodeLogin: {title: '发送验证码'},
  PasswordLogin: {title: '密码登录'},
  AssociatedMobile: {title: '绑定手机'},
};
