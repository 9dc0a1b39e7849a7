export enum ExamType {
  Unlimited = -1,
  ModelPaper = 1,
  PastPaper = 2,
  SecertPaper = 3,
  VIP = 4,
  Operation = 5,
  PlacementPaper = 6,
  Homework = 7,
}

/** The label of each paper type, both ways. */
export enum ExamTypeStr {
  '不限' = -1,
  '模拟试卷' = 1,
  '真题卷' = 2,
  '班级押题卷' = 3,
  'VIP专属' = 4,
  '运营专属' = 5,
  '摸底卷' = 6,
  '班级作业' = 7,
}

/** The kind of a practice. Stored records also carry 13 and -1, which have no name. */
export enum ChapterType {
  Chapter = 1,
  Section,
  Knowledge,
  Easywrong,
  AllWrong,
  AllCollect,
  Anniversary,
  MessageCenter,
  WrongProblems,
  Free,
  ExamPractice,
  HomeWorkPractice,
}

/** Who a homework is for. */
export enum HomeworkType {
  All = -1,
  Class = 1,
  Personalized = 2,
}

/** How a paper may be taken, as the school numbers it. */
export enum AnswerModeEnum {
  /** The student chooses. */
  FreeMode = 1,
  ExamMode,
  PracticeMode,
}

/** The label of each answer mode, both ways. */
export enum ExamModeStr {
  '考试/练习' = 1,
  '考试' = 2,
  '练习' = 3,
}
