/*
 * Checks the date arithmetic and the limits behind the plan calendar on set dates, with today
 * passed in, so that the results do not depend on the clock.
 */
import {dayWheel, foldedHeight, markingsOf, monthsShown, openHeight, opensAt, refusalOf, weekAt, weekIndex, weeksShown} from './planCalendar';

const range = {startMonth: '2024-03', endMonth: '2024-06'};

// Today is 2024-05-08 throughout. With an endMonth the plan's months decide, so 2024-06-30 is
// allowed though still to come; without one, today is the limit.
test.each([
  ['2019-05-08', range, '您已经到达尽头了'],
  ['2024-02-29', range, '当天暂无学习计划~'],
  ['2024-03-01', range, undefined],
  ['2024-06-30', range, undefined],
  ['2024-07-01', range, '当天暂无学习计划~'],
  ['2024-05-08', {startMonth: '2024-03'}, undefined],
  ['2024-05-09', {startMonth: '2024-03'}, '别着急，当天再来就可以拉~'],
])('%s of the plan %j can be chosen, or says why not', (day, plan, text) => {
  expect(refusalOf(day, plan, '2024-05-08')).toBe(text);
});

test('a plan that begins next month still shows this one, and one that is over reaches to today', () => {
  expect(monthsShown(range, '2024-02')).toEqual(['2024-02', '2024-06']);
  expect(monthsShown(range, '2025-01')).toEqual(['2024-03', '2025-01']);
});

// 2024-12-01 is itself a Sunday, and the last week begins on 2025-01-26, 56 days later: 8 weeks
// and the first make 9. New Year's Day belongs to the week of 2024-12-29, 28 days on, so index 4.
test('weeks go over the end of a year, and no further than the months', () => {
  const {sunday, count} = weeksShown(['2024-12', '2025-01']);
  expect([sunday, count, weekAt(sunday, count - 1)]).toEqual(['2024-12-01', 9, '2025-01-26']);
  expect(weekIndex(sunday, '2025-01-01')).toBe(4);
});

// Of June's 30 days the three with a plan lose their entry, leaving 27; 03 and 05 come back with
// marks of their own, which makes 29.
test('the marks of a month', () => {
  const info = {hasPlanDays: ['2024-06-03', '2024-06-04', '2024-06-05'], fullCheckedDays: ['2024-06-03'], recentUpdateDays: ['2024-06-05', '2024-06-08']};
  const marks = markingsOf('2024-06', info);
  expect(Object.keys(marks)).toHaveLength(29);
  expect(['03', '04', '05', '08', '09'].map((day) => marks[`2024-06-${day}`])).toEqual([
    {marked: true},
    undefined,
    {isNew: true},
    {disabled: true, isNew: true},
    {disabled: true},
  ]);
  // One new day has been opened: none is new any more.
  expect(Object.values(markingsOf('2024-06', info, ['2024-06-05'])).filter(({isNew}) => isNew)).toEqual([]);
  expect(markingsOf('2024-06', info, ['2024-06-03'])['2024-06-05']).toEqual({isNew: true});
});

test('the wheel offers the days of the plan alone', () => {
  const years = dayWheel(['2023-11', '2024-02']);
  expect(years.map((year) => Object.values(year)[0]?.map((month) => Object.keys(month)[0]))).toEqual([['11月', '12月'], ['1月', '2月']]);
  expect(years[1]?.['2024年']?.[1]?.['2月']).toHaveLength(29);
});

// The limit is 330 / 1.75, about 188.6: 200 is over it, 180 under. At 320 the movement decides:
// -11 goes beyond the -10 allowed, -9 does not.
test('a pull opens the calendar, an upward flick closes it', () => {
  expect([foldedHeight, openHeight(5)]).toEqual([170, 330]);
  expect([[200, 60], [180, 10], [320, -11], [320, -9]].map(([height = 0, moved = 0]) => opensAt(height, 330, moved))).toEqual([true, false, false, true]);
});
