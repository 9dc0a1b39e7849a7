import {phone} from './phone';
import {drawToast, openPage} from './screen';

const kept = {
  theme: '1',
  uuid: 'browser-phone',
};
const systemIsDark = () => window.matchMedia?.('(prefers-color-scheme: dark)').matches ?? false;

phone.install({
  AppSet: {
    saveToken: () => undefined,
    removeToken: () => undefined,
    saveToUid: () => undefined,
    removeUid: () => undefined,
    setUserInfo: () => undefined,
    removeUserInfo: () => undefined,
    saveOEM: () => undefined,
    openNativePage: () => undefined,
    setWXEntryTypeChange: () => undefined,
    toggleNativeBaseUrl: () => undefined,
    getPushDeviceInfo: () => ({uuid: kept.uuid, umengRegId: 'browser-push', appVersion: '3.5.0'}),
    getDarkModeType: () => kept.theme,
    setDarkModelType: (type: number) => {
      kept.theme = String(type);
    },
    getDarkMode: () => String(kept.theme === '1' ? systemIsDark() : kept.theme === '2'),
    showToast: (toast: string | {text: string; position?: string}, position?: string) =>
      typeof toast === 'string' ? drawToast(toast, position) : drawToast(toast.text, toast.position),
    canShanYanLogin: () => '0',
    shanYanLogin: () => undefined,
    isNormalContinueLearn: () => 0,
  },
  ImShow: {
    login: () => undefined,
    logout: () => undefined,
    checkImLoginStatus: () => '0',
    setAppBadge: () => undefined,
  },
  Upgrade: {
    GettingVolume: () => '0.5',
    GettingBrightness: () => '0.8',
    SettingVolume: () => undefined,
    SettingBrightness: () => undefined,
  },
  PermissionsRequestTool: {
    getLocationPermission: () => '1',
    getPermissionsListState: () => '[0,0,0,0,0]',
    jumpToAppSetting: () => openPage('系统设置', {text: '这里是手机的应用权限设置。'}),
    openDelayInitSDK: () => undefined,
    removeDelayInitSDK: () => undefined,
    initAllLibarySDK: () => undefined,
  },
  LiveShow: {
    LiveShow: () => openPage('直播间', {text: '直播间由学校的手机应用打开。'}),
    LiveCCShow: () => openPage('直播间', {text: '直播间由学校的手机应用打开。'}),
    LivebaijiayunShow: () => openPage('直播间', {text: '直播间由学校的手机应用打开。'}),
  },
  NativeRecordLesson: {
    enterRecordLesson: () => openPage('录播课', {text: '录播课由学校的手机应用播放。'}),
  },
  SourcesDownloadModule: {
    openSourceFileDownload: () => openPage('下载中心', {text: '共享文件由学校的手机应用下载。'}),
  },
  LearnTimeModule: {uploadAllWaitUpdateVideoInfos: () => undefined},
  UMUserCustomActionCollection: {UMUserCustomAction: () => undefined},
  WeChat: {
    registerApp: () => true,
    isWXAppInstalled: () => false,
  },
});

phone.install(
  {
    AppSet: {
      getPhoneModel: () => 'Browser',
      setApiHost: () => undefined,
      getCrashText: () => '',
      removeCrash: () => undefined,
      isNotch: () => false,
      CustomerServerJump: () => openPage('在线客服', {text: '客服对话由学校的手机应用打开。'}),
    },
    WebViewAct: {setUrl: (url: string) => openPage('网页', {url})},
    TextViewActivityForXiaoMi: {setUrl: (url: string, title: string) => openPage(title, {url})},
    DownloadApk: {
      downloading: () => drawToast('开始下载安装包'),
      startDownloadWebView: (url: string) => openPage('浏览器', {text: url}),
      startAppSettings: () => openPage('系统设置', {text: '这里是手机的应用权限设置。'}),
    },
  },
  'android',
);

phone.install(
  {
    AppSet: {
      setAppOrientationState: () => undefined,
      goToPurchaseVC: () => openPage('充值', {text: '充值页面由学校的手机应用打开。'}),
    },
    ImShow: {
      switchLandscapeAndPortrait: () => undefined,
      notifyColdStartJump: () => undefined,
    },
    Upgrade: {openAPPStore: () => openPage('应用商店', {text: '应用商店里的 Pelimor。'})},
    WebServer: {WebView: (url: string) => openPage('网页', {url})},
    PLMQMCustomerServer: {CustomerServerJump: () => openPage('在线客服', {text: '客服对话由学校的手机应用打开。'})},
    WebViewGoBackEvent: {},
  },
  'ios',
);
