/*
 * Drives the whole tab bar through the rendered Home screen: which tabs a student has, what the
 * messages badge shows, and where presses and events from elsewhere lead. The phone host and the
 * school's server are played by test doubles, so a test sets their answers first, then renders,
 * then speaks through the store, the app's events or the host's events. Results are read from the
 * drawn tabs, from the calls that the phone recorded and from the navigation's current route.
 */
import {act, screen, waitFor, within} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {phone} from '../../host/phone';
import {navigationRef} from '../../navigation/navigationRef';
import {renderScreen} from '../../testing/renderScreen';
import {signInAs, useSchool} from '../../testing/school';
import {emit} from '../../utils/events';

const tabs = () => within(screen.getByRole('tablist')).getAllByRole('tab');
const titles = () => tabs().map((tab) => tab.textContent);
const tabOf = (name: string) => screen.getByRole('tab', {name: new RegExp(name)});
/**
 * Turns a question asked by event into a return value: the listener answers at once by calling
 * `tell`, and the first answer is taken. Where nobody answers, the result is undefined.
 */
const ask = <Answer,>(question: (tell: (answer: Answer) => void) => void) => {
  const tell = jest.fn();
  question(tell);
  return tell.mock.calls[0]?.[0] as Answer | undefined;
};

test('the messages tab comes and goes with the host\'s sign-in and shows what is unread', async () => {
  useSchool();
  phone.answer('ImShow', 'checkImLoginStatus', '1');
  const {store} = await renderScreen('Home');
  await waitFor(() => expect(titles()).toEqual(['首页', '消息', '学习', '我的']));
  expect(ask<boolean>((tell) => emit('isShowImIcon', tell))).toBe(true);

  // The edges of the badge: 99 is the last count shown as it is, 100 the first that becomes "99+",
  // and 0 leaves the bare title.
  for (const [num, shown] of [[9, '9'], [99, '99'], [100, '99+'], [0, '']] as const) {
    act(() => emit('conversationUnreadNum', {num}));
    expect(tabOf('消息')).toHaveTextContent(`${shown}消息`);
  }

  act(() => emit('conversationUnreadNum', {num: 5}));
  await act(async () => store.dispatch({type: 'app/setImIcon', payload: false}));
  expect(titles()).toEqual(['首页', '学习', '我的']);
  // Losing the tab emits a count of 0, which has to reach the launcher's icon too; the last call
  // counts, since each change before it made one of its own.
  expect(phone.calls.filter(({operation}) => operation === 'setAppBadge').at(-1)?.args).toEqual([0]);
  // The bar answers this question a single time: the first to ask gets the 0, the second hears
  // nothing.
  expect([1, 2].map(() => ask<number>((tell) => emit('getConversationUnreadNum', tell)))).toEqual([0, undefined]);
});

test('the messages stay where the host says late that nobody was signed in', async () => {
  useSchool();
  // The host's answer is held back until the test calls `tell`, so that the sign-in event can
  // overtake it.
  let tell = (_status: string) => {};
  phone.answer('ImShow', 'checkImLoginStatus', () => new Promise<string>((resolve) => (tell = resolve)));
  await renderScreen('Home');
  await act(async () => phone.emit('ImLoginStateEvent', '{"isLogin":1}'));
  expect(titles()).toContain('消息');
  await act(async () => tell('0'));
  expect(titles()).toContain('消息');
});

test('who comes for the messages before their tab is led there when it comes, once', async () => {
  localStorage.setItem('IMHelpStep', '1');
  signInAs(useSchool(), '1001');
  const {store} = await renderScreen('Home');
  await act(async () => store.dispatch({type: 'app/LOGIN'}));
  const showMessages = (payload: boolean) => act(async () => store.dispatch({type: 'app/setImIcon', payload}));
  await showMessages(false);
  // There is no such tab yet, so the wish is only noted and Home stays selected.
  await act(async () => emit('goToMainTab', {name: 'Tim'}));
  expect(tabOf('首页')).toHaveAttribute('aria-selected', 'true');
  await showMessages(true);
  expect(tabOf('消息')).toHaveAttribute('aria-selected', 'true');

  await userEvent.click(tabOf('首页'));
  // The wish was used up by the first switch, so a tab that goes and comes again must not pull the
  // student away from Home.
  await showMessages(false);
  await showMessages(true);
  expect(tabOf('首页')).toHaveAttribute('aria-selected', 'true');
});

test('"全部已读" takes the badge away, without waiting for the host', async () => {
  localStorage.setItem('IMHelpStep', '1');
  phone.answer('ImShow', 'checkImLoginStatus', '1');
  // This promise never settles: a badge that waited for the host would stay for good.
  phone.answer('ImShow', 'markC2CMessageAsRead', () => new Promise(() => undefined));
  signInAs(useSchool(), '1001');
  const {store} = await renderScreen('Home');
  await act(async () => store.dispatch({type: 'app/setConversationList', payload: [{userID: 2001, showName: '周老师', unreadCount: 3}]}));
  act(() => emit('conversationUnreadNum', {num: 3}));
  await userEvent.click(tabOf('消息'));
  await userEvent.click(await screen.findByRole('button', {name: '全部已读'}));
  // The pattern is anchored at both ends, because a plain string would also be found in "3消息".
  await waitFor(() => expect(tabOf('消息')).toHaveTextContent(/^消息$/));
});

test('tabs are pressed and chosen from elsewhere; each press is counted', async () => {
  useSchool();
  await renderScreen('Home');
  await userEvent.click(tabOf('我的'));
  await userEvent.click(tabOf('我的'));
  expect(tabOf('我的')).toHaveAttribute('aria-selected', 'true');
  const counted = phone.calls.filter(({operation}) => operation === 'UMUserCustomAction').map(({args}) => args);
  // The second press hits a tab that is already selected. It switches nothing, yet it is counted.
  expect(counted).toEqual([['plm-tab-User', 'Usertab'], ['plm-tab-User', 'Usertab']]);

  await act(async () => emit('goToMainTab', {name: 'Study'}));
  expect(tabOf('学习')).toHaveAttribute('aria-selected', 'true');
  // The form of the study tab that is not the student's own has no tab.
  await act(async () => emit('goToMainTab', {name: 'NewStudy'}));
  // No tab carries this route name, so the switch has to find it among the parent navigator's
  // routes.
  expect(navigationRef.getCurrentRoute()?.name).toBe('NewStudy');
});

test('a partner\'s student has two tabs, to which all ways to others lead; a tour finds no study icon there', async () => {
  const school = useSchool();
  const {store} = await renderScreen('Home');
  // The sign-in comes after the first drawing, so the tabs have to be exchanged under a running
  // navigator.
  signInAs(school, '1003');
  await act(async () => store.dispatch({type: 'app/fetchUserInfo'}));
  expect(titles()).toEqual(['学习', '我的']);

  // The visits to User in between make each way to the study tab a real move, so that neither
  // "Home" nor "Study" passes just because the tab was selected before.
  for (const [name, title] of [['User', '我的'], ['Home', '学习'], ['User', '我的'], ['Study', '学习']] as const) {
    await act(async () => emit('goToMainTab', {name}));
    expect(tabOf(title)).toHaveAttribute('aria-selected', 'true');
  }

  const measure = ask<() => Promise<unknown>>((tell) => emit('getIconPosition', tell));
  // The partner's study tab has another route name and never receives the icon's ref, so measuring
  // is refused, without a reason.
  await expect(measure!()).rejects.toBeUndefined();

  await act(async () => store.dispatch({type: 'app/logout'}));
  expect(titles()).toEqual(['首页', '学习', '我的']);
});
