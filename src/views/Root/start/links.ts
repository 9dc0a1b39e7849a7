import {listenToLinks, startLink} from '../../../host/links';
import {SourcesDownloadModule} from '../../../host/services';
import {goWebview, navigationHelper, openModule, openNativeModule} from '../../../navigation';
import {fromHere} from '../../../navigation/fromHere';
import type {NativeModuleRequest, OpenModuleRequest} from '../../../navigation/requests';
import {studyPlanApi} from '../../../services/studyPlanApi';
import {harmless} from '../../../utils/harmless';
import {appConfig} from '../../../utils/request/appConfig';
import {loginStore} from '../../../utils/storage/stores';
import {Toast} from '../../../utils/Toast';
import type {PushRequest} from './notices';
import {isOnTabs, whenRouterReady} from './routerReady';

const SCHEME = 'pelimor://';

/** What a link names. */
type LinkTarget =
  | {kind: 'module'; request: OpenModuleRequest}
  | {kind: 'host'; request: NativeModuleRequest}
  | {kind: 'download'; id: string; checkCode: string}
  | {kind: 'studyData'}
  | {kind: 'orders'}
  | {kind: 'push'; request: PushRequest};

interface LinkPayload {
  path?: string;
  param: {params: Record<string, unknown>};
  /** The request again, as text: some phones hand it over so. */
  vivo?: string;
}

const moduleOf = (params: Record<string, unknown>): LinkTarget => ({
  kind: 'module',
  request: {params, action: params.action as string | undefined},
});

/** The value of a key in "?key=value&...", whatever its case. */
export function getQueryString(text: string, key: string): string | null {
  const value = new RegExp(`(?:^|&)${key}=([^&]*)`, 'i').exec(text.slice(1))?.[1];
  const character = (_: string, wide?: string, narrow?: string) => String.fromCharCode(parseInt(wide ?? narrow ?? '', 16));
  return value?.replace(/%u([\da-f]{4})|%([\da-f]{2})/gi, character) ?? null;
}

function readBody(body: string): LinkTarget {
  const paramsAfter = (marker: string) => {
    // Pages escape the request as a whole address, so the escapes of reserved characters belong to its values.
    const params: unknown = JSON.parse(decodeURI(body.replace(`${marker}?params=`, '')));
    if (typeof params !== 'object' || !params) throw new TypeError();
    return params as Record<string, unknown>;
  };

  if (body.includes('h5/openPage')) return moduleOf(paramsAfter('h5/openPage'));
  if (body.includes('h5/downloadCenter')) {
    const query = body.replace('h5/downloadCenter', '');
    return {kind: 'download', id: getQueryString(query, 'fileID') ?? '', checkCode: getQueryString(query, 'checkCode') ?? ''};
  }
  if (body.includes('h5/openNativePage')) return {kind: 'host', request: paramsAfter('h5/openNativePage')};
  if (body.includes('h5/studyData')) return {kind: 'studyData'};

  const payload = JSON.parse(body) as LinkPayload;
  if (payload.path === 'openPage') return moduleOf(payload.param.params);
  if (payload.path === 'openNativePage') return {kind: 'host', request: payload.param.params};
  if (payload.path === 'order') return {kind: 'orders'};
  const request = (payload.vivo ? JSON.parse(payload.vivo) : payload) as PushRequest | string;
  return {kind: 'push', request: typeof request === 'string' ? (JSON.parse(request) as PushRequest) : request};
}

/** Reads a link of the app's own scheme; nothing when it names nothing that the app knows. */
export function readLink(link: string): LinkTarget | undefined {
  const [, body, ...more] = link.split(SCHEME);
  if (!body || more.length > 0) return undefined;
  try {
    return readBody(body);
  } catch {
    try {
      // A notice can come as JSON text of JSON text. One whose content holds a word such as "h5/openPage" looks like another
      // kind of link to `readBody`.
      return {kind: 'push', request: JSON.parse(JSON.parse(body) as string) as PushRequest};
    } catch {
      return undefined;
    }
  }
}

/** The weekly report's data page, for those who have a study plan. */
async function hasStudyPlan() {
  const before = fromHere();
  const wasOnTabs = isOnTabs();
  const plan = await studyPlanApi.getStudyPlanStatus().catch(harmless);
  // A partner's student gets tabs of his own while the school answers. He is on another screen then, without having left.
  const here = wasOnTabs && isOnTabs() ? fromHere() : before;
  if (plan?.status) {
    if (here.isHere()) openModule({action: 'Weekly', params: {studyData: true}});
  } else if (plan) Toast.show({text: '当前账号暂无学习计划'});
}

type OpenOther = (request: PushRequest) => Promise<void>;

async function open(target: LinkTarget, openOther: OpenOther) {
  switch (target.kind) {
    case 'module':
      return openModule(target.request);
    case 'host':
      return openNativeModule(target.request);
    case 'download':
      return SourcesDownloadModule.openSourceFileDownload?.({id: target.id, checkCode: target.checkCode});
    case 'orders':
      return goWebview({url: `${appConfig.BASE_URL}/i/order/list`});
    case 'studyData':
      return (await loginStore.get()) ? hasStudyPlan() : navigationHelper.goLogin({callBack: hasStudyPlan});
    case 'push':
      return openOther(target.request);
  }
}

/** Opens what a link names; a link that cannot be opened is passed over in silence. */
export function handleURl(link: string, openOther: OpenOther): void {
  const target = readLink(link);
  if (target) whenRouterReady(() => void open(target, openOther).catch(harmless));
}

/** The link that started the app, and every later one. */
export function initLink(openOther: OpenOther): () => void {
  const handle = (link: string | null) => link && handleURl(link, openOther);
  startLink().then(handle, harmless);
  return listenToLinks(handle);
}
