import {getDarkMode} from '../../utils/device/darkMode';
import type {
  AgreementArticle,
  ConversationEntry,
  DialogName,
  ExamCategory,
  ImPartEntry,
  ImUserInfo,
  OemInfo,
  StudyIconPosition,
  UserInfo,
  UserStatus,
} from './types';

/** The record of a visitor; a fresh copy each time, since the state freezes what it holds. */
export const defaultUser = (): UserInfo => ({
  avatar: '',
  birthday: '',
  birthmonth: '',
  birthyear: '',
  current_exam_type: 0,
  email: '',
  mobile: '',
  status: 1,
  name: '',
  nickname: '',
  qq: '',
  sex: '',
  uid: '',
  username: '',
  regDate: '',
  oem: '',
  isQELTA: false,
});

/** What else the state knows of a student. Each new one begins with this. */
export const nothingOfStudent = () => ({
  /** 0: no study plan. */
  studyPlanStatus: 0,
  studyPlanAppendStatus: 0,
  unAgreedArticleList: [] as AgreementArticle[],
  conversationList: [] as ConversationEntry[],
  userStatusList: [] as UserStatus[],
  partList: [] as ImPartEntry[],
  teachersToDoCount: 0,
  studentsQuestions: 0,
  unreadNum: 0,
  imUserInfo: '' as ImUserInfo | '',
  /** The current question-bank subject; -1 none. */
  subjectID: -1,
  /** 0 not bought, -1 not known yet. */
  access: -1,
});

const defaultOem: OemInfo = {
  train_name: '',
  train_code: '',
  prov_id: '',
  realname: '',
  mobile: '',
  qq: '',
  new_prov_id: '',
  show_baodian: '',
  show_fxjh: '',
  show_jjsp: '',
  weixin_url: '',
  weixin_title: '',
  show_comment: '',
};

export const initialState = {
  /** The full-screen loading overlay is shown. */
  loading: false,
  isDarkMode: getDarkMode(),
  retryFunction: (() => undefined) as () => unknown,
  hasNetwork: true,
  isAutoChangeDarkMode: true,
  login: false,
  /**
   * Grows with each sign-in and sign-out, so that two students differ before the school has said who they are. It is 0 from
   * the start until the first of them, or until the school has confirmed the stored sign-in.
   */
  signIns: 0,
  /** The messages tab is shown. */
  hasImIcon: false,
  /** Contracts waiting for signature; "" until the first load. */
  signInfo: '' as AgreementArticle[] | '',
  isOpenPush: false,
  category: [] as ExamCategory[],
  /** The dialog queue: which dialog may show now, and who waits. */
  showDialogObj: {} as Partial<Record<DialogName, boolean>>,
  nowShowDialogListName: [] as DialogName[],
  oem: defaultOem,
  user: defaultUser(),
  ...nothingOfStudent(),
  isShowUpdateTikuDialog: false,
  tryItNowNoAction: false,
  categoryIDFromStudy: -1,
  hideFree: false,
  /** The token-expired dialog may be dismissed. */
  canCancel: true,
  updateTikuTitle: '',
  studyIconPosition: '' as StudyIconPosition | '',
  isOldStudy: false,
};

export type AppModelState = typeof initialState;
