import {triedFreeQuestions} from '../../services/practiceAnswers';
import {questionApi} from '../../services/questionApi';

/** The free questions of a subject: how many there are. */
export async function freeTrialNumber(subjectID: number): Promise<number> {
  const questions: unknown = await questionApi.Free({subjectID}).catch(() => []);
  return Array.isArray(questions) ? questions.length : 0;
}

/** How many of them the student has answered on this device. */
export const experienceNumber = async (subjectID: number): Promise<number> =>
  (await triedFreeQuestions(subjectID).catch(() => [])).length;
