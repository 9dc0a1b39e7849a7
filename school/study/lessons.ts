/*
 * Builds the lessons of the whole catalogue once, when the module loads, and answers lookups from
 * that list. Ids, durations and the required flag follow from a lesson's position, so reordering
 * chapters or topics gives lessons other ids.
 */
import {chapters} from '../bank/catalog.ts';
import {courses, teachers, type Course, type Teacher} from '../data/catalogue.ts';
import {refuse} from '../endpoint.ts';

export interface Lesson {
  id: number;
  courseID: number;
  number: number;
  title: string;
  /** "" where a course has no chapters. */
  chapter: string;
  /** Seconds. */
  duration: number;
  /** Two of three lessons are required, the others for who wants more. */
  isRequired: boolean;
}

/**
 * Lessons of a subject follow the sections in book order. lessonAbout in pointStudy.ts counts on
 * that order.
 */
const titlesOf = ({subjectID, topics = []}: Course) =>
  subjectID
    ? chapters
        .filter((chapter) => chapter.subjectID === subjectID)
        .flatMap(({name, sections}) => sections.map((section) => ({chapter: name, title: section.name})))
    : topics.map((title) => ({chapter: '', title}));

const lessons = courses.flatMap((course) =>
  titlesOf(course).map(({chapter, title}, index): Lesson => {
    // The third lesson of course 12 gets 1203. A 101st would get 1301, the id of course 13's
    // first.
    const id = course.id * 100 + index + 1;
    // Lasts 1500 to 2999 seconds: id 1203 gives 1500 + 164811 % 1500 = 2811.
    return {id, courseID: course.id, number: index + 1, title, chapter, duration: 1500 + ((id * 137) % 1500), isRequired: index % 3 !== 2};
  }),
);

export const lessonsOf = ({id}: Pick<Course, 'id'>): Lesson[] => lessons.filter(({courseID}) => courseID === id);
export const lessonOf = (id: unknown): Lesson => lessons.find((lesson) => lesson.id === Number(id)) ?? refuse(404, '课时不存在');
export const courseOf = (id: unknown): Course => courses.find((course) => course.id === Number(id)) ?? refuse(404, '课程不存在');
export const teacherOf = (course: Course): Teacher => teachers.find(({id}) => id === course.teacher)!;

export const coverOf = ({cover}: {cover: string}, root: string): string => `${root}/static/pictures/course-${cover}.png`;
export const portraitOf = ({picture}: Teacher, root: string): string => `${root}/static/pictures/teacher-${picture}.png`;
