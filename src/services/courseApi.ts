/*
 * Builds a table of request functions over one shared client. Requests with a single id go through
 * `getByID`; those with several values are prepared as constants above the table, and small
 * wrappers turn positional arguments into the named fields they expect. Calls that post a
 * free-form object go to the client directly.
 */
import {legacyRequest} from '../utils/request/clients';
import {get, post, type Ids} from '../utils/request/service';
import type {CourseLessonInfo, MakeupLesson, StudyClassEntry} from './classRecords';

type Id = number | string;

/** Most of these requests take their one id as it is. */
const getByID = <Answer>(path: string) => {
  // The request is prepared once, when the table is built, and each call only wraps the bare id.
  // The path must therefore name its parameter `:id`, even where the address calls it something
  // else, as in `classId/:id`.
  const request = get<Answer, Ids<'id'>>(legacyRequest, path);
  return (id: Id) => request({id});
};
/**
 * `device` follows the spread, so it replaces a `device` that the answer brings along.
 */
const discussion = (path: string) => (answer: object) =>
  legacyRequest<unknown>({method: 'post', url: path, json: false, data: {...answer, device: 2}});

/**
 * The class id is typed as text here, unlike the other ids, so `getMakeupScheduleList` converts it
 * first.
 */
const makeupOfClass = get<{list: MakeupLesson[]}, {classroom_id: string}>(legacyRequest, '/api/v1/edu/bk/list', ['classroom_id']);
/**
 * The field is `exam_type_id` here but `exam_type` in `ownClasses`; the two names aren't
 * interchangeable.
 */
const makeupOfSubject = get<{list: MakeupLesson[]}, Ids<'exam_type_id' | 'subject_id'>>(legacyRequest, '/api/v1/studyCourse/bkList', [
  'exam_type_id',
  'subject_id',
]);
const makeupTapped = post<unknown, Ids<'id'>>(legacyRequest, '/api/v1/edu/bk/commitBukeClick', ['id']);
const ownClasses = post<StudyClassEntry[], Ids<'exam_type' | 'subject_id'>>(legacyRequest, '/api/v1/studyCourse/allStudyClass', [
  'exam_type',
  'subject_id',
]);
/**
 * `classId` fills the path, while the listed names `p` and `pageSize` are passed beside it.
 */
const replays = get<unknown, Ids<'classId' | 'p' | 'pageSize'>>(
  legacyRequest,
  '/knew/pc/Classroom/getReplayLiveList/classroomId/:classId/',
  ['p', 'pageSize'],
);
/**
 * Both values stand in the path, so no field names are listed.
 */
const lessonDiscussion = get<unknown, Ids<'lessonId' | 'page'>>(legacyRequest, '/api/home/lessondiscuss/:lessonId/p/:page');

/** Courses and their lessons, on the site's older paths. */
export const courseApi = {
  /** A refusal means that the student has no access. */
  checkClassAccess: getByID<unknown>('/knew/pc/classroom/checkAccess/classId/:id'),
  getCourseInfo: getByID<CourseLessonInfo>('/knew/pc/Course/getLessonListByCourseId/courseId/:id'),
  getMakeupScheduleList: (classroom_id: Id) => makeupOfClass({classroom_id: String(classroom_id)}),
  getStudyCourseBkList: (exam_type_id: Id, subject_id: Id) => makeupOfSubject({exam_type_id, subject_id}),
  postMakeupScheduleCommitBukeClick: (id: Id) => makeupTapped({id}),
  /** The student's classes of a category and subject. */
  postAllStudyClass: (exam_type: Id, subject_id: Id) => ownClasses({exam_type, subject_id}),
  getLessonInfo: get<{url: string}, Ids<'courseId' | 'lessonId'>>(legacyRequest, '/knew/pc/Course/getLessonInfo', ['courseId', 'lessonId']),
  /** A lesson's handout. */
  getCourseWare: getByID<{fileUrl: string}>('/api/v1/edu/course/:id/courseWare'),

  activeCourse: getByID<unknown>('/knew/pc/course/tryActive/?id=:id'),
  addDiscuss: discussion('/api/home/adddiscuss'),
  addAnswerDiscuss: discussion('/api/home/answerdiscuss'),
  checkCourseAccess: getByID<unknown>('/knew/pc/Course/access?courseId=:id'),
  freeJoin: post<unknown, Ids<'id' | 'type'>>(legacyRequest, '/knew/pc/course/free', ['id', 'type']),
  getClassCourseLists: getByID<unknown>('/knew/pc/classroom/getCourseList/classroomId/:id?device=wap'),
  getCoursewareListByCourseId: getByID<unknown>('/knew/pc/course/courseWare?courseId=:id'),
  getCoursewareListByLessonId: getByID<unknown>('/knew/pc/course/courseWare?lessonId=:id'),
  searchCoursewareList: get<unknown, {keyword: string; p: number}>(legacyRequest, '/knew/ntsl/course/fileList', ['keyword', 'p']),
  getClassInfo: getByID<unknown>('/knew/pc/classroom/getClassInfo/classroomId/:id'),
  // Called with class 7 alone, it asks for page 1 with 10 entries. The defaults replace undefined
  // only; a null is passed on.
  getClassLivePlayback: (classId: Id, p = 1, pageSize = 10) => replays({classId, p, pageSize}),
  getSimpleCourseInfo: getByID<unknown>('/knew/pc/course/getCourseInfo/id/:id'),
  getLessonInfoNew: getByID<unknown>('/api/v1/edu/lesson/:id/info'),
  // The page is part of the path, so it needs a value; lesson 7 without a page asks for page 1.
  getLessonDiscuss: (lessonId: Id, page = 1) => lessonDiscussion({lessonId, page}),
  getLastStudyRecord: get<unknown>(legacyRequest, '/knew/api/wap/lastLearning'),
  getThumbs: getByID<unknown>('/api/home/getLikesByLessonId/:id'),
  getClassroomList: get<unknown>(legacyRequest, '/knew/Pc/Classroom/classroomList'),
  getCourseLists: get<unknown>(legacyRequest, '/knew/pc/course/courseList'),
  // The record is passed on as the caller built it, with no field added or checked. `postThumbs`
  // does likewise, but sets `json: false`.
  postStudyRecord: (record: object) => legacyRequest<unknown>({method: 'post', url: '/knew/pc/course/mark', data: record}),
  postThumbs: (thumb: object) => legacyRequest<unknown>({method: 'post', url: '/api/home/lessonlike/', json: false, data: thumb}),
  // `Math.trunc` drops the fraction, so a position of 83.9 is saved as 83. Both values travel as
  // `params`, not as a body.
  postVideoRecord: (id: Id, time: number) =>
    legacyRequest<unknown>({url: '/knew/pc/course/saveRecord', params: {video_id: id, current_time: Math.trunc(time)}}),
  getClassMangeMode: getByID<unknown>('/knew/Pc/Classroom/getClassModule/?classroomId=:id'),
  allCourse: get<unknown>(legacyRequest, '/knew/Pc/course/getCourse'),
  filterCoures: getByID<unknown>('/knew/Pc/course/getCourseList/cateId/:id'),
  wareInfoList: post<unknown, {idList: Id[]}>(legacyRequest, '/api/v1/edu/course/wareInfoList', ['idList']),
  courseWareList: getByID<unknown>('/api/v1/edu/course/:id/courseWareList'),
};
