/*
 * Gives the phone its answers for a browser: an operation does nothing, returns a ready value, or
 * opens a page or alert and waits for the person. Loading the file is enough, since its last lines
 * hand three tables to `phone.install`: one for both systems, one for Android, one for iPhone.
 * Plain values are fine here, because `phone.operation` wraps each call in a promise. Work that
 * needs the school goes through `tellSchool`, and what the app must learn later goes out through
 * `phone.emit`.
 */
import type {LiveRoomParams} from '../../views/Live/params';
import {levels} from './levels';
import type {Offered} from './offered';
import {openLesson, openNote, openSending, openTalk, openWeb, tellSchool} from './pages';
import {phone} from './phone';
import {rating} from './rating';
import {drawAlert, drawToast} from './screen';
import {theme} from './theme';
import {turnPhone} from './turn';

/**
 * An operation set to this still exists for the app and resolves to undefined; a name left out of
 * the tables gives the app no function at all.
 */
const nothing = () => undefined;
const openDownloads = () => openNote('我的下载', '下载的课程和讲义会保存在手机里。');
const openService = () => openTalk('在线客服', '您好，我是 Pelimor 的课程顾问，有什么可以帮您？');
const openSettings = () => openNote('系统设置', '在这里允许 Pelimor 使用相机、相册、位置和通知。');
/**
 * A failed request becomes undefined, so a lesson still opens when the school can't be reached.
 * Callers must cope with a missing title.
 */
const tellWatched = (lesson: object) => tellSchool<{title: string}>('/study/client/watched', lesson).catch(nothing);
/** Only a replay has a record. */
async function openRoom({Title, TeacherName, RecordId, MediaId}: LiveRoomParams) {
  if (RecordId) await tellWatched({mediaId: MediaId});
  // `RecordId` alone decides the kind of room: without one the page is labelled live and gets a
  // talk below the stars. An undefined `Title` falls back to the default of `openLesson`.
  await openLesson(RecordId ? '直播回放' : '直播间', Title, TeacherName, !RecordId, rating(MediaId));
}
/**
 * `openSending` answers false when its page is left without sending. That becomes a rejection
 * here, so a caller can tell a cancelled share from a sent one.
 */
const share = async (where: string, title: string) => {
  if (!(await openSending(where, title))) throw new Error('cancelled');
};
/** Each browser is a device of its own. */
function deviceID(): string {
  // `slice(2)` drops the leading "0." of the fraction: 0.5 is "0.i" in base 36 and gives
  // "browser-i". The id is made once, then read back from storage.
  const id = localStorage.getItem('phone-id') ?? `browser-${Math.random().toString(36).slice(2)}`;
  localStorage.setItem('phone-id', id);
  return id;
}

const everyPhone: Offered = {
  AppSet: {
    saveToUid: nothing,
    removeUid: nothing,
    setUserInfo: nothing,
    removeUserInfo: nothing,
    saveOEM: nothing,
    openNativePage: nothing,
    toggleNativeBaseUrl: nothing,
    readPastedboard: nothing,
    showFormPush: nothing,
    isShowPasteboardDialogs: () => 'false',
    isNormalContinueLearn: () => 0,
    getDownloadFinishTotalCount: () => '0',
    getPushDeviceInfo: () => ({uuid: deviceID(), umengRegId: 'browser-push', brand: 'Browser', phoneModel: 'Browser'}),
    getDarkModeType: () => theme.type,
    // The type is kept as a string, so 2 becomes '2'. `void` keeps the assigned value from being
    // the answer.
    setDarkModelType: (type) => void (theme.type = String(type)),
    getDarkMode: () => String(theme.isDark),
    // The app may pass a text and a position, or one object that holds both. A missing position
    // means the bottom.
    showToast: (toast, position) => (typeof toast === 'string' ? drawToast(toast, position) : drawToast(toast.text, toast.position)),
    canShanYanLogin: () => (phone.hasOneKey ? '1' : '0'),
    // Returns at once, without waiting for the alert. The token comes later as an event, and a
    // refusal sends none.
    shanYanLogin(request) {
      const token = 'one-key';
      // An iPhone gets the bare token as `status`. Android gets the text {"token":"one-key"},
      // which is put into JSON again when sent, so the app has to parse twice there.
      const answer = {status: phone.platform === 'ios' ? token : JSON.stringify({token}), params: request};
      void drawAlert('一键登录', '使用本机号码 138****0001 登录 Pelimor', '登录').then(
        (agrees) => agrees && phone.emit('GetOneKeyLoginToken', JSON.stringify(answer)),
      );
    },
    openMiniProgram: () => openNote('微信小程序', '小程序会在微信中打开。'),
    goLearnReport: () => openNote('学习报告', '学习报告由手机上的 Pelimor 生成。'),
    goGroupFilesPage: () => openNote('讲义资料', '班级群里的讲义会显示在这里。'),
    goToReview: () => openNote('应用商店', '感谢您为 Pelimor 评分。'),
  },
  ImShow: {
    setAppBadge: nothing,
    isEnableNotify: () => true,
    openNotifySetting: openSettings,
    openContact: () => openNote('通讯录', '班级里的老师和同学会显示在这里。'),
    jumpNativeSearch: () => openNote('搜索', '在聊天记录里查找。'),
    openWebView: (url) => openWeb(url),
    agreeAgreementGetConversationList: nothing,
  },
  Upgrade: levels,
  PermissionsRequestTool: {
    getLocationPermission: () => '1',
    getPermissionsListState: () => '[0,0,0,0,0]',
    requestFileWritePermission: () => '0',
    jumpToAppSetting: openSettings,
    openDelayInitSDK: nothing,
    removeDelayInitSDK: nothing,
    initAllLibarySDK: nothing,
  },
  AMapLocation: {startLocation: () => '{"lng":"121.47","lat":"31.23","longitude":121.47,"latitude":31.23}'},
  LiveShow: {
    // Any type but 'live' counts as a replay, without a talk.
    LiveShow: ({type, title, teacherName}) => openLesson(type === 'live' ? '直播中' : '回放', title, teacherName, type === 'live'),
    LiveCCShow: openRoom,
    LivebaijiayunShow: openRoom,
    openLiveVideoOrPdfDownload: openDownloads,
  },
  NativeRecordLesson: {
    async enterRecordLesson(lesson) {
      // The title comes from the school's reply, so the page waits for it. If there is none,
      // `openLesson` uses its default.
      const watched = await tellWatched(lesson);
      await openLesson('录播课', watched?.title);
    },
  },
  SourcesDownloadModule: {openSourceFileDownload: openDownloads},
  StudyPlan: {
    previewFile: () => openNote('学习资料', '资料由手机上的 Pelimor 打开。'),
    // Unlike the WeChat shares, a cancelled one resolves here.
    shareStudyPlan: () => share('分享学习计划', '学习计划.pdf').catch(nothing),
  },
  PLMBonusPointMall: {
    // The event follows the closing of the page, not its opening.
    BonusPointCenter: () => openNote('积分中心', '用积分兑换课程和礼品。').then(() => phone.emit('bonusPointMallBack')),
    BonusPointInviteFriend: () => openNote('邀请好友', '好友注册后，双方各得 100 积分。').then(() => phone.emit('bonusPointMallBack')),
  },
  LearnTimeModule: {uploadAllWaitUpdateVideoInfos: nothing},
  UMUserCustomActionCollection: {UMUserCustomAction: nothing, studyPageButtonClick: nothing, tikuQuicklySwitchQuestions: nothing},
  WeChat: {
    registerApp: nothing,
    isWXAppInstalled: () => true,
    shareToSession: ({title}) => share('发送给朋友', title),
    shareToTimeline: ({title}) => share('分享到朋友圈', title),
    async sendAuthRequest() {
      // Refusing rejects the call, so the app never gets a code.
      if (!(await drawAlert('微信登录', 'Pelimor 申请使用你的昵称和头像', '同意', '拒绝'))) throw new Error('refused');
      return {errCode: 0, code: 'wechat-code'};
    },
    openWXApp: () => openNote('微信', '在微信里搜索公众号。'),
  },
};

const androidOnly: Offered = {
  AppSet: {
    getPhoneModel: () => 'Browser',
    setApiHost: nothing,
    getCrashText: () => '',
    removeCrash: nothing,
    isNotch: () => false,
    setWXEntryTypeChange: nothing,
    CustomerServerJump: openService,
    openWebView: (url) => openWeb(url),
    // A given title stays, while `openWebView` above takes the title of the loaded document where
    // it can be read.
    goLookPdf: (file) => openWeb(file, '讲义'),
    goDocumentLookPdf: (url) => openWeb(url, '资料'),
  },
  LiveShow: {openDownloadAll: openDownloads},
  WebViewAct: {setUrl: (url, _, cookies) => openWeb(url, '', /token=([^;]*)/.exec(cookies)?.[1])},
  TextViewActivityForXiaoMi: {setUrl: (url, title) => openWeb(url, title)},
  DownloadApk: {
    downloading: () => drawToast('开始下载安装包'),
    startDownloadWebView: (url) => openNote('浏览器', url),
    startAppSettings: openSettings,
  },
  PermissionsAndroid: {request: () => 'granted'},
};

/**
 * The empty modules at the end matter: `phone.has` finds them although they offer no operation.
 */
const iPhoneOnly: Offered = {
  AppSet: {
    setAppOrientationState: nothing,
    checkoutReview: nothing,
    goToPurchaseVC: () => openNote('钱包', '在 App Store 中充值。'),
  },
  ImShow: {
    // Only the string '0' passes true.
    switchLandscapeAndPortrait: (flag) => turnPhone(flag === '0'),
    notifyColdStartJump: nothing,
  },
  LiveShow: {DownloadList: openDownloads},
  Upgrade: {Upgrade: () => 'NO', openAPPStore: () => openNote('App Store', 'Pelimor 的新版本在这里安装。')},
  RNInAppPurchaseModule: {
    addTransactionObserverWithCallback: nothing,
    checkLocalOrder: nothing,
    // The ids themselves serve as the products; null in first place means no error.
    loadProducts: (productIds, callback) => callback(null, productIds),
    // A refused purchase reaches the app through the callback's first argument, and the promise
    // itself doesn't reject.
    purchaseProduct: async (productId, _order, callback) =>
      (await drawAlert('App Store', productId, '购买')) ? callback(null, 'receipt') : callback(new Error('cancelled')),
  },
  WebServer: {WebView: (url, token) => openWeb(url, '', token ?? '')},
  PLMQMCustomerServer: {CustomerServerJump: openService},
  OpenRNPage: {},
  WebViewGoBackEvent: {},
};

theme.apply();
// `install` merges operation by operation, so the system's own `AppSet` entries join the shared
// ones instead of replacing them. Were a name in both, the later install would win.
phone.install(everyPhone);
phone.install(androidOnly, 'android');
phone.install(iPhoneOnly, 'ios');
