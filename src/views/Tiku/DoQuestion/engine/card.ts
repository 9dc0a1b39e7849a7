import {QuestionTypeEnum} from '../../../../services/questionEnums';
import type {AnswerCardGroup, AnswerStatus, ExamPart, Question} from '../types';
import {getHasDone, getUserAnswerCorrect, isChoice} from './questionUtils';

const {Comprehensive, ShortAnswer, Journalizing, Completion, Practical} = QuestionTypeEnum;

export type Way = 'practice' | 'exam' | 'record';

/** Nobody judges a text of several lines or a journal entry, nor a comprehensive question that asks for one. */
const isOpenEnded = ({questTypeID, subQuests = []}: Question): boolean =>
  [ShortAnswer, Journalizing].includes(questTypeID) || (questTypeID === Comprehensive && subQuests.some(isOpenEnded));

/** The answer card's colour of a question that has just been loaded. */
export function loadedStatus(question: Question, way: Way): AnswerStatus {
  const {questTypeID, isCorrect, isDone, userAnswer, subQuests} = question;
  if (way === 'exam') return userAnswer ? 'done' : 'undo';
  if (isCorrect) return 'right';
  if (way === 'record') {
    if (isChoice(questTypeID) || questTypeID === Completion) return getUserAnswerCorrect(question);
    return questTypeID !== Practical && getHasDone(question) ? 'done' : 'undo';
  }
  if (!isDone || (questTypeID === Comprehensive && !subQuests?.length)) return 'undo';
  return isOpenEnded(question) ? 'done' : 'wrong';
}

/** The same after an answer. A sat paper never tells right from wrong. */
export function answeredStatus(question: Question, way: Way): AnswerStatus {
  const isJudged = isChoice(question.questTypeID) || question.questTypeID === Completion;
  if (way === 'practice' && isJudged) return getUserAnswerCorrect(question);
  return getHasDone(question) ? 'done' : 'undo';
}

/** The card's circles under the names of the paper's parts. */
export function cardGroups(card: AnswerStatus[], questions: Question[], parts: ExamPart[]): AnswerCardGroup[] {
  const entries = card.map((status, questionIndex) => ({questionIndex, status, part: questions[questionIndex]?.partIndex}));
  return parts.map(({partInfo}, index) => ({
    quesionTypeName: partInfo.name,
    questions: entries.filter(({part}) => part === index).map(({questionIndex, status}) => ({questionIndex, status})),
  }));
}

/** How the progress line is coloured while the analysis shows. */
export function resultMark(question: Question): 'right' | 'wrong' | 'normal' {
  if (isOpenEnded(question) || question.isAnswerLost) return 'normal';
  const judged = question.subQuests?.length ? question.subQuests : [question];
  return judged.every((each) => getUserAnswerCorrect(each) === 'right') ? 'right' : 'wrong';
}
