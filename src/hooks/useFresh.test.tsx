/*
 * Mounts `useFresh` once under a navigation made by hand and counts the reads that a series of
 * steps sets off. The same hook lives through all the checks, and so do focus, fake clock and a
 * player still open, so their order matters. The later checks run after the switch to iOS, where a
 * touch of the app can tell of the return.
 */
import {NavigationContext} from '@react-navigation/native';
import {act, renderHook} from '@testing-library/react';
import type {ReactNode} from 'react';

import {phone} from '../host/phone';
import {tellReturn, tellWhenClosed} from '../navigation/backInApp';
import {useFresh} from './useFresh';

const comesBackFromAnotherApp = () => void document.dispatchEvent(new Event('visibilitychange'));
const closesWebPage = () => phone.emit('webViewGoBackEvent');
const leavesPlayer = () => tellWhenClosed(Promise.reject(new Error('The room has closed')));

test('a page reads anew once on each way back to it, and only while it is in front', async () => {
  jest.useFakeTimers();
  const listeners: Partial<Record<string, Set<() => void>>> = {focus: new Set(), blur: new Set()};
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener(event: string, listener: () => void) {
      listeners[event]?.add(listener);
      return () => listeners[event]?.delete(listener);
    },
  };
  // The flag turns before the listeners are told, for `useInFront` asks `isFocused` again as soon
  // as it hears of a change.
  const turn = (focused: boolean) => () => {
    isFocused = focused;
    listeners[focused ? 'focus' : 'blur']?.forEach((tell) => tell());
  };
  const read = jest.fn();
  renderHook(() => useFresh(read), {
    wrapper: ({children}: {children: ReactNode}) => <NavigationContext value={navigation as never}>{children}</NavigationContext>,
  });
  // Each step has its own `act`, so effects of one have run before the next. The second that
  // passes afterwards lets a delayed read still count here.
  const readsAfter = async (...steps: (() => void)[]) => {
    read.mockClear();
    for (const step of steps) await act(async () => step());
    jest.advanceTimersByTime(1000);
    return read.mock.calls.length;
  };

  expect(await readsAfter(comesBackFromAnotherApp)).toBe(1);
  expect(await readsAfter(leavesPlayer)).toBe(1);
  // Android tells of it twice.
  expect(await readsAfter(closesWebPage, comesBackFromAnotherApp)).toBe(1);
  expect(await readsAfter(closesWebPage, closesWebPage)).toBe(2);
  expect(await readsAfter(turn(false), closesWebPage, comesBackFromAnotherApp)).toBe(0);
  expect(await readsAfter(turn(true))).toBe(1);

  phone.reset('ios');
  const touches = tellReturn;
  // A call that ends at once doesn't show when the player closed: the touch right after it brings
  // no read, and the next two bring one.
  for (const endsAtOnce of [undefined, Promise.resolve()]) {
    expect(await readsAfter(() => tellWhenClosed(endsAtOnce), touches)).toBe(0);
    expect(await readsAfter(touches, touches)).toBe(1);
  }
  let leaves = () => {};
  expect(await readsAfter(() => tellWhenClosed(new Promise<void>((resolve) => (leaves = resolve))))).toBe(0);
  expect(await readsAfter(leaves, touches)).toBe(1);
  // The host is slow to cover the app: he touches it once more before he is away.
  expect(await readsAfter(() => tellWhenClosed(new Promise<void>((resolve) => (leaves = resolve))))).toBe(0);
  expect(await readsAfter(touches)).toBe(1);
  expect(await readsAfter(leaves, touches)).toBe(1);
  // The call has ended as soon as the lesson was there to watch, which took a while.
  const loads = () => jest.advanceTimersByTime(3000);
  // Run for its steps alone. The last one looks `leaves` up late, since the first step has only
  // then replaced it; passed directly, it would be the resolver of the player before.
  await readsAfter(() => tellWhenClosed(new Promise<void>((resolve) => (leaves = resolve))), loads, () => leaves());
  expect(await readsAfter(touches, touches)).toBe(1);
});
