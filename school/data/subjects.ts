import {EXAM, SUBJECT} from './ids.ts';
import {accounting} from './questions/accounting.ts';
import {economicLaw} from './questions/economicLaw.ts';
import {finance} from './questions/finance.ts';
import {intermediateAccounting} from './questions/intermediateAccounting.ts';
import {law} from './questions/law.ts';

const junior = {parentID: EXAM.junior, exam: '初级会计职称'};
const intermediate = {parentID: EXAM.intermediate, exam: '中级会计职称'};

/** The question bank's subjects, each with its book of exercises. An edition of an earlier year keeps its own answers. */
export const subjectList = [
  {...junior, id: SUBJECT.accounting, shortName: '会计实务', name: '初级会计实务', year: 2026, isSprintOpen: 1, text: accounting},
  {...junior, id: SUBJECT.law, shortName: '经济法基础', name: '经济法基础', year: 2026, isSprintOpen: 0, text: law},
  {...junior, id: SUBJECT.accounting2025, shortName: '会计实务', name: '初级会计实务（2025）', year: 2025, isSprintOpen: 1, text: accounting},
  {...junior, id: SUBJECT.law2025, shortName: '经济法基础', name: '经济法基础（2025）', year: 2025, isSprintOpen: 1, text: law},
  {...intermediate, id: SUBJECT.intermediateAccounting, shortName: '中级实务', name: '中级会计实务', year: 2026, isSprintOpen: 0, text: intermediateAccounting},
  {...intermediate, id: SUBJECT.finance, shortName: '财务管理', name: '财务管理', year: 2026, isSprintOpen: 0, text: finance},
  {...intermediate, id: SUBJECT.economicLaw, shortName: '经济法', name: '中级经济法', year: 2026, isSprintOpen: 0, text: economicLaw},
  {...intermediate, id: SUBJECT.intermediateAccounting2025, shortName: '中级实务', name: '中级会计实务（2025）', year: 2025, isSprintOpen: 1, text: intermediateAccounting},
  {...intermediate, id: SUBJECT.finance2025, shortName: '财务管理', name: '财务管理（2025）', year: 2025, isSprintOpen: 1, text: finance},
] as const;
