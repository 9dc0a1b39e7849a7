/*
 * Feeds the listeners of `useMoreAhead` with sizes as a scrolling row would report them, and
 * checks its answer after each.
 */
import {act, renderHook} from '@testing-library/react';

import {useMoreAhead} from './useMoreAhead';

const event = (nativeEvent: object) => ({nativeEvent}) as never;

test('a row tells that it goes on until its last piece is in sight', () => {
  const {result} = renderHook(useMoreAhead);
  const after = (change: (row: (typeof result.current)[1]) => void) => {
    act(() => change(result.current[1]));
    return result.current[0];
  };
  // The width isn't known yet, so room is 0 and the answer stays no.
  expect(after((row) => row.onContentSizeChange(400, 56))).toBe(false);
  expect(after((row) => row.onLayout(event({layout: {width: 280}})))).toBe(true);
  expect(after((row) => row.onScroll(event({contentOffset: {x: 60}})))).toBe(true);
  // 400 - 119.6 - 280 leaves 0.4, within the one point that counts as nothing.
  expect(after((row) => row.onScroll(event({contentOffset: {x: 119.6}})))).toBe(false);
  expect(after((row) => row.onScroll(event({contentOffset: {x: 0}})))).toBe(true);
  // The tablet was turned.
  expect(after((row) => row.onLayout(event({layout: {width: 900}})))).toBe(false);
});
