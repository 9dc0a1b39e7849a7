import {hostModule} from './hostModule';

/** Android: the web view, by address, nothing, cookie text and site root. Without it no web page opens. */
export const WebViewAct = hostModule<{
  setUrl(url: string, unused: null, cookies: string, siteRoot: string): void;
}>('WebViewAct');

/** Android: a plain page for articles, by address, title and site root. Without it the terms don't open from the first dialog. */
export const TextViewActivityForXiaoMi = hostModule<{
  setUrl(url: string, title: string, siteRoot: string): void;
}>('TextViewActivityForXiaoMi');

/** iOS: the web view, by address, token, interface root, cookie domain and app version. Without it no web page opens. */
export const WebServer = hostModule<{
  WebView(url: string, token: string | null, apiRoot: string, cookieDomain: string, version: string): void;
}>('WebServer');
