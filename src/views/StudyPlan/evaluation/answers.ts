/*
 * Holds the rules of the evaluation form apart from its components. An answer starts as noAnswer,
 * each tap returns the next one without changing the last, and recordOf turns the finished answer
 * into what is sent. A separate filter picks the plans whose form should open by itself.
 */
import type {EvaluatePlanTemplate, PlanEvaluateInfo} from '../../../services/eduApi';
import {NO_WISH, starGroup} from './tags';

/** What a student has said of one plan so far. Tags stand in the order in which they were chosen. */
export interface Answer {
  /**
   * 0 until one is chosen, like the stars; isComplete relies on that.
   */
  judgement: number;
  reasons: number[];
  comment: string;
  wishes: number[];
  wishComment: string;
  stars: number;
  teacherTags: number[];
  teacherComment: string;
}
/**
 * Shared by all plans as their start, so it must never be changed in place.
 */
export const noAnswer: Answer = {judgement: 0, reasons: [], comment: '', wishes: [], wishComment: '', stars: 0, teacherTags: [], teacherComment: ''};

const toggle = (tags: readonly number[], tag: number) => (tags.includes(tag) ? tags.filter((other) => other !== tag) : [...tags, tag]);

/** The answer after a tap. */
export const tap = {
  // Reasons are numbered anew for each judgement, so old ones would take on another meaning.
  // Tapping the same judgement keeps them.
  judgement: (answer: Answer, tag: number): Answer => (tag === answer.judgement ? answer : {...answer, judgement: tag, reasons: []}),
  reason: (answer: Answer, tag: number): Answer => ({...answer, reasons: toggle(answer.reasons, tag)}),
  wish(answer: Answer, tag: number): Answer {
    // Drops whatever cannot stand beside the tapped wish: [1, 2] and a tap on 4 give [4], then a
    // tap on 1 gives [1].
    const others = answer.wishes.filter((wish) => (tag === NO_WISH ? wish === NO_WISH : wish !== NO_WISH));
    return {...answer, wishes: toggle(others, tag)};
  },
  stars(answer: Answer, stars: number): Answer {
    if (stars === answer.stars) return answer;
    // From 3 to 4 stars the tags stay; from 4 to 5 the table changes and they are cleared.
    return {...answer, stars, teacherTags: starGroup(stars) === starGroup(answer.stars) ? answer.teacherTags : []};
  },
  teacherTag: (answer: Answer, tag: number): Answer => ({...answer, teacherTags: toggle(answer.teacherTags, tag)}),
};

/** Comments are never needed. */
export const isComplete = ({judgement, reasons, wishes, stars, teacherTags}: Answer): boolean =>
  Boolean(judgement && reasons.length && wishes.length && stars && teacherTags.length);

export const recordOf = (answer: Answer, {teacherId, examTypeId, templateId}: EvaluatePlanTemplate): PlanEvaluateInfo => ({
  thisTab: answer.judgement,
  thisTabSon: answer.reasons.join(','),
  thisComment: answer.comment.trim(),
  nextTab: answer.wishes.join(','),
  nextComment: answer.wishComment.trim(),
  teacherId,
  star: answer.stars,
  tabTeacher: answer.teacherTags.join(','),
  commentTeacher: answer.teacherComment.trim(),
  examTypeId,
  templateId,
});

/**
 * 5 × 24 × 60 × 60 × 1000, so endOf must give milliseconds too.
 */
const FIVE_DAYS = 432_000_000;

/** Plans that end within five days, or have ended, and wait for a judgement. */
export const dueTemplates = (templates: readonly EvaluatePlanTemplate[], endOf: (template: EvaluatePlanTemplate) => number, now = Date.now()) =>
  templates.filter((template) => template.evaluateStatus === 1 && endOf(template) <= now + FIVE_DAYS);
