import {studyPlanApi} from '../../services/studyPlanApi';
import {NETWORK_FAILURE} from '../../utils/request/fetchRequest';

/** Where the student's plan stands. An answer without a status says nothing about it: what is known stays. */
export async function readStatus() {
  const answer = await studyPlanApi.getStudyPlanStatus();
  return answer?.status === undefined ? Promise.reject(NETWORK_FAILURE) : answer;
}
