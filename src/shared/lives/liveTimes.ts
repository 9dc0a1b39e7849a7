import dayjs from 'dayjs';

import {readTime, type Time} from '../../utils/dates/serverTime';

/*
 * When a live is still ahead, about to begin, running or over. Each page has had its own rule from the beginning, and
 * students and teachers rely on them: they stand side by side here so that nobody mistakes one for another.
 */

const HOUR = 3_600_000;
/** Hours, to thousandths. */
const hours = (milliseconds: number) => Math.round((milliseconds / HOUR) * 1000) / 1000;
const at = (time: Time) => readTime(time).valueOf();

export type LiveLessonStatus = 'notStart' | 'enterLive' | 'living' | 'waitPlayBack' | 'playBack';
interface Timed {
  start_time?: string | null;
  end_time?: string | null;
}

/** The course pages' rules. */
export const liveStatusUtils = {
  /** "  2026-03-02 19:00-21:00". */
  formatLiveTime(start?: string | null, end?: string | null): string {
    if (!start) return '  ';
    return `  ${start.slice(0, 16)}${end ? `-${end.slice(11, 16)}` : ''}`;
  },

  /** A lesson belongs to the coming ones until as long after its start as it lasts. */
  liveFilter<Lesson extends Timed>(lessons: readonly Lesson[], nowMs: number): {playback: Lesson[]; prevue: Lesson[]} {
    const isOver = ({start_time: start, end_time: end}: Lesson) => {
      if (!start || !end) return true;
      const ahead = hours(at(start) - nowMs);
      return ahead <= 0 && -ahead > hours(at(end) - at(start));
    };
    return {playback: lessons.filter(isOver), prevue: lessons.filter((lesson) => !isOver(lesson))};
  },

  livePlayText(start: string | null | undefined, end: string | null | undefined, nowSeconds: number): LiveLessonStatus {
    if (!start) return 'playBack';
    const ahead = hours(at(start) - nowSeconds * 1000);
    const length = hours(at(end ?? '') - at(start)) || 0;
    if (ahead >= 1) return 'notStart';
    if (ahead >= 0) return 'enterLive';
    if (ahead >= -length) return 'living';
    return -ahead - length <= 1 ? 'waitPlayBack' : 'playBack';
  },
};

/** The rules of Home's live cards, in the time of the device. */
export const liveTimeUtils = {
  /** In whole seconds: the second of the start itself is still before it. */
  isStart: (time: Time, now = Date.now()): boolean => dayjs(now).unix() > readTime(time).unix(),
  isEnd: (time: Time, now?: number): boolean => liveTimeUtils.isStart(time, now),
  isToday: (time: Time, now?: number): boolean => isInDays(time, 0, now),
  isTomorrow: (time: Time, now?: number): boolean => isInDays(time, 1, now),
  isTheDayAfterTomorrow: (time: Time, now?: number): boolean => isInDays(time, 2, now),
};
const isInDays = (time: Time, days: number, now = Date.now()) => readTime(time).isSame(dayjs(now).add(days, 'day'), 'day');

/** The moments at which the rules above begin to say something else of a live. */
export function turnsOf(start: Time, end: Time): number[] {
  const day = readTime(start).startOf('day');
  return [...[2, 1, 0].map((days) => day.subtract(days, 'day').valueOf()), ...[start, end].map((time) => at(time) + 1000)];
}

/** The study tab's cards reserve a live until fewer than eleven whole minutes remain. */
export const canReserveOnCard = (start: Time, now = Date.now()): boolean => at(start) - now >= 11 * 60_000;

/** The study plan reserves a live that begins in more than ten whole minutes. */
export const canReserveInPlan = (start: Time, end: Time, now = Date.now()): boolean =>
  Math.trunc((now - at(end)) / 1000) < 0 && Math.trunc((now - at(start)) / 60_000) < -10;

const DAY = 86_400_000;

/** Whole days until the end of a course; 0 from 08:00 Beijing time of its last day on. */
export function daysLeft(deadline: Time, now: number): number {
  const date = readTime(deadline);
  if (!date.isValid()) return 0;
  return Math.max(0, Math.ceil((Date.UTC(date.year(), date.month(), date.date()) - now) / DAY));
}
