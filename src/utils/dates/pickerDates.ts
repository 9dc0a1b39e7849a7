const numbered = (count: number, unit: string) => Array.from({length: count}, (_, index) => `${index + 1}${unit}`);
const daysIn = (year: number, month: number) => new Date(year, month, 0).getDate();
const lastYears = () => Array.from({length: 60}, (_, index) => new Date().getFullYear() - index);

/** Year, month and day for a wheel picker, from this year back: [{2027: [{'1月': ['1日', ...]}]}]. */
export const getBirthDataArray = (): Record<string, Record<string, string[]>[]>[] =>
  lastYears().map((year) => ({
    [year]: numbered(12, '月').map((month, index) => ({[month]: numbered(daysIn(year, index + 1), '日')})),
  }));

/** Year and month: [{2027: ['1月', ...]}]. */
export const getGraduationTimeArray = (): Record<string, string[]>[] => lastYears().map((year) => ({[year]: numbered(12, '月')}));

/** "1990-03-05" as the wheels name it: 1990, 3月, 5日. */
export const wheelNames = (date: string): string[] =>
  date ? date.split('-').map((part, index) => `${Number(part)}${['', '月', '日'][index] ?? ''}`) : [];

export const dateOfWheels = (names: string[]): string => names.map((name) => String(parseInt(name, 10)).padStart(2, '0')).join('-');

/** Every day of a month "YYYY-MM", closed, as the calendars take it. */
export function getMonthDayArray2(month: string): Record<string, {disabled: true}> {
  const [year = 0, number = 0] = month.split('-').map(Number);
  const days = numbered(daysIn(year, number), '').map((day) => `${month}-${day.padStart(2, '0')}`);
  return Object.fromEntries(days.map((day) => [day, {disabled: true}]));
}
