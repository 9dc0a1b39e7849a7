export interface TikuParams {
  subjectID?: number | string;
  /** Going back leads to the study tab. */
  fromContinueLearning?: boolean;
}

export interface RecordParams {
  id: number;
  entry: string;
  type: number;
  subjectID: number;
}

/** What the answering screen loads: `entry` names the source, the ids say which. */
export interface DoQuestionParams {
  entry: string;
  /** A list of one question type; -1: all. */
  questionTypeID?: number;
  /** What the answer card offers, once a type has been chosen from the whole list. */
  selectQuestionTypeList?: number[];
  /** The same for the error-prone questions. */
  questionType?: number;
  /** Which questions of a chapter, section or knowledge point: a `Mode`. */
  mode?: number;
  version?: number;
  /** -1: the wrong questions that belong to no chapter. */
  chapterID?: number | string;
  sectionID?: number;
  knowledgeID?: number;
  /** Without one the current subject counts. */
  subjectID?: number | string;
  niceChapterConfigId?: number | string;
  categoryID?: number;
  /** The paper. */
  id?: number;
  /** The paper's kind, an `ExamType`; for the wrong questions of a record 2 for homework, else 1. */
  type?: number;
  /** The kind of the reviewed paper. */
  _type?: number;
  /** The paper of a record, or the daily practice. */
  examId?: number | string;
  recordId?: number;
  /** The day of a daily practice: "2026-03-01". */
  day?: string;
  questionConfigId?: number;
  /** A paper answered as a practice: no timer, feedback for each question. */
  startPracticingMode?: boolean;
  titleOfPracticeMode?: string;
  /** Every question shows its analysis. */
  isAnalysisMode?: boolean;
  /** Opens quietly when every question is done. */
  notShowLastQuestion?: boolean;
  /** Forgets the answers given so far, before loading. */
  isClear?: boolean;
  /** A paper taken once more. */
  isReset?: boolean;
  /** Who sent the student here, and gets them back after the last question. */
  extra?: 'StudyPlan' | 'StudyPlayer' | 'KnowledgeDetail' | (string & {});
  /** Reopened by "继续": back leads to the question bank. */
  fromContinueLearning?: boolean;
  /** Where a placement test was started. */
  studyTestFrom?: string;
}

/** The report of a handed-in paper. */
export interface TranscriptParams {
  examId: number;
  recordId: number;
  type: number;
  subjectID: number;
  /** The answering screen's own entry; none when the report is opened from the list of records. */
  entry?: string;
  /** A partner's student. */
  isQELTA?: boolean;
  fromContinueLearning?: boolean;
  /** Where a placement test was started. */
  studyTestFrom?: string;
}

/** The result of a daily practice. */
export interface DayGradeParams {
  examId: number | string;
  subjectID?: number;
  day: string;
}

/** An error that a student found in a question. */
export interface WrongFeedbackParams {
  chapterid?: number | string;
  subjectID: number;
  question_id: number;
  /** The stem without its tags. */
  content: string;
}

/** The film that explains a question. */
export interface VideoAnalysisPageParams {
  videoId: number;
  questionId: number;
  subjectID: number;
  isComprehensive: boolean;
}
