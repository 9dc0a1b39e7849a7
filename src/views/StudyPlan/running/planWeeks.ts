import {addDays, dayNumber, mondayOf, monthOf, today} from '../../../utils/dates/calendarDays';
import {monthGrid} from '../../../utils/dates/monthGrids';

const FIRST_MONDAY = '2020-06-01';

/** The Monday-to-Sunday weeks of all plans, by their place. The last is the last row of the end month's grid. */
export function planWeeks(endMonth: string) {
  const [year = 0, month = 0] = (endMonth || monthOf(today())).split('-').map(Number);
  const last = monthGrid(year, month).at(-7)!.momentDate;
  const placeOf = (day: string) => (dayNumber(mondayOf(day)) - dayNumber(FIRST_MONDAY)) / 7;
  const count = placeOf(last) + 1;
  return {
    count,
    mondayAt: (place: number): string => addDays(FIRST_MONDAY, place * 7),
    /** A day beyond the weeks leads to the first. */
    placeOf(day: string): number {
      const place = placeOf(day);
      return place >= 0 && place < count ? place : 0;
    },
  };
}
