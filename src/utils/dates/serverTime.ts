import dayjs, {type Dayjs} from 'dayjs';

/** A server's text "YYYY-MM-DD HH:mm:ss", or anything else that names a moment. */
export type Time = string | number | Date | Dayjs;

/** The local time of a text that has exactly the server's form; null for any other. */
export function parseDate(text: string): Date | null {
  const match = /^\s*(\d{4})-(\d{2})-(\d{2}) (\d{2}):(\d{2}):(\d{2})\s*$/.exec(text);
  if (!match) return null;
  const [year = 0, month = 0, day = 0, hour, minute, second] = match.slice(1).map(Number);
  return new Date(year, month - 1, day, hour, minute, second);
}

/** Phones read date texts each in its own way; the server's are therefore taken apart here. A missing time is no time, not now. */
export const readTime = (time: Time): Dayjs => dayjs(typeof time === 'string' ? (parseDate(time) ?? time) : (time ?? null));

/** Since the epoch. */
export const inMilliseconds = (time: Time): number => readTime(time).valueOf();
export const inSeconds = (time: Time): number => inMilliseconds(time) / 1000;
