import {legacyUserApi} from '../../../services/legacyUserApi';
import {Toast} from '../../../utils/Toast';

let last: Promise<unknown> = Promise.resolve();

/** Saves one field of the profile. Saves reach the school in the order of the taps, so the last choice is what it keeps. */
export function saveField(field: string, value: string | number): Promise<void> {
  const save = last.then(() => legacyUserApi.modifyUserField({field, value}));
  last = save.catch(() => undefined);
  return save.then(() => undefined);
}

/** The same where a toast is all that a refusal needs. */
export const saveChoice = (field: string, value: string | number): void => void saveField(field, value).catch(Toast.showError);

/** Resolves when no save is under way. */
export const allSaved = (): Promise<unknown> => last;
