/*
 * Runs the sign-in screens against a mock school and a mock phone and judges them by what leaves
 * the app: requests, toasts, native calls and the navigation stack. `openLogin` prepares the
 * school, opens the screen with its params and returns a counter of requests; small helpers fill
 * fields, press buttons and read the stack. The tests cover double presses, refusals, the forms,
 * WeChat, one-key, tourist and host sign-ins, and where each of them leaves the student.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react';

import type {SchoolState} from '../../../school/state';
import {phone} from '../../host/phone';
import {navigate} from '../../navigation';
import {navigationRef} from '../../navigation/navigationRef';
import {renderScreen} from '../../testing/renderScreen';
import {useSchool} from '../../testing/school';
import type {LoginParams} from './params';

const PASSWORD = 'POST /api/v1/login/password';
/**
 * The default outlasts the 300 given to `useLastPress` on the sign-in pages, so a late second
 * request or page change would have happened before the check that follows.
 */
const settle = (time = 350) => act(() => new Promise((resolve) => setTimeout(resolve, time)));

/**
 * `prepare` changes the school before the first render and is kept out of the route's params.
 * `sent` counts exact matches of method and path.
 */
async function openLogin({prepare, ...params}: LoginParams & {prepare?: (state: SchoolState) => void} = {}) {
  localStorage.setItem('Agreement', '1');
  const school = useSchool(prepare);
  await renderScreen('Login', params);
  await screen.findByRole('checkbox');
  return {school, sent: (request: string) => school.asked.filter((asked) => asked === request).length};
}
const fill = (name: string, value: string) => fireEvent.change(screen.getByLabelText(name), {target: {value}});
/**
 * The async `act` lets promises started by the press settle, so state can be checked right after
 * it.
 */
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', {name})));
const tick = () => fireEvent.click(screen.getByRole('checkbox'));
const pressDone = (name: string) => fireEvent.keyDown(screen.getByLabelText(name), {key: 'Enter'});
const toasts = () => phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => args[0]);
/**
 * The screens lie in a navigator nested in the first root route, hence the two levels. Before that
 * navigator has a state the result is undefined, which `waitFor` simply tries again.
 */
const stack = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({name, params}) => [name, params]);
const names = () => stack()?.map(([name]) => name);

function fillPassword() {
  fill('请输入账号', '13800000001');
  fill('请输入密码', 'pelimor123');
}

test('nothing is sent before the tick, and three quick presses send one sign-in', async () => {
  const {sent} = await openLogin();
  await press('登录');
  // The empty form is answered by a single toast and the tick isn't asked for yet: `login` checks
  // the fields before `signIn` is reached.
  expect(toasts()).toEqual(['提示：账号/密码不能为空']);

  fillPassword();
  await press('登录');
  expect(await screen.findByRole('alert')).toHaveTextContent('请先勾选同意协议');
  tick();
  expect(screen.queryByRole('alert')).toBeNull();
  // Ticking the box doesn't send the press that was refused before it; the user has to press
  // again.
  expect(sent(PASSWORD)).toBe(0);

  for (let times = 0; times < 3; times++) await press('登录');
  await waitFor(() => expect(names()).toEqual(['Tab']));
  await settle();
  expect(sent(PASSWORD)).toBe(1);
  expect(toasts()).toContain('提示：登录成功');
  expect(phone.calls).toContainEqual({module: 'ImShow', operation: 'login', args: []});
});

test('the done key sends what there is; a refusal is told once and keeps the form', async () => {
  const {sent} = await openLogin();
  tick();
  // Enter skips the check for empty fields that the button makes, so the empty form reaches the
  // school and its refusal comes back as the toast.
  pressDone('请输入密码');
  await waitFor(() => expect(toasts()).toEqual(['账号或密码错误']));
  await settle();
  expect(toasts()).toHaveLength(1);

  fillPassword();
  await press('登录');
  await waitFor(() => expect(names()).toEqual(['Tab']));
  // One refused request and one accepted: the refusal must leave the form able to send again.
  expect(sent(PASSWORD)).toBe(2);
});

test('the form that is asked for shows, at the opening and later', async () => {
  await openLogin({loginType: 1});
  expect(screen.getByRole('heading', {name: '短信验证登录'})).toBeVisible();

  act(() => phone.emit('refreshLoginType', 2));
  expect(await screen.findByRole('heading', {name: '账户登录'})).toBeVisible();
  // Asking for the face that already shows must not turn the card away. The longer wait gives a
  // turn time to end before the second look.
  act(() => phone.emit('refreshLoginType', 2));
  await settle(600);
  expect(screen.getByRole('heading', {name: '账户登录'})).toBeVisible();
});

test.each([
  ['refuses', () => Promise.reject(new Error('cancelled')), true, '微信登录失败,请重试'],
  ['has no WeChat', undefined, false, '未安装微信不能登录'],
])('WeChat starts at once when asked for; who %s hears it', async (_, answer, isInstalled, message) => {
  // Both answers stand before the screen opens, because `loginType: 3` starts WeChat at the mount.
  phone.answer('WeChat', 'isWXAppInstalled', isInstalled);
  phone.answer('WeChat', 'sendAuthRequest', answer);
  const {school} = await openLogin({loginType: 3});
  await waitFor(() => expect(toasts()).toEqual([message]));
  // Without a code from WeChat there is nothing to exchange, so the school must not be asked.
  expect(school.asked.join()).not.toContain('loginByWechatCode');
  expect(Boolean(screen.queryByRole('button', {name: '微信'}))).toBe(isInstalled);

  // He may have left to install it.
  phone.answer('WeChat', 'isWXAppInstalled', true);
  // Becoming visible again makes the page ask anew whether WeChat is installed, and the button
  // appears without reopening the screen.
  await act(async () => document.dispatchEvent(new Event('visibilitychange')));
  expect(screen.getByRole('button', {name: '微信'})).toBeVisible();
});

test('a student without a phone number binds one before anything else opens', async () => {
  phone.answer('WeChat', 'sendAuthRequest', {code: 'new'});
  await openLogin({routeName: 'AddressManger'});
  tick();
  await press('微信');
  // `AddressManger` was asked for, yet the binding page stands in its place, and `Login` is gone
  // from the stack.
  await waitFor(() => expect(stack()).toEqual([['Tab', undefined], ['AssociatedMobile', {fromLogin: true}]]));
});

test('who registers on the way to something gets there, and no sign-in page stays', async () => {
  await openLogin({routeName: 'AddressManger', pageParams: {from: 'test'}});
  await press('立即注册');
  fireEvent.change(await screen.findByLabelText('请输入手机号'), {target: {value: '13912345678'}});
  // `Login` stays mounted below `Register` and has a checkbox of its own, so the last one is
  // taken. The password field further down is picked in the same way.
  fireEvent.click(screen.getAllByRole('checkbox').at(-1)!);
  await press('下一步');
  fireEvent.change(await screen.findByLabelText('请输入验证码'), {target: {value: '123456'}});
  fireEvent.change(screen.getAllByLabelText('请输入密码').at(-1)!, {target: {value: 'evening2027'}});
  await press('立即登录');
  // `Login`, `Register` and `ForgetPassword` have all left the stack, and `pageParams` came
  // through the three of them unchanged.
  await waitFor(() => expect(stack()).toEqual([['Tab', undefined], ['AddressManger', {from: 'test'}]]));
});

test('the page for passwords leaves the binding of a missing number open', async () => {
  useSchool(({students}) => void (students[0]!.info.mobile = ''));
  await renderScreen('PasswordLogin', {routeName: 'AddressManger'});
  fireEvent.change(await screen.findByLabelText('请输入手机号'), {target: {value: '13800000001'}});
  fill('请输入登录密码', 'pelimor123');
  await press('登 录');
  await waitFor(() => expect(stack()).toEqual([['Tab', undefined], ['AssociatedMobile', {fromLogin: true}]]));
  // Looks a second time after a pause, since a late step of the sign-in could still close the
  // binding page or open the target over it.
  await settle();
  expect(names()).toEqual(['Tab', 'AssociatedMobile']);
});

test('one key signs in without a tick where the host offers it, however slowly, and opens what was asked for', async () => {
  // The host's answer stays pending until the test calls `offer`, which the promise replaces with
  // its own `resolve`. The button thus has to appear on a screen that is already open.
  let offer = (_answer: string) => {};
  phone.answer('AppSet', 'canShanYanLogin', () => new Promise<string>((resolve) => (offer = resolve)));
  await openLogin({routeName: 'AddressManger', pageParams: {from: 'test'}});
  await act(async () => offer('1'));
  fireEvent.click(await screen.findByRole('button', {name: '一键登录'}));
  // Searched inside the dialog, because the page below it has the same word on its own button.
  fireEvent.click(within(await screen.findByRole('alertdialog')).getByText('登录'));
  await waitFor(() => expect(stack()).toEqual([['Tab', undefined], ['AddressManger', {from: 'test'}]]));
});

test('a tourist, on an iPhone alone, is asked for no number', async () => {
  await openLogin();
  expect(screen.queryByRole('button', {name: '游客登录'})).toBeNull();
  // The screen is closed before the phone becomes an iPhone and opened afresh, so that it mounts
  // under the new platform.
  act(() => navigationRef.goBack());
  phone.reset('ios');
  act(() => navigate('Login'));
  await waitFor(() => screen.getByRole('button', {name: '游客登录'}));
  await press('游客登录');
  expect(await screen.findByRole('alert')).toHaveTextContent('请先勾选同意协议');
  tick();
  // This promise never settles, so the sign-in may not depend on the push data in order to finish.
  phone.answer('AppSet', 'getPushDeviceInfo', () => new Promise(() => undefined));
  await press('游客登录');
  await waitFor(() => expect(names()).toEqual(['Tab']));
  await settle();
  expect(names()).toEqual(['Tab']);
});

test('a sign-in by the host closes the screen once, from under what has opened above it', async () => {
  const {school} = await openLogin();
  act(() => navigate('AddressManger'));
  // The school must know the token before the event brings it, or the sign-in with it would fail.
  school.state.tokens.host = '1001';
  act(() => phone.emit('TouristLoginToken', '{"status":"host"}'));
  // `Login` is taken out from below, while the page opened above it stays on top.
  await waitFor(() => expect(names()).toEqual(['Tab', 'AddressManger']));
  // The second event reports the same sign-in. If it closed a screen again, `AddressManger` would
  // be lost.
  act(() => phone.emit('Login', '1001'));
  expect(names()).toEqual(['Tab', 'AddressManger']);
});
