/*
 * Pins the order of versions: part by part as numbers, and false for an empty one.
 */
import {compareVersion} from './compareVersion';

test.each([
  ['1.10.0', '1.9.9', true],
  ['1.2.1', '1.2', true],
  ['1.2', '1.2.0', false],
  ['1.x', '1.0', false],
  ['', '1.0', false],
  [2, 1.5, true],
])('version %s is newer than %s: %s', (a, b, isNewer) => {
  expect(compareVersion(a, b)).toBe(isNewer);
});
