import dayjs from 'dayjs';

import './dateLocale';
import {getRemainingTime1} from './dateUtils';
import {minutesAndSeconds} from './duration';
import {readTime, type Time} from './serverTime';

/** The state line of a live lesson. */
export interface LiveTimeState {
  /** 0 nothing to show, 1 live now, 2 not started, 3 on another day or over. */
  type: 0 | 1 | 2 | 3;
  typeText: string;
  /** Shown behind `typeText`, smaller. */
  tip: string;
}

/**
 * Times as the screens show them, in the zone of the device. What changes with the time takes it as `now`, from
 * `useClock`: a view works out again only what depends on something that has changed.
 */
export const TimeUtil = {
  formatTime(time: Time, pattern = 'YYYY-MM-DD HH:mm:ss'): string {
    if (time === '0000-00-00 00:00:00') return '暂无';
    const moment = readTime(time);
    return moment.isValid() ? moment.format(pattern) : String(time ?? '');
  },

  /** How long a lesson has been running, or lasted once it is over. */
  getBettwenTime(start: Time, end: Time, now: number): string {
    const since = dayjs(now).diff(readTime(start), 'minute');
    const isOver = dayjs(now).diff(readTime(end), 'minute') >= 1;
    const minutes = since >= 60 && isOver ? readTime(end).diff(readTime(start), 'minute') : since;
    return minutes >= 60 ? `${Math.floor(minutes / 60)}小时${minutes % 60}分` : `${minutes}分`;
  },

  /** A live lesson's state; ask again every second until `type` is 3. */
  getTimeExp(start: Time, end: Time, now: number): LiveTimeState {
    const [from, to, moment] = [readTime(start), readTime(end), dayjs(now)];
    if (!from.isValid() || !to.isValid()) return {type: 0, typeText: '', tip: ''};
    const until = to.format('HH:mm');
    const isAhead = moment.unix() < from.unix();
    if (isAhead && from.isSame(moment, 'day')) return {type: 2, typeText: '今天 ', tip: `${from.format('HH:mm')}-${until}`};
    if (isAhead || moment.unix() > to.unix()) return {type: 3, typeText: `${from.format('MM-DD dddd HH:mm')}-${until}`, tip: ''};
    return {type: 1, typeText: '正在直播中， 已直播', tip: TimeUtil.getBettwenTime(start, end, now)};
  },

  /** The countdown to a live lesson. */
  getTimeExp1(start: Time, now: number): LiveTimeState {
    const from = readTime(start);
    if (!(from.diff(dayjs(now), 'second') >= 1)) return {type: 0, typeText: '', tip: ''};
    const [hours, minutes, seconds, days] = getRemainingTime1(start, now);
    const isSoon = days === '0' || from.isSame(now, 'day');
    const tip = isSoon ? `${hours}小时${minutes}分${seconds}秒` : `${days}天${hours}小时${minutes}分`;
    return {type: 2, typeText: '未开始', tip};
  },

  formatVideoDuration: minutesAndSeconds,
};
