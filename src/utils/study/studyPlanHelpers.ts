import {studyPlanExamApi} from '../../services/studyPlanExamApi';
import {navigate} from '../navigation';
import {Toast} from '../Toast';

export const studyPlanHelpers = {
  /** Leaves the placement test: for the study plan when the rest is skipped, else back to the test's own page. */
  async jumpOver(skip: boolean): Promise<void> {
    if (!skip) return navigate('Upcoming');
    try {
      await studyPlanExamApi.skipEntranceExamination();
      navigate('StudyPlan');
    } catch (failure) {
      Toast.showError(failure);
    }
  },
};
