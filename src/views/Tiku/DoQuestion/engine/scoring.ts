/*
 * Turns the judged questions of a paper into points and into the form in which they are handed in.
 * Each question is scored first and stripped afterwards, because partial credit reads the isTrue
 * marks that the handed-in options lose. The forms are then totalled part by part, and the result
 * of the whole paper and the daily tally are read from those totals.
 */
import {QuestionTypeEnum} from '../../../../services/questionEnums';
import type {DailyTypeTally, ExamPart, ExamResult, PartState, Question} from '../types';
import {compareChoices} from './questionUtils';

/** The subjects in which a multiple choice with some of its right options earns half a point for each. */
const halfCreditSubjects = [8191, 8192, 8193, 8194, 8195, 9215, 9216, 9217, 9218, 9219, 9250, 9251, 9252, 9253, 9254];
/** Not for sub-questions. */
const halfCreditSubjectsTopOnly = [8962, 8964, 8967];
/** The same, but a whole point for each where exactly two options are right. */
const pairCreditSubjects = [5618, 5619, 9201, 9202, 9220, 9221, 9239, 9240];
/** Not for sub-questions. */
const pairCreditSubjectsTopOnly = [9187, 9188, 9189, 9206, 9207, 9208, 9233, 9232, 9241, 9242, 9243];

/**
 * A subject from a top-only list, such as 8962, earns half points on a multiple choice that stands
 * alone, but nothing for a partly right sub-question.
 */
const creditLists = {
  top: {half: [...halfCreditSubjects, ...halfCreditSubjectsTopOnly], pair: [...pairCreditSubjects, ...pairCreditSubjectsTopOnly]},
  sub: {half: halfCreditSubjects, pair: pairCreditSubjects},
};

function partialCredit({isDone, answers = []}: Question, subjectID: number, lists: {half: number[]; pair: number[]}): number {
  const {isPart, corNum} = compareChoices(answers);
  if (!isDone || !isPart) return 0;
  // Two of three right options and no wrong one give 2 * 0.5 = 1. A subject on both lists would be
  // settled here.
  if (lists.half.includes(subjectID)) return corNum * 0.5;
  // Of exactly two right options a partial answer holds one, which earns 1. Three chosen out of
  // four right ones earn 3 * 0.5 = 1.5.
  const isPair = answers.filter(({isTrue}) => isTrue === 1).length === 2;
  return lists.pair.includes(subjectID) ? corNum * (isPair ? 1 : 0.5) : 0;
}

/** A question with its points; a comprehensive one earns them sub-question by sub-question. */
export function scoreQuestion(question: Question, subjectID: number): Question {
  const {questTypeID, isCorrect, score = 0, subQuests} = question;
  // The points come from the question as a whole, so the sub-questions of a right comprehensive
  // question get no userScore here.
  if (isCorrect) return {...question, userScore: question.score};
  if (questTypeID === QuestionTypeEnum.Comprehensive && subQuests?.length) {
    // Rounded down: 10 points over 3 sub-questions give 3 each. The share is used where a
    // sub-question's own score is missing or 0.
    const share = Math.floor(score / subQuests.length);
    const scored = subQuests.map((sub) => ({
      ...sub,
      userScore: sub.isCorrect ? sub.score || share : partialCredit(sub, subjectID, creditLists.sub),
    }));
    return {...question, subQuests: scored, userScore: sum(scored, 'userScore')};
  }
  const userScore = questTypeID === QuestionTypeEnum.MultiChoice ? partialCredit(question, subjectID, creditLists.top) : 0;
  return {...question, userScore};
}

/**
 * A record without the field counts as 0, so a question without a score doesn't turn the total
 * into NaN.
 */
const sum = <Name extends string>(all: Partial<Record<Name, number>>[], name: Name): number =>
  all.reduce((total, record) => total + (record[name] ?? 0), 0);

function omit<Fields extends object, Name extends string>(record: Fields, ...names: Name[]): Omit<Fields, Name> {
  return Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name as Name))) as Omit<Fields, Name>;
}

/** A question as it is handed in: without what the school knows already. */
const submitted = (question: Question): Question => ({
  ...(omit(question, 'content', 'describe', 'degree', 'collect', 'statistic') as Question),
  isDone: question.isDone ? 1 : 0,
  isCorrect: question.isCorrect ? 1 : 0,
});

function formOf(question: Question, subjectID: number): Question {
  const form = submitted(scoreQuestion(question, subjectID));
  const subQuests = form.subQuests?.map((sub) => ({...submitted(sub), answers: sub.answers?.map((option) => omit(option, 'content'))}));
  // The question's own options lose isTrue as well, while those of its sub-questions keep it.
  return {...form, answers: form.answers?.map((option) => omit(option, 'content', 'isTrue')), ...(subQuests && {subQuests})};
}

export interface ScoredPart extends ExamPart {
  state: PartState;
}

/** The parts of a paper as they are handed in, with their points. */
export const formatExamAnswerData = (parts: ExamPart[], subjectID: number): ScoredPart[] =>
  parts.map(({partInfo, question}) => {
    const forms = question.map((each) => formOf(each, subjectID));
    return {
      partInfo,
      question: forms,
      state: {
        totalScore: sum(forms, 'score'),
        userScore: sum(forms, 'userScore'),
        yesNum: forms.filter(({isCorrect}) => isCorrect).length,
        doneNum: forms.filter(({isDone}) => isDone).length,
      },
    };
  });

/**
 * totalScore is the caller's, not the sum over the parts. A comprehensive question counts as one
 * in questNum.
 */
export function resultOf(parts: ScoredPart[], totalScore: number): ExamResult {
  const states = parts.map(({state}) => state);
  return {
    doneNum: sum(states, 'doneNum'),
    questNum: parts.reduce((count, {question}) => count + question.length, 0),
    totalScore,
    userScore: sum(states, 'userScore'),
    yesNum: sum(states, 'yesNum'),
  };
}

/**
 * Partly right answers count as wrong, unanswered ones not at all: 8 done and 6 right out of 10
 * give right 6 and wrong 2.
 */
export const dailyTally = (parts: ScoredPart[]): DailyTypeTally[] =>
  parts.map(({partInfo, state}) => ({question_type: partInfo.id, right: state.yesNum, wrong: state.doneNum - state.yesNum}));
