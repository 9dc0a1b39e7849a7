import type {SignInAnswer} from '../models/app/actions';
import {legacyRequest} from '../utils/request/clients';
import {post, postForm} from '../utils/request/service';

export const legacyLoginApi = {
  wechatQuickLogin: ({code, appid}: {code: string; appid: string}) =>
    legacyRequest<SignInAnswer>({url: `/new/home/login/loginByWechatCode?code=${code}&appid=${appid}`}),
  /** `platForm` is 1 on Android, 2 on iOS. */
  flashLogin: post<SignInAnswer, {token: string; platForm: 1 | 2}>(legacyRequest, '/api/v1/login/flashLogin', ['token', 'platForm']),
  /** A reset signs the student in. */
  codeResetPassword: postForm<SignInAnswer, {mobile: string; code: string; newPassword: string}>(
    legacyRequest,
    '/api/v1/login/codeResetPassword',
    ['mobile', 'code', 'newPassword'],
  ),
  sendVerifyCode: postForm<unknown, {mobile: string}>(legacyRequest, '/new/home/login/sendCode', ['mobile']),
};
