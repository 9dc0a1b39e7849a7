import {xhr} from '../utils/request/clients';
import {get, post} from '../utils/request/service';

/** A placement paper that waits; without an `examMockID` none is left. */
export interface UntestedPlacementExam {
  examMockID?: number;
  subjectID?: number;
}

/** The placement test of the study plan. */
export const studyPlanExamApi = {
  getUnTestedPlacementExamMock: get<UntestedPlacementExam | undefined>(xhr, '/edu/studyPlan/getUnTestedPlacementExamMock'),
  skipEntranceExamination: post<unknown>(xhr, '/edu/studyPlan/skipEntranceExamination'),
};
