/*
 * Holds a press open by a promise and checks that `useOnePress` lets no other through until it
 * ends.
 */
import {act, renderHook} from '@testing-library/react';

import {useOnePress} from './useOnePress';

test('a press counts only once the one before has ended', async () => {
  let end = () => {};
  const onPress = jest.fn(() => new Promise<void>((resolve) => (end = resolve)));
  const {result} = renderHook(() => useOnePress(onPress));
  act(() => {
    result.current.press();
    result.current.press();
  });
  // This press comes after the redraw, which mustn't lift the guard.
  act(result.current.press);
  expect([onPress.mock.calls.length, result.current.isBusy]).toEqual([1, true]);
  await act(async () => end());
  act(result.current.press);
  expect(onPress).toHaveBeenCalledTimes(2);
});
