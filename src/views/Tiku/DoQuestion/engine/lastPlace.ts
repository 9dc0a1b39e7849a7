import type {AnswerSnapshot} from '../../../../services/examTempApi';
import {harmless} from '../../../../utils/harmless';
import {Storage} from '../../../../utils/storage/Storage';

export type Place = Pick<AnswerSnapshot, 'examTempID' | 'questionID' | 'remainTime'>;
const KEY = 'PAPER_PLACE';

/**
 * Where the student was last in a sat paper on this phone. The school opens it where it has heard of last, and that may be
 * an older answer, which had to wait for a line.
 */
export const lastPlace = {
  get: (): Promise<Place | undefined> => Storage.get<Place>(KEY).catch(harmless),
  forget: (): void => void Storage.remove(KEY).catch(harmless),
  keep: ({examTempID, questionID, remainTime}: Place): void => void Storage.set(KEY, {examTempID, questionID, remainTime}).catch(harmless),
};
