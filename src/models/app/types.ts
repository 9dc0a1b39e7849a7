/** One node of the exam-category tree. */
export interface ExamCategory {
  id: number;
  name: string;
  simpleName: string;
  seoName?: string;
  children?: ExamCategory[];
}

/** What a student tells of himself on the profile's pages. An id of 0 stands for none. */
interface UserProfile {
  educationLevelID: number;
  majorID: number | string;
  majorName: string;
  /** "0001-01-01 00:00:00" for none; `birthday` too. */
  graduationTime: string;
  companyTypeID: number;
  userIndustryID: number;
  userIndustryName: string;
  jobRankID: number;
  currentExamType: number;
  planedExamTypeID: number;
  passedExamIDList: number[];
}

export interface UserInfo extends Partial<UserProfile> {
  avatar: string;
  birthday: string;
  birthmonth: string;
  birthyear: string;
  /** The chosen exam category's id. */
  current_exam_type: number;
  email: string;
  mobile: string;
  status: number;
  name: string;
  nickname: string;
  qq: string;
  sex: string | number;
  uid: string;
  username: string;
  regDate: string;
  /** The partner institution's code; "" for none. */
  oem: string;
  isQELTA: boolean;
  /** A visitor's account: never asked for a phone number. */
  isTourist?: boolean;
}

/** The partner institution's record. */
export interface OemInfo {
  train_name: string;
  train_code: string;
  prov_id: string;
  realname: string;
  mobile: string;
  qq: string;
  new_prov_id: string;
  show_baodian: string;
  show_fxjh: string;
  show_jjsp: string;
  weixin_url: string;
  weixin_title: string;
  show_comment: string;
}

/** An agreement to accept (`id`) or a contract to sign (`templateID`, `classroomID`). */
export interface AgreementArticle {
  id?: number;
  templateID?: number | string;
  classroomID?: number | string;
  title?: string;
}

/** The work status that a teacher shows; `id` 0 means none. */
export interface UserStatus {
  id: number;
  name: string;
  image: {id: number; url: string};
  userID?: number | string;
}

export interface ImUserInfo {
  isHeadMaster: boolean;
  IsTeacher: boolean;
  userStatus: UserStatus;
}

/** One of the two question-and-answer parts of the messages tab. */
export interface ImPartEntry {
  unReadNum: number;
  latestMessage?: {content: string; status: number};
}

export interface ConversationEntry {
  /** "SYS" is the system account, whose unread messages never count; "C2C" a person. */
  type: string;
  groupID?: string;
  userID?: number | string;
  timestamp: number;
  unreadCount: number;
  showName: string;
  lastMessageStr: string;
  isTop?: number;
  isShow?: number;
  classType?: number | string;
  agentInfo?: unknown;
  userStatus?: UserStatus;
  tipsColor?: string;
  faceUrl?: string;
  /** 1: a system account whose messages the student has blocked. */
  isBlockMessage?: number;
  /** One word, or several, behind the name. */
  tips?: unknown;
}

/** Where the study tab's icon stands; the first-run tour points at it. */
export interface StudyIconPosition {
  x: number;
  y: number;
  width: number;
  height: number;
  pageX: number;
  pageY: number;
}

export type DialogName =
  | 'agreementDialog'
  | 'updateDialog'
  | 'planModelDialog'
  | 'updateStudyPlanDialog'
  | 'clockInDialog'
  | 'finishShareDialog';
