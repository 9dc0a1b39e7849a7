/*
 * Settles which address a page is opened with, and whether the sign-in comes first. Only outside
 * production is the stored server read and the address rewritten; with `needLogin` the rewritten
 * address travels on to `checkLogin`.
 */
import {appConfig} from '../utils/request/appConfig';
import {Storage} from '../utils/storage/Storage';
import type {WebviewRequest} from './requests';
import {Webview} from './routeNames';
import {checkLogin} from './signInGate';
import {openWebPage} from './webPage';

const brandOf = (domain: string) => domain.split('.')[0] ?? '';
const holds = (text: string, domain: string) => Boolean(domain) && text.includes(domain);

/** Developer builds: the school's pages come from the server that the settings page chose. */
export function onSwitchedServer(url: string, server: string): string {
  const {BASE_URL_Dev, BASE_URL_Product, SITE_DOMAIN, SISTER_SITE_DOMAIN} = appConfig;
  const isProducts = holds(url, SITE_DOMAIN);
  if (!isProducts && !holds(url, SISTER_SITE_DOMAIN)) return url;
  const mobile = url.indexOf('m.');
  // The replacement is a function so that a `$` in the server's address is taken literally.
  if (mobile < 0) return url.replace(isProducts ? BASE_URL_Product : BASE_URL_Dev, () => server);
  const serverBrand = brandOf(holds(server, SITE_DOMAIN) ? SITE_DOMAIN : SISTER_SITE_DOMAIN);
  if (mobile >= 10 || !serverBrand) return url;
  return url.replace(brandOf(isProducts ? SITE_DOMAIN : SISTER_SITE_DOMAIN), () => serverBrand);
}

/** Opens a page of the school's site, after the sign-in when it needs one. */
export async function goWebview(request: WebviewRequest): Promise<void> {
  const server = appConfig.IS_Product ? undefined : await Storage.get<string>('DEV_DEPENDENCIES_URL');
  const url = server && request.url ? onSwitchedServer(request.url, server) : request.url;
  if (request.needLogin) await checkLogin({routeName: Webview, params: {...request, url}});
  else await openWebPage(url);
}
