/*
 * Runs the whole app in a browser-like page against a simulated school and phone, and checks what
 * happens between the launch and the first screens. A test first sets up the phone's answers and
 * the school's state, then renders the app, sends host events or clicks, and reads the outcome
 * from the screen, the app state, the current route or the recorded calls. The phone must be
 * prepared before openApp, because the app asks it while starting. Replies that the school holds
 * back let a test fix the order in which answers arrive.
 */
import {act, cleanup, fireEvent, render, screen, waitFor, within} from '@testing-library/react';

import type {SchoolState} from '../../../../school/state';
import {phone} from '../../../host/phone';
import {appModel} from '../../../models/app';
import {accessTo} from '../../../models/app/appAccess';
import {buildStore} from '../../../models/storeBuilder';
import {navigationRef} from '../../../navigation/navigationRef';
import {signInAs, useSchool} from '../../../testing/school';
import * as deviceUtils from '../../../utils/device/deviceUtils';
import {orientation} from '../../../utils/device/orientation';
import {listen} from '../../../utils/events';
import {AppRoot} from '../AppRoot';

interface Start {
  student?: string;
  prepare?: (state: SchoolState) => void;
}

/** Starts the whole app on the phone as the test has set it up. */
function openApp({student, prepare}: Start = {}) {
  const school = useSchool(prepare);
  if (student) signInAs(school, student);
  // Without '1' here the start returns before it registers with WeChat, which a test below counts.
  localStorage.setItem('Agreement', '1');
  localStorage.setItem('isLoadWelcome', '1');
  const built = buildStore({models: [appModel]});
  const Application = built.start(<AppRoot />);
  render(<Application />);
  // The school's state is the live object: a test that changes it after the start changes what the
  // app is told next.
  return {school, state: school.state, app: accessTo(built.getStore())};
}

/**
 * Gives the arguments of each call in order, so the length tells how often the host was asked.
 */
const callsOf = (operation: string) => phone.calls.filter((call) => call.operation === operation).map(({args}) => args);
/**
 * The request travels as JSON text inside body.custom, the one place where the app looks for it.
 */
const notice = (request: object) => ({body: {custom: JSON.stringify(request)}});
/**
 * For checks that something has not happened: there is no event to wait for, so the app gets 50 ms
 * in which it could have gone wrong.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

/** Leaves the app for another one, and comes back. */
async function goAwayAndReturn() {
  for (const visibilityState of ['hidden', 'visible']) {
    // Has to be configurable, or the second round of the loop could not redefine the property.
    Object.defineProperty(document, 'visibilityState', {configurable: true, value: visibilityState});
    await act(async () => document.dispatchEvent(new Event('visibilitychange')));
  }
  await settle();
}

// The last column lists the calls to the orientation helper in order. For the iPad it is empty:
// the app neither locks nor releases anything.
test.each([
  ['a phone stays upright', 'android', false, ['lockToPortrait']],
  ['an Android tablet, which its host has started upright, turns', 'android', true, ['release']],
  ['an iPad turns anyway', 'ios', true, []],
] as const)('%s', async (_, platform, isPad, expected) => {
  phone.reset(platform);
  jest.replaceProperty(deviceUtils, 'isPad', isPad);
  const calls: string[] = [];
  for (const name of ['lockToPortrait', 'release'] as const) jest.spyOn(orientation, name).mockImplementation(() => void calls.push(name));
  openApp();
  await screen.findByRole('tab', {name: '首页'});
  expect(calls).toEqual(expected);
  jest.restoreAllMocks();
});

// The notice carries an id and no action, so the screen comes from the content that the school
// keeps for push 7. While the advert is up there are no tabs, and the opening step waits for them;
// the receipt is sent after the opening.
test('the notice that started an iPhone opens once the advert has made way, and only then counts as read', async () => {
  phone.reset('ios');
  phone.answer('ImShow', 'notifyColdStartJump', notice({pushId: 7}));
  const {state} = openApp({student: '1001', prepare: (school) => void (school.advert = {picture: 'data:,'})});
  const skip = await screen.findByText(/跳过/);
  await settle();
  expect(state.receipts).toEqual([]);

  fireEvent.click(skip);
  expect(await screen.findByText('我的班级')).toBeVisible();
  await waitFor(() => expect(state.receipts).toEqual(['read 7']));
});

// Arrival is reported at once, reading is queued until somebody has signed in. The third event has
// the id 0, which stands for no push: it opens its own action, with params given as text, and adds
// no receipt.
test('the receipt of a notice that was read while signed out waits for the sign-in', async () => {
  const {state, app} = openApp();
  await screen.findByRole('tab', {name: '首页'});
  act(() => {
    phone.emit('receiveMsg', '{"pushId":"7"}');
    phone.emit('pelimorOpenNotification', notice({pushId: 7}));
    phone.emit('pelimorOpenNotification', notice({pushId: 0, action: 'AddressManger', params: '{}'}));
  });
  expect(await screen.findByText('我的班级')).toBeInTheDocument();
  expect(state.receipts).toEqual(['received 7']);

  // Makes the school accept the token "new" as student 1001; the login that follows sends the
  // queued receipt.
  state.tokens.new = '1001';
  await act(() => app.dispatch({type: 'app/visitorLogin', payload: {token: 'new'}}));
  await waitFor(() => expect(state.receipts).toEqual(['received 7', 'read 7']));
});

test('a link to the weekly data survives the one-key sign-in', async () => {
  phone.answer('AppSet', 'canShanYanLogin', 1);
  const {app, state} = openApp();
  // With no plans at the school, the weekly data page shows its empty text, which proves that the
  // link was followed after the sign-in.
  state.plans = {};
  await screen.findByRole('tab', {name: '首页'});
  act(() => phone.emit('url', {url: 'pelimor://h5/studyData'}));

  fireEvent.click(within(await screen.findByRole('alertdialog')).getByText('登录'));
  expect(await screen.findByText('当前账号暂无学习计划')).toBeVisible();
  expect(app.state()).toMatchObject({login: true, user: {uid: '1001'}});
});

test('a link to the weekly data opens it for a partner\'s student, whose tabs come while the school is asked for his plan', async () => {
  const {school} = openApp({student: '1003'});
  school.reply('/getStudyPlanStatus', {status: 10, appendStatus: 0});
  // Both answers are held so that their order is certain: the link is opened while Home is still
  // there, the record then takes Home away, and the plan comes last. The link must still end at
  // Weekly.
  const [tellRecord, tellPlan] = [school.hold('/users/info'), school.hold('/getStudyPlanStatus')];
  await screen.findByRole('tab', {name: '首页'});
  act(() => phone.emit('url', {url: 'pelimor://h5/studyData'}));
  await waitFor(() => expect(school.sent('/getStudyPlanStatus')).toHaveLength(1));
  await act(async () => tellRecord());
  await waitFor(() => expect(screen.queryByRole('tab', {name: '首页'})).toBeNull());
  await act(async () => tellPlan());
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Weekly'));
});

test('a partner\'s student, who has no Home, gets what his iPhone\'s pages and the start advert open', async () => {
  phone.reset('ios');
  const {app} = openApp({student: '1003', prepare: (school) => void (school.advert = {picture: 'data:,', url: 'https://school.example/offer'})});
  const advert = await screen.findByRole('link', {name: '查看活动详情'});
  // The click has to wait for the record, since it is the record that makes him a partner's
  // student and decides which tabs he gets.
  await waitFor(() => expect(app.state().user.isQELTA).toBe(true));
  fireEvent.click(advert);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('QELTAStudy'));
  await waitFor(() => expect(callsOf('WebView')).toEqual([expect.arrayContaining([expect.stringContaining('https://school.example/offer')])]));
  expect(callsOf('registerApp')).toHaveLength(1);

  // With the path openPage the action is read from the inner params, not from the event itself.
  act(() => phone.emit('OpenRNPage', {path: 'openPage', param: {params: {action: 'AddressManger'}}}));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('AddressManger'));
  act(() => phone.emit('toLogin'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Login'));
});

test('a one-key sign-in that the school refuses says so and leaves no overlay', async () => {
  // Empties the school's list of students, so that the one-key token belongs to nobody.
  const {app} = openApp({prepare: (state) => state.students.splice(0)});
  await screen.findByRole('tab', {name: '首页'});
  // The overlay of the start must be gone first, or the next check could take it for the one of
  // the sign-in.
  await waitFor(() => expect(screen.queryByRole('progressbar', {name: '加载中'})).toBeNull());
  act(() => phone.emit('GetOneKeyLoginToken', JSON.stringify({status: '{"token":"one-key"}', params: ''})));
  expect(screen.getByRole('progressbar', {name: '加载中'})).toBeVisible();
  expect(await screen.findByText('账号或密码错误')).toBeVisible();
  expect(screen.queryByRole('progressbar', {name: '加载中'})).toBeNull();
  expect(app.state().login).toBe(false);
});

test('a token that the host hands over twice signs in once', async () => {
  const {school} = openApp();
  await screen.findByRole('tab', {name: '首页'});
  const tell = () => phone.emit('GetOneKeyLoginToken', JSON.stringify({status: '{"token":"one-key"}', params: ''}));
  // The second token arrives before the first sign-in has been answered, and must not lead to
  // another request.
  act(tell);
  act(tell);
  expect(await screen.findByText('提示：登录成功')).toBeVisible();
  expect(school.sent('/flashLogin')).toHaveLength(1);
});

test('a visitor who turns out to be a partner\'s student returns to the study tab that he has', async () => {
  // The oem is set on the record before the start, but the app learns of it with the sign-in.
  // Until then it shows a visitor's tabs, so the wanted "Study" has to be turned into "QELTAStudy"
  // afterwards.
  openApp({prepare: ({students}) => void (students[0]!.info.oem = 'morvi')});
  await screen.findByRole('tab', {name: '首页'});
  const opened: unknown[] = [];
  const tabs = listen('goToMainTab', ({name}) => opened.push(name));
  const params = JSON.stringify({routeName: 'Study'});
  act(() => phone.emit('GetOneKeyLoginToken', JSON.stringify({status: '{"token":"one-key"}', params})));
  await waitFor(() => expect(opened).toEqual(['QELTAStudy']));
  tabs.remove();
});

test('the messages load, and move, also where their client had signed in before the app listened', async () => {
  phone.answer('AppSet', 'saveToken', undefined);
  // No login event is sent in this test: the app has to learn from this answer that the client is
  // already signed in.
  phone.answer('ImShow', 'checkImLoginStatus', '1');
  const {app, state} = openApp({student: '1001'});
  // Five empty objects match any five conversations, as toMatchObject compares the length of an
  // array but just the named fields of its objects.
  await waitFor(() => expect(app.state()).toMatchObject({hasImIcon: true, conversationList: [{}, {}, {}, {}, {}]}));
  // Takes one conversation away at the school, so a list of four proves that the host's event led
  // to a fresh load.
  state.mailboxes['1001']!.conversations.pop();
  act(() => phone.emit('onNewConversation'));
  await waitFor(() => expect(app.state().conversationList).toHaveLength(4));
});

test('the app knows whether it is online', async () => {
  const {app} = openApp();
  for (const [connection, hasNetwork] of [['none', false], ['cellular', true]] as const) {
    act(() => phone.emit('connection', connection));
    expect(app.state().hasNetwork).toBe(hasNetwork);
  }
});

// An empty mobile leads to the question, except for a tourist. The check waits a moment first,
// because two of the three rows expect that nothing appears.
test.each([
  ['a student', {mobile: ''}, true],
  ['a tourist', {mobile: '', isTourist: true}, false],
  ['a student with a number', {mobile: '13800000001'}, false],
])('whether %s has to bind a phone', async (_, info, isAsked) => {
  openApp({student: '1001', prepare: ({students}) => void Object.assign(students[0]!.info, info)});
  await screen.findByRole('tab', {name: '首页'});
  await settle();
  expect(Boolean(screen.queryByText('关联手机号'))).toBe(isAsked);
});

// The columns are the stored mark, the host's answer and whether the practice reopens. Either a
// mark of '0' or an answer of '1' is enough; a mark of '1' with the answer 0 leaves the student at
// Home.
test.each([
  ['the app was left in the middle of one', '0', 0, true],
  ['the host wants it back', null, '1', true],
  ['neither', '1', 0, false],
])('the last practice reopens when %s', async (_, mark, hostAnswer, reopens) => {
  if (mark) localStorage.setItem('continueLearning', mark);
  phone.answer('AppSet', 'isNormalContinueLearn', hostAnswer);
  openApp({student: '1001'});
  await screen.findByRole('tab', {name: '首页'});
  await settle();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(reopens ? 'DoQuestion' : 'Home'));
  // The mark is used up by the reopening, so the next start does not repeat it.
  if (mark === '0') expect(localStorage.getItem('continueLearning')).toBeNull();
});

test('a record that comes late takes nobody out of what he has opened meanwhile', async () => {
  localStorage.setItem('continueLearning', '0');
  const {school} = openApp({student: '1001'});
  const release = school.hold('/users/info');
  await screen.findByRole('tab', {name: '首页'});
  act(() => phone.emit('url', {url: 'pelimor://{"action":"AddressManger","params":{}}'}));
  await screen.findByRole('heading', {name: '编辑地址'});
  await act(async () => release());
  // Waits until the app has really asked for the last practice. Otherwise the unchanged route
  // might merely mean that the record had not been handled yet.
  await waitFor(() => expect(school.asked.join()).toContain('continueLearning'));
  await settle();
  expect(navigationRef.getCurrentRoute()?.name).toBe('AddressManger');
});

test('Home asks once what the student did last, as soon as his record has come', async () => {
  const {school} = openApp({student: '1001'});
  // Holding the record shows that Home waits for it; the single request counted at the end rules
  // out one before and another after.
  const release = school.hold('/users/info');
  await screen.findByRole('tab', {name: '首页'});
  await settle();
  await act(async () => release());
  expect(await screen.findByText(/^继续(练习|学习): /)).toBeVisible();
  expect(school.sent('/users/continueLearning')).toHaveLength(1);
});

test('who is told at the start advert that his sign-in has expired gets to the sign-in', async () => {
  // The tokens are dropped right after the start, so the school no longer knows the stored sign-in
  // when it is asked. The Login route can be seen once the advert has been skipped.
  openApp({student: '1001', prepare: (school) => void (school.advert = {picture: 'data:,'})}).state.tokens = {};
  fireEvent.click(await screen.findByRole('button', {name: '立即登录'}));
  fireEvent.click(screen.getByText(/跳过/));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Login'));
});

// JSON text supplies the version, message and time; any other text becomes the message as a whole,
// with the rest empty.
test.each([
  ['{"version":"3.4.9","msg":"boom","time":"12:00"}', {uuid: 'browser-phone', msg: 'boom', appVersion: '3.4.9', time: '12:00'}],
  ['Segmentation fault', {uuid: 'browser-phone', msg: 'Segmentation fault', appVersion: '', time: ''}],
  ['withheld', {uuid: '', msg: 'withheld', appVersion: '', time: ''}],
])('the last crash is reported and then forgotten: %s', async (text, report) => {
  localStorage.setItem('phone-id', 'browser-phone');
  // The device question never gets an answer in this case. The report must go out all the same,
  // with an empty uuid.
  if (!report.uuid) phone.answer('AppSet', 'getPushDeviceInfo', () => new Promise(() => undefined));
  phone.answer('AppSet', 'getCrashText', text);
  const {state} = openApp();
  await waitFor(() => expect(callsOf('removeCrash')).toHaveLength(1));
  expect(state.crashes).toEqual([report]);
});

test('a theme that the student chose stays after a visit to another app', async () => {
  localStorage.setItem('phone-theme', '2');
  const {app} = openApp();
  await waitFor(() => expect(app.state().isDarkMode).toBe(true));
  await goAwayAndReturn();
  expect(app.state().isDarkMode).toBe(true);
  // One call in all: coming back from another app does not set the theme a second time.
  expect(callsOf('setDarkModelType')).toEqual([[2]]);
});

test('the back key leaves the app from its first screen, and the return looks for messages', async () => {
  const {school} = openApp();
  await screen.findByRole('tab', {name: '首页'});
  act(() => phone.emit('url', {url: 'pelimor://{"action":"AddressManger","params":{}}'}));
  await screen.findByRole('heading', {name: '编辑地址'});
  // This first press closes the page and must not leave the app; the second, on Home, does.
  act(() => phone.back());
  await waitFor(() => expect(screen.queryByRole('heading', {name: '编辑地址'})).toBeNull());
  expect(callsOf('exit')).toEqual([]);

  act(() => phone.back());
  await waitFor(() => expect(callsOf('exit')).toHaveLength(1));
  expect(localStorage.getItem('exitApp')).toBe('1');
  await goAwayAndReturn();
  expect(localStorage.getItem('exitApp')).toBe('0');
  // The return finds no stored sign of messages and therefore asks the school for the messaging
  // profile.
  expect(school.asked).toContain('GET /api/v1/im/imUser/getUserInfo');
  cleanup();
});
