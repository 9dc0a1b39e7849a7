/*
 * Drives the binding of a phone number from the screen down to a mock school, which keeps
 * students, records requests and can be told to fail or to wait. `openBinding` signs in a student
 * without a number and hands out the school and a reader of the app's state. The tests then check
 * the shown texts, the recorded requests, the state and the top route, among them a lost answer, a
 * slow one and the way back.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';

import {phone} from '../../host/phone';
import type {AppModelState} from '../../models/app/state';
import {navigationRef} from '../../navigation/navigationRef';
import {renderScreen} from '../../testing/renderScreen';
import {offline, signInAs, useSchool} from '../../testing/school';

/** A student without a number signs in; the app leads him here by itself. */
async function openBinding() {
  // The mark, the emptied number and the signed-in student are set up before the render, so that
  // the app finds them when it starts.
  localStorage.setItem('Agreement', '1');
  const school = useSchool(({students}) => void (students[1]!.info.mobile = ''));
  signInAs(school, '1002');
  const {store} = await renderScreen('AssociatedMobile');
  await screen.findByText('关联手机号');
  // A function, so that each look reads the store as it is then; a value taken once would go stale
  // inside `waitFor`.
  const app = () => store.getState().app as AppModelState;
  // The heading can show before the student's data is in. Waiting for the uid keeps the tests from
  // acting too early.
  await waitFor(() => expect(app().user.uid).toBe('1002'));
  return {school, app};
}
const fill = (name: string, value: string) => fireEvent.change(screen.getByLabelText(name), {target: {value}});
const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}));
const top = () => navigationRef.getCurrentRoute()?.name;

test('a number that is free is bound by its code', async () => {
  const {school, app} = await openBinding();
  expect(screen.getByRole('alert')).toHaveTextContent('请先完成手机绑定');
  // Ten digits, one short of a full number, so the button stays disabled; the next number has
  // eleven.
  fill('请输入手机号', '1390000000');
  expect(screen.getByRole('button', {name: '下一步'})).toHaveAttribute('aria-disabled', 'true');

  fill('请输入手机号', '13800000001');
  press('下一步');
  expect(await screen.findByText('该手机号已经被绑定，请使用其他手机号')).toBeVisible();
  // A taken number is refused before a code is asked for, so no message goes out to its owner.
  expect(school.asked).not.toContain('POST /api/v1/login/sendCode');

  fill('请输入手机号', '13900000000');
  press('下一步');
  expect(await screen.findByText('验证码已发送至139****0000')).toBeVisible();
  expect(await screen.findByText('120 s重新获取')).toBeVisible();
  fill('请输入验证码', '123456');
  press('立即登录');
  await waitFor(() => expect(top()).toBe('Home'));
  await waitFor(() => expect(app()).toMatchObject({login: true, loading: false, user: {mobile: '13900000000'}}));
});

test('a number that the school has bound without the student hearing of it is his', async () => {
  const {school, app} = await openBinding();
  const bind = async () => {
    fill('请输入手机号', '13900000000');
    press('下一步');
    await screen.findByLabelText('请输入验证码');
    fill('请输入验证码', '123456');
    await act(async () => press('立即登录'));
  };
  // Reading the student fails, and so does the binding, but the second reply writes the number
  // before it fails. The school then holds a binding that the app was never told of. Each `reply`
  // returns a function that is called below to end the failure.
  const speak = [
    school.reply('/users/info', offline),
    school.reply('/users/bindMobile', () => {
      school.state.students[1]!.info.mobile = '13900000000';
      return offline();
    }),
  ];
  await bind();
  expect(await screen.findByText('网络错误，请检查网络!')).toBeVisible();
  speak.forEach((again) => again());

  // The second try sends the same number, which by now is bound to this very student. It has to
  // end at Home and not in the refusal for taken numbers.
  act(() => phone.back());
  await bind();
  await waitFor(() => expect(top()).toBe('Home'));
  await waitFor(() => expect(app()).toMatchObject({login: true, user: {mobile: '13900000000'}}));
});

test('a corrected number gets its own code, however slow the first one is', async () => {
  const {school} = await openBinding();
  // Holds the first request, so that going back happens while the page still says it is sending.
  school.hold('/sendCode');
  fill('请输入手机号', '13900000000');
  press('下一步');
  expect(await screen.findByText('正在发送…')).toBeVisible();
  school.holdNoMore();
  act(() => phone.back());

  fill('请输入手机号', '13900000009');
  press('下一步');
  expect(await screen.findByText('验证码已发送至139****0009')).toBeVisible();
  expect(await screen.findByText('120 s重新获取')).toBeVisible();
  // Both numbers appear once and in order: the corrected one neither reuses the first request nor
  // is blocked by it.
  expect(school.sent('/sendCode').map(({body}) => body.mobile)).toEqual(['13900000000', '13900000009']);
});

test('back leads from the code to the number, and from there out of the account', async () => {
  const {app} = await openBinding();
  fill('请输入手机号', '13900000000');
  press('下一步');
  await screen.findByLabelText('请输入验证码');
  act(() => phone.back());
  // The first step back changes just the step: the number is kept and the student is still signed
  // in.
  expect(screen.getByLabelText('请输入手机号')).toHaveValue('13900000000');
  expect(app().login).toBe(true);

  // The second step back signs him out, and the stored token must go with it.
  act(() => phone.back());
  await waitFor(() => expect(app().login).toBe(false));
  expect(top()).toBe('Login');
  expect(localStorage.getItem('X-TOKEN')).toBeNull();
});
