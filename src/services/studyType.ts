/** The kind of a continue-learning record, both ways. */
export enum studyType {
  LiveLesson = 1,
  VideoLesson,
  ChapterPractice,
  SectionPractice,
  KnowledgePractice,
  ProneErrorQuestionPractice,
  HomeworkPractice,
  ErrorQuestionPractice,
  CollectQuestionPractice,
  DailyPractice,
  ExamMockPractice,
  NoChapterErrorQuestionPractice,
}
