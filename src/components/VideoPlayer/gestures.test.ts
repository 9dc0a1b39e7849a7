/*
 * Checks how a finger's way becomes a seek or a level change, and that jumps are clamped to the
 * film.
 */
import {readPan, timeFastForward} from './gestures';

const picture = {width: 400, height: 200};

// Rounding goes down before the sign is turned: -51 of 200 is -25.5, so -26 and 0.26 upwards, but
// 51 gives 25 and -0.25.
test.each([
  ['6 points are a tap', {startX: 10, distance: -6, isHorizontal: true}, undefined],
  ['7 points are a pan', {startX: 10, distance: 7, isHorizontal: true}, {kind: 'seek', value: 0.01}],
  ['across the picture', {startX: 0, distance: 400, isHorizontal: true}, {kind: 'seek', value: 1}],
  ['upwards in the left half', {startX: 10, distance: -51, isHorizontal: false}, {kind: 'left', value: 0.26}],
  ['downwards from the very middle', {startX: 200, distance: 51, isHorizontal: false}, {kind: 'left', value: -0.25}],
  ['upwards in the right half', {startX: 201, distance: -200, isHorizontal: false}, {kind: 'right', value: 1}],
])('%s', (_, pan, expected) => {
  expect(readPan(pan, picture)).toEqual(expected);
});

test('a jump stays inside the film', () => {
  // -15.5 is floored to -16.
  expect([[-15.5, 10, 60], [15, 50, 60], [15, 10, 60]].map(([a = 0, b = 0, c = 0]) => timeFastForward(a, b, c))).toEqual([0, 60, 25]);
});
