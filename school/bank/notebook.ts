import type {Question} from '../../src/services/questionRecords.ts';
import type {ContinuePracticeInfo} from '../../src/services/tikuRecords.ts';
import type {BankQuestion} from './catalog.ts';
import {judge, type Given, type GivenParts, type Verdict} from './judge.ts';

/** One student and one question. */
interface Answered {
  /** The newest answer, as JSON text; "" once it has been cleared. */
  answer: string;
  verdict: Verdict;
  count: number;
  wrongCount: number;
  /** Right answers since the last wrong one; undefined: not in the wrong-question book. */
  rightSince?: number;
}
interface Kept {
  now: Answered;
  /** What stood here before the list was opened in which the student answered. */
  before: Answered;
  opening: number;
}

interface Note {
  id: number;
  questionID: number;
  content: string;
  time: string;
}

/** All that a student left in the question bank; every figure that the app shows is counted from it. */
export interface Notebook {
  answers: Map<number, Kept>;
  /** Goes up with each list that is opened. */
  opening: number;
  favourites: Set<number>;
  notes: Note[];
  /** The practices opened, the newest last. */
  practices: ContinuePracticeInfo[];
  /** Papers taken as a practice. */
  practisedPapers: Set<number>;
  /** So many right answers take a question out of the wrong-question book. */
  rightNum: number;
}

export const emptyNotebook = (): Notebook => ({
  answers: new Map(),
  opening: 0,
  favourites: new Set(),
  notes: [],
  practices: [],
  practisedPapers: new Set(),
  rightNum: 1,
});

export const notebookOf = (notebooks: Record<string, Notebook>, uid: string): Notebook => (notebooks[uid] ??= emptyNotebook());

const untouched: Answered = {answer: '', verdict: 'undone', count: 0, wrongCount: 0};

export const answered = ({answers}: Notebook, questionID: number): Answered => answers.get(questionID)?.now ?? untouched;

/**
 * Keeps an answer. One that the student goes on changing in the same list counts once, as it stands last.
 * An exam's answers count, and its mistakes go into the book, but the chapter's practice stays as it was.
 */
export function keepAnswer(notebook: Notebook, question: Question, given: Given | GivenParts | '', isExam = false): void {
  const {answers, opening, rightNum} = notebook;
  const verdict = judge(question, given);
  if (verdict === 'undone') return;
  const last = answers.get(question.id);
  const before = last?.opening === opening ? last.before : answered(notebook, question.id);
  const now: Answered = {
    answer: isExam ? before.answer : JSON.stringify(given),
    verdict: isExam ? before.verdict : verdict,
    count: before.count + 1,
    wrongCount: before.wrongCount + (verdict === 'wrong' ? 1 : 0),
    rightSince: before.rightSince,
  };
  if (verdict === 'wrong') now.rightSince = 0;
  if (verdict === 'right' && now.rightSince !== undefined) now.rightSince += 1;
  if ((now.rightSince ?? 0) >= rightNum) now.rightSince = undefined;
  answers.set(question.id, {now, before, opening});
}

function change(notebook: Notebook, questionIDs: number[], changes: Partial<Answered>): void {
  for (const id of questionIDs) {
    const now = {...answered(notebook, id), ...changes};
    if (notebook.answers.has(id)) notebook.answers.set(id, {now, before: now, opening: -1});
  }
}
/** Starts questions afresh. The wrong-question book and the counts stay. */
export const clearAnswers = (notebook: Notebook, questionIDs: number[]) => change(notebook, questionIDs, {answer: '', verdict: 'undone'});
export const removeMistakes = (notebook: Notebook, questionIDs: number[]) => change(notebook, questionIDs, {rightSince: undefined});

export const isMistake = (notebook: Notebook, {question}: BankQuestion): boolean =>
  answered(notebook, question.id).rightSince !== undefined;
export const isFavourite = ({favourites}: Notebook, {question}: BankQuestion): boolean => favourites.has(question.id);

export function progress(notebook: Notebook, questions: BankQuestion[]) {
  const verdicts = questions.map(({question}) => answered(notebook, question.id).verdict);
  const done = verdicts.filter((verdict) => verdict !== 'undone');
  return {total: questions.length, done: done.length, right: done.filter((verdict) => verdict !== 'wrong').length};
}

/** A question as the student left it. */
export function asLeft(notebook: Notebook, {question}: BankQuestion): Question {
  const {verdict} = answered(notebook, question.id);
  return {...question, isDone: verdict === 'undone' ? 0 : 1, isCorrect: verdict === 'right' ? 1 : 0};
}

/** A question to be answered anew. */
export const afresh = ({question}: BankQuestion): Question => ({...question, isDone: 0, isCorrect: 0});
