/*
 * Renders the count on a faked clock and moves it one day on, to show that the mounted view
 * recounts by itself.
 */
import {act, screen} from '@testing-library/react';

import {renderView} from '../../testing/renderView';
import {DaysLeft} from './DaysLeft';

test('the days of a course that is left open overnight go on', async () => {
  jest.useFakeTimers({now: Date.parse('2027-03-01T20:00:00+08:00')});
  await renderView(<DaysLeft deadline="2027-03-05 23:59:59" />);
  expect(screen.getByText('4 天后到期')).toBeVisible();
  // One day in milliseconds; act lets the update that the timer causes reach the screen before the
  // next check.
  await act(async () => jest.advanceTimersByTime(86_400_000));
  expect(screen.getByText('3 天后到期')).toBeVisible();
  jest.useRealTimers();
});
