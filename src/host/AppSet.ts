import {hostModule} from './hostModule';

/** The host's record of this device and its push registration. */
export interface PushDeviceInfo {
  uuid: string;
  umengRegId: string;
  systemVersion?: string;
  phoneModel?: string;
  brand?: string;
  receiveType?: string;
  regId?: string;
  appVersion?: string;
}
export interface CustomerServiceInfo {
  urlTitle: string;
  fromUrl: string;
  id: string | number;
  goodsSourceUrl?: string;
  goodsNameStr?: string;
  imgURLStr?: string;
}
export interface HostToast {
  text: string;
  position?: 'top' | 'center' | 'bottom';
  type?: string;
  backgroundColor?: string;
  textColor?: string;
  opacity?: number;
}

/** A page of a WeChat mini program. */
export interface MiniProgramRequest {
  miniProgramId: string;
  /** The page path with its query; "" for the start page. */
  paramsJsonString: string;
  /** 2 in production builds, else 0. */
  isRelese: 0 | 2;
}

/** The third argument of `goLearnReport`. */
export enum CacheMode {
  NO_CACHE,
  CACHE,
}

/**
 * The host application itself: mirrors of the sign-in values, device facts, theme, toasts and native pages.
 * Without it the app keeps its day colours, shows its messages itself, sends no facts about the phone, gets no push
 * notices, and no paper notices that it is open on a second phone.
 */
export const AppSet = hostModule<{
  saveToken(token: string): void;
  removeToken(): void;
  saveToUid(uid: string): void;
  removeUid(): void;
  /** JSON text of the user record. */
  setUserInfo(user: string): void;
  removeUserInfo(): void;
  saveOEM(code: string): void;
  getPushDeviceInfo(): Promise<PushDeviceInfo>;
  getPhoneModel(): Promise<string>;
  /** A value whose text is "true" while the app is dark. */
  getDarkMode(): Promise<string | boolean>;
  /** 1 follows the system, 2 dark, 3 light; as text. */
  getDarkModeType(): Promise<string>;
  setDarkModelType(type: number): Promise<void>;
  showToast(text: string | HostToast, position?: string): void;
  /** 1 or "1" when one-key sign-in is offered. */
  canShanYanLogin(): Promise<string | number>;
  /** Opens the one-key page; its token returns by the event "GetOneKeyLoginToken". */
  shanYanLogin(request: string): Promise<void>;
  openNativePage(): void;
  CustomerServerJump(info: CustomerServiceInfo): void;
  goToPurchaseVC(first: string, second: string): void;
  setApiHost(root: string): void;
  getCrashText(): Promise<string>;
  removeCrash(): void;
  /** 1 when the last study should reopen. */
  isNormalContinueLearn(): Promise<string | number>;
  isNotch(): Promise<boolean>;
  /** 1 lets the iOS app turn, 0 keeps it upright. */
  setAppOrientationState(state: 0 | 1): void;
  setWXEntryTypeChange(): Promise<void>;
  toggleNativeBaseUrl(target: {development: 0 | 1}): void;
  openMiniProgram(request: MiniProgramRequest): void;
  /** The learning report: period code, exam category (-1 for all), cache mode. */
  goLearnReport(period: number, category: number, cacheMode: CacheMode): void;
  /** The files of a class's chat group. */
  goGroupFilesPage(group: {groupId: string; classroomId: number; classroomType: 2}): void;
  /** Android: a downloaded PDF at a page, counted from 0. */
  goLookPdf(file: string, page: number): void;
  /** Android: a PDF of the site. */
  goDocumentLookPdf(url: string, kind: 1): void;
  /** Android: a page of the site. */
  openWebView(url: string): void;
  /** The number of finished downloads. */
  getDownloadFinishTotalCount(): Promise<string | number>;
  /** The store's rating page. */
  goToReview(): void;
  /** iOS, on each return to Home. */
  checkoutReview(): void;
  /** The host may read the clipboard now, and ask about it in a dialog of its own. */
  readPastedboard(): void;
  /** A value whose text is "true" while that dialog shows. */
  isShowPasteboardDialogs(): Promise<string | boolean>;
  /** The host's strong reminder. */
  showFormPush(): void;
}>('AppSet');
