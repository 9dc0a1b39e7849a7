import {xhr} from '../utils/request/clients';
import {get, getList, post, postList, type Ids} from '../utils/request/service';

export interface ActivityBannerItem {
  id: number;
  picture: string;
  url: string;
  /** 1 sharing a question bank, 2 a web page. */
  activityType: number;
}
/** A question bank that can be shared. */
export interface TiKuShareBank {
  id: number;
  title: string;
  /** "0001-01-01 00:00:00": not open. */
  deadLine: string;
}
/** Days that a student got because a friend registered. */
export interface TiKuShareReward {
  picture: string;
  useName: string;
  title: string;
  date: string;
}

/** Activities, and sharing a question bank with friends. */
export const shareQuestionApi = {
  list: getList<ActivityBannerItem>(xhr, '/activity/shareQuestion/list'),
  info: getList<TiKuShareBank, Ids<'id'>>(xhr, '/activity/shareQuestion/info', ['id']),
  share: post<{id: number} | undefined, Ids<'shareId' | 'resourceId'>>(xhr, '/activity/shareQuestion/share', ['shareId', 'resourceId']),
  click: get<unknown, Ids<'id'>>(xhr, '/activity/shareQuestion/click', ['id']),
  receivedShare: get<unknown, Ids<'id'>>(xhr, '/activity/shareQuestion/receivedShare', ['id']),
  shareDetail: get<unknown, Ids<'id'>>(xhr, '/activity/shareQuestion/shareDetail', ['id']),
  /** 1 the student's own rewards, 2 the newest of all. */
  getShareList: postList<TiKuShareReward, {type: 1 | 2}>(xhr, '/activity/shareQuestion/shareList/:type'),
};
