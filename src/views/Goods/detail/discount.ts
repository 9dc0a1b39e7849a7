import {useMoments} from '../../../hooks/useMoments';
import type {DiscountActivity} from '../../../services/goodsRecords';
import {readTime} from '../../../utils/dates/serverTime';

export type Phase = 'none' | 'coming' | 'running' | 'over';

const NEAR = 48 * 3_600_000;

const timesOf = ({activityStartTime, activityEndTime}: DiscountActivity) =>
  [activityStartTime, activityEndTime].map((time) => (time ? readTime(time).valueOf() : NaN)) as [number, number];

/** Where a discount stands. It is told of from 48 hours before its start; without both times there is none. */
export function discountPhase(activity: DiscountActivity | null | undefined, now = Date.now()): Phase {
  const [start, end] = timesOf(activity ?? ({} as DiscountActivity));
  if (Number.isNaN(start + end)) return 'none';
  if (now >= end) return 'over';
  if (now >= start) return 'running';
  return start - now < NEAR ? 'coming' : 'none';
}

/** What the countdown of a phase leads to. */
export const phaseEnd = (activity: DiscountActivity, phase: Phase): number => timesOf(activity)[phase === 'coming' ? 0 : 1];

/** The phase now; the view redraws when the next one begins. */
export function useDiscountPhase(activity: DiscountActivity | null | undefined): Phase {
  const [start, end] = timesOf(activity ?? ({} as DiscountActivity));
  return discountPhase(activity, useMoments([start - NEAR + 1, start, end]));
}

const SECOND = 1000;

/**
 * When the goods cost something else. The school is asked more than once then: its clock may be behind, or an answer get
 * lost.
 */
export const priceTurns = (activity: DiscountActivity | null | undefined): number[] =>
  timesOf(activity ?? ({} as DiscountActivity)).flatMap((time) => [time, time + 5 * SECOND, time + 30 * SECOND]);
