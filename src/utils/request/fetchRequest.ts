import {AppSet} from '../../host/AppSet';
import {hasHostModule} from '../../host/hostModule';
import {inTime} from '../../host/inTime';
import {deviceFacts, isIOS} from '../device/deviceUtils';
import {emit} from '../events';
import {harmless} from '../harmless';
import {currentSignIn, type SignIn} from '../storage/signIn';
import {Storage} from '../storage/Storage';
import {loginStore} from '../storage/stores';
import {storeDispatcher} from '../storeDispatcher';
import {appConfig} from './appConfig';
import {isSchools} from './schoolHosts';
import {fileContent, headersForOthers, type FormFile} from './sending';
import {soundAnswer} from './soundAnswer';

interface ClientConfig {
  baseURL: string;
  /** Fills the device id of the shared `AppInfo` from the host. */
  needUUID?: boolean;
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
export const NETWORK_FAILURE: RequestFailure = {msg: '网络错误，请检查网络!', code: 504};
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

/**
 * What the phone tells of itself, as far as it is known. Requests that start side by side wait for the same answer, and only
 * the first of them for a phone that stays silent; what it tells late counts from then on.
 */
function phoneFact<Fact>(ask: () => Promise<Fact> | undefined, isKnown: (fact?: Fact) => unknown) {
  let fact: Fact | undefined;
  let asking: Promise<unknown> | undefined;
  const learn = async () => (fact = await ask());
  return async () => {
    if (!isKnown(fact)) await (asking ??= inTime(learn().catch(harmless).finally(() => (asking = undefined))));
    return fact;
  };
}

const pushDevice = phoneFact(() => AppSet.getPushDeviceInfo?.(), (device) => device?.uuid && device.umengRegId);
const phoneModel = phoneFact(() => AppSet.getPhoneModel?.(), Boolean);
/** An iPhone makes a web view to find its name. */
const userAgent = phoneFact(deviceFacts.userAgent, (name) => name !== undefined);

async function appInfoHeader(needUUID: boolean): Promise<Record<string, string>> {
  if (!hasHostModule('AppSet')) return {};
  const [device, model] = await Promise.all([pushDevice(), isIOS() ? undefined : phoneModel()]);
  appInfo.umengRegId = device?.umengRegId ?? '';
  if (needUUID) appInfo.uuid = device?.uuid ?? '';
  if (model) appInfo.phoneModel = encodeURIComponent(model);
  return {'app-Info': JSON.stringify(appInfo)};
}

async function phoneHeaders(needUUID: boolean): Promise<Record<string, string>> {
  const [agent = '', aboutApp] = await Promise.all([userAgent(), appInfoHeader(needUUID)]);
  return {'User-Agent': `${agent} IOS/WEBVIEW`, ...aboutApp};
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
const queryOf = (params: object = {}): string =>
  Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join('&');

const isFile = (value: unknown): value is FormFile => typeof value === 'object' && value !== null && 'uri' in value;

async function formOf(data: object = {}): Promise<FormData> {
  const form = new FormData();
  for (const [key, value] of Object.entries(data)) {
    if (isFile(value)) form.append(key, await fileContent(value), value.name);
    else if (value !== undefined && value !== null) form.append(key, String(value));
  }
  return form;
}

/** Even where a plain text is the good answer, a refusal may come as JSON. */
function parsedOrText(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

async function exchange(url: string, options: RequestInit): Promise<{isOk: boolean; body: unknown}> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), TIME_LIMIT);
  try {
    const response = await fetch(url, {...options, signal: limit.signal});
    const mayBeText = TEXT_ANSWERS.some((path) => (response.url || url).includes(path));
    return {isOk: response.ok, body: mayBeText ? parsedOrText(await response.text()) : await response.json()};
  } finally {
    clearTimeout(timer);
  }
}

/** The token whose sign-out is under way. Its student has been told, however many more requests are refused meanwhile. */
let expired: string | undefined;

/** Only a refusal of the token that is still stored means that the sign-in has expired. */
async function onRefusedToken({token, holds}: SignIn) {
  if (!token || !(await holds()) || token === expired) return;
  expired = token;
  emit('TokenOverdue');
  emit('unreadNumTimerEmitter');
  Storage.setStorageValue('HAS_IM', '0').catch(harmless);
  storeDispatcher.dispatch({type: 'app/setImIcon', payload: false}).catch(harmless);
  // The sign-out asks the school first, and may wait for it.
  storeDispatcher.dispatch({type: 'app/LOGOUT'}).catch(harmless);
  storeDispatcher
    .dispatch({type: 'app/logout'})
    .catch(harmless)
    .finally(() => (expired = undefined));
}

/**
 * Makes a client for one base address. Its requests resolve with the payload of the answer
 * and reject with {code, msg}: the server's refusal, or code 504 for everything else.
 */
export function fetchRequest({baseURL, needUUID = false}: ClientConfig) {
  return async function request<Answer>({method, url, params, data, json, isSignOut}: RequestOptions): Promise<Answer> {
    const signIn = await currentSignIn();
    let address = (await siteBase(baseURL)) + url;
    const isOurs = isSchools(address);
    const own: Record<string, string> = {
      oem: (await loginStore.readOEM()) ?? '',
      ...(isOurs && signIn.token && {'x-token': signIn.token}),
      'App-Version': deviceFacts.appVersion,
      ...(await phoneHeaders(needUUID)),
    };
    const headers = isOurs ? own : headersForOthers(own);

    const options: RequestInit = {headers};
    if (method !== 'post') {
      const query = queryOf(params);
      if (query) address += (address.includes('?') ? '&' : '?') + query;
    } else {
      options.method = 'POST';
      options.credentials = 'same-origin';
      if (json === false) {
        // The platform writes the content type, for only it knows the boundary.
        options.body = await formOf(data as object | undefined);
      } else {
        Object.assign(headers, {Accept: 'application/json', 'Content-Type': 'application/json'});
        options.body = JSON.stringify(data);
      }
    }

    const {isOk, body} = await exchange(address, options).catch(() => Promise.reject(NETWORK_FAILURE));
    const answer = (typeof body === 'object' && body !== null ? body : {}) as ApiResponse;
    if (answer.code === undefined) return isOk ? soundAnswer(body as Answer) : Promise.reject(NETWORK_FAILURE);
    if (answer.code === 200) {
      const {result, data} = soundAnswer(answer);
      return (result || data === undefined ? result : data) as Answer;
    }
    if (answer.code === 401 && isOurs && !isSignOut) await onRefusedToken(signIn);
    return Promise.reject(answer.code ? answer : NETWORK_FAILURE);
  };
}

export type RequestClient = ReturnType<typeof fetchRequest>;
