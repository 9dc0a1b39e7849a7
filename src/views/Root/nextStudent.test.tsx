/*
 * Follows pages and tabs through a change of student: what stays open, what is emptied and what is
 * closed. Each test opens a page, often handing it an address of student 1001, lets the sign-in
 * end or be replaced, signs somebody in by a form or through the host, and compares the stack and
 * the fields. A page with typed text survives for the same student, while one that was handed a
 * student's data must not show it to the next.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';

import {LIVE} from '../../../school/data/ids';
import {phone} from '../../host/phone';
import {navigate} from '../../navigation';
import {navigationRef} from '../../navigation/navigationRef';
import {goMainTabWithName} from '../../navigation/tabs';
import {renderScreen} from '../../testing/renderScreen';
import {offline, signInAs, useSchool, type TestSchool} from '../../testing/school';

const address = {id: 7, name: '林小夏', mobile: '13800000001', province: '上海市', city: '上海市', district: '徐汇区', detail: '番禺路 1 号'};
const receiver = () => screen.findByPlaceholderText<HTMLInputElement>('编辑收货人');
/**
 * Screens live in the nested state of the first root route, so this lists them from the bottom up,
 * beginning with 'Tab'.
 */
const stack = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({name}) => name);
/** What the tabs show of student 1001 alone: how far he is with a course, and which live he has reserved. */
const marks = () => [screen.queryAllByText(/^学习到/), screen.queryAllByRole('button', {name: '已预约', hidden: true})].map(({length}) => length > 0);

/**
 * The reservation belongs to 1001 alone, so the second of the `marks` is true only while his data
 * is shown.
 */
const openSchool = () => useSchool(({reservations}) => void reservations.add(`1001 ${LIVE.free}`));

async function signIn(uid: string) {
  fireEvent.click(await screen.findByRole('checkbox'));
  // The last digit of the uid completes the number: '1002' signs in with 13800000002.
  fireEvent.change(screen.getByLabelText('请输入账号'), {target: {value: `1380000000${uid.at(-1)}`}});
  fireEvent.change(screen.getByLabelText('请输入密码'), {target: {value: 'pelimor123'}});
  fireEvent.keyDown(screen.getByLabelText('请输入密码'), {key: 'Enter'});
  await waitFor(() => expect(stack()).not.toContain('Login'));
}

async function signInAnew() {
  fireEvent.change(await screen.findByLabelText('请输入验证码'), {target: {value: '2468'}});
  fireEvent.change(screen.getByLabelText('请输入密码'), {target: {value: 'evening2027'}});
  // Screens further down stay in the document and may carry the same text; the last match belongs
  // to the topmost one.
  fireEvent.click(screen.getAllByText('立即登录').at(-1)!);
  await waitFor(() => expect(stack()).not.toContain('ForgetPassword'));
}

const bothPages = ['Tab', 'EditAddress', 'MyStudyCenter'];
// `pages` is the stack after the sign-in, `kept` the typed receiver that must survive, and `has`
// the two marks at the end. Student 1002 gets only the tabs, and neither mark of 1001.
test.each([
  {who: 'a student who renews his expired sign-in', first: '1001', next: '1001', pages: bothPages, kept: ['林夏'], has: [true, true]},
  {who: 'a student who renews it while the school doesn\'t answer his sign-out', first: '1001', next: '1001', pages: bothPages, kept: ['林夏'], has: [true, true], hangs: '/mLogout'},
  {who: 'another student', first: '1001', next: '1002', pages: ['Tab'], kept: [], has: [false, false]},
  {who: 'a visitor', first: '', next: '1001', pages: bothPages, kept: ['林夏'], has: [true, true]},
])('$who finds his own pages and tabs, with what the school refused before', async ({first, next, pages, kept, has, hangs}) => {
  const school = openSchool();
  // Has to be in place before the sign-in expires, because that is when the sign-out is sent.
  const answer = hangs && school.hold(hangs);
  if (first) signInAs(school, first);
  await renderScreen('Home');
  // Unless the marks were seen first, their absence further down would prove nothing.
  await waitFor(() => expect(marks()).toEqual([first !== '', first !== '']));
  await act(async () => navigate('EditAddress', first ? {data: address} : undefined));
  fireEvent.change(await receiver(), {target: {value: '林夏'}});

  // Every token is void now, though the app learns of it only when the next screen asks the school
  // for something.
  school.state.tokens = {};
  await act(async () => navigate('MyStudyCenter'));
  await screen.findByText('登录后可享受更多服务~');
  // The marks go as soon as the sign-in has expired, before it is known who comes next.
  expect(marks()).toEqual([false, false]);
  fireEvent.click(screen.getAllByText('立即登录').at(-1)!);
  await signIn(next);
  expect(stack()).toEqual(pages);
  expect(screen.queryAllByPlaceholderText<HTMLInputElement>('编辑收货人').map(({value}) => value)).toEqual(kept);
  // Compares the array itself, so rows must use `bothPages` to be checked. The study centre was
  // refused at first and has to load its content without being opened again.
  if (pages === bothPages) expect((await screen.findAllByText('录播课'))[0]).toBeVisible();
  await act(async () => goMainTabWithName('Home'));
  await waitFor(() => expect(marks()).toEqual(has));
  // Lets the held sign-out finish inside the test.
  if (answer) await act(async () => answer());
});

test.each([
  ['by his password', 'Login', signIn],
  ['by a new password, which brings his record later', 'ForgetPassword', signInAnew],
] as const)('a page that another student asked for opens anew when he signs in %s, although the one before him has left it open', async (_, form, signInBy) => {
  signInAs(openSchool(), '1001');
  const {store} = await renderScreen('EditAddress', {data: address});
  // The app must know whose page this is before he signs out, so the test waits for his record.
  await waitFor(() => expect(store.getState().app).toMatchObject({user: {uid: '1001'}}));
  expect(await receiver()).toHaveValue('林小夏');
  await act(async () => store.dispatch({type: 'app/logout'}));
  // Whatever opens above it meanwhile may have been handed something by it.
  await act(async () => navigate('ModifyUserField', {field: 'realname', value: '林小夏'}));
  // `routeName` is the page to open after the sign-in. The number matters for the second form:
  // `signInAnew` types none, so this one makes the student 1002.
  await act(async () => navigate(form, {routeName: 'EditAddress', mobile: '13800000002'}));
  await signInBy('1002');
  await waitFor(() => expect(store.getState().app).toMatchObject({user: {uid: '1002'}}));
  await waitFor(() => expect(stack()).toEqual(['Tab', 'EditAddress']));
  // An empty field shows that this is a new page; the old one would still hold 林小夏.
  expect(await receiver()).toHaveValue('');
});

/** By the host's own page, which covers the app without a word to it. */
async function signInByHost({state}: TestSchool, uid: string) {
  // A token of its own for each uid, known to the school before the host reports it.
  state.tokens[`host-${uid}`] = uid;
  await act(async () => phone.emit('TouristLoginToken', JSON.stringify({status: `host-${uid}`})));
}

test('a page that a visitor has opened stays for whoever signs in at last, as new', async () => {
  const school = openSchool();
  const {store} = await renderScreen('EditAddress');
  await signInByHost(school, '1001');
  await waitFor(() => expect(store.getState().app).toMatchObject({user: {uid: '1001'}}));
  fireEvent.change(await receiver(), {target: {value: '林夏'}});
  await act(async () => store.dispatch({type: 'app/logout'}));
  await signInByHost(school, '1002');
  // Looks the field up again at each try, since the page is built anew and the old input goes with
  // it.
  await waitFor(async () => expect(await receiver()).toHaveValue(''));
  expect(stack()).toEqual(['Tab', 'EditAddress']);

  // By now a student has handed it something.
  await act(async () => navigate('EditAddress', {data: address}));
  // The same change of student now closes the page, because it was handed an address while 1002
  // was signed in.
  await signInByHost(school, '1001');
  await waitFor(() => expect(stack()).toEqual(['Tab']));
});

test('the page with which the app starts stays when the sign-in turns out to have expired', async () => {
  const school = openSchool();
  signInAs(school, '1001');
  school.state.tokens = {};
  const refuse = school.hold('');
  const {store} = await renderScreen('EditAddress');
  await receiver();
  // The refusal arrives only now, when the page is already drawn, so it has to outlast an expiry
  // that comes late.
  await act(async () => refuse());
  await waitFor(() => expect(store.getState().app).toMatchObject({login: false}));
  await signInByHost(school, '1001');
  await waitFor(() => expect(store.getState().app).toMatchObject({user: {uid: '1001'}}));
  expect(stack()).toEqual(['Tab', 'EditAddress']);
});

test('what a student was handed before the school had confirmed his sign-in closes for another one', async () => {
  const school = openSchool();
  signInAs(school, '1001');
  // With both answers held back, the page opens before the app has heard from the school who is
  // signed in; it must still count as 1001's.
  const answers = [school.hold('/isLogin'), school.hold('/users/info')];
  const {store} = await renderScreen('Home');
  await act(async () => navigate('EditAddress', {data: address}));
  expect(await receiver()).toHaveValue('林小夏');
  answers.forEach((answer) => answer());
  await waitFor(() => expect(store.getState().app).toMatchObject({user: {uid: '1001'}}));
  await signInByHost(school, '1002');
  await waitFor(() => expect(stack()).toEqual(['Tab']));
});

test('nothing is left of a student whose record has never arrived', async () => {
  const school = openSchool();
  const speak = school.reply('/users/info', offline);
  signInAs(school, '1001');
  await renderScreen('Home');
  // Courses and reservations don't need the record, so the tabs show 1001's marks even though his
  // record couldn't be fetched. They have to be cleared all the same.
  await waitFor(() => expect(marks()).toEqual([true, true]));
  await act(async () => navigate('EditAddress', {data: address}));
  expect(await receiver()).toHaveValue('林小夏');
  speak();
  await signInByHost(school, '1002');
  await waitFor(() => expect(stack()).toEqual(['Tab']));
  await waitFor(() => expect(marks()).toEqual([false, false]));
});

test('"活动" stays for whoever signs in on it, with his own banks and the one that was chosen', async () => {
  const school = openSchool();
  signInAs(school, '1001');
  await renderScreen('TiKuShare', {id: 1});
  fireEvent.click(await screen.findByRole('radio', {name: /中级精品题库.*到期/}));
  fireEvent.click(await screen.findByText('【退出】'));
  fireEvent.click(await screen.findByText('请登录'));
  await signIn('1002');
  // The chosen bank stays chosen, but its label now speaks for 1002: 未开通 where 1001 had an expiry.
  expect(await screen.findByRole('radio', {name: /中级精品题库.*未开通/})).toBeChecked();
  expect(stack()).toEqual(['Tab', 'TiKuShare']);
});
