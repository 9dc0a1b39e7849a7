/*
 * Lists courses with their lessons and tells what a student watched last. ownCourse combines a
 * catalogue course with the student's progress and the dates of the class that brought it; the
 * lists of owned courses are built on it. For recent study, lastWatched takes the latest lesson of
 * each course, newest first, and days groups the results by date. Handlers that show a student's
 * property put the result of signedIn into asked before they call coursesOf.
 */
import type {CourseLesson, CourseLessonInfo, RecordedCourse} from '../src/services/classRecords.ts';
import type {FreeLessonCourse} from '../src/services/freeLessonApi.ts';
import type {PurchasedLiveCourse} from '../src/services/legacyLiveApi.ts';
import type {RecentStudy, StudyRecordPage} from '../src/services/legacyUserApi.ts';
import type {CourseTree, Named} from '../src/services/userApi.ts';
import {subjects} from './bank/catalog.ts';
import {textOf} from './clock.ts';
import {courses, type Course} from './data/catalogue.ts';
import {signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {priceOf} from './goods.ts';
import {anyPaper, ownRecords} from './papers.ts';
import {courseOf, coverOf, lessonOf, lessonsOf, teacherOf} from './study/lessons.ts';
import {coursesOf, mayWatch, offerOf} from './study/owned.ts';
import {beginOf, classOfCourse, endOf, progressOf, watch, watchedOf} from './study/progress.ts';
import {platformOf} from './study/timetable.ts';

/** A course as the lists of a student's property hold it. */
export function ownCourse(asked: Asked, course: Course): RecordedCourse {
  // Takes the end of the list as the latest, so it relies on watchedOf returning the oldest first.
  // A course not yet watched has no last entry and gets lesson 0.
  const last = watchedOf(asked, course).at(-1);
  // May be undefined, as a course can be owned without a class; the dates then are the zero date
  // instead of empty text.
  const through = classOfCourse(asked, course);
  return {
    id: course.id,
    title: course.title,
    picture: coverOf(course, asked.root),
    progress: progressOf(asked, course),
    last_learn_time: last?.time,
    last_learn_lesson: last?.lessonID ?? 0,
    is_activate: 1,
    activation_time: through ? beginOf(through) : '0000-00-00 00:00:00',
    deadline: through ? endOf(through) : '0000-00-00 00:00:00',
    topId: course.category,
  };
}
/**
 * Keeps just the categories in which the student has a course, in the order of the state.
 */
const categoriesOf = ({state}: Asked, all: {topId: number}[]): Named[] =>
  (state.categories[0]?.children ?? []).filter(({id}) => all.some(({topId}) => topId === id)).map(({id, name}) => ({id, name}));

/** The recorded courses that a student owns, of one category or of all. */
function recorded(asked: Asked): CourseTree {
  const own = coursesOf({...asked, student: signedIn(asked)})
    .filter(({kind}) => kind === 'normal')
    .map((course) => ownCourse(asked, course));
  // A missing topId counts as 0, and 0 means all categories.
  const topId = Number(asked.query.topId ?? 0);
  // The categories come from the unfiltered list, so the others remain on offer after one has been
  // chosen.
  return {courseInfo: own.filter((course) => !topId || course.topId === topId), topCateList: categoriesOf(asked, own)};
}

function lessonList(asked: Asked, course: Course): CourseLesson[] {
  // Gives chapter and lesson rows the same set of fields; what a row has of its own is laid over
  // it.
  const nothing = {start_time: '', end_time: '', liveId: 0, free: 0, livePlatform: 0, number: 0, nickname: ''};
  const lessons = lessonsOf(course);
  return lessons.flatMap((lesson, index): CourseLesson[] => {
    const {id, chapter, title, number} = lesson;
    const live = asked.state.lives.find(({lessonID}) => lessonID === id);
    // A heading is added where the chapter differs from that of the lesson before. Chapters A, A,
    // B give heading A, two lessons, heading B, one lesson. The first lesson is compared with
    // undefined and so gets its heading, while a lesson without a chapter gets none.
    const heads = chapter && chapter !== lessons[index - 1]?.chapter ? [{...nothing, type: 'chapter', id: 0, title: chapter}] : [];
    const times = live && {start_time: textOf(live.start), end_time: textOf(live.end), liveId: live.id, livePlatform: platformOf(live)};
    // times must come last, or the empty values of "nothing" would cover the live's data. For a
    // lesson without a live it is undefined, and spreading that adds nothing. The lesson numbered
    // 1 is marked free.
    return [...heads, {...nothing, type: 'lesson', id, title, number, free: number === 1 ? 1 : 0, nickname: teacherOf(course).name, ...times}];
  });
}

/** What a student watched last, by day. */
const days = <Entry>(watched: {time: string; entry: Entry}[]): {time: string; entries: Entry[]}[] =>
  [...new Set(watched.map(({time}) => time.slice(0, 10)))].map((time) => ({
    time,
    entries: watched.filter((each) => each.time.startsWith(time)).map(({entry}) => entry),
  }));
/**
 * slice(-1) yields the latest lesson of a course, or nothing if none was watched. The times begin
 * with the year, so comparing them as text orders them by time. days relies on this sorting, as it
 * lists dates in the order it meets them.
 */
const lastWatched = (asked: Asked, kind: Course['kind']) =>
  coursesOf({...asked, student: signedIn(asked)})
    .filter((course) => course.kind === kind)
    .flatMap((course) => watchedOf(asked, course).slice(-1))
    .toSorted((one, other) => other.time.localeCompare(one.time));

/** Courses, their lessons, and what students have watched. */
export const courseEndpoints: Endpoints = {
  'POST /study/client/watched': watch,
  'GET /knew/pc/Course/getLessonListByCourseId/courseId/:id'(asked): CourseLessonInfo {
    const course = courseOf(asked.path.id);
    const {id, title} = course;
    const offer = offerOf(course);
    // The lesson list is sent whatever access says. The price is 0 for a free course and for one
    // without an offer.
    return {
      access: mayWatch(asked, course) ? 1 : 0,
      list: lessonList(asked, course),
      courseInfo: {id, title, picture: coverOf(course, asked.root), discountPrice: course.isFree || !offer ? 0 : priceOf(asked.state, offer.goods)},
    };
  },
  /** One film stands for every lesson. */
  'GET /knew/pc/Course/getLessonInfo': ({query, root}): {url: string} => ({url: lessonOf(query.lessonId) && `${root}/static/video/lesson.mp4`}),

  'GET /api/v1/users/myCourse': recorded,
  'GET /knew/home/user/mycourse': recorded,
  'GET /knew/home/user/live'(asked): {live: PurchasedLiveCourse[]; topCateList: Named[]} {
    const live = coursesOf({...asked, student: signedIn(asked)})
      .filter(({kind}) => kind === 'live')
      .map((course) => ownCourse(asked, course));
    return {live, topCateList: categoriesOf(asked, live)};
  },
  'GET /knew/home/user/getRecentStudy/p/:page'(asked): StudyRecordPage {
    const all = lastWatched(asked, 'normal').map(({time, lesson}) => {
      const course = courseOf(lesson.courseID);
      const {id, title, picture, progress} = ownCourse(asked, course);
      const learners = {lessonNum: lessonsOf(course).length, memberStart: course.learners, studentNum: 0};
      return {time, entry: {course_id: id, course_title: title ?? '', picture, progress, last_learn_time: time, last_learn_lesson: lesson.id, ...learners}};
    });
    // Page 1 carries the whole list, and later pages are empty, so that nothing appears twice. The
    // count is that of courses, not of days.
    return {count: all.length, list: asked.path.page === '1' ? days(all).map(({time, entries}) => ({time, course: entries})) : []};
  },
  'POST /api/v1/users/studyCenter/studyRecord/getRecentStudy'(asked): RecentStudy {
    const lives = lastWatched(asked, 'live').map(({time, lesson, progress}) => {
      const course = courseOf(lesson.courseID);
      // A lesson whose live is not in the state gets 0.
      const webcastId = asked.state.lives.find(({lessonID}) => lessonID === lesson.id)?.id ?? 0;
      return {time, entry: {picture: coverOf(course, asked.root), liveName: lesson.title, teacherName: teacherOf(course).name, progress, webcastId}};
    });
    // These are not sorted here, so the days of the papers follow the order of ownRecords.
    const papers = ownRecords(asked).map(({createdAt: time, paperID}) => {
      const {name: learnName, subjectID: subjectId} = anyPaper(paperID);
      const examName = subjects.find(({id}) => id === subjectId)?.name ?? '';
      return {time, entry: {picture: `${asked.root}/static/pictures/course-sprint.png`, examName, learnName, subjectId}};
    });
    return {
      recentStudyLive: days(lives).map(({time, entries}) => ({time, live: entries})),
      recentStudyExam: days(papers).map(({time, entries}) => ({time, exam: entries})),
    };
  },

  /** The first lesson of every recorded course is free; who has begun goes on where he was. */
  'POST /api/v1/edu/course/getHasFreeLessonCourseListByPage'(asked): {list: FreeLessonCourse[]; hasMore: boolean} {
    const {examTypeID, page, pageSize} = asked.body;
    // An examTypeID of 0 matches every category; otherwise the course's own must be equal.
    const all = courses.filter(({kind, category}) => kind === 'normal' && [0, category].includes(Number(examTypeID)));
    const list = all.slice((page - 1) * pageSize, page * pageSize).map((course) => {
      // Undefined for a course not yet begun; the app then gets the first lesson, or 0 if the
      // course has no lessons.
      const last = watchedOf(asked, course).at(-1)?.lesson;
      return {
        id: course.id,
        lessonID: (last ?? lessonsOf(course)[0])?.id ?? 0,
        picture: coverOf(course, asked.root),
        title: course.title,
        studentNum: course.learners,
        lastLearnLesson: {lastWatchTime: last?.title ?? ''},
      };
    });
    // With 21 courses and 10 to a page, page 2 still has more, as 21 > 20; with 20 courses it is
    // the last.
    return {list, hasMore: all.length > page * pageSize};
  },
};
