import type {LiveTransitionInfo} from '../../../services/liveRecords';
import {splitDuration} from '../../../utils/dates/duration';
import {readTime} from '../../../utils/dates/serverTime';

export interface LiveStatus {
  /** It is over: what opens is its replay. */
  isBack: boolean;
  /** The course has to be bought first. A replay's own door says so itself. */
  mustBuy: boolean;
}

/** Where a live stands, as the school tells of it. */
export function statusOf({liveStatus, flag, access}: LiveTransitionInfo): LiveStatus {
  const isBack = liveStatus === 2;
  return {isBack, mustBuy: !isBack && !flag && String(access) === '0'};
}

const SECOND = 1000;
const HALF_HOUR = 1800 * SECOND;

/**
 * When the school may offer the next step: half an hour before the lesson, with its start and its end, and once the
 * replay is cut. The start is asked for more than once: the school's clock may be behind, or an answer get lost.
 */
export function turnsOf({startTime, endTime}: Pick<LiveTransitionInfo, 'startTime' | 'endTime'>): number[] {
  const [start, end] = [startTime, endTime].map((time) => readTime(time).valueOf()) as [number, number];
  return [start - HALF_HOUR, start, start + 5 * SECOND, start + 30 * SECOND, end, end + HALF_HOUR];
}

/** "2天0小时5分0秒"; the largest parts that are nothing fall away, minutes never. */
export function countdownText(milliseconds: number): string {
  const {days, hours, minutes, seconds} = splitDuration(milliseconds);
  const rest = `${minutes}分${seconds}秒`;
  if (days) return `${days}天${hours}小时${rest}`;
  return hours ? `${hours}小时${rest}` : rest;
}
