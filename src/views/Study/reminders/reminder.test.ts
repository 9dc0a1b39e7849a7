/*
 * Checks the rules in `reminder`: how the school's answer is completed, when the button can be
 * pressed, how the switches move together and which week a report covers. Most cases start from
 * one record, `told`, which `known` overlays with a few changes and completes as the app does.
 * Each row of a table therefore names only what matters to it.
 */
import dayjs from 'dayjs';

import type {RemindSubscribeInfo} from '../../../services/eduApi';
import {chinaTime} from '../../../utils/dates/chinaTime';
import {bottomButton, subscriptionOf, timestampConvertToString, toggled, weekString, withDefaults} from './reminder';

/**
 * A member with WeChat bound and followed, not yet subscribed and with both ways off (2 is off, 1
 * is on).
 */
const told: RemindSubscribeInfo = {
  ...{type: 1, remind_time: 1767229200, wechat_remind_status: 2, robot_call_remind_status: 2},
  ...{is_vip: 1, is_subscribe: 0, bind_status: 1, subscribe_status: 1},
};
/**
 * The changes are laid over the record before it is completed, so they pass through `withDefaults`
 * like real data.
 */
const known = (more: object = {}) => withDefaults({...told, ...more});

// A 0 means not chosen: `type` becomes 1 and a switch becomes 2. In the last row the single WeChat
// status of 1 belongs to plan days, so it moves to the plan switch and the daily one is set to 2.
test.each([
  ['nothing set', {type: 0, remind_time: 0, wechat_remind_status: 0}, {type: 1, wechat_remind_status: 2, wechat_remind_status_for_plan: 2}],
  ['a daily reminder', {type: 0, wechat_remind_status: 1}, {type: 1, wechat_remind_status: 1, wechat_remind_status_for_plan: 2}],
  ['on plan days', {type: 2, wechat_remind_status: 1}, {type: 2, wechat_remind_status: 2, wechat_remind_status_for_plan: 1}],
])('what the school tells is completed: %s', (_, more, completed) => {
  expect(known(more)).toMatchObject(completed);
});

// The date is checked as well as the hour, because the proposal is a full timestamp of today in
// China. A bare 0 is not a time and gives the words that ask for one.
test('without a time nine o\'clock is proposed', () => {
  const {remind_time} = known({remind_time: 0});
  expect([timestampConvertToString(remind_time), chinaTime(remind_time * 1000).slice(0, 10)]).toEqual(['09:00', chinaTime().slice(0, 10)]);
  expect(timestampConvertToString(0)).toBe('请选择');
});

const [offer, save, done] = ['开启提醒', '保存修改', '已开启提醒'];
const subscribed = {is_subscribe: 1};
const member = {...subscribed, wechat_remind_status: 1};
/**
 * The same subscription without membership, which shows that calls and plan days no longer count.
 */
const guest = {...member, is_vip: 0};
const plan = {wechat_remind_status_for_plan: 1, robot_call_remind_status_for_plan: 1};
// The first object makes the school's record, the second what the student changed in his copy. A
// new time counts only while a daily way is on: with WeChat on it can be saved, with both off the
// button stays disabled. On plan days the time is not compared at all.
test.each([
  ['a member without any way', {}, {}, offer, false],
  ['a member who wants calls', {}, {robot_call_remind_status: 1}, offer, true],
  ['on plan days, both', {}, {type: 2, ...plan}, offer, true],
  ['on plan days, none', {}, {type: 2}, offer, false],
  ['a guest who wants WeChat', {is_vip: 0}, {wechat_remind_status: 1}, offer, true],
  ['a guest without', {is_vip: 0}, {robot_call_remind_status: 1}, offer, false],
  ['a subscribed member as before', member, {}, done, false],
  ['another frequency', member, {type: 2}, save, true],
  ['another time', member, {remind_time: 5}, save, true],
  ['another time with nothing on', subscribed, {remind_time: 5}, done, false],
  ['a switch off', member, {wechat_remind_status: 2}, save, true],
  ['plan days changed', {...subscribed, type: 2}, plan, save, true],
  ['plan days as before', {...subscribed, type: 2}, {remind_time: 5}, done, false],
  ['a guest\'s other time', guest, {remind_time: 5}, save, true],
  ['a guest who ends it', guest, {wechat_remind_status: 2}, save, true],
  ['a guest as before', guest, {}, done, false],
])('the button for %s', (_, model, changes, title, enabled) => {
  const own = known(model);
  expect(bottomButton(own, {...own, ...changes})).toEqual({title, enabled});
});

// One press on calls turns on both plan switches, but only the calls on a daily reminder. For a
// guest the calls go out as 2, even though the copy still has them on.
test('on plan days both ways go together, and calls are for members', () => {
  const both = toggled(known({type: 2}), 'robot_call_remind_status');
  expect(subscriptionOf(both)).toMatchObject({type: 2, wechat_remind_status: 1, robot_call_remind_status: 1});
  const daily = toggled(known(), 'robot_call_remind_status');
  expect(subscriptionOf(daily)).toMatchObject({wechat_remind_status: 2, robot_call_remind_status: 1});
  expect(subscriptionOf({...daily, is_vip: 0}).robot_call_remind_status).toBe(2);
});

// 2027-03-07 is a Sunday and still belongs to the week begun on 1 March: (0 + 6) % 7 + 7 = 13 days
// back is 22 February. A day later it is 0 + 7 = 7 days, which gives 1 March. The last row crosses
// New Year, so the second date names its year too.
test.each([
  ['2027-03-07', '2027年2月22日 ~ 2月28日'],
  ['2027-03-08', '2027年3月1日 ~ 3月7日'],
  ['2027-01-06', '2026年12月28日 ~ 2027年1月3日'],
])('on %s the report is about %s', (today, week) => {
  expect(weekString(dayjs(today))).toBe(week);
});
