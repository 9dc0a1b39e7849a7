/*
 * Checks the pure date and grade helpers of the daily practice, without a screen or a request. The
 * clock cases feed one moment through the wheels and back, so that a wheel position and a stored
 * reminder have to agree. The grade cases pass reports through their parsers, broken or absent
 * ones too.
 */
import {generateSevenDaysData} from './days';
import {bandOf, groupOf, rateOf, talliesOf} from './grades';
import {remindClock, remindTimeOf, untilReminder, wheelsAt} from './reminderTime';

// 2024 is a leap year, so six days before 5 March is 28 February; zero-padded names would fail
// here.
test('the seven days end today and name each day without leading zeros', () => {
  const days = generateSevenDaysData('2024-03-05');
  expect(days.map(({week}) => week)).toEqual(['周三', '周四', '周五', '周六', '周日', '周一', '今日']);
  expect([days[0], days[6]]).toMatchObject([{date: '2月28日', params: '2024-2-28'}, {date: '3月5日', params: '2024-3-5'}]);
});

/**
 * The helpers read local hours, so these cases hold when the process itself runs at +08:00.
 */
const at = (clock: string) => new Date(`2024-03-05T${clock}+08:00`);

test.each([
  ['00:20:00', ['下午', '12', '20']],
  ['11:59:00', ['上午', '11', '59']],
  ['12:05:00', ['上午', '12', '05']],
  ['13:00:00', ['下午', '1', '00']],
])('at %s the wheels stand at %j, and confirming them changes nothing', (clock, wheels) => {
  expect(wheelsAt(at(clock))).toEqual(wheels);
  const time = remindTimeOf(wheels, at(clock));
  expect([time, remindClock(time)]).toEqual([String(at(clock).getTime() / 1000), clock.slice(0, 5)]);
});

test.each([
  ['11:30:00', '1小时30分钟'],
  ['12:00:00', '2小时'],
  ['10:45:00', '45分钟'],
  ['10:00:00', '24小时'],
  // Switched on just now.
  ['10:00:25', '24小时'],
  ['10:00:59', '24小时'],
  ['10:01:00', '1分钟'],
  ['09:59:00', '23小时59分钟'],
  // Rounded before the hours are taken out: never "60分钟".
  ['12:59:40', '3小时'],
])('a reminder at %s is %s away', (clock, text) => {
  expect(untilReminder(String(at(clock).getTime() / 1000), at('10:00:25'))).toBe(`距离提醒还有：${text}`);
});

test.each([
  [1, '高'],
  ['0.8', '偏高'],
  [0.5, '偏低'],
  [0, '偏低'],
])('an accuracy of %s is %s', (rightRateStr, word) => {
  expect(bandOf(rateOf({info: '', rightRateStr})!).word).toBe(word);
});

// Exam 1 belongs to no category and falls back to 2.
test('a report that says nothing claims nothing', () => {
  expect([rateOf(), talliesOf(), talliesOf({info: '坏的', rightRateStr: 1}), groupOf(7652), groupOf(1)]).toEqual([
    undefined,
    [],
    [],
    {category: 4, name: '注册会计师微信群'},
    {category: 2, name: '初级会计师微信群'},
  ]);
});
