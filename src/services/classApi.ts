/*
 * Builds the requests for classes, their notices, their courses and what is learned in them. A
 * path with `:id` takes the id from the argument, so the list of field names holds only what goes
 * besides it, such as `page` for the notices. Some content can be asked for in two ways, by a
 * class or by an exam category with a subject.
 */
import {xhr} from '../utils/request/clients';
import {get, getList, post, type Ids} from '../utils/request/service';
import type {
  ClassBulletin,
  ClassroomInfo,
  MigrationClassInfo,
  RecordedCourse,
  StudyCategory,
  StudyLearnInfo,
} from './classRecords';

/**
 * Not always a class: for the two `/edu/bulletin/:id` requests it is the id of the notice.
 */
type ClassID = Ids<'id'>;
/**
 * Replaces the class id in `postLearnInfo` and `postStudyCourseCourse`, which answer in the same
 * shapes as `learnInfo` and `getMyCourseByClassId`.
 */
export type CategoryAndSubject = Ids<'exam_type_id' | 'subject_id'>;

/** Classes, and what their students learn. */
export const classApi = {
  getNewsList: get<{list: ClassBulletin[]}, ClassID & {page: number}>(xhr, '/edu/class/:id/bulletin', ['page']),
  /** The notice that shows when the class is entered; a refusal means that there is none. */
  getNewsDialog: get<ClassBulletin, ClassID>(xhr, '/edu/class/:id/bulletinModal'),
  getClassroomInfo: get<ClassroomInfo, ClassID>(xhr, '/edu/class/:id/classroomInfo'),
  learnInfo: get<StudyLearnInfo, ClassID & {isLiveAll: number}>(xhr, '/edu/class/:id/learnInfo', ['isLiveAll']),
  learnInfoV2: get<StudyLearnInfo, ClassID & {isLiveAll: number}>(xhr, '/edu/class/:id/learnInfoV2', ['isLiveAll']),
  getCat: getList<StudyCategory>(xhr, '/studyCourse/getCat'),
  postLearnInfo: post<StudyLearnInfo, CategoryAndSubject>(xhr, '/studyCourse/learnInfo', ['exam_type_id', 'subject_id']),
  getMyCourseByClassId: get<{courseInfo: RecordedCourse[]}, ClassID>(xhr, '/edu/class/:id/course'),
  postStudyCourseCourse: post<{courseInfo: RecordedCourse[]}, CategoryAndSubject>(xhr, '/studyCourse/course', ['exam_type_id', 'subject_id']),
  checkIsClose: get<{closed: boolean; migrate: boolean}, ClassID>(xhr, '/edu/class/:id/checkIsClose'),
  /** Where the students of a closed class may go; code 404: it has expired. */
  migrateList: getList<MigrationClassInfo, ClassID>(xhr, '/edu/class/:id/migrateList'),

  getNewsDetails: get<unknown, ClassID>(xhr, '/edu/bulletin/:id/info'),
  readNews: get<unknown, ClassID>(xhr, '/edu/bulletin/:id/read'),
  getClassGoods: get<unknown, ClassID>(xhr, '/edu/class/:id/goods'),
};
