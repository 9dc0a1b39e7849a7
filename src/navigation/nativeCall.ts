import {AppSet} from '../host/AppSet';
import {callHost} from '../host/hostModule';
import {SourcesDownloadModule} from '../host/services';
import {appConfig} from '../utils/request/appConfig';
import {loginStore} from '../utils/storage/stores';
import {tellWhenClosed} from './backInApp';
import {openLogin} from './openLogin';
import {fromOutside} from './outside';
import type {NativeModuleRequest} from './requests';

/** Pages, notices and links may open only the host operations on the configured list. */
function callAllowed({nativeModuleName: module, moduleFun: operation, routeParams}: NativeModuleRequest): void {
  if (!module || !operation || !appConfig.ALLOWED_NATIVE_CALLS.includes(`${module}.${operation}`)) return;
  tellWhenClosed(routeParams ? callHost(module, operation, routeParams) : callHost(module, operation));
}

/** After a sign-in: opens the host page or the shared file that waited for it. */
export function isFromNativePage(request?: NativeModuleRequest): void {
  void AppSet.openNativePage?.();
  if (request?.nativeModuleName) callAllowed(request);
  else if (request?.entry === 'downloadCenter') {
    void SourcesDownloadModule.openSourceFileDownload?.({id: request.id ?? 0, checkCode: request.checkCode ?? ''});
  }
}

/** Calls the host operation that the request names, after the sign-in when it needs one. */
export async function openNativeModule(request: NativeModuleRequest): Promise<void> {
  if (request.needLogin && !(await loginStore.get())) openLogin(fromOutside({...request}));
  else callAllowed(request);
}
