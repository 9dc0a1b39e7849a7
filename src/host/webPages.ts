import {hostModule} from './hostModule';

/** Android's web view: address, nothing, cookie text, site root. */
export const WebViewAct = hostModule<{
  setUrl(url: string, unused: null, cookies: string, siteRoot: string): void;
}>('WebViewAct');

/** Android's plain page for articles: address, title, site root. */
export const TextViewActivityForXiaoMi = hostModule<{
  setUrl(url: string, title: string, siteRoot: string): void;
}>('TextViewActivityForXiaoMi');

/** The iPhone's web view: address, token, interface root, cookie domain, app version. */
export const WebServer = hostModule<{
  WebView(url: string, token: string | null, apiRoot: string, cookieDomain: string, version: string): void;
}>('WebServer');
