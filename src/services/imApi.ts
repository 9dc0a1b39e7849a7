import type {ConversationEntry, ImPartEntry, ImUserInfo, UserStatus} from '../models/app/types';
import {xhr} from '../utils/request/clients';
import {get, getList, post} from '../utils/request/service';

interface Pin {
  isTop: 0 | 1;
  setType: 'group' | 'friend';
  /** null for a group. */
  friendId: number | null;
  groupId?: string;
}

/** A class whose course has run out, and its teacher's messaging account. */
export interface UnRenewClass {
  id: number;
  teacher_id: number;
  exam_name: string;
  class_name: string;
}
interface Accounts {
  memberAccounts: (number | string)[];
}

export const imMessageApi = {
  getConversationList: get<{list?: ConversationEntry[]}, {sysAccount: 1}>(xhr, '/im/messageCenter/getConversationList', ['sysAccount']),
  /** First the to-do or questions part, then the notices. */
  getPartList: get<{list: ImPartEntry[]}>(xhr, '/im/messageCenter/getPartList'),
  getClearImMsg: get<unknown>(xhr, '/im/message/clearImMsg'),
  getTeacherList: post<{list?: unknown[]}, Accounts>(xhr, '/im/messageCenter/getTeacherList', ['memberAccounts']),
  getStudentList: post<{list?: unknown[]}, Accounts>(xhr, '/im/messageCenter/getStudentList', ['memberAccounts']),
  getQaNotificationList: get<unknown, {isTeacher: number; page: number; pageSize: number}>(xhr, '/im/messageCenter/getQaNotificationList', [
    'isTeacher',
    'page',
    'pageSize',
  ]),
  getFriendGroups: get<unknown, {groupBy: string; filterTagId: number | string}>(xhr, '/im/messageCenter/getFriendGroups', ['groupBy', 'filterTagId']),
  getUnRenewList: getList<UnRenewClass>(xhr, '/edu/renewClass/unRenewList'),
  postSetConversationTop: post<unknown, Pin>(xhr, '/im/messageCenter/setConversationTop', ['isTop', 'setType', 'friendId', 'groupId']),
};

export const imUserApi = {
  /** A refusal means that this student has no messaging service. */
  getUserInfo: get<ImUserInfo>(xhr, '/im/imUser/getUserInfo'),
  getStatusImageList: get<unknown>(xhr, '/im/userStatus/getStatusImageList'),
  /** Answers when the status is no longer the one that is named, or after a while. */
  getUserStatusByUserID: get<{userStatus?: UserStatus}, {userID: string; userStatusID: string}>(xhr, '/im/userStatus/getUserStatusByUserID', [
    'userID',
    'userStatusID',
  ]),
  getUserStatusListByUserIDs: post<{list?: UserStatus[]}, {userStatusList: {userID: number; userStatusID: number}[]}>(
    xhr,
    '/im/userStatus/getUserStatusListByUserIDs',
    ['userStatusList'],
  ),
};
