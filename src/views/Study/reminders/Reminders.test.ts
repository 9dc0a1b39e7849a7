/*
 * Drives the `Reminders` store without rendering it, against a simulated school and phone. The
 * tests call the store's methods in the order a student would and then look at its state, the
 * toasts, the requests that reached the school and the stored date. Changes of dialog go through a
 * timer in the store, which is why some steps wait for `open`.
 */
import {waitFor} from '@testing-library/react';

import {overlays} from '../../../components/Overlay/overlays';
import {phone} from '../../../host/phone';
import {signInAs, useSchool} from '../../../testing/school';
import {chinaTime} from '../../../utils/dates/chinaTime';
import {Reminders} from './Reminders';
import {SubscribeDialogType} from './SubscribeDialog';

/**
 * Keeps the first argument of each toast, in the order shown, so an empty list proves that nothing
 * was said.
 */
const toasts = () => phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => args[0]);

/**
 * The subscription has to be loaded first, or there would be no `subscribeInfo` to copy. The copy
 * has WeChat reminders switched on and stands for what the sheet hands over when it gives way to
 * another dialog.
 */
async function openReminders() {
  const school = useSchool();
  signInAs(school, '1001');
  const reminders = new Reminders();
  await reminders.loadSubscription();
  const copy = {...reminders.state.subscribeInfo!, wechat_remind_status: 1};
  return {school, reminders, copy};
}

// The date is stored as JSON, hence the quotes in the expected text. The second call strips them,
// finds today's date and returns before it asks the school, so the count stays at one.
test('the call to study comes once a day', async () => {
  const {school, reminders} = await openReminders();
  await reminders.askForReport();
  expect(reminders.state.studyReportRemindModel).toMatchObject({type: 3, u_name: '林小夏'});
  reminders.answerReport();
  expect(localStorage.getItem('STUDY_REMINDER_DATE')).toBe(`"${chinaTime().slice(0, 10).replaceAll('-', '')}"`);
  await reminders.askForReport();
  expect(school.asked.filter((request) => request.endsWith('remind'))).toHaveLength(1);
});

// The 50 ms give the request time to finish, so that only the overlay can still hold the call
// back.
test('the call to study waits until another dialog has been answered', async () => {
  const {reminders} = await openReminders();
  overlays.put(1, null, true);
  const call = reminders.askForReport();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(reminders.state.studyReportRemindModel).toBeUndefined();
  overlays.remove(1);
  await call;
  expect(reminders.state.studyReportRemindModel).toBeDefined();
});

// A refused request (-2) changes only `open` and the dialog's type; the copy stays in the store,
// and the second attempt can still bring it back with `bind_status` 1.
test('the settings come back as they were left, once the WeChat is bound', async () => {
  const {reminders, copy} = await openReminders();
  reminders.bindWechat(copy);
  await waitFor(() => expect(reminders.state.open).toBe('bind'));
  phone.answer('WeChat', 'sendAuthRequest', {errCode: -2});
  await reminders.boundWeChat();
  expect(reminders.state).toMatchObject({open: 'bind', subscribeDialogType: SubscribeDialogType.UnboundWeChatFailed});
  phone.answer('WeChat', 'sendAuthRequest', {errCode: 0, code: 'c'});
  await reminders.boundWeChat();
  expect(reminders.state).toMatchObject({open: 'settings', intermediateVariableModel: {...copy, bind_status: 1}});
  // The sheet may be closed and opened again before the school's next word, or without one.
  reminders.close();
  // `close` throws the copy away, so this 1 can only come from the subscription itself, which
  // `boundWeChat` updates as well.
  expect(reminders.state.subscribeInfo).toMatchObject({bind_status: 1});
});

// Without WeChat the copy returns unchanged, and the 0 is the value the school's record already
// had. The toast comes out of `openMiniProgram`, since `follow` shows none of its own.
test.each([[true, 1], [false, 0]])('with WeChat: %s, the student follows the school: %i', async (hasWeChat, subscribe_status) => {
  const {reminders, copy} = await openReminders();
  phone.answer('WeChat', 'isWXAppInstalled', hasWeChat);
  reminders.showNofollow(copy);
  await waitFor(() => expect(reminders.state.open).toBe('follow'));
  await reminders.follow();
  expect(reminders.state).toMatchObject({open: 'settings', intermediateVariableModel: {...copy, subscribe_status}});
  expect(toasts()).toEqual(hasWeChat ? [] : ['未安装微信']);
});

// Nothing is loaded here, so `openSettings` has to tell the student instead of opening an empty
// sheet.
test('without a subscription record there is nothing to set', () => {
  const reminders = new Reminders();
  reminders.openSettings();
  expect(reminders.state.open).toBeUndefined();
  expect(toasts()).toEqual(['订阅数据为空，无法弹出订阅弹框！']);
});
