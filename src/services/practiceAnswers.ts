import {Storage} from '../utils/storage/Storage';

const triedKey = (subjectID: number | string) => `TryTheQuestionIDForFree${subjectID}`;

/** The free questions of a subject that the student has answered, as texts. */
export const triedFreeQuestions = async (subjectID: number | string): Promise<string[]> =>
  JSON.parse((await Storage.get<string>(triedKey(subjectID), '[]')) || '[]');

/** A free question counts from the moment of its answer, whether the school has got that or not. */
export async function countAsTried(subjectID: number | string, questionID: number | string): Promise<void> {
  if (Number(subjectID) === -1) return;
  const tried = await triedFreeQuestions(subjectID);
  if (tried.includes(String(questionID))) return;
  // The list is kept as a text within the store's own JSON.
  await Storage.set(triedKey(subjectID), JSON.stringify([...tried, String(questionID)]));
}
