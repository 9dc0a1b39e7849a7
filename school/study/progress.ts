import type {StudyCourse, StudyRecordCourse} from '../../src/services/classRecords.ts';
import {DAY, textOf, timeText} from '../clock.ts';
import {courses, type Course, type StudyClass} from '../data/catalogue.ts';
import type {Asked} from '../endpoint.ts';
import {coverOf, lessonOf, lessonsOf, type Lesson} from './lessons.ts';
import {classesOf} from './owned.ts';
import {isNew, isOver} from './timetable.ts';

type Who = Pick<Asked, 'state' | 'student' | 'root'>;

/** A lesson that a student has watched, wholly or in part. */
export interface Watched {
  uid: string;
  lessonID: number;
  /** Percent. */
  progress: number;
  time: string;
}

/** What the student has watched of a course, the newest last. */
export const watchedOf = ({state, student}: Who, course: Course): (Watched & {lesson: Lesson})[] =>
  state.watched.flatMap((watched) => {
    const lesson = watched.uid === student?.info.uid && lessonsOf(course).find(({id}) => id === watched.lessonID);
    return lesson ? [{...watched, lesson}] : [];
  });

/** The phone's player tells what was watched: a lesson, the replay of a live, or the next one of a course. A lesson counts once. The answer names it. */
export function watch({state, student, body}: Pick<Asked, 'state' | 'student' | 'body'>): {title: string} | undefined {
  if (!student) return undefined;
  const {uid} = student.info;
  const seen = new Set(state.watched.filter((each) => each.uid === uid).map(({lessonID}) => lessonID));
  const course = courses.find(({id}) => id === Number(body.courseID));
  const next = course && lessonsOf(course).find(({id}) => !seen.has(id))?.id;
  const replay = state.lives.find(({id}) => id === Number(body.mediaId))?.lessonID;
  const lessonID = Number(body.lessonID) || replay || next;
  if (!lessonID) return undefined;
  state.watched = state.watched.filter((each) => each.uid !== uid || each.lessonID !== lessonID);
  state.watched.push({uid, lessonID, progress: 100, time: timeText()});
  return {title: lessonOf(lessonID).title};
}

const share = (some: number, all: number) => (all ? some / all : 0);
/** How many lessons of a course were watched to their end. */
const learnedOf = (who: Who, course: Course): number => watchedOf(who, course).filter(({progress}) => progress === 100).length;
/** Percent of a course, as the app reckons it from the lessons. */
export const progressOf = (who: Who, course: Course): number => Math.floor(100 * share(learnedOf(who, course), lessonsOf(course).length));

export const endOf = ({rest}: StudyClass): string => textOf(Date.now() + rest * DAY).replace(/ .*/, ' 23:59:59');
export const beginOf = ({age}: StudyClass): string => textOf(Date.now() - age * DAY);
/** The class through which the student has a course. */
export const classOfCourse = (who: Who, course: Course): StudyClass | undefined =>
  classesOf(who).find(({courses}) => courses.includes(course.id));

export function studyCourse(who: Who, course: Course): StudyCourse {
  const lessons = lessonsOf(course);
  const watched = watchedOf(who, course);
  const through = classOfCourse(who, course);
  const held = who.state.lives.filter(({courseID}) => courseID === course.id).filter(isOver);
  const fresh = held.filter((live) => isNew(live) && !watched.some(({lessonID}) => lessonID === live.lessonID));
  const done = (isRequired: boolean) => watched.filter(({lesson, progress}) => lesson.isRequired === isRequired && progress === 100).length;
  const count = (isRequired: boolean) => lessons.filter((lesson) => lesson.isRequired === isRequired).length;
  const latest = lessons.find(({id}) => id === held.at(-1)?.lessonID);
  return {
    courseID: course.id,
    courseTitle: course.title,
    courseType: course.kind,
    picture: coverOf(course, who.root),
    updateNum: fresh.length,
    recentUpdateLessonTitle: latest?.title ?? '',
    recentStudyLessonTitle: watched.at(-1)?.lesson.title ?? '',
    mustLearnStudyProgress: share(done(true), count(true)),
    selectLearnStudyProgress: share(done(false), count(false)),
    mustLearnLessonNum: count(true),
    selectLearnLessonNum: count(false),
    lessonSum: lessons.length,
    isMustLearn: course.kind === 'live' ? 1 : 0,
    deadline: through ? endOf(through) : '',
  };
}

export function recordCourse(who: Who, course: Course): StudyRecordCourse {
  const last = watchedOf(who, course).at(-1)?.lesson;
  return {
    id: course.id,
    title: course.title,
    picture: coverOf(course, who.root),
    lastLessonName: last?.title ?? '',
    lastLessonID: last?.id ?? 0,
    learnNum: learnedOf(who, course),
    courseNum: lessonsOf(course).length,
  };
}
