import dayjs from 'dayjs';

import {splitDuration, toNormal} from './duration';
import {inMilliseconds, inSeconds, type Time} from './serverTime';

const DAY = 86400000;

/** Seconds until the time; negative once it has passed. */
export const mistiming = (time: Time): number => inSeconds(time) - Date.now() / 1000;

/** Whether the time has passed. `now` in seconds. */
export const isCurTimeBefore = (time: Time, now = Date.now() / 1000): boolean => now > inSeconds(time);
export const isActivityDuration = (start: Time, end: Time): boolean => isCurTimeBefore(start) && !isCurTimeBefore(end);
/** Also once the time has passed. */
export const isLessThan48Hours = (time: Time): boolean => mistiming(time) < (2 * DAY) / 1000;

/** The countdown to a time as [HH, MM, SS]; the hours include whole days. */
export function getRemainingTime(time: Time): [string, string, string] {
  const left = inMilliseconds(time) - Date.now();
  if (!(left >= 0)) return ['00', '00', '00'];
  const {days, hours, minutes, seconds} = splitDuration(left);
  return [toNormal(hours + days * 24), toNormal(minutes), toNormal(seconds)];
}

/** The countdown to a time as [hours, MM, SS, days]; hours and days without a leading zero. */
export function getRemainingTime1(time: Time, now = Date.now()): [hours: string, minutes: string, seconds: string, days?: string] {
  const left = inMilliseconds(time) - now;
  if (!(left >= 0)) return ['00', '00', '00'];
  const {days, hours, minutes, seconds} = splitDuration(left);
  return [String(hours), toNormal(minutes), toNormal(seconds), String(days)];
}

/** 0 on that day, 1 on the one before it, 2 before that; the full text for older times, nothing for later ones. */
function timeago(milliseconds: number, day: string): number | string | undefined {
  const left = dayjs(day).endOf('day').startOf('second').valueOf() - milliseconds;
  if (!(left >= 0)) return undefined;
  const days = Math.floor(left / DAY);
  return days < 3 ? days : dayjs(milliseconds).format('YYYY-MM-DD HH:mm:ss');
}

/** The time column of message lists on a day: "今天 19:00", or the full text of an older time. */
export function comTime(text: string, day: string): string | undefined {
  const age = timeago(inMilliseconds(text), day);
  return typeof age === 'number' ? `${['今天', '昨天', '前天'][age]} ${text.slice(11, 16)}` : age;
}
