/*
 * Renders each card once under a fake clock, moves the clock on and reads the status line and the
 * button after each step. The props never change, so every new text proves that the card renews
 * itself.
 */
import {act, screen} from '@testing-library/react';
import dayjs from 'dayjs';

import type {PublicLiveItem} from '../../services/liveRecords';
import {renderView} from '../../testing/renderView';
import {LiveCourseCard} from './LiveCourseCard';
import {LiveLessonCard} from './LiveLessonCard';

// Runs after a failed test too, so the fake clock doesn't leak into the next one.
afterEach(() => jest.useRealTimers());

test('a live begins, runs and ends on its card', () => {
  const start = dayjs('2026-05-08T19:00:00');
  jest.useFakeTimers({now: start.subtract(12, 'minute').valueOf()});
  const item = {mediaId: 7, lessonTitle: '坏账准备', nickname: '林老师', start_time: '2026-05-08 19:00:00', end_time: '2026-05-08 20:30:00'};
  renderView(<LiveLessonCard item={item} click={() => undefined} />);
  // The steps add up: 18:48, 18:50, 19:00, 19:05, 20:05 and 21:05. The last is past the end at
  // 20:30, where the count stays at an hour and a half.
  const seen = [0, 2, 10, 5, 60, 60].map((minutes) => {
    act(() => jest.advanceTimersByTime(minutes * 60_000));
    return [screen.getByText(/^(倒计时|已直播)/).textContent, screen.getByRole('button').textContent];
  });
  expect(seen).toEqual([
    ['倒计时 00小时12分00秒', '预约'],
    ['倒计时 00小时10分00秒', '观看'],
    ['已直播0分', '观看'],
    ['已直播5分', '观看'],
    ['已直播1小时5分', '观看'],
    ['已直播1小时30分', '观看'],
  ]);
});

test('the card of a public live follows the days and hours while its page stays open', () => {
  jest.useFakeTimers({now: dayjs('2026-05-07T22:00:00').valueOf()});
  const item = {id: 7, courseName: '坏账准备', startTime: '2026-05-08 19:00:00', endTime: '2026-05-08 20:30:00', showTime: '2026-05-08'};
  renderView(<LiveCourseCard item={item as PublicLiveItem} index={0} categoryList={[]} updateData={() => undefined} />);
  // Again added up: 22:00 the evening before, then 01:00, 20:00 and 22:00 on the day.
  const seen = [0, 3, 19, 2].map((hours) => {
    act(() => jest.advanceTimersByTime(hours * 3_600_000));
    return [screen.getByText(/^(预告|直播)/).textContent, screen.getByRole('button').textContent];
  });
  expect(seen).toEqual([
    ['预告 明天19:00-20:30', '预约'],
    ['预告 今天19:00-20:30', '预约'],
    ['直播中 今天 19:00-20:30', '观看'],
    ['直播回放   05-08', '观看'],
  ]);
});
