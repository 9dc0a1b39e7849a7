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
  questionTypeID?: number;
  questionType?: number;
  mode?: number;
  version?: number;
  chapterID?: number | string;
  sectionID?: number;
  knowledgeID?: number;
  subjectID?: number | string;
  niceChapterConfigId?: number | string;
  categoryID?: number;
  id?: number;
  type?: number;
  startPracticingMode?: boolean;
  titleOfPracticeMode?: string;
  /** "StudyPlayer": the last question leads back to the video. */
  extra?: string;
  fromContinueLearning?: boolean;
}
