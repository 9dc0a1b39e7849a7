/*
 * Holds the card to a count of remaining days that falls by itself while the card stays mounted.
 */
import {act, screen} from '@testing-library/react';

import {renderView} from '../../../testing/renderView';
import {PracticeCourseCard} from './PracticeCourseCard';

test('the days of a practical course go on at midnight', async () => {
  jest.useFakeTimers({now: Date.parse('2027-03-01T20:00:00+08:00')});
  await renderView(<PracticeCourseCard item={{title: '出纳实操', picture: '', activationTime: '2027-01-01 00:00:00', deadline: '2027-03-05 23:59:59'} as never} />);
  expect(screen.getByText(/4天后到期/)).toBeVisible();
  // Five hours lead from 20:00 to 01:00, past midnight, with no new render from the test.
  await act(async () => jest.advanceTimersByTime(5 * 3_600_000));
  expect(screen.getByText(/3天后到期/)).toBeVisible();
  jest.useRealTimers();
});
