import type {ConversationEntry, ImPartEntry, ImUserInfo, UserStatus} from '../models/app/types';
import {xhr} from '../utils/request/clients';
import {get, post} from '../utils/request/service';

interface Pin {
  isTop: 0 | 1;
  setType: 'group' | 'friend';
  /** null for a group. */
  friendId: number | null;
  groupId?: string;
}

export const imMessageApi = {
  getConversationList: get<{list?: ConversationEntry[]}, {sysAccount: 1}>(xhr, '/im/messageCenter/getConversationList', ['sysAccount']),
  /** First the to-do or questions part, then the notices. */
  getPartList: get<{list: ImPartEntry[]}>(xhr, '/im/messageCenter/getPartList'),
  getClearImMsg: get<unknown>(xhr, '/im/message/clearImMsg'),
  postSetConversationTop: post<unknown, Pin>(xhr, '/im/messageCenter/setConversationTop', ['isTop', 'setType', 'friendId', 'groupId']),
};

export const imUserApi = {
  /** A refusal means that this student has no messaging service. */
  getUserInfo: get<ImUserInfo>(xhr, '/im/imUser/getUserInfo'),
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
