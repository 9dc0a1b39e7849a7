/*
 * Checks on real timers which row and offset a rest reports.
 */
import {renderHook, waitFor} from '@testing-library/react';

import {useRest} from './useRest';

test('a rest is told once, to the view as it stands then', async () => {
  const told: [row: number, offset: number][] = [];
  const {result, rerender} = renderHook(({row}) => useRest((offset) => told.push([row, offset])), {initialProps: {row: 0}});
  const move = result.current;
  move(20);
  move(40);
  // Redraws before the 120 ms are over, so the pending timer calls row 1's callback.
  rerender({row: 1});
  await waitFor(() => expect(told).toEqual([[1, 40]]));
});
