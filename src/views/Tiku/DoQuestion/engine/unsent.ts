import type {AnswerSnapshot} from '../../../../services/examTempApi';
import type {Letter} from '../../../../shared/study/outbox';
import type {ExamPaper, Question} from '../types';
import type {Place} from './lastPlace';
import {restoreAnswer, soundParts} from './paper';
import {getHasDone, withAnalysis} from './questionUtils';
import {snapshotOf} from './recording';

/*
 * What the student answered on this phone is newer than what the school has got of it, unless he has gone on with the
 * paper on another device. So an answer that is still on its way lies over every list that is loaded.
 */

/** How the school holds the questions of a running paper, in this phone's own words. */
export function heldIn({part, examTempInfo}: ExamPaper): AnswerSnapshot[] {
  const attempt = {examTempID: examTempInfo?.id ?? 0, remainTime: examTempInfo?.remainTime ?? 0};
  return soundParts(part).flatMap(({question}) => question.map((each) => snapshotOf(restoreAnswer(each), attempt)));
}

/** The clock and the place are those of this phone, unless the student has gone on with the paper on another device. */
export function paperWithUnsent(paper: ExamPaper, letters: Letter[], places: Place[] = []): ExamPaper {
  const {part, examTempInfo = {}} = paper;
  const ids = part.flatMap(({question}) => question.map(({id}) => id));
  const own = letters.flatMap((letter) => ('snapshot' in letter ? [letter.snapshot] : [])).filter(
    ({questionID, examTempID}) => examTempID === (examTempInfo.id ?? 0) && ids.includes(questionID),
  );
  // Where no place is kept, as for a paper without an attempt, the newest answer that waits tells it.
  const last = places.find(({examTempID}) => examTempID === examTempInfo.id) ?? own.at(-1);
  if (!last) return paper;
  const clock = examTempInfo.remainTime || Infinity;
  const isHere = last.remainTime <= clock && ids.includes(last.questionID);
  const answers = new Map(own.map(({questionID, answer}) => [questionID, answer]));
  const renew = (question: Question): Question =>
    answers.has(question.id) ? {...question, isDone: 0, userAnswer: answers.get(question.id)} : question;
  return {
    ...paper,
    examTempInfo: {
      ...examTempInfo,
      ...(isHere && {remainTime: last.remainTime || examTempInfo.remainTime, lastPosition: ids.indexOf(last.questionID)}),
    },
    part: part.map(({question, ...each}) => ({...each, question: question.map(renew)})),
  };
}

/** The questions of a practice, as they come back once the school has heard of everything. */
export function practiceWithUnsent(questions: Question[], letters: Letter[]): Question[] {
  const answers = new Map(letters.flatMap((letter) => ('record' in letter ? [[Number(letter.record.questionID), letter]] : [])));
  return questions.map((question) => {
    const letter = answers.get(question.id);
    if (!letter) return question;
    const answered = restoreAnswer({...question, isDone: 0, userAnswer: letter.record.answer});
    // The parts that the letter lacks come with the look at the question.
    return getHasDone(answered) ? withAnalysis({...answered, isAnswerLost: Boolean(letter.earlier?.length)}) : question;
  });
}
