const DAY = 86_400_000;
const two = (value: number) => String(value).padStart(2, '0');

/*
 * Calendar days travel as "YYYY-MM-DD" and months as "YYYY-MM". They are counted by their numbers, so that neither the
 * hour nor the zone of the phone can move one.
 */

export const dayText = (year: number, month: number, day: number): string => `${year}-${two(month)}-${two(day)}`;
export const dayNumber = (day: string): number => Date.parse(`${day}T00:00:00Z`) / DAY;
export const dayAt = (number: number): string => new Date(number * DAY).toISOString().slice(0, 10);
export const addDays = (day: string, days: number): string => dayAt(dayNumber(day) + days);

/** The day on the phone's clock. */
export function today(now = new Date()): string {
  return dayText(now.getFullYear(), now.getMonth() + 1, now.getDate());
}

/** 0: Sunday. */
export const weekday = (day: string): number => (((dayNumber(day) + 4) % 7) + 7) % 7;
export const sundayBefore = (day: string): string => addDays(day, -weekday(day));
export const mondayOf = (day: string): string => addDays(day, -((weekday(day) + 6) % 7));
/** The Monday-to-Sunday week of a day. */
export const weekOf = (day: string): [monday: string, sunday: string] => [mondayOf(day), addDays(mondayOf(day), 6)];
/** The last week that is over on a day, or ends with it. */
export const lastFullWeek = (day: string): [monday: string, sunday: string] => weekOf(sundayBefore(day));

export const monthOf = (day: string): string => day.slice(0, 7);
const partsOf = (text: string) => text.split('-').map(Number) as [year: number, month: number, day: number];
/** Months since the year 0. */
export function monthNumber(month: string): number {
  const [year, number] = partsOf(month);
  return year * 12 + number - 1;
}
export const monthAt = (number: number): string => `${Math.floor(number / 12)}-${two((number % 12) + 1)}`;
export const lastDayOf = (month: string): string => addDays(`${monthAt(monthNumber(month) + 1)}-01`, -1);

/** "2024年5月" or "2024年-5月" as "2024-05". */
export function monthOfName(name: string): string {
  const [year = '', month = ''] = name.match(/\d+/g) ?? [];
  return `${year}-${month.padStart(2, '0')}`;
}
export const monthName = (month: string): string => `${partsOf(month)[0]}年${partsOf(month)[1]}月`;

/** "6月3日". */
export function shortDay(day: string): string {
  const [, month, date] = partsOf(day);
  return `${month}月${date}日`;
}
export const weekText = ([first, last]: readonly [string, string]): string => `${shortDay(first)} - ${shortDay(last)}`;
