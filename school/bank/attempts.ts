/*
 * Carries a paper from the answering screen to its results. examForm lays an attempt's answers
 * over the questions, and sheetOf marks a finished paper and writes the answers into copies of the
 * questions. From then on the sheet is enough: mistakesIn reads the answers back from it,
 * learnFrom passes them to the notebook, and summary sets the score against the classmates'.
 */
import type {ExamPaper, ExamSubmitRecord, Question} from '../../src/services/questionRecords.ts';
import type {RecordSummary} from '../../src/services/tikuRecords.ts';
import {chapters, questions, type Paper} from './catalog.ts';
import {classScores} from './classmates.ts';
import {givenIn, judge, type Given, type GivenParts} from './judge.ts';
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
  /** It opened the paper last: the other devices of the student may not answer it. */
  device: string;
}
export interface HandedIn {
  id: number;
  uid: string;
  paperID: number;
  createdAt: string;
  sheet: ExamSubmitRecord;
}

/**
 * Sub-questions stay inside their question, so a comprehensive one counts once. Asking for the
 * parts alone lets a handed-in sheet be passed as well as a paper.
 */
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

export const mistakesIn = ({sheet}: HandedIn): number[] =>
  questionsOn({parts: sheet.part}).flatMap((answered) => {
    // The bank's question has its full list of options to mark against; the sheet's copy of an
    // unanswered one may have none, since withAnswer builds that list from what was given.
    const question = questions.get(answered.id)?.question ?? answered;
    // Undone questions and those answered in words are no mistakes.
    return judge(question, givenIn(answered)) === 'wrong' ? [question.id] : [];
  });

export function learnFrom(notebook: Notebook, {sheet}: HandedIn): void {
  // Without this step, keepAnswer would take a question already answered in the list opened last
  // for a changed answer, and replace its count instead of adding to it.
  notebook.opening += 1;
  for (const question of questionsOn({parts: sheet.part})) {
    const known = questions.get(question.id)?.question;
    if (known && question.isDone) keepAnswer(notebook, known, givenIn(question), true);
  }
}

/**
 * For winRatio a classmate must score strictly less: with 300 of 400 below and 20 level, it is
 * 0.75.
 */
export function summary(paper: Paper, handedIn: HandedIn): RecordSummary {
  const {questNum, userScore, yesNum} = handedIn.sheet.result;
  const mistakes = mistakesIn(handedIn);
  const scores = classScores(questionsOn(paper));
  // Paper-only questions have sectionID 0 and match no section, so they count as mistakes but add
  // to no row of wrongSectionList.
  const places = mistakes.map((id) => questions.get(id)?.sectionID);
  const sections = chapters.flatMap((chapter) => chapter.sections);
  return {
    recordInfo: {
      score: userScore,
      winRatio: scores.filter((score) => score < userScore).length / scores.length,
      rightQuestion: yesNum,
      wrongQuestion: mistakes.length,
      countQuestion: questNum,
    },
    wrongSectionList: sections
      .filter(({id}) => places.includes(id))
      .map(({id, name}) => ({id, name, questionCount: places.filter((place) => place === id).length})),
  };
}

/**
 * Lays each entry over the option at the same place, so entries must follow the options' order.
 * Sub-questions are matched by place too, not by questionID as in judge; a part without an entry
 * gets an empty list.
 */
const withAnswer = (question: Question, given: Given | GivenParts): Question => ({
  ...question,
  answers: question.subQuests ? [] : (given as Given).map((each, index) => ({...question.answers?.[index], ...each}) as never),
  subQuests: question.subQuests?.map((part, index) => withAnswer(part, (given as GivenParts)[index]?.answer ?? [])),
});

/** An answered paper as the app hands it in; questions count from 1. */
export function sheetOf(
  paper: Paper,
  answerTime: number,
  answer: (question: Question, place: number) => {given: Given | GivenParts; isRight: boolean},
): ExamSubmitRecord {
  let place = 0;
  const part = paper.parts.map(({partInfo, question: questions}) => {
    const question = questions.map((each): Question => {
      const {given, isRight} = answer(each, ++place);
      // judge calls 实务操作 open even when nothing is given, so it counts as done.
      const isDone = judge(each, given) === 'undone' ? 0 : 1;
      // There are no part marks: a question worth 2 points brings 2 or 0.
      const marks = {isDone, isCorrect: isRight ? 1 : 0, userScore: isRight ? (each.score ?? 0) : 0} as const;
      return {...withAnswer(each, given), ...marks, userAnswer: JSON.stringify(given)};
    });
    const sum = (value: (question: Question) => number) => question.reduce((total, each) => total + value(each), 0);
    const state = {
      totalScore: sum(({score = 0}) => score),
      userScore: sum(({userScore = 0}) => userScore),
      yesNum: sum(({isCorrect}) => Number(isCorrect)),
      doneNum: sum(({isDone}) => Number(isDone)),
    };
    return {partInfo, question, state};
  });
  const sum = (field: 'userScore' | 'yesNum' | 'doneNum') => part.reduce((total, {state}) => total + state[field], 0);
  const total = totalScore(paper);
  const tally = {doneNum: sum('doneNum'), userScore: sum('userScore'), yesNum: sum('yesNum')};
  // place has now reached the number of questions, so curIdx is the last one's index from 0. With
  // a timer of 3600 and 4000 seconds used, time is 0 and not -400.
  return {
    part,
    examInfo: {examID: paper.id, totalScore: total},
    result: {...tally, questNum: questionsOn(paper).length, totalScore: total},
    state: {answerTime, curIdx: place - 1, isEnd: 1, isShowAnswer: 1, isSubmit: 1, time: Math.max(0, paper.timer - answerTime)},
  };
}
