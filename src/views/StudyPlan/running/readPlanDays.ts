import {orRefused} from '../../../hooks/useFailure';
import {studyPlanApi} from '../../../services/studyPlanApi';

/** The days of a week or a month by their date. Where the school refuses them the plan has none; a dead line says nothing. */
export async function readPlanDays(range: Parameters<typeof studyPlanApi.getWeekStudyPlanList>[0]) {
  const answer = await studyPlanApi.getWeekStudyPlanList(range).catch(orRefused);
  return new Map(answer?.list?.map((day) => [day.date, day]));
}
