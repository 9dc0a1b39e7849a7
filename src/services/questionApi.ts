import {questionDayApi} from './questionDayApi';
import {tikuApi} from './tikuApi';

/** Loads what the answering screen shows, by its `entry`. A loader reads the fields it needs from the screen's params. */
export const questionApi = {
  Knowledge: tikuApi.knowledgeQuestions,
  Chapter: tikuApi.chapterQuestions,
  Section: tikuApi.sectionQuestions,
  ClassHomework: tikuApi.getHomeworkInfo,
  ClassHomeworkPractice: tikuApi.getHomeworkPracticeInfo,
  ExamMock: tikuApi.mockExamInfo,
  ExamPracticeMock: tikuApi.practiceMockExamInfo,
  ExamMockRecord: tikuApi.getExamMockRecord,
  ClassHomeworkRecord: tikuApi.getHomeworkRecord,
  WrongRecord: tikuApi.getRecordErrors,
  EasyWrong: tikuApi.errorProne,
  AllErrorQuestion: tikuApi.getErrorQuestion,
  AllCollectQuestion: tikuApi.getCollectQuestion,
  QuestionDay: questionDayApi.getPracticeInfo,
  QuestionDayRecord: questionDayApi.getRecord,
  GetQuestionInfo: (questionId: number) => tikuApi.questInfo({questionId}),
  Free: tikuApi.freeQuestion,
  StudyTest: tikuApi.mockExamInfo,
};
