/*
 * Fetches the lives of classes and courses, their replays, and what is needed to enter a live
 * room. Requests that a page calls with a bare id are built first and wrapped below, where the id
 * becomes the object that they expect.
 */
import {xhr} from '../utils/request/clients';
import {get, post, type Ids} from '../utils/request/service';
import type {StudyLiveLesson} from './liveRecords';
import type {Named} from './userApi';

/** The coming lives of a class, and the subjects that they belong to. */
export interface ClassLiveList {
  courseList?: StudyLiveLesson[];
  subjectList?: Named[];
}
const liveList = get<ClassLiveList, Ids<'id'>>(xhr, '/edu/class/:id/getLiveList');
const replays = get<unknown, Ids<'id'>>(xhr, '/edu/class/:id/getLivePlaybackList');
const courseReplays = get<unknown, Ids<'id'>>(xhr, '/edu/course/:id/getLiveRecordLessonList');
/**
 * The path has no `:id`, so the id is named as a field and sent along with the request.
 */
const room = get<unknown, Ids<'id'>>(xhr, '/live/appEnterLiveRoom', ['id']);
const ownReplays = post<unknown, Ids<'page' | 'sortCourse' | 'sortClassroom' | 'pageSize'>>(xhr, '/users/replayLive', [
  'page',
  'sortCourse',
  'sortClassroom',
  'pageSize',
]);

export const classLiveApi = {
  getLiveList: (id: number | string) => liveList({id}),

  homeLivePrevue: get<unknown>(xhr, '/live/newHotPreLive?isAll=1'),
  getLiveInfo: get<unknown, Ids<'ID'>>(xhr, '/edu/live/getLiveInfo/', ['ID']),
  // Called with nothing, it asks for page 1 with 10 entries and both sorts at 0; `{page: 2}`
  // changes the page alone. A null is passed on, as defaults replace only undefined.
  getPlaybackLive1: ({page = 1, sortCourse = 0, sortClassroom = 0, pageSize = 10} = {}) => ownReplays({page, sortCourse, sortClassroom, pageSize}),
  getLiveIdAndClassIdByReplayLive: get<unknown>(xhr, '/users/getLiveIdAndClassIdByReplayLive'),
  getPrevueLive: get<unknown>(xhr, '/users/preLive'),
  getTranInfo: get<unknown>(xhr, '/edu/live/getTranInfo'),
  appEnterLiveRoom: (id: number | string) => room({id}),
  getLivePlaybackList: (id: number | string) => replays({id}),
  // Takes the id of a course, unlike `getLivePlaybackList`, which takes that of a class; the types
  // don't tell them apart.
  getLivePlaybackList2: (id: number | string) => courseReplays({id}),
};
