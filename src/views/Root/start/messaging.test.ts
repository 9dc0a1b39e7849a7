/*
 * Runs the messaging listeners on a store that has only the app model, against the test school and
 * without screens. Events go in through the phone or the app's own events, and the effects are
 * read from the state, the badge numbers, localStorage and the requests that the school received.
 * Each test starts with openMessages, whose listeners end after the test.
 */
import {waitFor} from '@testing-library/react';

import type {SchoolState} from '../../../../school/state';
import {phone} from '../../../host/phone';
import {appModel} from '../../../models/app';
import {accessTo} from '../../../models/app/appAccess';
import {buildStore} from '../../../models/storeBuilder';
import {signInAs, useSchool} from '../../../testing/school';
import {emit, listen} from '../../../utils/events';
import {messaging} from './messaging';

/**
 * Filled by openMessages and by single tests. Splicing empties the list as it is run, so a later
 * test does not stop the same listener again.
 */
const stops: (() => void)[] = [];
afterEach(() => stops.splice(0).forEach((stop) => stop()));

/** The app's messages without its screens; the phone signs its client in by itself. */
async function openMessages(prepare?: (state: SchoolState) => void) {
  // The school's data is changed before the sign-in, so the first profile and list that the app
  // loads already show it.
  const school = useSchool(prepare);
  signInAs(school, '1001');
  const app = accessTo(buildStore({models: [appModel]}).getStore());
  const messages = messaging(app);
  stops.push(messages.listen());
  const badges: number[] = [];
  const badge = listen('conversationUnreadNum', ({num}) => badges.push(num));
  stops.push(() => badge.remove());
  // toMatchObject compares the length of arrays, so this waits for exactly two parts. It does not
  // wait for the conversations; tests that need them wait for the names themselves.
  await waitFor(() => expect(app.state()).toMatchObject({hasImIcon: true, user: {uid: '1001'}, partList: [{}, {}]}));
  const names = () => app.state().conversationList.map(({showName}) => showName);
  // Counts from the start of the test, the first load included, so tests compare it with a number
  // taken before their own step.
  const loads = () => school.asked.filter((path) => path.endsWith('getConversationList')).length;
  return {school, app, messages, badges, names, loads, mailbox: school.state.mailboxes['1001']!};
}

test('messages arrive, change and go with the messaging account', async () => {
  const {app, badges, names, mailbox} = await openMessages();
  await waitFor(() => expect(names()).toEqual(['初级会计 2026 春季班', '陈嘉树', '李明远', '周一鸣', '学习提醒']));
  expect(app.state()).toMatchObject({unreadNum: 3, teachersToDoCount: 1, studentsQuestions: 0});
  expect(app.state().userStatusList.map(({userID}) => userID)).toEqual([2001, 2002]);
  expect(app.state().conversationList[1]).not.toHaveProperty('tipsColor');

  // The change is a copy with its id as text, so it also shows that '2001' finds the known
  // conversation. The school's mailbox keeps its old unread count.
  const teacher = mailbox.conversations[1]!;
  phone.emit('onConversationChanged', JSON.stringify({conversationList: [{...teacher, userID: '2001', unreadCount: 4}]}));
  // Text that cannot be parsed must neither throw nor move the badge, which stays at 6.
  phone.emit('onConversationChanged', 'no JSON');
  expect(badges.at(-1)).toBe(6);

  // Pinning brings the badge back from 6 to 3: the list comes from the school again, where the
  // copied change never arrived.
  emit('onConversationPinned', mailbox.conversations[2]!);
  await waitFor(() => expect(names()[0]).toBe('李明远'));
  expect(badges.at(-1)).toBe(3);

  emit('ImLoginStateEvent', '{"isLogin":"0"}');
  expect(app.state()).toMatchObject({hasImIcon: false, conversationList: [], partList: [], teachersToDoCount: 0});
  expect(badges.at(-1)).toBe(0);
  expect(localStorage.getItem('HAS_IM')).toBe('0');

  // A change that comes after the messaging sign-out must not bring a conversation back into the
  // emptied list.
  phone.emit('onConversationChanged', JSON.stringify({conversationList: [teacher]}));
  expect(names()).toEqual([]);
});

test('a teacher sees the tags of people in their own colour', async () => {
  const {app} = await openMessages(({mailboxes}) => (mailboxes['1001']!.profile.IsTeacher = true));
  await waitFor(() => expect(app.state().conversationList.map(({tipsColor}) => tipsColor)).toEqual([undefined, '#F59A23', '#F59A23', '#F59A23', '#F59A23']));
});

test('an empty list takes the tab away, and without a profile the list stays as it was', async () => {
  const {app, school, names, mailbox} = await openMessages(({mailboxes}) => (mailboxes['1001']!.profile.IsTeacher = true));
  await waitFor(() => expect(names()).toHaveLength(5));

  delete school.state.mailboxes['1001'];
  // If this list of one were taken over, the five names would shrink to one. The profile is gone
  // at the same time, and that has to keep the old list in place.
  const speak = school.reply('getConversationList', {list: [mailbox.conversations[0]]});
  emit('onGetConversationList', 'Tim');
  // The profile said true before, so false shows that the second load has got past it.
  await waitFor(() => expect(app.state().imUserInfo).toMatchObject({IsTeacher: false}));
  // A change that must not happen gives nothing to wait for, so a short pause lets a wrong one
  // show itself.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(names()).toHaveLength(5);

  // Ends the prepared answer, so the next load gets the empty list of the mailbox put back below.
  speak();
  school.state.mailboxes['1001'] = {...mailbox, conversations: []};
  emit('onGetConversationList', 'Tim');
  await waitFor(() => expect(app.state()).toMatchObject({conversationList: [], hasImIcon: false}));
  expect(localStorage.getItem('HAS_IM')).toBe('0');
});

test('a list that arrives after the sign-out is dropped', async () => {
  const {app, school, names} = await openMessages();
  await waitFor(() => expect(names()).toHaveLength(5));
  const deliver = school.hold('getConversationList');
  emit('onGetConversationList', 'Tim');
  // The request has to be out before the sign-out; otherwise no late answer would be tested.
  await waitFor(() => expect(school.asked.at(-1)).toMatch('getConversationList'));
  await app.dispatch({type: 'app/logout'});
  deliver();
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(app.state()).toMatchObject({login: false, conversationList: []});
});

test('what the school says of one student is not the next one\'s', async () => {
  const {school, app, messages, names} = await openMessages();
  await waitFor(() => expect(names()).toHaveLength(5));
  const release = school.hold('');
  const before = school.sent('').length;
  void messages.getHasImIcon();
  emit('onGetConversationList', 'Tim');
  // Both questions, one from getHasImIcon and one from the event, must have left under the first
  // student's token before it is replaced.
  await waitFor(() => expect(school.sent('')).toHaveLength(before + 2));

  // Puts the next student's token in place without a sign-out, so the late answers meet a
  // different sign-in and not a missing one.
  localStorage.setItem('X-TOKEN', 'token-1002');
  localStorage.setItem('HAS_IM', '0');
  app.dispatch({type: 'app/setConversationList', payload: []});
  // What is asked for the next one has no answer yet.
  school.hold('');
  release();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(names()).toEqual([]);
  expect(localStorage.getItem('HAS_IM')).toBe('0');
});

test('five deleted groups within a second load the list at once and at its end', async () => {
  const {names, loads} = await openMessages();
  await waitFor(() => expect(names()).toHaveLength(5));
  const before = loads();
  // The three left real let work queued through them go on while the test moves the clock by hand.
  jest.useFakeTimers({doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate']});
  try {
    for (let group = 0; group < 5; group += 1) phone.emit('onGroupConversationDelete', '{}');
    await jest.advanceTimersByTimeAsync(900);
    // At 900 ms only the first event has led to a load; by 3900 ms one more has followed for the
    // other four together.
    expect(loads() - before).toBe(1);
    await jest.advanceTimersByTimeAsync(3000);
    expect(loads() - before).toBe(2);
  } finally {
    // Has to run even after a failure, because later tests pause with setTimeout and would hang on
    // a clock that stands still.
    jest.useRealTimers();
  }
});

// The columns are the tab's answer, the stored HAS_IM and the expected reads. With undefined
// nobody listens for the question, which is different from answering false: then neither the parts
// nor the list are read.
test.each([
  ['the tab shows: its parts are read again', true, '1', {parts: 1, loads: 0}],
  ['the tab is hidden but there were messages: the list is read again', false, '1', {parts: 0, loads: 1}],
  ['nothing is known: the school is asked first', false, null, {parts: 0, loads: 1}],
  ['no tab screen answers', undefined, '1', {parts: 0, loads: 0}],
])('coming back to the app, %s', async (_, isShown, stored, expected) => {
  const {messages, names, loads} = await openMessages();
  await waitFor(() => expect(names()).toHaveLength(5));
  const before = loads();
  let parts = 0;
  const subscriptions = [listen('updatePortList', () => (parts += 1))];
  // The event carries a function, and the listener replies by calling it, as the tab screen would.
  if (isShown !== undefined) subscriptions.push(listen('isShowImIcon', (tell) => tell(isShown)));
  stops.push(() => subscriptions.forEach((subscription) => subscription.remove()));
  // Set after the first load has finished, so that the row and not the setup decides what is
  // stored.
  if (stored) localStorage.setItem('HAS_IM', stored);
  else localStorage.removeItem('HAS_IM');

  await messages.getIsShowImIcon();
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect({parts, loads: loads() - before}).toEqual(expected);
});
