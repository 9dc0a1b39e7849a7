import {xhr} from '../utils/request/clients';
import {post} from '../utils/request/service';

/** A recorded course with a lesson that everybody may watch. */
export interface FreeLessonCourse {
  id: number;
  /** The free lesson. */
  lessonID: number;
  /** The lesson that the student watched last, when the school tells it. */
  lastLessonID?: number;
  picture: string;
  title: string;
  studentNum: number;
  /** "" while the course is not begun. */
  lastLearnLesson: {lastWatchTime: string};
}

export const freeLessonApi = {
  getHasFreeLessonCourseListByPage: post<{list: FreeLessonCourse[]; hasMore: boolean}, {examTypeID: number; page: number; pageSize: number}>(
    xhr,
    '/edu/course/getHasFreeLessonCourseListByPage',
    ['examTypeID', 'page', 'pageSize'],
  ),
};
