/*
 * Gathers one student's verdicts from two stores into a single paged list: state.evaluations for
 * lessons and bank.evaluations for films that explain questions. asListed and ofFilm bring both to
 * the same shape, with type telling them apart. Stars given in the phone's live rooms are taken in
 * here too and go to the store for lessons.
 */
import type {EvaluateContentItem} from '../src/services/eduApi.ts';
import {timeText} from './clock.ts';
import {courses} from './data/catalogue.ts';
import type {LessonEvaluation} from './data/evaluations.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';
import type {Evaluation} from './evaluations.ts';
import {pointOf} from './knowledge.ts';
import {findLive} from './lives.ts';
import {placedQuestion} from './questions.ts';
import {courseOf, lessonOf, portraitOf, teacherOf} from './study/lessons.ts';
import {pointsOf} from './study/points.ts';

/**
 * understood goes by position: its first entry judges the lesson's first point. Points beyond its
 * length are left out, so a verdict with none lists no points.
 */
function asListed({root}: Asked, {lessonID, star, comment, understood, time}: LessonEvaluation): EvaluateContentItem {
  const lesson = lessonOf(lessonID);
  const course = courseOf(lesson.courseID);
  const teacher = teacherOf(course);
  return {
    type: course.kind === 'live' ? 1 : 0,
    createTime: time,
    resourceName: `${course.title} ${lesson.title}`,
    teacherName: teacher.name,
    teacherAvatar: portraitOf(teacher, root),
    star,
    commentTeacher: comment,
    evaluateContentKnowList: pointsOf(lesson)
      .slice(0, understood.length)
      .map(({name}, index) => ({sort: index + 1, knowledgeName: name, gotStatus: understood[index] ? 2 : 1})),
  };
}

/** The same of a film that explains a question. */
function ofFilm({root}: Asked, {resourceId, star, comment, knowledgeList, time}: Evaluation): EvaluateContentItem {
  const {question, subjectID} = placedQuestion(resourceId);
  // Picks the teacher as evaluations.ts does, so the name matches the one shown when rating. The
  // subject must have a normal course.
  const teacher = teacherOf(courses.find((course) => course.kind === 'normal' && course.subjectID === subjectID)!);
  return {
    type: 2,
    createTime: time,
    resourceName: question.content.replace(/<[^>]*>|&nbsp;/g, ''),
    teacherName: teacher.name,
    teacherAvatar: portraitOf(teacher, root),
    star,
    commentTeacher: comment,
    evaluateContentKnowList: knowledgeList.map(({knowledgeId, gotStatus}, index) => ({sort: index + 1, knowledgeName: pointOf(knowledgeId).name, gotStatus})),
  };
}

/** What students say of lessons. */
export const lessonEvaluations: Endpoints = {
  'GET /api/v1/edu/evaluate/getEvaluateContentList'(asked): {list: EvaluateContentItem[]; count: number} {
    const {uid} = signedIn(asked).info;
    const isOwn = (each: {uid: string}) => each.uid === uid;
    const {evaluations, bank} = asked.state;
    // Both kinds are converted before sorting, as the order rests on the createTime they then
    // share. It is compared as text, the newest first.
    const own = [
      ...evaluations.filter(isOwn).map((each) => asListed(asked, each)),
      ...bank.evaluations.filter(isOwn).map((each) => ofFilm(asked, each)),
    ].toSorted((one, other) => other.createTime.localeCompare(one.createTime));
    // No verdicts at all is a 404, while a page past the end is an empty list with the true count.
    if (!own.length) refuse(404, '暂无评价');
    const {page, pageSize} = asked.query;
    const start = (Number(page) - 1) * Number(pageSize);
    return {list: own.slice(start, start + Number(pageSize)), count: own.length};
  },
  /** The phone's live rooms ask for stars. */
  'POST /live/client/evaluate'(asked) {
    const {uid} = signedIn(asked).info;
    const live = findLive(asked, asked.body.mediaId) ?? refuse(404, '直播不存在');
    // The room sends only stars, so the comment and the points stay empty. The live is known by
    // its own id, but the verdict is kept under its lesson.
    asked.state.evaluations.push({uid, lessonID: live.lessonID, star: Number(asked.body.star), comment: '', understood: [], time: timeText()});
  },
};
