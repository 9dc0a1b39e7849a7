/*
 * Runs the gate on a faked clock and records the taps it lets through.
 */
import {renderHook} from '@testing-library/react';

import {useTapGate} from './useTapGate';

test('a second tap counts only after the pause, or once the phone has set its clock back', () => {
  jest.useFakeTimers({now: new Date('2027-03-01T00:10:00+08:00')});
  const taps: number[] = [];
  const {result} = renderHook(() => useTapGate((tap: number) => taps.push(tap), 500));
  result.current(1);
  // Exactly 500 ms still counts as within the pause, so tap 2 is dropped.
  jest.setSystemTime(Date.now() + 500);
  result.current(2);
  jest.setSystemTime(Date.now() + 1);
  result.current(3);
  jest.setSystemTime(Date.now() - 3_600_000);
  // The clock now reads earlier than tap 3, so 4 passes and sets the mark that stops 5.
  result.current(4);
  result.current(5);
  expect(taps).toEqual([1, 3, 4]);
});
