import {TextViewActivityForXiaoMi, WebServer, WebViewAct} from '../host/webPages';
import {deviceFacts, isIOS} from '../utils/device/deviceUtils';
import {StatusBar} from '../utils/device/StatusBar';
import {appConfig} from '../utils/request/appConfig';
import {hostOf, isSchools} from '../utils/request/schoolHosts';
import {loginStore} from '../utils/storage/stores';
import {Toast} from '../utils/Toast';
import {isSecondTap} from './secondTap';

/** The address as the site expects it, or nothing when it is no web page. */
export function decorateWebUrl(url: string): string | undefined {
  const text = decode(url.trim());
  if (!/^https?:\/\//i.test(text)) return undefined;
  if (text === appConfig.SURVEY_FORM_URL) return text;
  const brand = text.includes('questionBack') ? `&phonebrand=${deviceFacts.brand}` : '';
  return `${text}${text.includes('?') ? '&' : '?'}t=${Date.now()}${brand}`;
}

/**
 * Reserved escapes stay, or a nested address would fall apart; so does "%25", or "100%25" could not be read.
 * An address with a stray "%" is taken as it is.
 */
function decode(text: string): string {
  try {
    return decodeURI(text.replace(/%25/g, '%2525'));
  } catch {
    return text;
  }
}

/** Other people's pages don't see who is signed in. */
const tokenFor = async (url: string): Promise<string | null> => (isSchools(url) ? loginStore.get() : null);

/** Where the iPhone's pages find the sign-in: on all of the school's sites, or on the one that the app talks to. */
const cookieDomain = () => (appConfig.SITE_DOMAIN ? `.${appConfig.SITE_DOMAIN}` : (hostOf(appConfig.BASE_URL) ?? ''));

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
  void WebServer.WebView?.(address, token, `${appConfig.BASE_URL}/api/v1`, cookieDomain(), deviceFacts.appVersion);
}

/** Opens a page in the web view of this phone. */
export async function openWebPage(url?: string): Promise<void> {
  if (!isSecondTap(url)) await (isIOS() ? startiOSWebView(url) : startAndroidWebView(url));
}

/** Android's plain page for an article; it gets no token. */
export function goAndroidWebviewForXiaoMi({url, title}: {url?: string; title: string}): void {
  const address = url && decorateWebUrl(url);
  if (address) void TextViewActivityForXiaoMi.setUrl?.(address, title, appConfig.BASE_URL);
}
