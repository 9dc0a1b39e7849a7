/** Question types as the server numbers them; 5 and 6 are not used. */
export enum QuestionTypeEnum {
  All = -1,
  SingleChoice = 1,
  MultiChoice = 2,
  ShortAnswer = 3,
  Judge = 4,
  Comprehensive = 7,
  Journalizing = 8,
  Completion = 9,
  Practical = 10,
}

/** The label of each question type, both ways. */
export enum QuestionTypeString {
  '单项选择' = 1,
  '多选题' = 2,
  '简答题' = 3,
  '判断题' = 4,
  '综合题' = 7,
  '分录题' = 8,
  '填空题' = 9,
  '实务操作' = 10,
}

/** Where the answering screen takes its questions from. Records and links carry the plain text. */
export const Entry = {
  Knowledge: 'Knowledge',
  Chapter: 'Chapter',
  Section: 'Section',
  ClassHomework: 'ClassHomework',
  ExamMock: 'ExamMock',
  EasyWrong: 'EasyWrong',
  AllErrorQuestion: 'AllErrorQuestion',
  AllCollectQuestion: 'AllCollectQuestion',
  WrongRecord: 'WrongRecord',
  ClassHomeworkRecord: 'ClassHomeworkRecord',
  ExamMockRecord: 'ExamMockRecord',
  QuestionDayRecord: 'QuestionDayRecord',
  QuestionDay: 'QuestionDay',
  StudyTest: 'StudyTest',
  Free: 'Free',
} as const;
export type EntryName = keyof typeof Entry;

/** Which questions of a set are shown. */
export enum Mode {
  All = -1,
  Undo = 1,
  HasDone = 2,
  WrongTopic = 3,
  BookMark = 4,
}

/** An option's letter by its position. */
export enum ChoiceEnum {
  A,
  B,
  C,
  D,
  E,
}

/** What an error report is about. */
export enum WrongReportType {
  All,
  Question,
  Answer,
  Analysis,
  Chapter,
}
