import type {ExamType} from './examEnums';

/** One subject of the question bank or, one level up, one exam. */
export interface Subject {
  id: number;
  /** The exam that the subject belongs to. */
  parentID: number;
  name: string;
  shortName: string;
  year: number;
  /** 1: the class's top-secret papers are open. */
  isSprintOpen: 0 | 1;
  /** 4: a class works on it, and has homework. */
  level?: number;
}

/** The last practice of a subject; its numbers are 0 and its texts empty when there is none. */
export interface ContinuePracticeInfo {
  subjectID: number;
  /** 1 chapter, 2 section, 3 knowledge point, 4 mock paper, 5 homework, 6 curated chapter, 7 curated section. */
  practiceType: number;
  practiceID: number;
  /** 0: the paper was answered as a practice. */
  practiceMode: number;
  niceChapterConfigId?: number;
  lastPracticeName: string;
  lastPracticeTypeName: string;
}

export interface SubjectStatistic {
  totalQuestion: number;
  doneQuestion: number;
  rightQuestion: number;
  practiceRecord: ContinuePracticeInfo;
  practiceChapterRecord?: ContinuePracticeInfo;
  practiceExamRecord?: ContinuePracticeInfo;
  examMockInfo: {practiceNum: number; totalNum: number; averageScore: number; lastScore: number};
}

export interface ChapterEntry {
  id: number;
  name: string;
  finishQuestion: number;
  totalQuestion: number;
}
export interface SectionEntry extends ChapterEntry {
  isHidden: 0 | 1;
}
export interface ChapterInfo {
  info: {name: string; nextChapter?: {id: number}};
}
export interface SectionInfo {
  info: {name: string; nextSection?: {id: number}};
}

/** A chapter in the wrong-question book or among the favourites; id -1: the questions without a chapter. */
export interface BookChapterEntry {
  id: number;
  name: string;
  errorQuestion?: number;
  collectQuestion?: number;
}
/** `rightNum`: a question leaves the wrong-question book after so many right answers; 99999 or 0: never. */
export interface ErrorBookConfig {
  rightNum: number;
}

export interface NoteListItem {
  id: number;
  questionId: number;
  /** The type's name. */
  questionType: string;
  questionContent: string;
  content: string;
  time: string;
}
export interface QuestionNote {
  id: number;
  content: string;
}

export interface PaperListItem {
  id: number;
  name: string;
  examType: ExamType;
  /** 1 exam or practice, 2 exam only, 3 practice only. */
  answerType?: 0 | 1 | 2 | 3;
  hasDone?: 0 | 1;
}
/** A paper that a teacher has set for a class. */
export interface HomeworkListItem extends PaperListItem {
  createdAt: string;
  /** The order within a month. */
  orderID: number;
}
export interface SimplePaperInfo {
  name: string;
  totalScore: number;
  totalQuestion: number;
  /** Seconds allowed; 0: no limit. */
  timer: number;
  hitUserNum: number;
}
/** One submitted attempt. */
export interface AnswerRecordItem {
  id: number;
  createdAt: string;
  score: number;
  /** Seconds used. */
  answerTime: number;
  answeredQuestion: number;
}
export interface RecordSummary {
  recordInfo: {
    score: number;
    /** The share of students that the attempt beat, from 0 to 1. */
    winRatio: number;
    rightQuestion: number;
    wrongQuestion: number;
    countQuestion: number;
  };
  wrongSectionList: {id: number; name: string; questionCount: number}[];
}

/** The answer card of one paper. */
export interface PaperSnapshotItem {
  name: string;
  score: number;
  createdAt: string;
  chapterList: {name: string; errorQuestionNum: number}[];
  maxErrQuesNum: number;
  snapshotID: number;
  examMockID: number;
  subjectID: number;
}
export interface PaperSubjectNode {
  id: number;
  name: string;
  children: {id: number; name: string}[];
}

export interface KnowledgePoint {
  id: number;
  name: string;
  /** 0 to 5 stars. */
  importance: number;
}
export interface KnowledgePage {
  count: number;
  list: KnowledgePoint[];
  /** 1: recommended points; any other value: weak ones. */
  type?: number;
}

export interface CustomPaperSet {
  id: number;
  name: string;
  title: string;
  exam: PaperListItem[];
}
export interface NiceChapterSet {
  name: string;
  title: string;
  nice_chapter_config_id: number;
  is_vip: 0 | 1;
}

export interface DailySubject {
  subject_id: number;
  subject_name: string;
}
/** The state of one day of the daily practice. */
export interface DailyPracticeStatus {
  totalDays?: number;
  isAdd: boolean;
  /** 1 on, 2 off. */
  isRemind?: 1 | 2;
  /** Unix seconds, or the empty text. */
  setRemind: string;
  person: number;
  isFinish: 0 | 1;
  /** "80%" */
  rightRate: string;
  avgRightRate: string;
}
export interface GradeReport {
  /** JSON text of a list of `DailyTypeTally`. */
  info: string;
  /** From 0 to 1. */
  rightRateStr: number | string;
}
export interface DailyShareStats {
  clockInNum: number;
  defeatRate: number;
  questionNum: number;
  right: number;
  wrong: number;
  answerTime: number;
}
