import {addDays, shortDay, weekday} from '../../../utils/dates/calendarDays';

/** A day of the last seven. */
export interface DailyDayItem {
  /** "今日", or the day of the week. */
  week: string;
  /** "3月5日" */
  date: string;
  /** The day as every request and screen of the daily practice names it: "2024-3-5". */
  params: string;
}

const weekdays = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'];

/** "2024-03-05" as the daily practice names it. */
export const dailyName = (day: string): string => day.replaceAll('-0', '-');

/** Today and the six days before it, the oldest first. */
export const generateSevenDaysData = (today: string): DailyDayItem[] =>
  [6, 5, 4, 3, 2, 1, 0].map((daysAgo) => {
    const day = addDays(today, -daysAgo);
    return {week: daysAgo === 0 ? '今日' : (weekdays[weekday(day)] ?? ''), date: shortDay(day), params: dailyName(day)};
  });

/** "80%" as a number; it may come as one. */
export const percentOf = (rate: string | number = 0): number => parseFloat(String(rate)) || 0;
