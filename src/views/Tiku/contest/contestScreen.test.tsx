/*
 * Plays a student's wait on the contest page against a fake clock and a fake school whose own
 * clock is late. It covers both ways in which the page learns of the time: timers that fire while
 * it is open, and its return to view after a sleep.
 */
import {act, screen} from '@testing-library/react';

import {CATEGORY} from '../../../../school/data/ids';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';

test('who waits on the page sees the contest and its lecture begin, and end while his phone sleeps', async () => {
  jest.useFakeTimers({now: new Date('2027-03-05T09:50:00+08:00'), advanceTimers: true, doNotFake: ['requestAnimationFrame', 'cancelAnimationFrame']});
  const school = useSchool();
  signInAs(school, '1001');
  const window = {startTime: '2027-03-05 10:00:00', endTime: '2027-03-05 12:00:00'};
  const contest = {id: 1, mockID: 2, mockRecordID: 0, mockName: '全真模考', mockResultStatus: 0, isSubscribed: true, subscriberNum: 8, ...window};
  const told: number[] = [];
  school.reply('/getOngoingMockActivities', () => {
    // The school's clock is ten seconds behind.
    const status = Date.now() < Date.parse('2027-03-05T10:00:10+08:00') ? 1 : 2;
    told.push(status);
    return {list: [{...contest, live: {mediaId: 3, lessonId: 4, lessonTitle: '', status, ...window}}]};
  });
  await renderScreen('MockTestCompetition', {id: CATEGORY.junior});
  expect(await screen.findByText('等待考试')).toBeVisible();
  expect(screen.getByText('未直播')).toBeVisible();
  await act(() => jest.advanceTimersByTimeAsync(10 * 60_000));
  expect(await screen.findByText('立即考试')).toBeVisible();
  expect(screen.getByText('直播中')).toBeVisible();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  // The first answer is from 09:50. The reload at 10:00:00 still gets 1, as the school is ten
  // seconds behind, and the one at 10:00:30 gets 2. Then status and phase agree, so no fourth
  // request follows.
  expect(told).toEqual([1, 1, 2]);

  // Setting the time moves the clock without firing the timers in between, as on a sleeping phone;
  // the visibility event then has to wake the page.
  jest.setSystemTime(new Date('2027-03-05T13:00:00+08:00'));
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(await screen.findByText('考试已结束')).toBeVisible();
});
