/** 0 or 1 on the wire; true or false while the student answers. */
export type Flag = 0 | 1 | boolean;

/** An option of a choice question, or a field of a question that is answered in words. The order matters. */
export interface QuestionOption {
  id: number;
  /** The option's text, or the field's right answer; "*" in a sub-question never counts as right. */
  content?: string;
  isTrue?: 0 | 1;
  checked?: 0 | 1;
  /** The student's text. */
  value?: string;
}

/** A knowledge point to revise. */
export interface KnowledgePointLink {
  id: number;
  name: string;
}

export interface QuestionStatistic {
  /** Of the whole site; `errorAnswer` is the option most often chosen wrongly. */
  statistic?: {answerCount: number; wrongCount: number; errorAnswer: string};
  userStatistic?: {answerCount: number; wrongCount: number};
  KnowledgeList?: KnowledgePointLink[];
}

export interface Question {
  id: number;
  /** A value of `QuestionTypeEnum`. */
  questTypeID: number;
  /** The stem as HTML. */
  content: string;
  answers?: QuestionOption[];
  /** Of a comprehensive question; one level only. */
  subQuests?: Question[];
  /** The analysis. */
  describe?: {content?: string; videoID?: number};
  statistic?: QuestionStatistic;
  score?: number;
  userScore?: number;
  isDone?: Flag;
  isCorrect?: Flag;
  /** JSON text of the answer; "" while unanswered. */
  userAnswer?: string;
  /** The paper part that holds the question. */
  partIndex?: number;
  /** The analysis is open. */
  isAnalysisMode?: boolean;
  /** The student has answered it before, but the school couldn't be asked how. */
  isAnswerLost?: boolean;
  /** Shown with its right answer, to be learnt. */
  isMemorizationMode?: boolean;
  /** A sub-question's place in its parent. */
  subIndex?: number;
  /** All sub-questions but the last: the discussion belongs to the parent. */
  notRenderComment?: boolean;
}

export interface ExamPart {
  partInfo: {id: number; name: string};
  question: Question[];
}

/** A timed paper. */
export interface ExamPaper {
  examInfo: {examID: number; totalScore: number; settings?: unknown};
  /** The running attempt, as the school keeps it. */
  examTempInfo?: {id?: number; remainTime?: number; lastPosition?: number};
  part: ExamPart[];
}

/** The tally of one part. */
export interface PartState {
  totalScore: number;
  userScore: number;
  yesNum: number;
  doneNum: number;
}
export interface ExamResult {
  doneNum: number;
  questNum: number;
  totalScore: number;
  userScore: number;
  yesNum: number;
}
export interface ExamSubmitState {
  /** Seconds spent. */
  answerTime: number;
  curIdx: number;
  isEnd: 1;
  isShowAnswer: 1;
  isSubmit: 1;
  /** Seconds left. */
  time: number;
}

/** A submitted paper: the paper, and the student's record parallel to it. */
export interface ExamRecordDetail {
  exam: ExamPaper;
  record: {part: ExamPart[]; result: ExamResult; state: ExamSubmitState};
}

export interface DailyTypeTally {
  question_type: number;
  right: number;
  wrong: number;
}

/** What hands a paper in. */
export interface ExamSubmitRecord {
  part: (ExamPart & {state: PartState})[];
  examInfo: ExamPaper['examInfo'];
  result: ExamResult;
  state: ExamSubmitState;
  /** A daily practice only. */
  subjectId?: number;
  /** A daily practice only: JSON text of a list of `DailyTypeTally`. */
  descJson?: string;
}
