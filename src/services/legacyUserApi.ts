import {legacyRequest} from '../utils/request/clients';
import {get, postForm} from '../utils/request/service';
import type {Article} from './commonApi';
import type {CourseTree} from './userApi';

export interface StudyRecordPage {
  /** 0, as number or text: no record. */
  count: number | string;
  list: {time: string; course: {course_id: number}[]}[];
}
export interface RecentStudy {
  recentStudyLive: {time: string}[];
  recentStudyExam: {time: string}[];
}

export const legacyUserApi = {
  getStudyRecord: (page = 1) => legacyRequest<StudyRecordPage>({url: `/knew/home/user/getRecentStudy/p/${page}`}),
  /** A POST without a body, not with an empty one. */
  getRecentStudy: () =>
    legacyRequest<RecentStudy>({method: 'post', url: '/api/v1/users/studyCenter/studyRecord/getRecentStudy'}),
  getUserCourses: (topId = 0) => legacyRequest<CourseTree>({url: `/knew/home/user/mycourse?topId=${topId}`}),
  getClassroomLists: () => legacyRequest<unknown[]>({url: '/knew/home/user/classroom?wap=1'}),
  modifyUserField: postForm<unknown, {field: string; value: string | number}>(legacyRequest, '/api/v1/users/info/field', [
    'field',
    'value',
  ]),
  articleRefund: get<Article>(legacyRequest, '/api/v1/article/get?id=484'),
  articleInsuredPrice: get<Article>(legacyRequest, '/api/v1/article/get?id=486'),
};
