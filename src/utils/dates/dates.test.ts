/*
 * Checks the time texts against a frozen clock: lesson states, countdowns, activity windows,
 * message times and watch durations. Before each test the clock is set to 18:00 on 1 June 2024,
 * and expected values are counted from there. Times without a zone are read as local time while
 * the clock is set at +08:00, so the expectations need a test process running in that zone.
 */
import {comTime, getRemainingTime, getRemainingTime1, isActivityDuration, isLessThan48Hours} from './dateUtils';
import {minutesAndSeconds, watchTime} from './duration';
import {parseDate} from './serverTime';
import {TimeUtil} from './TimeUtil';

const at = (time: string) => jest.setSystemTime(new Date(`${time}+08:00`));
beforeEach(() => {
  jest.useFakeTimers();
  at('2024-06-01T18:00:00');
});
afterEach(() => jest.useRealTimers());

test('a live lesson tells its state through the evening', () => {
  // Moves the clock before asking, so the Date.now() passed on is already the new moment.
  const line = (time: string) => {
    at(time);
    const {type, typeText, tip} = TimeUtil.getTimeExp('2024-06-01 19:00:00', '2024-06-01 21:00:00', Date.now());
    return [type, typeText, tip];
  };
  // Before the start but on another day, the lesson gets type 3 with its full date, the same line
  // as once it is over.
  expect(line('2024-05-31T18:00:00')).toEqual([3, '06-01 星期六 19:00-21:00', '']);
  expect(line('2024-06-01T18:00:00')).toEqual([2, '今天 ', '19:00-21:00']);
  expect(line('2024-06-01T19:30:00')).toEqual([1, '正在直播中， 已直播', '30分']);
  expect(line('2024-06-01T20:05:00')).toEqual([1, '正在直播中， 已直播', '1小时5分']);
  expect(line('2024-06-01T22:00:00')).toEqual([3, '06-01 星期六 19:00-21:00', '']);
  expect(TimeUtil.getTimeExp('2024-06-01 19:00:00', '', Date.now()).type).toBe(0);
  // The clock still stands at 22:00 from the last call above. Three hours have passed since the
  // start, but the lesson is over, so its own length of 90 minutes is shown.
  expect(TimeUtil.getBettwenTime('2024-06-01 19:00:00', '2024-06-01 20:30:00', Date.now())).toBe('1小时30分');
});

test('countdowns', () => {
  // Parts of a second are dropped: 59.6 seconds left count as 59.
  const soon = new Date(Date.now() + 59_600);
  expect(getRemainingTime(soon)).toEqual(['00', '00', '59']);
  // Two days and three hours are 51 hours here; the next line has the same countdown with the days
  // split off and put last.
  expect(getRemainingTime('2024-06-03 21:05:00')).toEqual(['51', '05', '00']);
  expect(getRemainingTime1('2024-06-03 21:05:00')).toEqual(['3', '05', '00', '2']);
  expect(getRemainingTime('2024-06-01 17:00:00')).toEqual(['00', '00', '00']);
  expect(getRemainingTime('soon')).toEqual(['00', '00', '00']);
  expect(TimeUtil.getTimeExp1('2024-06-03 21:05:00', Date.now())).toEqual({type: 2, typeText: '未开始', tip: '2天3小时05分'});
  expect(TimeUtil.getTimeExp1('2024-06-01 19:00:09', Date.now()).tip).toBe('1小时00分09秒');
  // Less than one whole second left already counts as nothing to show.
  expect(TimeUtil.getTimeExp1(new Date(Date.now() + 400), Date.now()).type).toBe(0);
});

// Exactly 48 hours ahead is not "less than 48", so the second row is false; an end already passed
// gives a negative distance and is true.
test.each([
  ['2024-06-01 18:00:01', '2024-06-02 00:00:00', false, true],
  ['2024-06-01 17:59:59', '2024-06-03 18:00:00', true, false],
  ['2024-05-01 00:00:00', '2024-06-01 17:59:59', false, true],
])('from %s to %s: under way %s, near its end %s', (start, end, isUnderWay, isNear) => {
  expect([isActivityDuration(start, end), isLessThan48Hours(end)]).toEqual([isUnderWay, isNear]);
});

// Age is counted back from 23:59:59 of the given day. 30 May 00:00:00 is one second short of three
// days and still 前天; a second earlier is three full days and shows the full text.
test.each([
  ['2024-06-01 09:30:00', '今天 09:30'],
  ['2024-05-31 23:59:00', '昨天 23:59'],
  ['2024-05-30 00:00:00', '前天 00:00'],
  ['2024-05-29 23:59:59', '2024-05-29 23:59:59'],
  ['2024-06-02 00:00:00', undefined],
])('the time column shows %s as %s', (time, label) => {
  expect(comTime(time, '2024-06-01')).toBe(label);
});

test.each([
  [59, '未观看'],
  [300, '5:'],
  [303, '5:3'],
  [7200, '2小时'],
  [7500, '2小时5分'],
  [90000, '25小时'],
])('%d watched seconds', (seconds, text) => {
  expect(watchTime(seconds)).toBe(text);
});

test('a player counts minutes beyond the hour', () => {
  expect([59, 60, 61.9, '3600'].map(minutesAndSeconds)).toEqual(['00:59', '01:00', '01:01', '60:00']);
});

// Text that cannot be read gives null or is shown unchanged, so a screen never prints an invalid
// date.
test('only the exact form is read by hand, in local time; what is no time is shown as it came', () => {
  expect(parseDate(' 2024-06-01 19:00:00 ')).toEqual(new Date('2024-06-01T19:00:00+08:00'));
  expect(['2024-6-1 19:00:00', '2024-06-01', '2024-06-01T19:00:00'].map(parseDate)).toEqual([null, null, null]);
  expect(TimeUtil.formatTime('0000-00-00 00:00:00', 'HH:mm')).toBe('暂无');
  expect(TimeUtil.formatTime('待定')).toBe('待定');
  expect(TimeUtil.formatTime(undefined as never)).toBe('');
});
