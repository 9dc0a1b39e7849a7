/**
 * Numbers of the sample question bank that journeys and other areas name.
 *
 * All others follow from the subject's: chapter 2 of subject 9239 is 923902, its section 1 is 92390201,
 * the subject's question 15 is 9239015, its knowledge point 3 is 9239003.
 */
export const CATEGORY = {junior: 2, intermediate: 3} as const;

/** The exams; each is the parent of its subjects. */
export const EXAM = {junior: 5617, intermediate: 216} as const;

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
/** The user id of the smart assistant. */
export const ASSISTANT = 900;

/** The teachers, by what they are to the students; messages come from the same numbers. */
export const TEACHER = {intermediate: 2001, head: 2002, accounting: 2003, law: 2004, finance: 2005, training: 2006} as const;

/** Lesson 3 of course 21 is 2103, its live 302103. */
export const COURSE = {
  accountingLive: 21,
  lawLive: 22,
  accounting: 23,
  law: 24,
  intermediateLive: 25,
  financeLive: 26,
  intermediate: 27,
  finance: 28,
  training: 29,
  /** Nobody has bought it. */
  economicLawLive: 30,
  accounting2025: 33,
  law2025: 34,
  /** Free classes for everybody. */
  openJunior: 41,
  openIntermediate: 42,
} as const;

/** The junior class, which student 1001 is in. */
export const CLASS = 31;
export const OTHER_CLASS = {intermediate: 32, economicLaw: 33, closed: 29, nextJunior: 35, partner: 39} as const;

export const LIVE = {
  /** Over, with a replay. */
  over: 302106,
  running: 302107,
  /** Begins ten minutes after the school has opened. */
  soon: 302205,
  tomorrow: 302504,
  /** Tomorrow, in a course that nobody has bought. */
  notBought: 303002,
  free: 304104,
  freeRunning: 304203,
} as const;

/** Products, and single goods of them. */
export const PRODUCT = {juniorBank: 51, intermediateBank: 52, books: 53, juniorClass: 61, intermediateClass: 62, economicLawClass: 63, camp: 64} as const;
export const GOODS = {accountingBank: 501, economicLawBank: 505, juniorClass: 511, vipJuniorClass: 512, intermediateClass: 513, economicLawClass: 514} as const;
export const PACKAGE = {junior: 71, intermediate: 72} as const;
