import {triedFreeQuestions} from '../../services/practiceAnswers';
import {questionApi} from '../../services/questionApi';
import type {RequestFailure} from '../../utils/request/fetchRequest';
import {isRefusal} from '../../utils/request/mayPass';

/** The free questions of a subject: how many there are, or nothing when the answer is lost. */
export async function freeTrialNumber(subjectID: number): Promise<number | undefined> {
  try {
    const questions: unknown = await questionApi.Free({subjectID});
    return Array.isArray(questions) ? questions.length : 0;
  } catch (failure) {
    return isRefusal(failure as RequestFailure) ? 0 : undefined;
  }
}

/** How many of them the student has answered on this device. */
export const experienceNumber = async (subjectID: number): Promise<number> =>
  (await triedFreeQuestions(subjectID).catch(() => [])).length;
