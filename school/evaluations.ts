/*
 * Collects and lists what students say of the films that explain questions. One endpoint names the
 * teacher and knowledge points to be judged, one appends a verdict to state.bank.evaluations, and
 * one pages through the verdicts. The answers are worked out from that list on each request. The
 * key throughout is resourceId, a question's id, from which the subject, course and section are
 * found.
 */
import type {EvaluationKnowledgePoint, LessonEvaluationInfo, UserEvaluation} from '../src/services/eduApi.ts';
import {points, questions, questionsOf} from './bank/catalog.ts';
import {textOf, timeText} from './clock.ts';
import {courses} from './data/catalogue.ts';
import {signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {pointOf} from './knowledge.ts';
import {portraitOf, teacherOf} from './study/lessons.ts';

/** What a student has said of a lesson. */
export interface Evaluation {
  uid: string;
  /** The question whose film was watched. */
  resourceId: number;
  star: number;
  comment: string;
  /**
   * gotStatus is 2 for a point understood and 1 for one that wasn't, as lessonEvaluations.ts maps
   * its booleans.
   */
  knowledgeList: {knowledgeId: number; gotStatus: number}[];
  time: string;
}

/**
 * The first normal course of the subject answers for its questions, so they share one teacher.
 */
const courseAbout = (questionID: number) => courses.find((course) => course.kind === 'normal' && course.subjectID === questions.get(questionID)?.subjectID);
const hasEvaluated = ({state, student}: Asked, questionID: number) =>
  state.bank.evaluations.some(({uid, resourceId}) => uid === student?.info.uid && resourceId === questionID);

/** A lesson covers the points of its section. */
function pointsAbout(questionID: number): EvaluationKnowledgePoint[] {
  const {subjectID = 0, sectionID} = questions.get(questionID) ?? {};
  // Several questions of a section can share a point; the set keeps each id once.
  const ids = new Set(questionsOf(subjectID).flatMap((placed) => (placed.sectionID === sectionID ? [placed.knowledgeID] : [])));
  // The points keep the catalogue's order, and sort is counted after the filter, from 1 without
  // gaps.
  return points.filter(({id}) => ids.has(id)).map(({id, name}, place) => ({knowledgeId: id, knowledgeName: name, sort: place + 1}));
}

const classmates: [name: string, star: number, comment: string][] = [
  ['晚自习的猫', 5, '老师把例题拆成三步，一下子就懂了。'],
  ['小满', 4, ''],
  ['北方有雪', 5, '语速刚好，板书清楚，二刷也不觉得长。'],
  ['一次过过过', 4, '希望再多讲一道计算题。'],
  ['青柠', 5, ''],
];

/** The newest first; some classmates were there before. */
function evaluationsOf(asked: Asked, questionID: number): UserEvaluation[] {
  // Verdicts are appended as they come, so reversing them puts the newest first without comparing
  // times.
  const given = asked.state.bank.evaluations
    .filter(({resourceId}) => resourceId === questionID)
    .toReversed()
    .map(({uid, star, comment, knowledgeList, time}): UserEvaluation => {
      const {nickname = '', avatar = ''} = asked.state.students.find(({info}) => info.uid === uid)?.info ?? {};
      const judged = knowledgeList.map(({knowledgeId, gotStatus}) => ({knowledgeName: pointOf(knowledgeId).name, gotStatus}));
      return {userName: nickname, userPic: avatar, createTime: time, userStar: star, userComment: comment, knowledgeList: judged};
    });
  const [point] = pointsAbout(questionID);
  // The id decides who is dropped, so a film shows the same classmates on each request: 9 keeps
  // five, 7 keeps four, 8 keeps three.
  const others = classmates.slice(questionID % 3).map(([userName, userStar, userComment], place): UserEvaluation => {
    // Ages count from the first classmate kept: 4, 9, 14 days before now.
    const createTime = textOf(Date.now() - (4 + 5 * place) * 86_400_000);
    return {userName, userPic: '', createTime, userStar, userComment, knowledgeList: point ? [{knowledgeName: point.knowledgeName, gotStatus: 2}] : []};
  });
  return [...given, ...(point ? others : [])];
}

/** What students say of the lessons behind the explanation films. */
export const evaluations: Endpoints = {
  'GET /api/v1/edu/evaluate/getKnowledgeListByLessonId'(asked): LessonEvaluationInfo {
    const questionID = Number(asked.query.resourceId);
    const course = courseAbout(questionID);
    if (!course) return {teacherID: 0, isEvaluate: 0, teacherName: '', teacherId: 0, teacherAvatar: ''};
    const teacher = teacherOf(course);
    const list = pointsAbout(questionID);
    // 0 above means there is no course to rate, 1 not yet rated, 2 already rated.
    const isEvaluate = hasEvaluated(asked, questionID) ? 2 : 1;
    return {teacherID: teacher.id, teacherId: teacher.id, teacherName: teacher.name, teacherAvatar: portraitOf(teacher, asked.root), isEvaluate, list};
  },
  'POST /api/v1/edu/evaluate/addEvaluate'(asked) {
    const {uid} = signedIn(asked).info;
    const {resourceId, star, commentTeacher: comment, knowledgeList} = asked.body;
    asked.state.bank.evaluations.push({uid, resourceId, star, comment, knowledgeList, time: timeText()});
  },
  'GET /api/v1/edu/evaluate/getEvaluateAllList'(asked): {userEvaluateList: UserEvaluation[]; count: number; star: number} {
    const {resourceId, page, pageSize} = asked.query;
    const all = evaluationsOf(asked, Number(resourceId));
    const start = (Number(page) - 1) * Number(pageSize);
    // Averaged before the page is cut, so each page shows the same star; an empty list gives 0
    // instead of NaN. Stars 5, 4, 5 give 4.666…, rounded to 4.7 below.
    const star = all.reduce((sum, {userStar}) => sum + userStar, 0) / Math.max(all.length, 1);
    return {userEvaluateList: all.slice(start, start + Number(pageSize)), count: all.length, star: Math.round(star * 10) / 10};
  },
};
