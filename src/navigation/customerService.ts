/*
 * Decides between the sign-in and the host's own service page. Without a token the request travels
 * to the sign-in as `fromPage`, and `resumeAfterSignIn` hands it back to `goCustomer` when it
 * meets the customer service address again.
 */
import {AppSet, type CustomerServiceInfo} from '../host/AppSet';
import {PLMQMCustomerServer} from '../host/services';
import {isIOS} from '../utils/device/deviceUtils';
import {appConfig} from '../utils/request/appConfig';
import {loginStore} from '../utils/storage/stores';
import {tellWhenClosed} from './backInApp';
import type {CustomerServiceRequest} from './requests';
import {isSecondTap} from './secondTap';
import {goLogin} from './signInGate';

/** Opens the school's customer service, or the sign-in first. */
export async function goCustomer(request: CustomerServiceRequest | '' = ''): Promise<void> {
  if (!(await loginStore.get())) return goLogin({url: appConfig.CUSTOMER_SERVICE_URL, fromPage: request});
  const {pageTitle = '', pageUrl = '', id = '', cardInfo} = request || {};
  const info: CustomerServiceInfo = {
    urlTitle: pageTitle,
    fromUrl: pageUrl,
    id,
    ...(cardInfo && {goodsSourceUrl: cardInfo.url, goodsNameStr: cardInfo.right1.text, imgURLStr: cardInfo.left.url}),
  };
  if (isSecondTap(info)) return;
  // What the host returns must reach `tellWhenClosed`: on an iPhone the end of that call is a sign
  // that the page has gone.
  tellWhenClosed(isIOS() ? PLMQMCustomerServer.CustomerServerJump?.(info) : AppSet.CustomerServerJump?.(info));
}
