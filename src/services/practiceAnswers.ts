import {Entry} from './questionEnums';
import {Storage} from '../utils/storage/Storage';
import {tikuApi} from './tikuApi';

const triedKey = (subjectID: number | string) => `TryTheQuestionIDForFree${subjectID}`;

/** The free questions of a subject that the student has answered, as texts. */
export const triedFreeQuestions = async (subjectID: number | string): Promise<string[]> =>
  JSON.parse((await Storage.get<string>(triedKey(subjectID), '[]')) || '[]');

async function keepTried(subjectID: number | string, questionID: number | string) {
  const tried = await triedFreeQuestions(subjectID);
  if (tried.includes(String(questionID))) return;
  // The list is kept as a text within the store's own JSON.
  await Storage.set(triedKey(subjectID), JSON.stringify([...tried, String(questionID)]));
}

/** Records a practice answer. */
export async function questionRecord({entry, ...answer}: {entry: string} & Parameters<typeof tikuApi.questionRecord>[0]) {
  const {subjectID, questionID} = answer;
  if (entry === Entry.Free && Number(subjectID) !== -1) await keepTried(subjectID, questionID).catch(() => undefined);
  return tikuApi.questionRecord(answer);
}
