import {dayNumber, dayText} from './calendarDays';
import {lunarInfo} from './lunarInfo';

interface LunarDay {
  year: number;
  month: number;
  isLeap: boolean;
  day: number;
  /** "初一". */
  name: string;
}

const FIRST_YEAR = 1900;
const firstDay = dayNumber('1900-01-31');
const tens = '初十廿卅';
const ones = '日一二三四五六七八九十';

const nameOf = (day: number): string =>
  ({10: '初十', 20: '二十', 30: '三十'})[day] ?? tens.charAt(Math.floor(day / 10)) + ones.charAt(day % 10);

/** The months of a lunar year in their order, a leap month behind the one whose number it carries. */
function monthsOf(info: number) {
  const leap = info & 0xf;
  return Array.from({length: 12}, (_, index) => index + 1).flatMap((month) => {
    const regular = {month, isLeap: false, days: info & (0x10000 >> month) ? 30 : 29};
    return month === leap ? [regular, {month, isLeap: true, days: info & 0x10000 ? 30 : 29}] : [regular];
  });
}
const years = lunarInfo.map((info) => {
  const months = monthsOf(info);
  return {months, days: months.reduce((sum, {days}) => sum + days, 0)};
});

/** The lunar date of a day between 1900-01-31 and the end of 2100; nothing beyond. */
export function solar2lunar(year: number, month: number, date: number): LunarDay | undefined {
  let left = dayNumber(dayText(year, month, date)) - firstDay;
  if (!(left >= 0) || year > 2100) return undefined;
  const place = years.findIndex(({days}) => {
    if (left < days) return true;
    left -= days;
    return false;
  });
  const found = years[place]?.months.find(({days}) => {
    if (left < days) return true;
    left -= days;
    return false;
  });
  return found && {year: FIRST_YEAR + place, month: found.month, isLeap: found.isLeap, day: left + 1, name: nameOf(left + 1)};
}
