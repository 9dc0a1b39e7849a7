/*
 * Checks that distance and closing speed count together: 0.15 pages at 0.0012 glide on to 0.75,
 * past the half.
 */
import {turnOf} from './turn';

test.each([
  ['a slow drag over half the page', 0.6, 0, 1],
  ['a slow drag that stops short', 0.4, 0, 0],
  ['a short flick', 0.15, 0.0012, 1],
  ['a flick back', -0.15, -0.0012, -1],
  ['a long drag, thrown back at its end', 0.6, -0.0012, 0],
  ['a finger that hardly moved', 0.03, 0.0003, 0],
])('%s', (_, moved, speed, turn) => {
  expect(turnOf(moved, speed)).toBe(turn);
});
