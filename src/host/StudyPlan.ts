import {hostModule} from './hostModule';

/** Files of the study plan. */
export const StudyPlan = hostModule<{
  /** Shows a study material; takes the plan's whole task. */
  previewFile(task: object): void;
  /** Shares or saves the plan's PDF, by its "file://" address. */
  shareStudyPlan(file: string): void;
}>('StudyPlan');
