import {soundAnswer, soundNumber} from '../request/soundAnswer';
import {Storage} from './Storage';

const CHOSEN_SUBJECTS = 'TIKU_SUBJECT';
const chosenSubjects = async () => (await Storage.get<Record<string, number>>(CHOSEN_SUBJECTS, {})) ?? {};

/** For each exam the subject last chosen on this device, whoever chose it. */
export const tikuSubjectStore = {
  get: async (examID: number): Promise<number | undefined> => soundNumber((await chosenSubjects())[examID]),
  set: async ({examID, subjectID}: {examID: number; subjectID: number}) =>
    Storage.set(CHOSEN_SUBJECTS, {...(await chosenSubjects()), [examID]: subjectID}),
  remove: () => Storage.remove(CHOSEN_SUBJECTS),
};

/** The class or study product chosen in the study tab; `id` is the class. */
export interface StudyProduct {
  id: number;
  title: string;
}

const productKey = (prefix: string) => `${prefix}Study_Product`;

/**
 * What a student chose in the study tabs. The prefix holds the user id: alone it keeps the `StudyProduct`.
 * An earlier edition of the app may have kept the numbers as texts.
 */
export const studyProductStore = {
  get: async <Value = StudyProduct>(prefix: string) => soundAnswer(await Storage.get<Value>(productKey(prefix))),
  set: (prefix: string, value: unknown) => Storage.set(productKey(prefix), value),
  remove: (prefix: string) => Storage.remove(productKey(prefix)),
};
