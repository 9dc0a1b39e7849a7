/*
 * Tests of when the messages tab is there and which number it carries. They change a student's
 * mailbox in school, emit phone events through window.phone and watch the tab follow. The same
 * window.phone logs the calls the app makes, which tells the badge set on the app's icon.
 */
import {expect, test} from './journey.ts';

test('messages come and go with their badge', async ({openApp, school}) => {
  const page = await openApp({student: '1001'});
  const tab = page.getByRole('tab', {name: '消息'});
  await expect(tab).toContainText('3');

  const {conversations} = school.state.mailboxes['1001']!;
  const teacher = conversations[1]!;
  // The push goes into the mailbox itself, before the event is emitted. 3 + 120 = 123 unread
  // messages show as 99+.
  conversations.push({...teacher, userID: 2003, showName: '赵一凡', unreadCount: 120});
  await page.evaluate(() => window.phone.emit('onNewConversation', ''));
  await expect(tab).toContainText('99+');

  // These are copies: the new counts travel in the event, and the mailbox keeps its own.
  const read = conversations.map((conversation) => ({...conversation, unreadCount: 0}));
  await page.evaluate((list) => window.phone.emit('onConversationChanged', JSON.stringify({conversationList: list})), read);
  // toHaveText compares the whole text, so a number left beside the name would fail.
  await expect(tab).toHaveText('消息');
  const badges = await page.evaluate(() => window.phone.calls.filter(({operation}) => operation === 'setAppBadge').map(({args}) => args[0]));
  expect(badges.at(-1)).toBe(0);

  await page.evaluate(() => window.phone.emit('ImLoginStateEvent', '{"isLogin":0}'));
  await expect(tab).toHaveCount(0);
  await expect(page.getByRole('tab', {name: '首页'})).toBeVisible();
});

test('a student without a messaging account has no messages tab', async ({openApp, school}) => {
  const page = await openApp({student: '1002'});
  // Without this wait the missing tab would prove nothing, as the app might not have asked yet.
  await expect.poll(() => school.asked).toContain('GET /api/v1/im/imUser/getUserInfo');
  await expect(page.getByRole('tab', {name: '学习'})).toBeVisible();
  await expect(page.getByRole('tab', {name: '消息'})).toHaveCount(0);
});
