/**
 * Numbers of the sample question bank that journeys and other areas name.
 *
 * All others follow from the subject's: chapter 2 of subject 9239 is 923902, its section 1 is 92390201,
 * the subject's question 15 is 9239015, its knowledge point 3 is 9239003.
 */
export const CATEGORY = {junior: 1, intermediate: 2} as const;

/** The exams; each is the parent of its subjects. */
export const EXAM = {junior: 8800, intermediate: 5617} as const;

export const SUBJECT = {
  /** 初级会计实务 */
  accounting: 9239,
  /** 经济法基础 */
  law: 9240,
  accounting2025: 9220,
  law2025: 9221,
  /** 中级会计实务 */
  intermediateAccounting: 9241,
  /** 财务管理 */
  finance: 9242,
  /** 中级经济法: nobody has bought it. */
  economicLaw: 9243,
  intermediateAccounting2025: 9206,
  finance2025: 9207,
} as const;

/** Papers of 初级会计实务; every subject has the same, with its own number in front. */
export const PAPER = {
  /** Exam or practice, as the student likes. */
  mock: 923901,
  /** Exam only; student 1001 has handed it in twice. */
  mockExam: 923902,
  /** Practice only. */
  mockPractice: 923903,
  past: 923911,
  secret: 923921,
  placement: 923931,
  custom: 923941,
  homework: 923961,
  /** 300 questions, to measure with. */
  large: 923999,
} as const;

/** The set of the most asked questions, by chapter. */
export const CURATED_SET = 71;
export const CUSTOM_SET = 81;
/** The class whose homework the study tab shows. */
export const CLASS = 31;
/** The user id of the smart assistant. */
export const ASSISTANT = 900;
