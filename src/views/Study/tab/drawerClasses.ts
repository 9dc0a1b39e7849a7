import type {StudyClass} from '../../../services/userApi';
import {readTime} from '../../../utils/dates/serverTime';

/** A class of the drawer; `isBottom`: closed for good, it stands grey at the end. */
export type DrawerClass = StudyClass & {isBottom?: boolean};

type Fate = Pick<Partial<StudyClass>, 'status' | 'deadline' | 'flag' | 'migartionFlag'>;

/** Marks come as a number, a text or a truth value. */
const isSet = (mark: unknown): boolean => Boolean(mark) && mark !== '0';
const isClosed = ({status}: Fate) => status === 'closed';
const hasEnded = ({deadline}: Fate) => Boolean(deadline) && !deadline?.startsWith('0000') && readTime(deadline ?? '').valueOf() < Date.now();

/** The newest first, then those that nobody can join any more. Classes whose students have moved are left out. */
export function inDrawerOrder(classes: readonly StudyClass[]): DrawerClass[] {
  const begun = ({createdAt}: StudyClass) => readTime(createdAt).valueOf() || 0;
  const newest = [...classes].sort((one, other) => begun(other) - begun(one));
  const isAlive = (one: StudyClass) => !isClosed(one) || (!hasEnded(one) && !isSet(one.flag) && isSet(one.migartionFlag));
  const gone = newest.filter((one) => !isAlive(one) && !isSet(one.flag));
  return [...newest.filter(isAlive), ...gone.map((one) => ({...one, isBottom: true}))];
}

export type Refusal = 'ended' | 'closed' | 'moved';

/** Why a class cannot be studied; nothing when it can. A closed one may still offer its students a move. */
export function refusalOf(one: Fate): Refusal | undefined {
  if (hasEnded(one)) return 'ended';
  if (!isClosed(one)) return undefined;
  if (!isSet(one.migartionFlag)) return 'closed';
  return isSet(one.flag) ? 'moved' : undefined;
}

const DAY = 86_400_000;

/** On its first day a class has a mark. */
export function isNew({createdAt}: Pick<StudyClass, 'createdAt'>): boolean {
  const age = Date.now() - readTime(createdAt).valueOf();
  return age > 0 && age < DAY;
}
