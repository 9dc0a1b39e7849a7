import type {AnswerSnapshot} from '../../../../services/examTempApi';
import {Entry, Mode, QuestionTypeEnum} from '../../../../services/questionEnums';
import type {Letter} from '../../../../shared/study/outbox';
import type {DoQuestionParams} from '../../params';
import type {Question} from '../types';
import {isPaper, isSat} from './entries';
import {answerText, getHasDone, getUserAnswerCorrect, isChoice, isOneTap, userAnswerOf} from './questionUtils';

/** What has just happened to a question. */
export type Occasion = 'answered' | 'analysed' | 'left';

/** Whether the school hears of a changed question. A reviewed list sends nothing. */
export function isToSend(occasion: Occasion, question: Question, params: DoQuestionParams): boolean {
  const isInstant = isOneTap(question.questTypeID);
  if (params.isAnalysisMode) return false;
  switch (occasion) {
    case 'answered':
      // A comprehensive question goes as a whole, when it is left.
      return question.questTypeID !== QuestionTypeEnum.Comprehensive && (isPaper(params) || isInstant || Boolean(question.isAnalysisMode));
    case 'analysed':
      return !isInstant && !isSat(params);
    case 'left':
      return !isInstant && (isPaper(params) || getHasDone(question));
  }
}

interface Circumstances {
  uid: string;
  params: DoQuestionParams;
  subjectID: number | string;
  examTempID: number;
  /** Seconds left. */
  remainTime: number;
  /** The answer of an earlier practice hasn't come yet. */
  lacksEarlier?: boolean;
}

const isRight = (question: Question) => isChoice(question.questTypeID) && getUserAnswerCorrect(question) === 'right';

/** How the school holds a question of a sat paper. */
export function snapshotOf(question: Question, {examTempID, remainTime}: Pick<Circumstances, 'examTempID' | 'remainTime'>): AnswerSnapshot {
  return {questionID: question.id, examTempID, answer: userAnswerOf(question), isCorrect: isRight(question) ? 1 : 0, remainTime};
}

export function letterOf(question: Question, {uid, params, subjectID, lacksEarlier, ...attempt}: Circumstances): Letter {
  if (isSat(params)) return {uid, snapshot: snapshotOf(question, attempt)};
  const {entry, mode = Mode.All, knowledgeID = 0} = params;
  const record = {questionID: question.id, subjectID, correct: isRight(question), answer: answerText(question), questionMode: mode};
  const earlier = lacksEarlier && question.subQuests?.filter((sub) => !getHasDone(sub)).map(({id}) => id);
  return {uid, record: entry === Entry.Knowledge ? {...record, knowledgeID} : record, ...(earlier && {earlier})};
}
