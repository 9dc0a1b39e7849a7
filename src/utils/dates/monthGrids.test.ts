/*
 * Checks the calendar arithmetic: month grids, lunar dates, the months of a plan and
 * Monday-to-Sunday weeks. Days go in and come out mostly as "YYYY-MM-DD" texts, so the results do
 * not hang on the hour. The lunar conversion is tested twice, by hand-picked borders and against
 * the runtime's own Chinese calendar.
 */
import {lastFullWeek, monthOfName, weekOf, weekText} from './calendarDays';
import {solar2lunar} from './lunar';
import {getMonthDayArr, monthGrid} from './monthGrids';

// June 2024 begins on a Saturday: with Sunday first, 6 leading days + 30 make 36, which fills 42
// cells; with Monday first, 5 + 30 fit 35 exactly. February 2026 fills four weeks precisely and
// still gets a fifth.
test.each([
  ['Sunday first, six weeks', 2024, 6, 1, ['2024-05-26', '2024-07-06', 42]],
  ['Monday first, five weeks', 2024, 6, 0, ['2024-05-27', '2024-06-30', 35]],
  ['four weeks get a fifth', 2026, 2, 1, ['2026-02-01', '2026-03-07', 35]],
  ['January begins in the old year', 2025, 1, 1, ['2024-12-29', '2025-02-01', 35]],
] as const)('a month as whole weeks: %s', (_, year, month, anchor, expected) => {
  const cells = monthGrid(year, month, anchor);
  expect([cells[0]?.momentDate, cells.at(-1)?.momentDate, cells.length]).toEqual(expected);
});

// 2023 has a leap second month, so 22 March starts month 2 again with the leap flag set. The last
// four rows mark both ends of the supported range.
test.each([
  ['2024-02-10', [2024, 1, false, '初一']],
  ['2024-02-09', [2023, 12, false, '三十']],
  ['2023-03-22', [2023, 2, true, '初一']],
  ['2023-03-21', [2023, 2, false, '三十']],
  ['1900-01-31', [1900, 1, false, '初一']],
  ['2100-12-31', [2100, 12, false, '初一']],
  ['1900-01-30', []],
  ['2101-01-01', []],
])('the lunar day of %s', (day, expected) => {
  const [year = 0, month = 0, date = 0] = day.split('-').map(Number);
  const lunar = solar2lunar(year, month, date);
  expect(lunar ? [lunar.year, lunar.month, lunar.isLeap, lunar.name] : []).toEqual(expected);
});

test('the lunar table agrees with the calendar of this runtime, day for day over thirty years', () => {
  // UTC keeps the formatter on the same day as the getUTC calls below. It marks a leap month with
  // "bis", which the comparison adds to the lunar month.
  const calendar = new Intl.DateTimeFormat('en-u-ca-chinese', {timeZone: 'UTC', month: 'numeric', day: 'numeric'});
  for (let time = Date.UTC(2010, 0, 1); time < Date.UTC(2040, 0, 1); time += 86_400_000) {
    const date = new Date(time);
    const lunar = solar2lunar(date.getUTCFullYear(), date.getUTCMonth() + 1, date.getUTCDate());
    const expected = calendar.formatToParts(time).filter(({type}) => type === 'month' || type === 'day').map(({value}) => value);
    // The ISO date stands on both sides so that a failure names the day.
    expect([date.toISOString(), `${lunar?.month}${lunar?.isLeap ? 'bis' : ''}`, String(lunar?.day)]).toEqual([date.toISOString(), ...expected]);
  }
});

test('the months of a plan begin in June 2020', () => {
  const {arr, yearList} = getMonthDayArr('2021-03');
  expect([arr[0], arr.at(-1), arr.length]).toEqual(['2020-06', '2021-03', 10]);
  expect(yearList).toEqual([{'2020年': ['6月', '7月', '8月', '9月', '10月', '11月', '12月']}, {'2021年': ['1月', '2月', '3月']}]);
  // A month before the first one gives an empty list, not an error.
  expect(getMonthDayArr('2019-12').arr).toEqual([]);
});

// A Sunday counts as its own "Sunday before", so its week is already full; from Monday 13 May the
// step back lands on the 12th and gives the same week.
test.each([
  ['a Sunday ends its own week', '2024-05-12', ['2024-05-06', '2024-05-12'], '5月6日 - 5月12日'],
  ['a Monday looks back', '2024-05-13', ['2024-05-06', '2024-05-12'], '5月6日 - 5月12日'],
  ['over the end of a year', '2025-01-04', ['2024-12-23', '2024-12-29'], '12月23日 - 12月29日'],
])('the last full week: %s', (_, day, week, text) => {
  expect([lastFullWeek(day), weekText(lastFullWeek(day))]).toEqual([week, text]);
});
test('names of the wheel', () => {
  // Only the digits of a wheel name are read, so the hyphen does not matter and 5 becomes "05".
  expect([monthOfName('2024年-5月'), monthOfName('2024年12月'), weekOf('2024-05-12')[0]]).toEqual(['2024-05', '2024-12', '2024-05-06']);
});
