/*
 * Checks what single actions leave in the app's state and what they announce. `after` lays the
 * given fields over the initial state in a new store, dispatches the actions in order and returns
 * the state, so that no case sees what another has changed.
 */
import {listen} from '../../utils/events';
import {buildStore} from '../storeBuilder';
import type {AppAction, AppDispatch} from './actions';
import {appModel} from './index';
import {defaultUser, type AppModelState} from './state';

/** What a state becomes by some actions. */
function after(state: Partial<AppModelState>, ...actions: AppAction[]): AppModelState {
  // Without the subscriptions the start-up requests don't run, and only the given actions touch
  // the state.
  const store = buildStore({models: [{...appModel, state: {...appModel.state, ...state}, subscriptions: {}}]}).getStore();
  for (const action of actions) (store.dispatch as unknown as AppDispatch)(action);
  return (store.getState() as {app: AppModelState}).app;
}

// Only the fields in the last column are compared, the rest of the state may be anything.
test.each<[string, Partial<AppModelState>, AppAction, Partial<AppModelState>]>([
  ['both message parts', {}, {type: 'app/setImPartList', payload: {list: [{unReadNum: 2}, {unReadNum: 3}]}}, {teachersToDoCount: 2, studentsQuestions: 3}],
  ['one message part', {studentsQuestions: 3}, {type: 'app/setImPartList', payload: {list: [{unReadNum: 2}]}}, {teachersToDoCount: 2, studentsQuestions: 0}],
  ['no message parts', {teachersToDoCount: 2}, {type: 'app/setImPartList', payload: {}}, {partList: [], teachersToDoCount: 0}],
  ['a purchase prompt', {updateTikuTitle: '请购买'}, {type: 'app/toggleUpdateTikuDialog', payload: {value: true}}, {isShowUpdateTikuDialog: true, tryItNowNoAction: false, categoryIDFromStudy: -1, updateTikuTitle: '请购买'}],
  ['its end', {updateTikuTitle: '请购买'}, {type: 'app/toggleUpdateTikuDialog', payload: {value: false}}, {isShowUpdateTikuDialog: false, updateTikuTitle: ''}],
])('%s', (_, before, action, expected) => {
  expect(after(before, action)).toMatchObject(expected);
});

test('an opened conversation is read; a row that has gone meanwhile changes nothing', () => {
  const row = {type: 'C2C', timestamp: 1, unreadCount: 4, showName: '陈老师', lastMessageStr: ''};
  // The payload is an index: 1 is the second row, 2 lies past the end. Both rows are one object,
  // so a write into it instead of a copy would clear both counts.
  const read = (payload: number) => after({conversationList: [row, row]}, {type: 'app/setConversationItemUnreadCount', payload});
  expect(read(1).conversationList.map(({unreadCount}) => unreadCount)).toEqual([4, 0]);
  expect(read(2).conversationList).toEqual([row, row]);
});

test('a new nickname is a new record, so that every view that shows the student redraws', () => {
  const user = defaultUser();
  const changed = after({user}, {type: 'app/modifyNickName', nickName: '小夏'}).user;
  expect([changed.nickname, user.nickname, changed === user]).toEqual(['小夏', '', false]);
});

test('the change of the theme is announced when it can be read, also without a difference', () => {
  // The flag is true before and after, yet the listener must hear the action once.
  const heard = jest.fn();
  const listener = listen('changeDarkMode', heard);
  after({isDarkMode: true}, {type: 'app/changeDarkMode', darkMode: true});
  listener.remove();
  expect(heard).toHaveBeenCalledTimes(1);
});
