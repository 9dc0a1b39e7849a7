/*
 * Scrolls a strip of nine weeks by hand under fake timers and checks which week it reports, once
 * with a width and once with none.
 */
import {act, fireEvent, screen} from '@testing-library/react';

import {REST} from '../../../hooks/useRest';
import {renderView} from '../../../testing/renderView';
import {WeekStrip} from './WeekStrip';

afterEach(() => void jest.useRealTimers());

test.each([
  ['moved by hand chooses the week in its middle', 375, [[3]]],
  ['hidden while it moves keeps its week', 0, []],
])('a strip that is %s', (_, width, chosen) => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  renderView(<WeekStrip count={9} index={4} mondayAt={(place) => `2027-03-0${place + 1}`} onChange={onChange} />);
  let strip = screen.getAllByRole('button')[0]!;
  while (getComputedStyle(strip).overflowX !== 'auto') strip = strip.parentElement!;
  // jsdom lays nothing out, so size and offset are set by hand. 3 * 69 is where place 3 stands in
  // the middle; a width of 0 makes the offset 0 too.
  Object.defineProperties(strip, {offsetWidth: {value: width}, scrollLeft: {value: width && 3 * 69}});
  fireEvent.scroll(strip);
  act(() => jest.advanceTimersByTime(REST * 3));
  expect(onChange.mock.calls).toEqual(chosen);
});
