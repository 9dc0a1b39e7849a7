/*
 * Works out which lives a student has missed and when they are taught again. Both list routes
 * collect courses, one from a named class, the other from the student's own managed classes
 * narrowed to a category and a subject, and hand them to the same function. Nothing is stored: the
 * plan is made anew on each request, so it changes as soon as a lesson counts as watched.
 */
import type {MakeupLesson} from '../src/services/classRecords.ts';
import {classIDOf, classOf} from './classes.ts';
import {evening, HOUR, textOf} from './clock.ts';
import {teachers, type Course} from './data/catalogue.ts';
import {TEACHER} from './data/ids.ts';
import {refuse, type Asked, type Endpoints} from './endpoint.ts';
import {courseOf, lessonOf, portraitOf} from './study/lessons.ts';
import {classesOf} from './study/owned.ts';
import {watchedOf} from './study/progress.ts';
import {isOver} from './study/timetable.ts';

/** Who has missed a live of his class is taught it once more: two lessons an evening, from today on. */
function makeups(asked: Asked, courses: Course[]): {list: MakeupLesson[]} {
  const teacher = teachers.find(({id}) => id === TEACHER.training)!;
  const missed = courses
    .filter(({kind}) => kind === 'live')
    .flatMap((course) => {
      const seen = watchedOf(asked, course).map(({lessonID}) => lessonID);
      // A live that is not over yet cannot have been missed, so it stays out even though nobody
      // has watched it.
      return asked.state.lives.filter((live) => live.courseID === course.id && isOver(live) && !seen.includes(live.lessonID));
    });
  const list = missed.map(({lessonID}, index): MakeupLesson => {
    // Indexes 0 and 1 share the first evening, 2 and 3 the next: index 3 gives evening(1) + HOUR.
    const start = evening(Math.floor(index / 2)) + (index % 2) * HOUR;
    // The slices below need text with the date in its first ten characters and hours and minutes
    // at 11 to 16.
    const [from, to] = [textOf(start), textOf(start + HOUR)];
    return {
      id: lessonID,
      date: from.slice(0, 10),
      start_time: from,
      start_time_str: from.slice(11, 16),
      end_time_str: to.slice(11, 16),
      title: lessonOf(lessonID).title,
      teacher_avatar: portraitOf(teacher, asked.root),
      teacher_name: teacher.name,
    };
  });
  return list.length ? {list} : refuse(404, '暂无补课安排');
}

export const makeupLessons: Endpoints = {
  'GET /api/v1/edu/bk/list': (asked) => makeups(asked, classOf(classIDOf(asked.query.classroom_id)).courses.map(courseOf)),
  'GET /api/v1/studyCourse/bkList'(asked) {
    const {exam_type_id, subject_id} = asked.query;
    const own = classesOf(asked).filter((one) => one.isManaged && one.category === Number(exam_type_id));
    const courses = own.flatMap((one) => one.courses.map(courseOf));
    return makeups(asked, courses.filter(({subjectID}) => subjectID === Number(subject_id)));
  },
  /** The phone only tells of the tap. */
  'POST /api/v1/edu/bk/commitBukeClick': () => undefined,
};
