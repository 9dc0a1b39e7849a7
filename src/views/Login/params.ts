import type {CustomerServiceRequest, NativeModuleRequest} from '../../navigation/requests';

/** What happens after the sign-in; a notice, a link or the screen that asked for it fills it. */
export interface LoginParams extends Partial<NativeModuleRequest> {
  /** A tab or a screen, opened with `pageParams` (or `routeParams` on the one-key road). */
  routeName?: string;
  pageParams?: unknown;
  /** A web page; the mark `CUSTOMER_SERVICE_URL` reopens customer service with `fromPage`. */
  url?: string;
  fromPage?: CustomerServiceRequest | '';
  callBack?: () => unknown;
  /** 1 the SMS form, 2 the password form, 3 WeChat at once. */
  loginType?: number;
}
