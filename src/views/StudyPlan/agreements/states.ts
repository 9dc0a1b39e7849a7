import {shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';

export const AGREEMENT = 1;
export const POLICY = 2;
export const CONTRACT = 3;
/** The insurer can be asked to pay. */
export const CLAIMS = 4;

const states: Record<number, {word: string; colour: string} | undefined> = {
  2: {word: '已同意', colour: shades.right},
  3: {word: '保障中', colour: shades.right},
  4: {word: '理赔期', colour: shade('#B85B14', '#F3954C')},
  5: {word: '已失效', colour: shades.wrong},
};

/** How an agreement or an insurance stands; an agreement that is there has been accepted. */
export const stateOf = ({type, status}: {type: number; status?: number}) => states[type === AGREEMENT ? 2 : Number(status)];

export const kindOf = (type: number): string => ({[AGREEMENT]: '协议', [CONTRACT]: '合同'})[type] ?? '保单';

/** "2026.03.01" of the school's time. */
export const dotted = (time?: string | null): string => (time ?? '').slice(0, 10).replaceAll('-', '.');

/** Claims end one calendar month before the insurer's date; a day that the month lacks becomes its last. */
export function lastClaimDay(end?: string | null): string {
  const [year = 0, month = 0, day = 0] = (end ?? '').slice(0, 10).split('-').map(Number);
  if (!day) return '';
  const before = new Date(Date.UTC(year, month - 2, 1));
  const days = new Date(Date.UTC(year, month - 1, 0)).getUTCDate();
  before.setUTCDate(Math.min(day, days));
  return dotted(before.toISOString());
}
