import {xhr} from '../utils/request/clients';
import {get, getList, post, type Ids} from '../utils/request/service';
import type {PublicLiveItem} from './liveRecords';

/** A live of the famous teachers, who have names of their own for everything. */
export interface TeacherLive {
  mediaId: number;
  lessonId?: number;
  courseTitle: string;
  nickname: string;
  picture: string;
  start_time: string;
  end_time: string;
  subscribeStatus?: PublicLiveItem['isSubscribe'];
}
export interface CountedLives {
  list: PublicLiveItem[];
  count: number;
}
interface FreeListFilter {
  strTime: string;
  endTime: string;
  examId: number;
  pageSize: number;
  page: number;
  /** 0 all, 1 to come, 2 on air, 3 replays. */
  timeType: number;
}

/** Lives that the school offers to everybody. */
export const freeLiveApi = {
  freeLive: getList<PublicLiveItem, {examId: number; size: number}>(xhr, '/live/public/freeLive', ['examId', 'size']),
};
export const freeListApi = {
  freeList: post<CountedLives, FreeListFilter>(xhr, '/live/public/freeList', ['strTime', 'endTime', 'examId', 'pageSize', 'page', 'timeType']),
};
export const preLiveApi = {
  newHotPreLive: get<unknown>(xhr, '/live/newHotPreLive'),
  newHotPreLiveByPage: get<{list: TeacherLive[]; hasMore: boolean} | undefined, {examTypeID: number; page: number; pageSize: number}>(
    xhr,
    '/live/newHotPreLiveByPage',
    ['examTypeID', 'page', 'pageSize'],
  ),
};

/** What a student reads after he has reserved a live. */
export interface SubscribeSuccessInfo {
  /** When it begins, in seconds. */
  start_minutes: number;
  /** 2: `image_url` is the picture; else it is a code that holds `dynamic_qrcode`. */
  promotion_type: number;
  image_url: string;
  dynamic_qrcode: string;
  title: string;
  recommend_product_list?: {id: number; image: string; title: string}[];
}
type InTime = Omit<FreeListFilter, 'timeType'>;
const inTime = ['strTime', 'endTime', 'examId', 'pageSize', 'page'] as const;

export const publicLiveApi = {
  getSubscribeSuccessInfo: get<SubscribeSuccessInfo, Ids<'id'>>(xhr, '/live/getSubscribeSuccessInfo', ['id']),

  list: post<unknown, FreeListFilter>(xhr, '/live/public/list', [...inTime, 'timeType']),
  indexLive: get<unknown, Ids<'examID'>>(xhr, '/live/public/indexLive', ['examID']),
  playbackList: post<unknown, InTime>(xhr, '/live/public/playbackList', inTime),
  getListByDate: post<unknown, InTime>(xhr, '/live/public/getListByDate', inTime),
  getPlaybackListByDate: post<unknown, InTime>(xhr, '/live/public/getPlaybackListByDate', inTime),
  freeLive: freeLiveApi.freeLive,
  freeLiveList: get<unknown, Ids<'examID' | 'timeType' | 'page' | 'size'>>(xhr, '/live/public/freeLiveList', ['examID', 'timeType', 'page', 'size']),
  famousTeacherLive: get<unknown, Ids<'examID' | 'page' | 'size'>>(xhr, '/live/public/famousTeacherLive', ['examID', 'page', 'size']),
};
