import {addDays, dayNumber, mondayOf} from '../../../utils/dates/calendarDays';
import {monthGrid} from '../../../utils/dates/monthGrids';

/** With it the first of all plans began. It was a Monday. */
export const FIRST_DAY = '2020-06-01';

/** The Monday-to-Sunday weeks of all plans, by their place. The last is the last row of the end month's grid. */
export function planWeeks(endMonth: string) {
  const [year = 0, month = 0] = endMonth.split('-').map(Number);
  const last = monthGrid(year, month).at(-7)!.momentDate;
  const placeOf = (day: string) => (dayNumber(mondayOf(day)) - dayNumber(FIRST_DAY)) / 7;
  const count = placeOf(last) + 1;
  return {
    count,
    mondayAt: (place: number): string => addDays(FIRST_DAY, place * 7),
    /** A day beyond the weeks leads to the first. */
    placeOf(day: string): number {
      const place = placeOf(day);
      return place >= 0 && place < count ? place : 0;
    },
  };
}
