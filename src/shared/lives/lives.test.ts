/*
 * Pins down the time rules in `liveTimes` and the reading of records in `readLive`. One table sets
 * the rules of the different pages side by side for the same live, so a change to one of them
 * shows against the others. The remaining tests cover missing times, calendar days, the days left
 * of a course and the spellings of a record.
 */
import dayjs from 'dayjs';

import {canReserveInPlan, canReserveOnCard, daysLeft, liveStatusUtils, liveTimeUtils} from './liveTimes';
import {readLive} from './readLive';

const text = (time: dayjs.Dayjs) => time.format('YYYY-MM-DD HH:mm:ss');
const start = '2026-05-08 19:00:00';
const end = '2026-05-08 21:00:00';
const {livePlayText, liveFilter, formatLiveTime} = liveStatusUtils;

afterEach(() => jest.useRealTimers());

// Clock, course page, its list, study card offers to reserve, plan offers to reserve, Home's card has begun.
test.each([
  ['17:59:00', 'notStart', 'prevue', true, true, false],
  ['18:00:00', 'notStart', 'prevue', true, true, false],
  ['18:30:00', 'enterLive', 'prevue', true, true, false],
  ['18:40:00', 'enterLive', 'prevue', true, true, false],
  ['18:49:00', 'enterLive', 'prevue', true, true, false],
  ['18:49:30', 'enterLive', 'prevue', false, false, false],
  ['19:00:00', 'enterLive', 'prevue', false, false, false],
  ['19:01:00', 'living', 'prevue', false, false, true],
  ['21:00:00', 'living', 'prevue', false, false, true],
  ['21:30:00', 'waitPlayBack', 'playback', false, false, true],
  ['22:00:00', 'waitPlayBack', 'playback', false, false, true],
  ['22:01:00', 'playBack', 'playback', false, false, true],
])('a live from 19:00 to 21:00 at %s', (clock, course, list, onCard, inPlan, hasBegun) => {
  // The rules called below without a time fall back on `Date.now()`, which this sets.
  jest.useFakeTimers({now: dayjs(`2026-05-08T${clock}`).valueOf()});
  const now = Date.now();
  // `livePlayText` takes seconds, `liveFilter` milliseconds. At 18:49:30 there are 10.5 minutes
  // left: too few for the card's eleven, and cut to 10 for the plan, which wants more than ten. At
  // 21:00:00 the course page still says living, as its border includes the end.
  expect({
    course: livePlayText(start, end, now / 1000),
    list: liveFilter([{start_time: start, end_time: end}], now).prevue.length ? 'prevue' : 'playback',
    onCard: canReserveOnCard(start),
    inPlan: canReserveInPlan(start, end),
    hasBegun: liveTimeUtils.isStart(start),
  }).toEqual({course, list, onCard, inPlan, hasBegun});
});

test('lessons without times are replays', () => {
  expect(livePlayText(null, null, 0)).toBe('playBack');
  // At clock 0, in 1970, this start lies far ahead, so only the missing end can make the lesson a
  // replay.
  expect(liveFilter([{start_time: start, end_time: ''}], 0).playback).toHaveLength(1);
  expect([formatLiveTime(start, end), formatLiveTime(start), formatLiveTime(null, end)]).toEqual([
    '  2026-05-08 19:00-21:00',
    '  2026-05-08 19:00',
    '  ',
  ]);
});

// Half an hour before midnight the next day is already near, yet it must still be called tomorrow.
// The day after it falls in the new year.
test('the day of a live is told by the calendar, not by hours', () => {
  jest.useFakeTimers({now: dayjs('2026-12-30T23:30:00').valueOf()});
  const days = [0, 1, 2, 3].map((more) => text(dayjs().startOf('day').add(more, 'day')));
  expect(days.map((day) => [liveTimeUtils.isToday(day), liveTimeUtils.isTomorrow(day), liveTimeUtils.isTheDayAfterTomorrow(day)])).toEqual([
    [true, false, false],
    [false, true, false],
    [false, false, true],
    [false, false, false],
  ]);
});

// The hour of the deadline doesn't count, only its date. In Beijing time, from 10:00 on 1 May to
// 08:00 on 10 May is 8 days and 22 hours, rounded up to 9.
test.each([
  ['2024-05-10 23:59:59', 9],
  ['2024-05-02 00:00:00', 1],
  ['2024-05-01 23:59:59', 0],
  ['2023-01-01 00:00:00', 0],
  ['', 0],
])('at 10:00 on 1 May 2024, a course until %s has %i days left', (deadline, days) => {
  // `toBe` tells -0 from 0. Rounding up a small negative part of a day gives -0, which `Math.max`
  // with 0 turns into 0.
  expect(daysLeft(deadline, dayjs('2024-05-01T10:00:00').valueOf())).toBe(days);
});

// An id of 0 is passed over for the next name, and "7" comes out as a number. Missing texts become
// "", a missing id 0.
test.each([
  [{mediaId: 0, mediaID: '7', lessonTitle: '坏账准备', nickname: '林老师', start_time: start, end_time: end}, [7, '坏账准备', '林老师', start, end]],
  [{webcastId: 8, courseName: '公开课', teacherName: '周老师', startTime: start, endTime: null}, [8, '公开课', '周老师', start, '']],
  [{title: null}, [0, '', '', '', '']],
])('%o is read under either spelling', (record, facts) => {
  // Compares by position, so the facts must stand in the order in which `readLive` writes its
  // fields.
  expect(Object.values(readLive(record))).toEqual(facts);
});
