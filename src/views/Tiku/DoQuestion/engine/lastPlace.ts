import type {AnswerSnapshot} from '../../../../services/examTempApi';
import {harmless} from '../../../../utils/harmless';
import {Storage} from '../../../../utils/storage/Storage';

export interface Place extends Pick<AnswerSnapshot, 'examTempID' | 'questionID' | 'remainTime'> {
  /** Seconds that he had spent on the paper by then; none: an earlier edition of the app has kept the place. */
  spent?: number;
}
const KEY = 'PAPER_PLACES';
/** So many papers keep their place: those that nobody goes on with drop out in the end. */
const KEPT = 20;

const read = async (): Promise<Place[]> => (await Storage.get<Place[]>(KEY)) ?? [];

/** Each change builds on the one before. Where the phone can't read that, nothing takes its place. */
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
  get: (): Promise<Place[]> => changes.then(read).catch(() => []),
  forget: (attempt: number): void => change(attempt, []),
  keep({examTempID, questionID, remainTime, spent}: Place): void {
    // Papers of which the school keeps no attempt would all share one place.
    if (examTempID) change(examTempID, [{examTempID, questionID, remainTime, spent}]);
  },
};
