import {addDays, dayNumber, lastDayOf, monthAt, monthNumber, monthOf, sundayBefore} from '../../utils/dates/calendarDays';
import {getMonthDayArray2} from '../../utils/dates/pickerDates';

/** How a day of the plan looks. */
export interface PlanDayMarking {
  /** Nothing to do. It can still be pressed. */
  disabled?: boolean;
  /** Everything is checked in. */
  marked?: boolean;
  /** The plan of this day was changed lately. */
  isNew?: boolean;
}
export type Markings = Record<string, PlanDayMarking>;

/** The plan's first and last month; a plan may have no end. */
export interface PlanRange {
  startMonth: string;
  endMonth?: string;
}

/** The months that the calendar holds: the plan's, and this one when the plan has not begun. */
export const monthsShown = ({startMonth, endMonth = ''}: PlanRange, thisMonth: string): [first: string, last: string] => [
  startMonth < thisMonth ? startMonth : thisMonth,
  endMonth > thisMonth ? endMonth : thisMonth,
];

/** The weeks from Sunday on that touch these months: the first Sunday, and how many there are. */
export function weeksShown([first, last]: readonly [string, string]): {sunday: string; count: number} {
  const sunday = sundayBefore(`${first}-01`);
  return {sunday, count: (dayNumber(sundayBefore(lastDayOf(last))) - dayNumber(sunday)) / 7 + 1};
}
export const weekIndex = (sunday: string, day: string): number => (dayNumber(sundayBefore(day)) - dayNumber(sunday)) / 7;
export const weekAt = (sunday: string, index: number): string => addDays(sunday, index * 7);

const OLDEST = '2019-05-09';

/** Why a day can't be chosen; nothing for one that can. */
export function refusalOf(day: string, {startMonth, endMonth}: PlanRange, today: string): string | undefined {
  if (day < OLDEST) return '您已经到达尽头了';
  if (!endMonth) return day > today ? '别着急，当天再来就可以拉~' : undefined;
  return monthOf(day) < startMonth || monthOf(day) > endMonth ? '当天暂无学习计划~' : undefined;
}

interface MonthInfo {
  hasPlanDays?: string[];
  fullCheckedDays?: string[];
  recentUpdateDays?: string[];
}

/** The marks of a month's days. Once the student has opened a new day, none of them is new any more. */
export function markingsOf(month: string, {hasPlanDays = [], fullCheckedDays = [], recentUpdateDays = []}: MonthInfo, opened: readonly string[] = []): Markings {
  const marks: Markings = getMonthDayArray2(month);
  for (const day of hasPlanDays) delete marks[day];
  for (const day of fullCheckedDays) marks[day] = {...marks[day], marked: true};
  if (!recentUpdateDays.some((day) => opened.includes(day))) {
    for (const day of recentUpdateDays) marks[day] = {...marks[day], isNew: true};
  }
  return marks;
}

/** Year, month and day for a wheel picker: [{'2024年': [{'1月': ['1日']}]}]. */
export function dayWheel([first, last]: readonly [string, string]): Record<string, Record<string, string[]>[]>[] {
  const months = Array.from({length: monthNumber(last) - monthNumber(first) + 1}, (_, index) => monthAt(monthNumber(first) + index));
  return [...new Set(months.map((month) => month.slice(0, 4)))].map((year) => ({
    [`${year}年`]: months
      .filter((month) => month.startsWith(year))
      .map((month) => ({[`${Number(month.slice(5))}月`]: Object.keys(getMonthDayArray2(month)).map((day) => `${Number(day.slice(8))}日`)})),
  }));
}

/** Header, names of the weekdays and one week; and what each further week adds. */
const FOLDED = 150;
const ROW = 34;
export const KNOB = 24;
const EDGE = 20;

export const foldedHeight = FOLDED + EDGE;
export const openHeight = (weeks: number): number => FOLDED + ROW * (weeks - 1) + EDGE + 24;

/** Whether the calendar opens when it is let go at a height, after the finger has moved so far down. */
export function opensAt(height: number, open: number, moved: number): boolean {
  'worklet';
  return moved >= -10 && height >= open / 1.75;
}
