import {dayText, monthAt, monthNumber, monthOf, today} from './calendarDays';
import {solar2lunar} from './lunar';

/** One day in a month's grid. */
export interface MonthGridCell {
  /** The day of the month. */
  content: number;
  /** Of the month before, of the grid's own, or of the next. */
  type: 'pre' | 'normal' | 'next';
  month: number;
  year: number;
  /** "YYYY-MM-DD". */
  momentDate: string;
  /** The lunar day, where it is asked for. */
  nl: string | false;
}

/** The first column: Monday for 0, Sunday for 1. */
type Anchor = 0 | 1;

/** A month as five or six whole weeks. */
export function monthGrid(year: number, month: number, anchor: Anchor = 0, hasLunar = false): MonthGridCell[] {
  const leading = (new Date(year, month - 1, 1).getDay() + 6 + anchor) % 7;
  const length = new Date(year, month, 0).getDate();
  return Array.from({length: leading + length > 35 ? 42 : 35}, (_, index): MonthGridCell => {
    const date = new Date(year, month - 1, index - leading + 1);
    const [ownYear, ownMonth, content] = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
    return {
      content,
      type: index < leading ? 'pre' : index < leading + length ? 'normal' : 'next',
      month: ownMonth,
      year: ownYear,
      momentDate: dayText(ownYear, ownMonth, content),
      nl: hasLunar && (solar2lunar(ownYear, ownMonth, content)?.name ?? ''),
    };
  });
}

/** The month in which the school made its first plan. */
const FIRST_MONTH = '2020-06';

interface PlanMonthList {
  /** By year, as a wheel picker takes them: [{'2020年': ['6月', '7月']}]. */
  yearList: Record<string, string[]>[];
  /** "YYYY-MM", in the same order. */
  arr: string[];
}

/** All months that a plan can have, up to its last; without one up to this month. */
export function getMonthDayArr(endMonth?: string): PlanMonthList {
  const first = monthNumber(FIRST_MONTH);
  const last = monthNumber(endMonth || monthOf(today()));
  const arr = Array.from({length: Math.max(0, last - first + 1)}, (_, index) => monthAt(first + index));
  const years = [...new Set(arr.map((month) => month.slice(0, 4)))];
  const namesIn = (year: string) => arr.filter((month) => month.startsWith(year)).map((month) => `${Number(month.slice(5))}月`);
  return {arr, yearList: years.map((year) => ({[`${year}年`]: namesIn(year)}))};
}
