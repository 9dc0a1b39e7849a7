import type {ExamType} from '../../services/examEnums';
import type {ContinuePracticeInfo, DailySubject, PaperListItem} from '../../services/tikuRecords';

/** The question bank's home. */
export interface TikuParams {
  /** The subject to begin with; links carry it as text. */
  subjectID?: number | string;
  /** The shop's exam category. */
  categoryID?: number;
  /** Without one the class chosen in the study tab. */
  classID?: number;
  /** Not bought, until the school says otherwise. */
  isFreeTrial?: boolean;
  /** Opens this practice at once, as a web page. */
  examInfo?: ContinuePracticeInfo;
  /** Going back leads to the study tab. */
  fromContinueLearning?: boolean;
}

/** The lists of a subject, as its home opens them. */
export interface TikuListParams {
  subjectID: number;
  categoryID?: number;
  /** The subject is not bought. */
  isFreeTrial?: boolean;
}
export interface ChapterParams extends TikuListParams {
  /** The name of a curated set of chapters. */
  name?: string;
  niceChapterConfigId?: number;
}
export interface KnowledgeParams {
  subjectID: number;
  categoryID?: number;
  /** The edition. */
  year?: number;
}
export interface PaperListParams {
  subjectID: number;
  type?: ExamType;
}
export interface CustomTestPaperParams extends PaperListParams {
  /** The title. */
  name: string;
  examList: PaperListItem[];
  questionConfigId: number;
}
export interface ClassHomeworkParams {
  subjectID: number;
  /** The exam whose subjects can be chosen. */
  examID?: number;
  classID?: number;
  /** Offers the year and the subject. */
  canSelected?: boolean;
}

/** The attempts at a paper or a homework. */
export interface RecordParams {
  id: number;
  /** An `Entry`: "ExamMock" or "ClassHomework". */
  entry: string;
  /** An `ExamType`. */
  type: number;
  subjectID: number;
  /** The set of a custom paper. */
  questionConfigId?: number;
}
export interface SelectModeParams extends RecordParams {
  /** The paper's, and so the practice's. */
  name?: string;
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

/** The daily practice of an exam. */
export interface HomeDailyParams {
  examId?: number;
  /** The category's short name. */
  simpleName?: string;
}
/** The subjects that have a daily practice. */
export interface ChooseSubjectParams {
  examId: number;
  /** The chosen one. */
  subjectObject: DailySubject;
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
