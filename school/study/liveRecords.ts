/*
 * Turns lives of the timetable into the two shapes that the app's lists take, and keeps who
 * reserved which. Both shapes look up the live's course and lesson, and a missing one is refused.
 * Reservations are strings in one shared set, which reserve writes and the other functions read,
 * so they all depend on one key format.
 */
import type {PublicLiveItem, StudyLiveLesson} from '../../src/services/liveRecords.ts';
import {textOf} from '../clock.ts';
import type {Asked} from '../endpoint.ts';
import {courseOf, coverOf, lessonOf, portraitOf, teacherOf} from './lessons.ts';
import {isOver, type Live} from './timetable.ts';

type Who = Pick<Asked, 'state' | 'student' | 'root'>;

/**
 * The live's id must stay last, after a space: reservationsOf counts keys by the ending " 302205",
 * and the space keeps a longer id such as 1302205 out.
 */
const reservation = (uid: string, live: Live) => `${uid} ${live.id}`;
export const hasReserved = ({state, student}: Who, live: Live): boolean => state.reservations.has(reservation(student?.info.uid ?? '', live));
/**
 * The set holds a key once, so reserving again doesn't raise the count.
 */
export const reserve = ({state}: Who, uid: string, live: Live): void => void state.reservations.add(reservation(uid, live));
/** Those of the sample students stand beside the others' of the school. */
export const reservationsOf = ({state}: Who, live: Live): number =>
  40 + (live.id % 97) * 3 + [...state.reservations].filter((each) => each.endsWith(` ${live.id}`)).length;

/** A live as the lists of a student's classes hold it. */
export function studyLive(who: Who, live: Live): StudyLiveLesson & {picture: string; start_time: string} {
  const course = courseOf(live.courseID);
  const lesson = lessonOf(live.lessonID);
  // Three kinds of id meet here: mediaId is the live's, lessonId the lesson's, id and courseID the
  // course's.
  return {
    mediaId: live.id,
    lessonId: lesson.id,
    id: course.id,
    courseID: course.id,
    courseTitle: course.title,
    title: course.title,
    lessonTitle: lesson.title,
    number: lesson.number,
    seq: lesson.number,
    nickname: teacherOf(course).name,
    picture: coverOf(course, who.root),
    start_time: textOf(live.start),
    end_time: textOf(live.end),
    free: course.isFree ? 1 : 0,
    subscribeStatus: hasReserved(who, live) ? 1 : 0,
    hasFile: lesson.isRequired ? 1 : 0,
    subjectID: course.subjectID,
  };
}

/** Lives for everybody, of an exam category or of all: first what can still be watched live. */
export const openLives = ({state}: Who, category = 0): Live[] =>
  state.lives
    .filter((live) => {
      const course = courseOf(live.courseID);
      // Category 0 is in this list whatever the course, so it lets all free courses through;
      // another number must be the course's own category.
      return course.isFree && [0, course.category].includes(category);
    })
    .toSorted((one, other) => Number(isOver(one)) - Number(isOver(other)) || one.start - other.start);

/** The same as the lists for everybody hold it. */
export function publicLive(who: Who, live: Live): PublicLiveItem {
  const course = courseOf(live.courseID);
  const teacher = teacherOf(course);
  // Worked out once for isSubscribe and reserveStatus, so the two can't differ.
  const isReserved = hasReserved(who, live) ? 1 : 0;
  return {
    webcastId: live.id,
    lessonId: live.lessonID,
    courseName: lessonOf(live.lessonID).title,
    nickname: teacher.name,
    avatar: portraitOf(teacher, who.root),
    startTime: textOf(live.start),
    endTime: textOf(live.end),
    showTime: textOf(live.start).slice(0, 16),
    isSubscribe: isReserved,
    reserveStatus: isReserved,
    examId: course.category,
  };
}
