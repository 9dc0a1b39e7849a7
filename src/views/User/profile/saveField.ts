import {legacyUserApi} from '../../../services/legacyUserApi';
import {Writes, type authorNow} from '../../../services/Writes';
import {Toast} from '../../../utils/Toast';

/** The profile's pages share it: one reads what another has just saved. */
const writes = new Writes();

/** Saves one field of the profile. Resolves with false when its student has left meanwhile. */
export const saveField = async (field: string, value: string | number, author?: ReturnType<typeof authorNow>): Promise<boolean> =>
  Boolean(await writes.add(() => legacyUserApi.modifyUserField({field, value}), author));

/** The same where a toast is all that a refusal needs. */
export const saveChoice = (field: string, value: string | number): void => void saveField(field, value).catch(Toast.showError);

/** Resolves when no save is under way. */
export const allSaved = (): Promise<unknown> => writes.settled;
