import {xhr} from '../utils/request/clients';
import {get, post, type Ids} from '../utils/request/service';

export interface MessageUnreadCount {
  /** Replies, and the school's notices. */
  intMsgNum: number;
  sysMsgNum: number;
}

export interface SystemNotice {
  id: number;
  /** 1 and 2 a lesson begins, 3 a reservation, 4 an activity, 5 an error report, 6 a learning report. */
  type: number;
  /** A live's media id; the web address for 4, the report's id for 5. */
  resource: number | string;
  content: string;
  createdAt: string;
  isRead: 0 | 1;
  /** The period of a learning report. */
  date_type?: number;
}

/** An answer to what the student wrote. */
export interface InteractiveMessage {
  /** A comment on 1 a lesson, 2 a question, 3 its video; 4 a question to the class. */
  type: number;
  sendUser: number;
  sendUserName: string;
  sendNickName: string;
  sendTserAvatar: string;
  createdAt: string;
  /** Emoji travel as short names. */
  replyContent: string;
  userName: string;
  userNickName: string;
  /** What was answered. */
  commentContent: string;
  commentID: number;
  images?: string[];
  /** What it is about, and the group of that. */
  fk: number;
  fkSub: number;
  /** May hold HTML. */
  fkName: string;
  fkSubName: string;
  videoID?: number;
}
type Reply = Pick<InteractiveMessage, 'commentContent' | 'replyContent' | 'commentID' | 'type' | 'fk' | 'fkSub'> & {
  targetUserID: number;
  device: number;
};

/** What became of an error that the student reported. */
export interface ErrorReportDetail {
  subjectID: number;
  questionID: number;
  subjectName: string;
  /** HTML. */
  quesContent: string;
  /** 1 question, 2 analysis, 3 answer, 4 chapter, 0 else. */
  reportType: number;
  reportData: string;
  dealResult: string;
}

interface Page {
  page: number;
  pageSize: number;
}

/** The school's own inbox. */
export const messageCenterApi = {
  unreadMsgNum: get<MessageUnreadCount>(xhr, '/message/center/unreadMsgNum'),
  systemMsgs: post<{list: SystemNotice[]; count: number}, Page>(xhr, '/message/center/systemMsgs', ['page', 'pageSize']),
  readOneSysMsg: post<unknown, Ids<'id'>>(xhr, '/message/center/readOneSysMsg', ['id']),
  /** 1 the notices, 2 the replies. */
  readAllMsg: post<unknown, {messageType: 1 | 2}>(xhr, '/message/center/readAllMsg', ['messageType']),
  interactiveMsgs: post<{list: InteractiveMessage[]; count: number}, Page>(xhr, '/message/center/interactiveMsgs', ['page', 'pageSize']),
  replyComment: post<unknown, Reply>(xhr, '/message/center/replyComment', [
    'targetUserID',
    'commentContent',
    'replyContent',
    'commentID',
    'device',
    'type',
    'fk',
    'fkSub',
  ]),
  replyClassQA: post<unknown, {content: string; answerID: number}>(xhr, '/message/center/replyClassQA', ['content', 'answerID']),
  reportErrorInfo: get<ErrorReportDetail, Ids<'id'>>(xhr, '/message/center/reportErrorInfo', ['id']),
};
