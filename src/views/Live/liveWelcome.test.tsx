/*
 * Walks through reminder, welcome and room as a student would, on the real navigation with a
 * pretend school and phone. The tests hold back answers, put other pages on top and go back, then
 * check which page is in front and how often school or host was called. The central rule is that a
 * live opens by itself at most once and only for a page in front. Where a test expects that
 * nothing happens, it first waits a moment so that a wrong move would have had time to show.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';

import {GOODS, LIVE} from '../../../school/data/ids';
import {phone} from '../../host/phone';
import {defaultUser} from '../../models/app/state';
import {navigate, navigateByName, navigationRef} from '../../navigation/navigationRef';
import {renderScreen} from '../../testing/renderScreen';
import {offline, signInAs, useSchool} from '../../testing/school';

test('who opens a notice while the room is open does not come back to its welcome', async () => {
  signInAs(useSchool(), '1001');
  // Replaced once the host is asked to open the room; calling it then ends the visit.
  let leaveRoom = () => undefined as void;
  phone.answer('LiveShow', 'LiveCCShow', () => new Promise<void>((resolve) => (leaveRoom = resolve)));
  await renderScreen('LiveWelcome', {Title: '坏账准备'});
  expect(await screen.findByText('即将进入')).toBeVisible();
  await waitFor(() => expect(phone.calls.at(-1)).toMatchObject({operation: 'LiveCCShow'}));

  // The notice's page now covers the welcome, while goLive still awaits the visit.
  await act(async () => navigate('MyReserve'));
  // The visit ends with the welcome out of focus, so goLive must not go back, or it would take
  // MyReserve away.
  await act(async () => leaveRoom());
  // One step back uncovers the welcome, whose useReturn leaves at once, so the student lands on
  // Home.
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));
});

test('a host that never tells of the end of the room leaves a way back from its welcome', async () => {
  signInAs(useSchool(), '1001');
  // goLive stays at its await for good here, so the header's button is the one way out.
  phone.answer('LiveShow', 'LiveCCShow', () => new Promise(() => undefined));
  await renderScreen('LiveWelcome', {Title: '坏账准备'});
  // The room opens after the welcome's pause of 3000 ms, which the wait has to outlast.
  await waitFor(() => expect(phone.calls.at(-1)).toMatchObject({operation: 'LiveCCShow'}), {timeout: 5000});
  fireEvent.click(screen.getByRole('button', {name: '返回'}));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));
});

test('a reminder of a live that has to be bought asks again once the student is back, and nothing while it lies beneath a page', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('LiveTip', {liveID: LIVE.notBought});
  expect(await screen.findByText('该账号无权限')).toBeVisible();
  // Functions, so that each expectation counts the calls made up to then.
  const asked = () => school.sent('/getLiveInfo').length;
  const told = () => phone.calls.filter(({operation}) => operation === 'showToast').length;
  await act(async () => navigate('MyReserve'));
  // The shop's closing is reported while MyReserve lies on top, and the covered reminder sends
  // nothing.
  await act(async () => phone.emit('webViewGoBackEvent'));
  expect(asked()).toBe(1);
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(asked()).toBe(2));
  expect(await screen.findByText('该账号无权限')).toBeVisible();
  // Holding the answer shows the page during a quiet load: the old text stays, with no loading
  // state in its place.
  const release = school.hold('/getLiveInfo');
  await act(async () => phone.emit('webViewGoBackEvent'));
  await waitFor(() => expect(asked()).toBe(3));
  expect(screen.getByText('该账号无权限')).toBeVisible();
  await act(async () => release());
  // Three requests with the same refusal have led to one toast.
  expect(told()).toBe(1);

  // From here on the school can't be reached. The request made on return fails behind
  // catch(harmless) in LiveTip and leaves the old text standing; the second toast is awaited after
  // the tap, where the student has asked for something.
  school.reply('', offline);
  await act(async () => navigate('MyReserve'));
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(asked()).toBe(4));
  expect(screen.getByText('该账号无权限')).toBeVisible();
  fireEvent.click(screen.getByRole('button', {name: '立即购买'}));
  await waitFor(() => expect(told()).toBe(2));
  expect(screen.getByText('该账号无权限')).toBeVisible();
});

test('who looks at another app while "立即购买" asks the school is not led to the shop before the newer answer', async () => {
  const school = useSchool();
  signInAs(school, '1002');
  await renderScreen('LiveTip', {liveID: LIVE.running});
  const offer = await screen.findByRole('button', {name: '立即购买'});
  // The purchase is booked after the page has loaded, so the button on screen still offers what he
  // already owns.
  school.state.purchases.push({uid: '1002', goodsID: GOODS.juniorClass, time: ''});
  // The tap's request is held, so that a newer one can overtake it.
  const first = school.hold('/getLiveInfo');
  fireEvent.click(offer);
  await waitFor(() => expect(school.sent('/getLiveInfo')).toHaveLength(2));
  school.hold('/getLiveInfo');
  // Stands for the return from another app, which makes useFresh ask a third time while the tap's
  // request is still open.
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  await waitFor(() => expect(school.sent('/getLiveInfo')).toHaveLength(3));
  // The older answer arrives while the newer is held. isNewest is then false for the tap, and
  // goWebview isn't reached.
  await act(async () => first());
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(phone.calls.map(({operation}) => operation)).not.toContain('setUrl');
});

test('a live lets in by itself who signs in above its reminder, and once', async () => {
  const school = useSchool();
  const {store} = await renderScreen('LiveTip', {liveID: LIVE.running});
  fireEvent.click(await screen.findByRole('button', {name: '立即登录'}));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Login'));
  // Counted before the sign-in, since the visitor's own load may already have asked.
  const asked = school.sent('/getAccessToken').length;
  // The sign-in page stays until the student's record has come.
  const record = school.hold('/users/info');
  // Changes the login flag, on which LiveTip, lying beneath the sign-in page, loads again.
  await act(async () => store.dispatch({type: 'app/visitorLogin', payload: {token: signInAs(school, '1001')}}));
  await waitFor(() => expect(school.sent('/getAccessToken').length).toBeGreaterThan(asked));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  // The door has its answer by now but isn't in front, so it must not push the welcome over the
  // sign-in page.
  expect(navigationRef.getCurrentRoute()?.name).toBe('Login');
  await act(async () => record());
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('LiveWelcome'));
  // Back from the welcome the reminder is in front again with access granted, and still it must
  // not open the live a second time.
  await act(async () => navigationRef.goBack());
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(navigationRef.getCurrentRoute()?.name).toBe('LiveTip');
});

test('who has been in a live by its second reminder is not led into it again by the first one below', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  // Keeps the first reminder without an answer until another page covers it.
  const release = school.hold('/getLiveInfo');
  await renderScreen('LiveTip', {liveID: LIVE.freeRunning});
  await act(async () => navigate('MyReserve'));
  await act(async () => release());
  // The second reminder's own request has to be answered at once.
  school.holdNoMore();
  const asked = () => school.sent('/getAccessToken').length;
  // The covered reminder has gone as far as asking for its token, yet it stays where it is.
  await waitFor(() => expect(asked()).toBe(1));
  await act(async () => navigateByName('LiveTip', {liveID: LIVE.freeRunning}));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('LiveWelcome'));
  // The way back runs through the second reminder, MyReserve and the first reminder. The short
  // wait at each step gives a page that has just been uncovered the time to open the live again.
  for (const name of ['LiveTip', 'MyReserve', 'LiveTip']) {
    await act(async () => navigationRef.goBack());
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    expect(navigationRef.getCurrentRoute()?.name).toBe(name);
  }
});

test('who follows the reminder of another live gets into that one, wherever he has left the first, and back to both doors', async () => {
  signInAs(useSchool(), '1001');
  const opened: unknown[] = [];
  // The executor runs as soon as the host is called, so opened lists the rooms in order, and none
  // of these visits ever ends.
  phone.answer('LiveShow', 'LiveCCShow', ({MediaId}: {MediaId: number}) => new Promise(() => opened.push(MediaId)));
  const follow = (liveID: number) => act(async () => navigateByName('LiveTip', {liveID}));
  const isWelcome = () => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('LiveWelcome'));
  // Compares the whole list, so a room opened too often fails as well. The 5000 ms leave space for
  // the welcome's pause.
  const isIn = (...lives: number[]) => waitFor(() => expect(opened).toEqual(lives), {timeout: 5000});
  await renderScreen('MyReserve');
  await follow(LIVE.running);
  await isWelcome();
  // The phone hasn't opened its room yet.
  await follow(LIVE.soon);
  // One step leaves the second reminder, and the welcome beneath it leaves by itself, which brings
  // the first reminder up. Its room was never opened, because goLive stops when the welcome isn't
  // in front.
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'LiveTip', params: {liveID: LIVE.running}}));
  fireEvent.click(await screen.findByRole('button', {name: '立即进入'}));
  await isIn(LIVE.running);
  await follow(LIVE.freeRunning);
  await isIn(LIVE.running, LIVE.freeRunning);
  // The first step closes the welcome of the second live. The next leaves its reminder and passes
  // the first live's welcome on the way, so two steps cover four pages.
  for (const liveID of [LIVE.freeRunning, LIVE.running]) {
    await act(async () => navigationRef.goBack());
    await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'LiveTip', params: {liveID}}));
  }
}, 15_000);

test('who is in a live early is not led into it again when it begins, also where the host has told at once that he has left', async () => {
  // advanceTimers lets the fake clock run along with real time, without which the waiting queries
  // would stand still.
  jest.useFakeTimers({advanceTimers: true, doNotFake: ['requestAnimationFrame', 'cancelAnimationFrame']});
  signInAs(useSchool(), '1001');
  // The host answers at once, so the welcome goes back immediately although the student may still
  // be in the room.
  phone.answer('LiveShow', 'LiveCCShow', () => undefined);
  const visits = () => phone.calls.filter(({operation}) => operation === 'LiveCCShow').length;
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  await renderScreen('LiveTip', {liveID: LIVE.soon});
  fireEvent.click(await screen.findByRole('button', {name: '提前入场'}));
  await screen.findByText('即将进入');
  // 4000 ms outlast the welcome's pause of 3000, so the room has been opened by then.
  await pass(4000);
  expect(visits()).toBe(1);
  // Moves the clock on by 20 minutes without running any timers, past the start of this live. The
  // second that follows lets the countdown notice it.
  jest.setSystemTime(Date.now() + 1_200_000);
  await pass(1000);
  expect(await screen.findByText('直播已经开始')).toBeVisible();
  // Long enough for another welcome to open its room, if the reminder had led there.
  await pass(4000);
  expect(visits()).toBe(1);
  jest.useRealTimers();
});

test.each([
  ['reserves a live', LIVE.tomorrow, '立即预约', 'SubscribeSuccess', {id: LIVE.tomorrow}],
  ['enters a room under his name', LIVE.running, '点击听课', 'LiveWelcome', {uid: '1001'}],
])('who came by a link %s before the app has his record', async (_, mediaId, button, name, params) => {
  const school = useSchool();
  signInAs(school, '1001');
  localStorage.removeItem('uid');
  // One store serves all tests of a file.
  const {store} = await import('../../appStore');
  // An earlier test may have left a user's record in the shared store, so it is set back to the
  // default one.
  act(() => void store.dispatch({type: 'app/SET_USER_INFO', payload: defaultUser()}));
  // reply returns a function, called below as speak, that lets the path answer again.
  const speak = school.reply('/users/info', offline);
  const toasts = () => phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => args[0]);
  await renderScreen('LiveTransition', {item: {mediaId}});
  fireEvent.click(await screen.findByRole('button', {name: button}));
  // The first tap fails for want of the record and tells so, and the page stays usable.
  await waitFor(() => expect(toasts()).toContain('网络错误，请检查网络!'));
  speak();
  fireEvent.click(screen.getByRole('button', {name: button}));
  // The second tap gets the record and then finishes what the first was meant to do; the room is
  // given the uid that was missing before.
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({name, params}));
});
