import {xhr} from '../utils/request/clients';
import {get, getList, post} from '../utils/request/service';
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
