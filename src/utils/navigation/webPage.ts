import {StatusBar} from 'react-native';

import {TextViewActivityForXiaoMi, WebServer, WebViewAct} from '../../host/webPages';
import {appConfig} from '../request/appConfig';
import {deviceFacts, isIOS} from '../device/deviceUtils';
import {loginStore} from '../storage/stores';
import {Toast} from '../Toast';

/** The address as the site expects it, or nothing when it is no web page. */
export function decorateWebUrl(url: string): string | undefined {
  const text = decode(url.trim());
  if (!text || !/^https?:\/\//i.test(text)) return undefined;
  if (text === appConfig.SURVEY_FORM_URL) return text;
  const brand = text.includes('questionBack') ? `&phonebrand=${deviceFacts.brand}` : '';
  return `${text}${text.includes('?') ? '&' : '?'}t=${Date.now()}${brand}`;
}

/** Reserved escapes stay, or a nested address would fall apart; so does "%25", or "100%25" could not be read. */
function decode(text: string): string | undefined {
  try {
    return decodeURI(text.replace(/%25/g, '%2525'));
  } catch {
    return undefined;
  }
}

/** The host of a plain address. One with a user name or odd signs has none: phones read those each in its own way. */
const hostOf = (url: string) => /^https?:\/\/([a-z\d.-]+)(?::\d+)?(?=[/?#]|$)/i.exec(url)?.[1]?.toLowerCase();

const isUnder = (host: string, domain: string) => Boolean(domain) && (host === domain || host.endsWith(`.${domain}`));

/** The sign-in token goes to the school's own hosts only. */
async function tokenFor(url: string): Promise<string | null> {
  const {BASE_URL, SITE_DOMAIN, SISTER_SITE_DOMAIN} = appConfig;
  const host = hostOf(url);
  if (!host) return null;
  const isOurs = host === hostOf(BASE_URL) || isUnder(host, SITE_DOMAIN) || isUnder(host, SISTER_SITE_DOMAIN);
  return isOurs ? loginStore.get() : null;
}

export async function startAndroidWebView(url?: string): Promise<void> {
  if (!url) return Toast.show({text: 'url为空,请联系客服'});
  const address = decorateWebUrl(url);
  if (!address) return;
  const token = await tokenFor(address);
  void WebViewAct.setUrl?.(address, null, `token=${token};app_version=${deviceFacts.appVersion}`, appConfig.BASE_URL);
}

export async function startiOSWebView(url?: string): Promise<void> {
  const address = url && decorateWebUrl(url);
  if (!address) return;
  const token = await tokenFor(address);
  StatusBar.setBarStyle('dark-content');
  const cookieDomain = `.${hostOf(appConfig.BASE_URL)?.split('.').slice(-2).join('.')}`;
  void WebServer.WebView?.(address, token, `${appConfig.BASE_URL}/api/v1`, cookieDomain, deviceFacts.appVersion);
}

/** Opens a page in the web view of this phone. */
export const openWebPage = (url?: string): Promise<void> => (isIOS() ? startiOSWebView(url) : startAndroidWebView(url));

/** Android's plain page for an article; it gets no token. */
export function goAndroidWebviewForXiaoMi({url, title}: {url?: string; title: string}): void {
  const address = url && decorateWebUrl(url);
  if (address) void TextViewActivityForXiaoMi.setUrl?.(address, title, appConfig.BASE_URL);
}
