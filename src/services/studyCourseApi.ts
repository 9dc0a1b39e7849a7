import {xhr} from '../utils/request/clients';
import {post, type Ids} from '../utils/request/service';
import type {CourseListOptions, CourseSubjectGroups, StudyClassInfo} from './classRecords';
import {courseApi} from './courseApi';

interface Choice extends Ids<'examYear' | 'subjectID'> {
  /** "live" with replays, "normal" for recorded courses. */
  courseTypeList: ('live' | 'normal')[];
  /** 1 required courses, 0 optional ones, -1 all; -1 stands for all years and subjects, too. */
  isMustLearn: number;
  /** 1 a class, 2 the service class of a study plan. */
  classroomType: number;
}
type CategoryAndSubject = Ids<'exam_type' | 'subject_id'>;
const choice = ['courseTypeList', 'examYear', 'isMustLearn', 'subjectID', 'classroomType'] as const;

/** A student's courses by subject, of a class or of an exam category. */
export const studyCourseApi = {
  getCourseListGroupBySubject: post<CourseSubjectGroups, Choice & Ids<'classroomID'>>(xhr, '/edu/course/getCourseListGroupBySubject', [
    'classroomID',
    ...choice,
  ]),
  newGetCourseListGroupBySubject: post<CourseSubjectGroups, Choice & Ids<'exam_type_id'>>(
    xhr,
    '/studyCourse/getCourseListGroupBySubject',
    ['exam_type_id', ...choice],
  ),
  postStudyClassInfo: post<StudyClassInfo, CategoryAndSubject>(xhr, '/studyCourse/studyClassInfo', ['exam_type', 'subject_id']),
  postAllStudyClassForData: ({exam_type, subject_id}: CategoryAndSubject) => courseApi.postAllStudyClass(exam_type, subject_id),
  getCourseListGroupBySubjectOptions: post<CourseListOptions, Ids<'classroomID' | 'classroomType'>>(
    xhr,
    '/edu/course/getCourseListGroupBySubjectOptions',
    ['classroomID', 'classroomType'],
  ),
  getCourseListGroupBySubjectOptionsV2: post<CourseListOptions, Ids<'classroomID' | 'classroomType' | 'isMustLearn'>>(
    xhr,
    '/edu/course/getCourseListGroupBySubjectOptionsV2',
    ['classroomID', 'classroomType', 'isMustLearn'],
  ),
};
