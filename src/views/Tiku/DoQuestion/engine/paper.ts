import {Entry} from '../../../../services/questionEnums';
import type {ExamPaper, ExamPart, ExamRecordDetail, Question} from '../types';
import {formatUserAnswersQuestion, getHasDone, questionIsCorrect, subQuestionIsCorrect} from './questionUtils';

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** Lays a record over another one, lists by position. */
function merge<Value>(base: Value, over: unknown): Value {
  if (Array.isArray(base) && Array.isArray(over)) {
    return Array.from({length: Math.max(base.length, over.length)}, (_, index) => merge(base[index], over[index])) as Value;
  }
  if (!isObject(base) || !isObject(over)) return (over === undefined ? base : over) as Value;
  const changes = Object.entries(over).map(([name, value]) => [name, merge((base as Record<string, unknown>)[name], value)]);
  return {...base, ...Object.fromEntries(changes)} as Value;
}

/** Lays what was answered over the questions. One that has moved since is found by its id. */
function layAnswers(questions: Question[], answered: Question[] = [], elsewhere = answered): Question[] {
  return questions.map((question, index) => {
    const isSame = ({id}: Question) => String(id) === String(question.id);
    const there = answered[index];
    const own = there && (there.id === undefined || isSame(there)) ? there : elsewhere.find(isSame);
    const merged = merge(question, own);
    return question.subQuests ? {...merged, subQuests: layAnswers(question.subQuests, own?.subQuests)} : merged;
  });
}

/** A part may come without questions. */
export const soundParts = (parts: ExamPart[]): ExamPart[] => parts.map((part) => ({...part, question: part.question ?? []}));

/** A handed-in paper as the school has it now, with what the student answered in it. */
export function mergeRecord({exam, record: {part: answered = []}}: ExamRecordDetail): ExamPart[] {
  const all = answered.flatMap(({question = []}) => question);
  return soundParts(exam.part).map((part, index) => ({...part, question: layAnswers(part.question, answered[index]?.question, all)}));
}

/** Puts the answer back that was kept of the question, unless it stands there already. */
export function restoreAnswer(question: Question): Question {
  if (!question.userAnswer || (question.isDone && getHasDone(question))) return question;
  try {
    const answered: Question = {...formatUserAnswersQuestion(question, question.userAnswer), isDone: 1};
    if (!answered.subQuests?.length) return {...answered, isCorrect: questionIsCorrect(answered)};
    const judged = subQuestionIsCorrect(answered, getHasDone);
    return {...judged, subQuests: judged.subQuests?.map((sub) => ({...sub, isDone: 1}))};
  } catch {
    return question;
  }
}

/** The pages of a paper: its parts one after the other. */
export const flatten = (parts: ExamPart[]): Question[] =>
  parts.flatMap(({question}, partIndex) => question.map((each) => restoreAnswer({...each, partIndex})));

/** The paper with its parts as they stand now. */
export const partsWith = ({part}: ExamPaper, questions: Question[]): ExamPart[] =>
  part.map(({partInfo}, index) => ({partInfo, question: questions.filter(({partIndex}) => partIndex === index)}));

/** A comprehensive question has one discussion, under its last part, and one video. */
export function prepare(question: Question): Question {
  const {subQuests, describe} = question;
  if (!subQuests?.length) return question;
  return {
    ...question,
    subQuests: subQuests.map((sub, subIndex) => ({
      ...sub,
      subIndex,
      notRenderComment: subIndex < subQuests.length - 1,
      ...(describe?.videoID && {describe: {...sub.describe, videoID: describe.videoID}}),
    })),
  };
}

export const startTime = ({examTempInfo}: ExamPaper, entry: string): number =>
  examTempInfo?.remainTime || (entry === Entry.QuestionDay ? 3600 : 0);
