import {toNormal} from '../../../utils/dates/duration';

const numbers = (from: number, to: number) => Array.from({length: to - from + 1}, (_, place) => from + place);

/** Wheels for a time of the day. "下午" 12 is midnight and "上午" 12 noon. */
export const clockWheels = [['上午', '下午'], numbers(1, 12).map(String), numbers(0, 59).map(toNormal)] as const;

/** Where the wheels start: now. */
export function wheelsAt(now: Date): string[] {
  const hour = now.getHours();
  return [hour === 0 || hour > 12 ? '下午' : '上午', String(hour % 12 || 12), toNormal(now.getMinutes())];
}

const inSeconds = (time: Date) => String(Math.floor(time.getTime() / 1000));

/** The chosen time of the day on today's date, in seconds as the school keeps it. */
export function remindTimeOf([half, hour, minute]: string[], now: Date): string {
  const hours = half === '下午' ? (Number(hour) + 12) % 24 : Number(hour);
  return inSeconds(new Date(now.getFullYear(), now.getMonth(), now.getDate(), hours, Number(minute)));
}
export const storedOrNow = (setRemind?: string): string => setRemind || inSeconds(new Date());

/** "19:05" */
export function remindClock(setRemind?: string): string {
  const time = setRemind ? new Date(Number(setRemind) * 1000) : new Date();
  return `${toNormal(time.getHours())}:${toNormal(time.getMinutes())}`;
}

const MINUTE = 60;
const DAY = 86_400;

/** How long the student has until the next reminder, counted from the start of this minute. One for this very minute rings tomorrow. */
export function untilReminder(remindTime: string, now: Date): string {
  const secondOfDay = (time: Date) => time.getHours() * 3600 + time.getMinutes() * 60;
  const reminder = new Date(Number(remindTime) * 1000);
  const ahead = secondOfDay(reminder) + reminder.getSeconds() - secondOfDay(now);
  const minutes = Math.round((ahead < MINUTE ? DAY + Math.min(ahead, 0) : ahead) / MINUTE);
  const [hours, rest] = [Math.floor(minutes / 60), minutes % 60];
  return `距离提醒还有：${hours > 0 ? `${hours}小时` : ''}${rest > 0 || hours === 0 ? `${rest}分钟` : ''}`;
}
