import type {ExamPaper, ExamSubmitRecord, Question} from '../../src/services/questionRecords.ts';
import type {RecordSummary} from '../../src/services/tikuRecords.ts';
import {chapters, questions, type Paper} from './catalog.ts';
import {classScores} from './classmates.ts';
import {givenIn, judge} from './judge.ts';
import {keepAnswer, type Notebook} from './notebook.ts';

/** A paper that a student has begun and not handed in. */
export interface Attempt {
  id: number;
  uid: string;
  paperID: number;
  /** Seconds left; the clock stands still while the paper is closed. */
  remainTime: number;
  lastPosition: number;
  /** JSON texts by question. */
  answers: Map<number, string>;
  /** The sign-in that opened the paper last: the other devices of the student may not answer it. */
  token: string;
}
export interface HandedIn {
  id: number;
  uid: string;
  paperID: number;
  createdAt: string;
  sheet: ExamSubmitRecord;
}

export const questionsOn = ({parts}: Pick<Paper, 'parts'>): Question[] => parts.flatMap(({question}) => question);
export const totalScore = (paper: Paper): number => questionsOn(paper).reduce((sum, {score = 0}) => sum + score, 0);

/** The paper as the answering screen takes it, with what has been answered so far. */
export const examForm = (paper: Paper, attempt?: Attempt): ExamPaper => ({
  examInfo: {examID: paper.id, totalScore: totalScore(paper)},
  ...(attempt && {examTempInfo: {id: attempt.id, remainTime: attempt.remainTime, lastPosition: attempt.lastPosition}}),
  part: paper.parts.map(({partInfo, question}) => ({
    partInfo,
    question: question.map((each) => ({...each, userAnswer: attempt?.answers.get(each.id) ?? ''})),
  })),
});

const verdictsIn = ({sheet}: HandedIn) =>
  questionsOn({parts: sheet.part}).map((answered) => {
    const question = questions.get(answered.id)?.question ?? answered;
    return {id: question.id, verdict: judge(question, givenIn(answered))};
  });
export const mistakesIn = (handedIn: HandedIn): number[] =>
  verdictsIn(handedIn).flatMap(({id, verdict}) => (verdict === 'wrong' ? [id] : []));

export function learnFrom(notebook: Notebook, {sheet}: HandedIn): void {
  notebook.opening += 1;
  for (const question of questionsOn({parts: sheet.part})) {
    const known = questions.get(question.id)?.question;
    if (known && question.isDone) keepAnswer(notebook, known, givenIn(question), true);
  }
}

export function summary(paper: Paper, handedIn: HandedIn): RecordSummary {
  const {questNum, userScore} = handedIn.sheet.result;
  const done = verdictsIn(handedIn).filter(({verdict}) => verdict !== 'undone');
  const mistakes = mistakesIn(handedIn);
  const scores = classScores(questionsOn(paper));
  const places = mistakes.map((id) => questions.get(id)?.sectionID);
  const sections = chapters.flatMap((chapter) => chapter.sections);
  return {
    recordInfo: {
      score: userScore,
      winRatio: scores.filter((score) => score < userScore).length / scores.length,
      rightQuestion: done.length - mistakes.length,
      wrongQuestion: mistakes.length,
      countQuestion: questNum,
    },
    wrongSectionList: sections
      .filter(({id}) => places.includes(id))
      .map(({id, name}) => ({id, name, questionCount: places.filter((place) => place === id).length})),
  };
}
