import {hostModule} from './hostModule';

/** Files of the study plan. Without it they neither open nor leave the app. */
export const StudyPlan = hostModule<{
  /** Shows a study material; takes the plan's whole task. */
  previewFile(task: object): void;
  /** Shares or saves the plan's PDF, by its "file://" address. */
  shareStudyPlan(file: string): void;
}>('StudyPlan');
