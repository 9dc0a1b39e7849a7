import type {AnswerSnapshot} from '../../../../services/examTempApi';
import {harmless} from '../../../../utils/harmless';
import {Storage} from '../../../../utils/storage/Storage';

export type Place = Pick<AnswerSnapshot, 'examTempID' | 'questionID' | 'remainTime'>;
const KEY = 'PAPER_PLACES';
/** So many papers keep their place: those that nobody goes on with drop out in the end. */
const KEPT = 20;

const read = async (): Promise<Place[]> => (await Storage.get<Place[]>(KEY).catch(harmless)) ?? [];

/** Each change builds on the one before. */
let changes = Promise.resolve();
function change(attempt: number, place: Place[]) {
  const write = async () => Storage.set(KEY, [...place, ...(await read()).filter(({examTempID}) => examTempID !== attempt)].slice(0, KEPT));
  changes = changes.then(write).catch(harmless);
}

/**
 * Where the students of this phone were last in their sat papers, one place for each attempt, which is one student's alone.
 * The school opens a paper where it has heard of last, and that may be an older answer, which had to wait for a line.
 */
export const lastPlace = {
  get: (): Promise<Place[]> => changes.then(read),
  forget: (attempt: number): void => change(attempt, []),
  keep({examTempID, questionID, remainTime}: Place): void {
    // Papers of which the school keeps no attempt would all share one place.
    if (examTempID) change(examTempID, [{examTempID, questionID, remainTime}]);
  },
};
