/*
 * Turns the times of make-up lessons into Chinese labels and groups the lessons by day.
 */
import type {MakeupLesson} from '../../../services/classRecords';
import {chinaTime, inChina} from '../../../utils/dates/chinaTime';

const DAY = 86_400_000;
const words = ['今天', '明天', '后天'];

/** "明天", "3月4日", or "2025年1月2日" in another year. */
export function dayLabel(start: string, now: number): string {
  if (!start) return '';
  const day = inChina(start).slice(0, 10);
  // The index of a word is its distance in days: with now on 5 March, 6 March matches index 1,
  // "明天". Past days match nothing.
  const near = words.find((_, days) => chinaTime(now + days * DAY).startsWith(day));
  if (near) return near;
  // Number drops the leading zeros, so "03" reads 3.
  const [year = 0, month, date] = day.split('-').map(Number);
  return `${year === Number(chinaTime(now).slice(0, 4)) ? '' : `${year}年`}${month}月${date}日`;
}

/** "3月5日 19:00 - 21:00". */
export function lessonTime({date, start_time_str, end_time_str}: MakeupLesson): string {
  const parts = date?.length === 10 ? date.split('-') : [];
  // A date that isn't ten characters in three parts gets placeholders.
  const day = parts.length === 3 ? `${Number(parts[1])}月${Number(parts[2])}日 ` : '_月_日 ';
  return `${day}${start_time_str ?? ''} - ${end_time_str ?? ''}`;
}

/** By day, in the order in which each first occurs. */
export function byDay(lessons: readonly MakeupLesson[]): {date: string; lessons: MakeupLesson[]}[] {
  // A Set keeps the order of first insertion.
  const dates = [...new Set(lessons.map(({date}) => date))];
  return dates.map((date) => ({date, lessons: lessons.filter((lesson) => lesson.date === date)}));
}
