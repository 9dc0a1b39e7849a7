/*
 * Assembles the flat list of subjects in three layers: the exam, the book with its exercises, and
 * the edition with its id and year. Two editions of a book share names and the same `text`, so a
 * subject has to be told apart by `id`, not by name.
 */
import {EXAM, SUBJECT} from './ids.ts';
import {accounting} from './questions/accounting.ts';
import {economicLaw} from './questions/economicLaw.ts';
import {finance} from './questions/finance.ts';
import {intermediateAccounting} from './questions/intermediateAccounting.ts';
import {law} from './questions/law.ts';

/**
 * Spread into both junior books and from there into their editions, so all four carry one parent
 * id and exam name.
 */
const junior = {parentID: EXAM.junior, exam: '初级会计职称'};
/**
 * Does the same for three books. Economic law has a single edition, 2026, so these make five
 * subjects.
 */
const intermediate = {parentID: EXAM.intermediate, exam: '中级会计职称'};

/** A subject and its book of exercises. */
const books = {
  accounting: {...junior, shortName: '会计实务', name: '初级会计实务', text: accounting},
  law: {...junior, shortName: '经济法基础', name: '经济法基础', text: law},
  intermediateAccounting: {...intermediate, shortName: '中级实务', name: '中级会计实务', text: intermediateAccounting},
  finance: {...intermediate, shortName: '财务管理', name: '财务管理', text: finance},
  economicLaw: {...intermediate, shortName: '经济法', name: '中级经济法', text: economicLaw},
};

/** Each year's edition of a book is a subject of its own, with its own answers. */
export const subjectList = [
  {...books.accounting, id: SUBJECT.accounting, year: 2026, isSprintOpen: 1},
  {...books.law, id: SUBJECT.law, year: 2026, isSprintOpen: 0},
  {...books.accounting, id: SUBJECT.accounting2025, year: 2025, isSprintOpen: 1},
  {...books.law, id: SUBJECT.law2025, year: 2025, isSprintOpen: 1},
  {...books.intermediateAccounting, id: SUBJECT.intermediateAccounting, year: 2026, isSprintOpen: 0},
  {...books.finance, id: SUBJECT.finance, year: 2026, isSprintOpen: 0},
  {...books.economicLaw, id: SUBJECT.economicLaw, year: 2026, isSprintOpen: 0},
  {...books.intermediateAccounting, id: SUBJECT.intermediateAccounting2025, year: 2025, isSprintOpen: 1},
  {...books.finance, id: SUBJECT.finance2025, year: 2025, isSprintOpen: 1},
] as const;
