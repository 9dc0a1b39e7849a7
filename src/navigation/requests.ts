/** A call of the host, or its download centre, to open now or after the sign-in. */
export interface NativeModuleRequest {
  nativeModuleName?: string;
  moduleFun?: string;
  /** The operation's one argument. */
  routeParams?: unknown;
  needLogin?: unknown;
  entry?: string;
  id?: number | string;
  checkCode?: string;
}

export interface CustomerServiceRequest {
  pageTitle: string;
  pageUrl: string;
  id?: number | string;
  /** The goods that the student asks about. */
  cardInfo?: {left: {url: string}; right1: {text: string}; url: string};
}

export interface WebviewRequest {
  url: string;
  needLogin?: unknown;
  video?: unknown;
}

/** What notices, links, adverts and configured menus ask the app to open. */
export interface OpenModuleRequest {
  action?: string;
  params?: Record<string, unknown>;
}
