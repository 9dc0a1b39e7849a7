import type {EvaluationKnowledgePoint, LessonEvaluationInfo, LessonEvaluationSubmit} from '../../../services/eduApi';
import {chinaTime} from '../../../utils/dates/chinaTime';

/** What the student says of each knowledge point, by its id: 1 not understood, 2 understood. */
export type PointAnswers = Record<number, 1 | 2>;

export interface Lesson extends Omit<LessonEvaluationInfo, 'list' | 'teacherID'> {
  list: EvaluationKnowledgePoint[];
  /** It has a teacher and something to judge. */
  canStart: boolean;
  /** The student may evaluate the lesson, or has done so. */
  isOffered: boolean;
}

const MAY = 1;
const HAS = 2;

/** The lesson behind an explanation. One without a teacher can't be evaluated, whatever else is said of it. */
export function lessonOf(info?: LessonEvaluationInfo): Lesson {
  const known = info && info.teacherID !== 0 ? info : undefined;
  const {isEvaluate = info ? 0 : MAY, teacherId = 0, teacherName = '', teacherAvatar = '', list = []} = known ?? {};
  const canStart = teacherId !== 0 && list.length > 0;
  return {isEvaluate, teacherId, teacherName, teacherAvatar, list, canStart, isOffered: isEvaluate === HAS || canStart};
}

/** What opens when the student wants to evaluate. */
export const evaluationStep = ({isEvaluate}: Lesson): 'start' | 'evaluated' => (isEvaluate === MAY ? 'start' : 'evaluated');
export const asksAtEnd = ({isEvaluate, canStart}: Lesson): boolean => isEvaluate === MAY && canStart;

/** The kind of a lesson that a question's film explains. */
const QUESTION_FILM = 2;

export const submission = (questionId: number, {teacherId, list}: Lesson, star: number, comment: string, answers: PointAnswers): LessonEvaluationSubmit => ({
  conditionId: questionId,
  star,
  type: QUESTION_FILM,
  resourceId: questionId,
  teacherId,
  commentTeacher: comment.trim(),
  knowledgeList: list.map(({knowledgeId, sort}) => ({knowledgeId, gotStatus: answers[knowledgeId] === 1 ? 1 : 2, sort})),
});

/** Up to half a star more shows as a half one, anything above as a full one. */
export function inHalfStars(rating = 0): number {
  const rest = rating - Math.floor(rating);
  if (rest === 0) return rating;
  return Math.floor(rating) + (rest <= 0.5 ? 0.5 : 1);
}

/** "03月05日" in China. The school writes its own time as text, or a moment in milliseconds. */
export function monthAndDay(time: string | number = ''): string {
  const text = /^\d+$/.test(String(time)) ? chinaTime(Number(time)) : String(time);
  const [, month, day] = /^\d{4}-(\d\d)-(\d\d)/.exec(text) ?? [];
  return month ? `${month}月${day}日` : '';
}
