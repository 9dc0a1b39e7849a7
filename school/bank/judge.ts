import type {Flag, Question} from '../../src/services/questionRecords.ts';
import {TYPE} from './read.ts';

/** What a student chose or wrote, option by option. */
export type Given = {id?: number; checked?: Flag; value?: string}[];
/** A comprehensive question's answer, sub-question by sub-question. */
export type GivenParts = {questionID: number; answer?: Given; answers?: Given}[];

/** "open": answered in words, which nobody marks. */
export type Verdict = 'right' | 'wrong' | 'open' | 'undone';

const choices: number[] = [TYPE.单选题, TYPE.多选题, TYPE.判断题];

function judgeOne({questTypeID, answers = []}: Question, given: Given): Verdict {
  // The empty rows of a journal entry are no answer.
  if (!given.some(({checked, value = ''}) => checked || /[^\s,;]/.test(value))) return 'undone';
  if (choices.includes(questTypeID)) {
    return answers.every(({isTrue}, index) => Boolean(isTrue) === Boolean(given[index]?.checked)) ? 'right' : 'wrong';
  }
  if (questTypeID !== TYPE.填空题) return 'open';
  return answers.every(({content}, index) => content === given[index]?.value?.trim()) ? 'right' : 'wrong';
}

/** A comprehensive question is right when each of its parts is; parts in words don't count against it. */
export function judge(question: Question, given: Given | GivenParts | ''): Verdict {
  if (question.questTypeID === TYPE.实务操作) return 'open';
  if (!given) return 'undone';
  if (!question.subQuests) return judgeOne(question, given as Given);
  const verdicts = question.subQuests.map((part) => {
    const found = (given as GivenParts).find(({questionID}) => questionID === part.id);
    return judgeOne(part, found?.answer ?? found?.answers ?? []);
  });
  if (verdicts.every((verdict) => verdict === 'undone')) return 'undone';
  return verdicts.some((verdict) => verdict === 'wrong' || verdict === 'undone') ? 'wrong' : 'right';
}

/** The answer that a question of a handed-in paper carries. */
export const givenIn = ({answers = [], subQuests}: Question): Given | GivenParts =>
  subQuests?.map(({id, answers: answer = []}) => ({questionID: id, answer})) ?? answers;

/** A full answer, right or wrong: what the sample students gave. */
export function sampleAnswer(question: Question, isRight: boolean): Given | GivenParts {
  if (question.subQuests) {
    // One mistake is enough.
    return question.subQuests.map((part, index) => ({questionID: part.id, answer: sampleAnswer(part, isRight || index > 0) as Given}));
  }
  const {answers = []} = question;
  if (!choices.includes(question.questTypeID)) return answers.map(({id, content = ''}) => ({id, value: isRight ? content : '0'}));
  const mistake = Math.max(0, answers.findIndex(({isTrue}) => !isTrue));
  return answers.map(({id, isTrue}, index) => ({id, checked: (isRight ? isTrue === 1 : index === mistake) ? 1 : 0}));
}
