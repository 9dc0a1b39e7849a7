import {legacyUserApi} from '../../../services/legacyUserApi';
import {harmless} from '../../../utils/harmless';
import {currentSignIn} from '../../../utils/storage/signIn';
import {Toast} from '../../../utils/Toast';

let last: Promise<unknown> = Promise.resolve();

/**
 * Saves one field of the profile. Saves reach the school in the order of the taps, so the last choice is what it keeps.
 * Resolves with false when its student has left meanwhile: nothing of his goes out under another one's name.
 */
export function saveField(field: string, value: string | number, signIn = currentSignIn()): Promise<boolean> {
  const save = last.then(async () => {
    const {holds} = await signIn;
    if (!(await holds())) return false;
    await legacyUserApi.modifyUserField({field, value});
    return holds();
  });
  last = save.catch(harmless);
  return save;
}

/** The same where a toast is all that a refusal needs. */
export const saveChoice = (field: string, value: string | number): void => void saveField(field, value).catch(Toast.showError);

/** Resolves when no save is under way. */
export const allSaved = (): Promise<unknown> => last;
