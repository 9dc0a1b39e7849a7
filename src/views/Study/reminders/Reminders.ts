import {whenUncovered} from '../../../components/Overlay/overlays';
import {WeChat} from '../../../host/WeChat';
import {openMiniProgram} from '../../../navigation/miniProgram';
import {eduApi, type StudyReportRemindInfo} from '../../../services/eduApi';
import {studyPlanExamApi} from '../../../services/studyPlanExamApi';
import {chinaTime} from '../../../utils/dates/chinaTime';
import {harmless} from '../../../utils/harmless';
import {appConfig} from '../../../utils/request/appConfig';
import {Storage} from '../../../utils/storage/Storage';
import {Store} from '../../../utils/Store';
import {Toast} from '../../../utils/Toast';
import {withDefaults, type SubscribeInfo} from './reminder';
import {SubscribeDialogType} from './SubscribeDialog';

interface RemindersState {
  /** The student's subscription, as soon as it is known. */
  subscribeInfo?: SubscribeInfo;
  /** What he was setting when WeChat came between. */
  intermediateVariableModel?: SubscribeInfo;
  /** One at a time: the settings, the binding of his WeChat, or the school's account that he has to follow. */
  open?: 'settings' | 'bind' | 'follow';
  subscribeDialogType: SubscribeDialogType;
  /** The call to study, until it has been answered. */
  studyReportRemindModel?: StudyReportRemindInfo;
}

const HANDLED = 'STUDY_REMINDER_DATE';
/** One dialog has gone before the next comes. */
const PAUSE = 300;
const todayString = () => chinaTime().slice(0, 10).replace(/-/g, '');
const inTheMiddle = (text: string) => Toast.show({text, position: 'center'});

/** What reminds a student to study: a call once a day, and the subscription that he sets himself. */
export class Reminders extends Store<RemindersState> {
  constructor() {
    super({subscribeDialogType: SubscribeDialogType.UnboundWeChat});
  }

  /** Asks for the day's call to study, unless the student has answered it today. */
  async askForReport(): Promise<void> {
    const handled = await Storage.getStorageValue(HANDLED).catch(harmless);
    if (handled?.replace(/^"(.*)"$/, '$1') === todayString()) return;
    const report = await eduApi.getStudyReportRemind().catch(harmless);
    if (!report) return;
    await whenUncovered();
    this.set({studyReportRemindModel: report});
  }

  answerReport = (): void => {
    this.set({studyReportRemindModel: undefined});
    Storage.setStorageValue(HANDLED, JSON.stringify(todayString())).catch(harmless);
  };

  loadSubscription = async (): Promise<void> => {
    const told = await eduApi.getSubscribeInfo().catch(harmless);
    if (told) this.set({subscribeInfo: withDefaults(told)});
  };

  openSettings = (): void => {
    if (this.state.subscribeInfo) this.set({open: 'settings'});
    else Toast.showNote({text: '订阅数据为空，无法弹出订阅弹框！'});
  };

  close = (): void => this.set({open: undefined, intermediateVariableModel: undefined});

  saved = (): void => {
    this.close();
    void this.loadSubscription();
  };

  bindWechat = (copy: SubscribeInfo): void => this.leaveSettings(copy, 'bind');
  showNofollow = (copy: SubscribeInfo): void => this.leaveSettings(copy, 'follow');

  /** Asks WeChat who the student is there, and ties that to his account. */
  boundWeChat = async (): Promise<void> => {
    this.set({open: undefined});
    const isInstalled = WeChat.isWXAppInstalled ? await WeChat.isWXAppInstalled().catch(harmless) : true;
    if (!isInstalled) inTheMiddle('未安装微信不能登录');
    // Whether it is there could not be found out: the request itself will tell.
    if (isInstalled === false) return;

    let code: string | undefined;
    try {
      const answer = await WeChat.sendAuthRequest!('snsapi_userinfo', 'wechat_sdk_plm');
      if (answer.errCode !== 0) return this.set({open: 'bind', subscribeDialogType: SubscribeDialogType.UnboundWeChatFailed});
      code = answer.code;
    } catch {
      return inTheMiddle('微信登录失败,请重试');
    }
    try {
      await studyPlanExamApi.postBindWxInfoToPelimor({code: code ?? ''});
    } catch {
      return Toast.showNote({text: '绑定微信 网络请求失败!'});
    }
    const {subscribeInfo, intermediateVariableModel: copy} = this.state;
    // Who closes the settings now and opens them again has his WeChat there, also before the school's next word.
    if (subscribeInfo) this.set({subscribeInfo: {...subscribeInfo, bind_status: 1}});
    // The word that was asked for when he came back from WeChat may not know of it yet.
    void this.loadSubscription();
    if (copy) this.set({open: 'settings', intermediateVariableModel: {...copy, bind_status: 1}});
  };

  /** Opens the page where the student follows the school's account; only then his copy says that he does. */
  follow = async (): Promise<void> => {
    this.set({open: undefined});
    const isOpened = openMiniProgram(appConfig.FOLLOW_MINI_PROGRAM, '/pages/addWechat/addWechat');
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    const hasWeChat = await isOpened;
    const {intermediateVariableModel: copy} = this.state;
    this.set({open: 'settings', intermediateVariableModel: copy && hasWeChat ? {...copy, subscribe_status: 1} : copy});
  };

  private leaveSettings(copy: SubscribeInfo, next: 'bind' | 'follow'): void {
    this.set({open: undefined, intermediateVariableModel: copy});
    setTimeout(() => this.set({open: next}), PAUSE);
  }
}
