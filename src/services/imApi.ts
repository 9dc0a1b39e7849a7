import type {ConversationEntry, ImPartEntry, ImUserInfo} from '../models/app/types';
import {xhr} from '../utils/request/clients';
import {get} from '../utils/request/service';

export const imMessageApi = {
  getConversationList: get<{list?: ConversationEntry[]}, {sysAccount: 1}>(xhr, '/im/messageCenter/getConversationList', ['sysAccount']),
  /** First the to-do or questions part, then the notices. */
  getPartList: get<{list: ImPartEntry[]}>(xhr, '/im/messageCenter/getPartList'),
};

export const imUserApi = {
  /** A refusal means that this student has no messaging service. */
  getUserInfo: get<ImUserInfo>(xhr, '/im/imUser/getUserInfo'),
};
