import {legacyRequest} from '../utils/request/clients';
import {get, postForm} from '../utils/request/service';
import type {Article} from './commonApi';
import type {CourseTree} from './userApi';

/** A recorded course that the student has begun. */
export interface StudyingCourse {
  course_id: number | string;
  course_title: string;
  picture: string;
  last_learn_time: string;
  /** The lesson to go on with. */
  last_learn_lesson: number;
  /** Percent. */
  progress: number;
  lessonNum: number;
  /** Learners are the sum of both. */
  memberStart: number;
  studentNum: number;
}
export interface StudyRecordPage {
  /** 0, as number or text: no record. */
  count: number;
  /** By day. */
  list: {time: string; course: StudyingCourse[]}[];
}
interface RecentLiveRecord {
  picture: string;
  liveName: string;
  teacherName: string;
  /** Percent. */
  progress: number;
  /** The live's media id. */
  webcastId: number;
}
interface RecentExamRecord {
  picture: string;
  examName: string;
  /** How far the student came. */
  learnName: string;
  subjectId: number;
}
export interface RecentStudy {
  recentStudyLive: {time: string; live: RecentLiveRecord[]}[];
  recentStudyExam: {time: string; exam: RecentExamRecord[]}[];
}
export interface UserClassroom {
  id: number;
  title: string;
  picture: string;
  /** Days; 0 or less: no end. */
  expiryDay: number;
}

export const legacyUserApi = {
  getStudyRecord: (page = 1) => legacyRequest<StudyRecordPage>({url: `/knew/home/user/getRecentStudy/p/${page}`}),
  /** A POST without a body, not with an empty one. */
  getRecentStudy: () =>
    legacyRequest<RecentStudy>({method: 'post', url: '/api/v1/users/studyCenter/studyRecord/getRecentStudy'}),
  getUserCourses: (topId = 0) => legacyRequest<CourseTree>({url: `/knew/home/user/mycourse?topId=${topId}`}),
  getClassroomLists: () => legacyRequest<UserClassroom[] | undefined>({url: '/knew/home/user/classroom?wap=1'}),
  modifyUserField: postForm<unknown, {field: string; value: string | number}>(legacyRequest, '/api/v1/users/info/field', [
    'field',
    'value',
  ]),
  articleRefund: get<Article>(legacyRequest, '/api/v1/article/get?id=484'),
  articleInsuredPrice: get<Article>(legacyRequest, '/api/v1/article/get?id=486'),
};
