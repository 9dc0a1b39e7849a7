import {AppSet} from '../host/AppSet';
import {hasHostModule} from '../host/hostModule';
import {appConfig} from './appConfig';
import {deviceFacts, isIOS} from './deviceUtils';
import {emit} from './events';
import {appendFile, isFilePart} from './formFile';
import {Storage} from './Storage';
import {storeDispatcher} from './storeDispatcher';
import {loginStore} from './stores';

interface ClientConfig {
  baseURL: string;
  /** Fills the device id of the shared `AppInfo` from the host. */
  needUUID?: boolean;
  /** A server of others: a browser would ask it before each request that carries headers of ours. */
  isForeign?: boolean;
}

export interface RequestOptions {
  method?: 'get' | 'post';
  url: string;
  params?: object;
  data?: unknown;
  /** false sends a form. */
  json?: boolean;
  /** A refusal of this request says nothing about the sign-in, for the sign-out is under way. */
  isSignOut?: boolean;
}

/** What every failed request rejects with. */
export interface RequestFailure {
  code: number;
  msg: string;
}

interface ApiResponse {
  code?: number;
  msg?: string;
  result?: unknown;
  data?: unknown;
}

const TIME_LIMIT = 10_000;
const NETWORK_FAILURE: RequestFailure = {msg: '网络错误，请检查网络!', code: 504};
const TEXT_ANSWERS = [
  '/knew/home/practice/save_report_err.html',
  '/knew/home/practice/del_note',
  '/knew/home/practice/send_note',
  '/record/v1/doAppRecord.gif',
];

const appInfo = {
  systemVersion: deviceFacts.systemVersion,
  phoneModel: isIOS() ? encodeURIComponent(deviceFacts.model) : '',
  brand: encodeURIComponent(deviceFacts.brand),
  encodeURI: true,
  appVersion: deviceFacts.appVersion,
  platform: isIOS() ? 1 : 0,
  umengRegId: '',
  uuid: '',
};

async function appInfoHeader(needUUID: boolean): Promise<Record<string, string>> {
  if (!hasHostModule('AppSet')) return {};
  if (!appInfo.uuid || !appInfo.umengRegId) {
    const device = await AppSet.getPushDeviceInfo?.();
    appInfo.umengRegId = device?.umengRegId ?? '';
    if (needUUID) appInfo.uuid = device?.uuid ?? '';
  }
  if (!isIOS() && !appInfo.phoneModel) appInfo.phoneModel = encodeURIComponent((await AppSet.getPhoneModel?.()) ?? '');
  return {'app-Info': JSON.stringify(appInfo)};
}

let userAgent: string | undefined;
async function userAgentHeader() {
  userAgent ??= await deviceFacts.userAgent().catch(() => undefined);
  return `${userAgent ?? ''} IOS/WEBVIEW`;
}

let switchedServer: string | undefined;
/** Builds that are not for production follow the server switch of the settings page. */
async function siteBase(baseURL: string) {
  if (appConfig.IS_Product) return baseURL;
  switchedServer ||= await Storage.get<string>('DEV_DEPENDENCIES_URL');
  if (!switchedServer) return baseURL;
  return baseURL.includes('api/v1') ? `${switchedServer}/api/v1` : switchedServer;
}

/** Keys and values are escaped here, once; a key without a value is left out. */
export function queryText(params: object = {}): string {
  return Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join('&');
}

async function formOf(data: object = {}): Promise<FormData> {
  const form = new FormData();
  for (const [key, value] of Object.entries(data)) {
    if (isFilePart(value)) await appendFile(form, key, value);
    else if (value !== undefined && value !== null) form.append(key, String(value));
  }
  return form;
}

async function send(url: string, options: RequestInit): Promise<{status: number; body: unknown}> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT);
  const tooLate = new Promise<never>((_, reject) => controller.signal.addEventListener('abort', () => reject(new Error('time limit'))));
  const exchange = async () => {
    const response = await fetch(url, {...options, signal: controller.signal});
    const isText = TEXT_ANSWERS.some((path) => (response.url || url).includes(path));
    const text = await response.text();
    return {status: response.status, body: isText ? readIfEnvelope(text) : (JSON.parse(text) as unknown)};
  };
  try {
    return await Promise.race([exchange(), tooLate]);
  } finally {
    clearTimeout(timer);
  }
}

/** The old note and report paths answer with any text; a refusal may still come as an envelope. */
function readIfEnvelope(text: string): unknown {
  try {
    const body = JSON.parse(text) as ApiResponse;
    return typeof body?.code === 'number' ? body : text;
  } catch {
    return text;
  }
}

/** Only a refusal of the token that is still stored means that the sign-in has expired. */
async function onRefusedToken(token: string | null) {
  if (!token || (await loginStore.get()) !== token) return;
  emit('TokenOverdue');
  emit('unreadNumTimerEmitter');
  Storage.setStorageValue('HAS_IM', '0').catch(() => undefined);
  storeDispatcher.dispatch({type: 'app/setImIcon', payload: false}).catch(() => undefined);
  storeDispatcher.dispatch({type: 'app/logout'}).catch(() => undefined);
}

/**
 * Makes a client for one base address. Its requests resolve with the payload of the answer
 * and reject with {code, msg}: the server's refusal, or code 504 for everything else.
 */
export function fetchRequest({baseURL, needUUID = false, isForeign = false}: ClientConfig) {
  return async function request<Answer>({method, url, params, data, json, isSignOut}: RequestOptions): Promise<Answer> {
    const token = await loginStore.get();
    const headers: Record<string, string> = {
      oem: (await loginStore.readOEM()) ?? '',
      ...(token && {'x-token': token}),
      'User-Agent': await userAgentHeader(),
      'App-Version': deviceFacts.appVersion,
      ...(await appInfoHeader(needUUID)),
    };

    const options: RequestInit = {headers};
    let address = (await siteBase(baseURL)) + url;
    if (method === 'post') {
      options.method = 'POST';
      options.credentials = 'same-origin';
      if (json === false) {
        // The platform writes the content type, for only it knows the boundary.
        options.body = await formOf(data as object | undefined);
      } else {
        Object.assign(headers, {Accept: 'application/json', 'Content-Type': 'application/json'});
        options.body = JSON.stringify(data);
      }
    } else {
      const query = queryText(params);
      if (query) address += (address.includes('?') ? '&' : '?') + query;
    }
    if (isForeign && typeof document !== 'undefined') delete options.headers;

    const {status, body} = await send(address, options).catch(() => Promise.reject(NETWORK_FAILURE));
    const envelope = (typeof body === 'object' && body !== null ? body : {}) as ApiResponse;
    if (envelope.code === undefined) {
      return status >= 200 && status < 300 ? (body as Answer) : Promise.reject(NETWORK_FAILURE);
    }
    if (envelope.code === 200) {
      return (envelope.result || !('data' in envelope) ? envelope.result : envelope.data) as Answer;
    }
    if (envelope.code === 401 && !isSignOut) await onRefusedToken(token);
    return Promise.reject(envelope.code ? envelope : NETWORK_FAILURE);
  };
}

export type RequestClient = ReturnType<typeof fetchRequest>;
