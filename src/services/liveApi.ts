import {xhr} from '../utils/request/clients';
import {get, getList, post, postList} from '../utils/request/service';
import type {StudyLiveLesson} from './liveRecords';

export interface LiveInfo {
  course_name: string;
  courseId: number;
  title: string;
  nickname: string;
  picture: string;
  start_time: string;
  end_time: string;
  /** 1, as number or text: ask `appEnterLiveRoom` for the room. */
  livePlatform: number;
}
/** Access to a room: the token form has an `accessToken`, the room form has none. */
export interface LiveRoomAccess {
  accessToken?: string;
  title: string;
  liveName?: string;
  ccId?: string;
  roomId?: string;
  viewName?: string;
  playPass?: string;
  recordId?: string;
  liveId?: string;
  receivingInformation?: string;
  receivingIntro?: string;
  livePlatform?: number | string;
  faceUrl?: string;
  teacherName?: string;
  recordToken?: string;
  organize?: string;
}
/** An upcoming live, or one that is over and has a replay. */
export type OwnLive = StudyLiveLesson & {picture: string; start_time: string};
interface ReplayPage {
  page: number;
  pageSize: number;
  /** 0 for all. */
  sortCourse: number;
  sortClassroom: number;
  isAllLive: number;
}

/** The student's courses and classes with replays. */
export interface ReplayFilterOptions {
  liveIds: {id: number; title: string}[];
  classroomIds: {id: number; title: string}[];
}

/** Refusals of a room: 401 not signed in, 405 not started, 406 not bought, 407 the service failed. */
export const liveApi = {
  getLiveInfo: get<LiveInfo | undefined, {ID: number}>(xhr, '/edu/live/getLiveInfo', ['ID']),
  appEnterLiveRoom: get<LiveRoomAccess, {id: number | string}>(xhr, '/live/appEnterLiveRoom', ['id']),
  getPrevueLive: getList<OwnLive, {isAllLive: number}>(xhr, '/users/preLive', ['isAllLive']),
  getPlaybackLive: postList<OwnLive, ReplayPage>(xhr, '/users/replayLive', ['page', 'pageSize', 'sortCourse', 'sortClassroom', 'isAllLive']),
  getLiveIdAndClassIdByReplayLive: get<ReplayFilterOptions>(xhr, '/users/getLiveIdAndClassIdByReplayLive'),
  liveSubscribe: post<string, {id: number | string}>(xhr, '/live/liveSubscribe', ['id']),
};
