/*
 * Builds the weekly look back from what a student has watched and handed in. The list endpoint
 * derives the number of weeks from the age of the classes and lets `review` sum up each one. The
 * id that `review` gives a week packs category and week together, and the detail endpoint unpacks
 * it for `knowledge`, so the two must change as one. Weeks are numbered backwards from 0, the
 * current one. The wrong questions come from the notebook and are not tied to a week.
 */
import type {ReviewCategory, ReviewKnowledgeEntry, ReviewWrongQuestion, WeeklyReview} from '../src/services/eduApi.ts';
import {notebook} from './bank/asked.ts';
import {questions} from './bank/catalog.ts';
import {DAY, textOf} from './clock.ts';
import type {StudyClass} from './data/catalogue.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {anyPaper, ownRecords} from './papers.ts';
import {courseOf, lessonsOf, teacherOf} from './study/lessons.ts';
import {classesOf} from './study/owned.ts';
import {sectionOfLesson} from './study/points.ts';
import {watchedOf} from './study/progress.ts';
import {isOver} from './study/timetable.ts';

/** The first moment of a week. */
function monday(weeksAgo: number): number {
  const now = new Date();
  // `getDay` has Sunday as 0, so the shift turns it into days since Monday: Wednesday 3 gives 2,
  // Sunday 0 gives 6. `Date` carries a day of zero or less into the month before. Counting in
  // calendar days also keeps to local midnight where clocks change.
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() - ((now.getDay() + 6) % 7) - 7 * weeksAgo).getTime();
}

const classesIn = (asked: Asked, category: unknown): StudyClass[] =>
  classesOf({...asked, student: signedIn(asked)}).filter((one) => one.category === Number(category));
/**
 * Classes may share a course; the set keeps its watched time from counting twice.
 */
const coursesIn = (asked: Asked, category: unknown) => [...new Set(classesIn(asked, category).flatMap((one) => one.courses))].map(courseOf);
const subjectsIn = (asked: Asked, category: unknown) => classesIn(asked, category).flatMap((one) => one.subjects);

/** What the student did in a week of his class. */
export function review(asked: Asked, category: number, weeksAgo: number): WeeklyReview {
  const [from, to] = [monday(weeksAgo), monday(weeksAgo - 1)].map(textOf) as [string, string];
  // Compares text, which follows time only while both sides share one form, year first and padded
  // with zeros. The end is exclusive: midnight on Monday belongs to the new week.
  const isIn = (time: string) => time >= from && time < to;
  // Weighs each duration by the percent watched: half of 1800 seconds gives 900, shown as 15
  // minutes. `watch` replaces a lesson's earlier entry, so seeing it again moves its time to the
  // later week.
  const seconds = coursesIn(asked, category)
    .flatMap((course) => watchedOf(asked, course))
    .reduce((sum, {time, lesson, progress}) => sum + (isIn(time) ? (lesson.duration * progress) / 100 : 0), 0);
  const subjectIDs = subjectsIn(asked, category);
  const parts = ownRecords(asked)
    .filter(({createdAt, paperID}) => isIn(createdAt) && subjectIDs.includes(anyPaper(paperID).subjectID))
    .flatMap(({sheet}) => sheet.part ?? []);
  const sum = (field: 'yesNum' | 'doneNum') => parts.reduce((total, {state}) => total + Number(state?.[field] ?? 0), 0);
  // The id holds as long as `weeksAgo` stays below 1000: category 12 three weeks ago gives 12003.
  // The date label ends one day before the exclusive bound, on Sunday. `Math.max` prevents a
  // division by zero when sheets came in with no question done.
  return {
    id: category * 1000 + weeksAgo,
    cat_id: category,
    date_str: `${from.slice(0, 10).replaceAll('-', '.')}-${textOf(monday(weeksAgo - 1) - DAY).slice(5, 10).replace('-', '.')}`,
    is_record: seconds || parts.length ? 1 : 0,
    course_duration: Math.round(seconds / 60),
    right_rate: parts.length ? Math.round((100 * sum('yesNum')) / Math.max(1, sum('doneNum'))) : 0,
  };
}

/** Two lessons a week, with all that covers their first point. */
function knowledge(asked: Asked, category: number, weeksAgo: number): ReviewKnowledgeEntry[] {
  const courses = coursesIn(asked, category);
  const recorded = courses.filter(({kind}) => kind === 'normal');
  return recorded.flatMap((course) => {
    const lessons = lessonsOf(course);
    // Goes back one lesson a week and starts over at the end: ten weeks ago, a course of 8 lessons
    // gives index 2, its third lesson.
    const lesson = lessons[weeksAgo % lessons.length]!;
    const place = lessons.indexOf(lesson);
    const section = sectionOfLesson(lesson);
    if (!section) return [];
    const knowledgeLiveList = courses
      .filter(({kind, subjectID}) => kind === 'live' && subjectID === course.subjectID)
      .flatMap((live) => {
        // Live and recorded courses of a subject are matched by place. Where the live course is
        // shorter, the id is undefined and no live is found.
        const lessonID = lessonsOf(live)[place]?.id;
        const held = asked.state.lives.find((each) => each.lessonID === lessonID && isOver(each));
        return held ? [{liveID: held.id, lessonId: held.lessonID, name: section.name, studyInfo: `主讲 ${teacherOf(live).name}`}] : [];
      });
    return {
      name: section.name,
      knowledge: {
        knowledgeVideo: {
          videoList: [{courseID: course.id, lessonID: lesson.id, name: lesson.title, studyInfo: `第 ${lesson.number} 讲 · ${Math.round(lesson.duration / 60)} 分钟`}],
        },
        knowledgeLiveList,
        knowledgeQuestion: {
          knowledgeID: section.questions[0]?.knowledgeID ?? 0,
          subjectID: course.subjectID ?? 0,
          name: section.name,
          studyInfo: `共 ${section.questions.length} 题`,
        },
      },
    };
  });
}

/** What a student looks back on each week. */
export const weeklyReviews: Endpoints = {
  'GET /api/v1/studyReport/getCat'(asked): ReviewCategory[] {
    const own = new Set(classesOf({...asked, student: signedIn(asked)}).map(({category}) => category));
    return (asked.state.categories[0]?.children ?? []).filter(({id}) => own.has(id)).map(({id, name}) => ({course_cat_id: id, course_cat_name: name}));
  },
  'GET /api/v1/studyReport/getUserReviewList'(asked): {list: WeeklyReview[]; count: number} {
    const {page, page_size, cat_id} = asked.query;
    // The oldest class decides: 17 days give 2 weeks, numbered from 1, which leaves out the
    // running week. The 0 stands in when no class matches, as `Math.max` of nothing is -Infinity.
    const count = Math.floor(Math.max(0, ...classesIn(asked, cat_id).map(({age}) => age)) / 7);
    // Page 2 with a size of 5 gives weeks 6 to 10.
    const weeks = Array.from({length: count}, (_, index) => index + 1).slice((Number(page) - 1) * Number(page_size), Number(page) * Number(page_size));
    return {list: weeks.map((weeksAgo) => review(asked, Number(cat_id), weeksAgo)), count};
  },
  'GET /api/v1/studyReport/getKnowledgeDetail'(asked): ReviewKnowledgeEntry[] {
    const id = Number(asked.query.id);
    const found = knowledge(asked, Math.floor(id / 1000), id % 1000);
    return found.length ? found : refuse(404, '暂无复习内容');
  },
  'GET /api/v1/studyReport/getErrorQuestion'(asked): ReviewWrongQuestion[] {
    const subjectIDs = subjectsIn(asked, asked.query.cat_id);
    // An answer whose question is not in the catalogue falls away, since `flatMap` drops the empty
    // array.
    const wrong = [...notebook(asked).answers].filter(([, {now}]) => now.wrongCount > 0).flatMap(([id]) => questions.get(id) ?? []);
    // The cut to five comes after the filter, so questions without a video take up no place.
    return wrong
      .filter(({question, subjectID}) => question.describe?.videoID && subjectIDs.includes(subjectID))
      .slice(0, 5)
      .map(({question: {id, content, describe}}) => ({id, content, describe}));
  },
};
