/*
 * Follows the button from a tap through the request to the countdown and back, on fake timers.
 * `Sender` joins the hook to its button, and `pass` moves clock and timers together by whole
 * seconds.
 */
import {act, fireEvent, screen} from '@testing-library/react';

import {phone} from '../host/phone';
import {renderView} from '../testing/renderView';
import {SendCodeButton, useSendCode} from './SendCode';

function Sender({request}: {request: () => Promise<unknown>}) {
  return <SendCodeButton {...useSendCode(request)} />;
}
const toasts = () => phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => args);
/**
 * The async form also settles promises, so `pass(0)` delivers an answer without using up any of
 * the wait.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a refused code can be asked for again at once, a sent one after two minutes', async () => {
  const request = jest.fn().mockRejectedValueOnce({msg: '请输入正确的手机号码'}).mockResolvedValue(undefined);
  renderView(<Sender request={request} />);
  const send = () => fireEvent.click(screen.getByRole('button'));
  send();
  await pass(0);
  expect(toasts()).toEqual([['请输入正确的手机号码', 'top']]);

  send();
  // Tapped before the answer is in, this sends nothing: the refused request and one more make two.
  send();
  await pass(0);
  expect(request).toHaveBeenCalledTimes(2);
  expect(screen.queryByRole('button')).toBeNull();
  // The steps add up: after 0, 1 and 119 seconds, 120, 119 and 1 are left.
  for (const [seconds, left] of [[0, 120], [1, 119], [118, 1]] as const) {
    await pass(seconds);
    expect(screen.getByText(`${left} s重新获取`)).toBeVisible();
  }
  await pass(1);
  expect(screen.getByRole('button')).toHaveTextContent('获取验证码');
});

test.each([
  ['the time that another app was open counts', 60, '59 s重新获取'],
  ['a clock that is set back blocks no code', -3600, '获取验证码'],
])('%s', async (_, change, text) => {
  renderView(<Sender request={async () => undefined} />);
  fireEvent.click(screen.getByRole('button'));
  await pass(0);
  // The phone has stopped the timers meanwhile.
  jest.setSystemTime(Date.now() + change * 1000);
  // The next tick reads the changed clock: 120 - 60 - 1 leaves 59. Set back by an hour, it offers
  // the button again instead of a wait of over an hour.
  await pass(1);
  expect(screen.getByText(text)).toBeVisible();
});
