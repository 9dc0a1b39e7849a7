import type {LiveTransitionInfo} from '../../../services/liveRecords';
import {phaseOnLivePage} from '../../../shared/lives/liveTimes';
import {splitDuration} from '../../../utils/dates/duration';

export interface LiveStatus {
  /** It is over: what opens is its replay. */
  isBack: boolean;
  hasStarted: boolean;
  /** The course has to be bought first. A replay's own door says so itself. */
  mustBuy: boolean;
}

/** Where a live stood when the school told of it. */
export function statusOf({liveStatus, flag, access, startTime}: LiveTransitionInfo, readAt: number): LiveStatus {
  const isBack = liveStatus === 2;
  return {
    isBack,
    hasStarted: phaseOnLivePage(startTime, readAt) === 'started',
    mustBuy: !isBack && !flag && String(access) === '0',
  };
}

/** "2天0小时5分0秒"; the largest parts that are nothing fall away, minutes never. */
export function countdownText(milliseconds: number): string {
  if (!(milliseconds > 0)) return '直播已开始';
  const {days, hours, minutes, seconds} = splitDuration(milliseconds);
  const rest = `${minutes}分${seconds}秒`;
  if (days) return `${days}天${hours}小时${rest}`;
  return hours ? `${hours}小时${rest}` : rest;
}
