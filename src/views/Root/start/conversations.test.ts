/*
 * Checks how the conversation list is ordered, counted and merged with changes, on plain values
 * and without a store. A small builder makes the entries and uses the timestamp as id and name
 * too, so the order table can tell entries apart by their times.
 */
import type {ConversationEntry} from '../../../models/app/types';
import {mergeConversations, orderConversations, unreadTotal} from './conversations';

const entry = (timestamp: number, more: Partial<ConversationEntry> = {}): ConversationEntry => ({
  type: 'C2C',
  userID: timestamp,
  timestamp,
  unreadCount: 0,
  showName: `${timestamp}`,
  lastMessageStr: '',
  ...more,
});
/**
 * By time alone this gives 30, 20, 10, 5; the pinned 10 then rises above 30.
 */
const list = [entry(10, {isTop: 1}), entry(30), entry(20), entry(5, {userID: undefined, groupID: 'class'})];

test.each([
  ['the newest first, pinned ones above', undefined, [10, 30, 20, 5]],
  ['the one just pinned at the front', {userID: 20}, [20, 10, 30, 5]],
  ['a group and then its person at the front', {groupID: 'class', userID: 30}, [30, 5, 10, 20]],
  ['no move for an id of another type', {userID: '20'}, [10, 30, 20, 5]],
  ['no move for somebody unknown', {userID: 77, groupID: ''}, [10, 30, 20, 5]],
])('conversations stand with %s', (_, trigger, times) => {
  // The group moves first and the person after it, so the person ends in front: 10, 30, 20, 5
  // becomes 5, 10, 30, 20 and then 30, 5, 10, 20. Ids are compared strictly here, so '20' does not
  // find 20.
  expect(orderConversations(list, trigger).map(({timestamp}) => timestamp)).toEqual(times);
});

test('the system account does not count as unread', () => {
  expect(unreadTotal([entry(1, {type: 'SYS', unreadCount: 5}), entry(2, {unreadCount: 3})])).toBe(3);
});

test('a change takes over the message and keeps what only the school knows', () => {
  const status = {id: 4, name: '在线', image: {id: 1, url: 'a.png'}, userID: 12};
  const known = [
    entry(1, {userID: 12, showName: '陈老师', isTop: 1, classType: 2, agentInfo: 'a', tipsColor: 'orange'}),
    entry(2, {userID: 13, unreadCount: 1}),
    entry(3, {userID: undefined, groupID: 'class', isShow: 0}),
  ];
  // Merging matches ids as text, so '12' finds 12, and a groupID counts before the userID 99. The
  // second change differs only in faceUrl, which is not compared, so the known entry stays. 55 is
  // not in the list and is not added.
  const changes = [
    entry(9, {userID: '12', showName: 'chen', unreadCount: 4, lastMessageStr: '明天见'}),
    entry(2, {userID: 13, unreadCount: 1, showName: '2', faceUrl: 'new.png'}),
    entry(8, {userID: 99, groupID: 'class', isShow: 1}),
    entry(7, {userID: 55}),
  ];

  expect(mergeConversations(known, changes, [status])).toEqual([
    {...changes[0], showName: '陈老师', isTop: 1, classType: 2, agentInfo: 'a', tipsColor: 'orange', isShow: 1, userStatus: status},
    known[1],
    expect.objectContaining({groupID: 'class', timestamp: 8, isShow: 0}),
  ]);
});
