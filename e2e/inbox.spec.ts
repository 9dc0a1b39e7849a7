/*
 * Covers messages, conversations and notices: unread counts, pinning, muting, replies, and what
 * stays when the network fails. The tests mostly change the mailbox in the school's state and then
 * emit the phone's event, since the event tells the app to look again. They check the screen and,
 * where it matters, the state that the school is left with. The last test counts drawn rows by a
 * hook that must be in the page before React loads.
 */
import {expect, pageLink, test} from './journey.ts';

test('a new message counts on the tab; reading it takes the count away; a pinned conversation stands first', async ({openApp, school}) => {
  const page = await openApp({student: '1001'});
  await page.getByRole('tab', {name: /消息/}).click();
  await page.getByText('跳过').click();
  const list = school.state.mailboxes['1001']!.conversations;
  const teacher = list.find(({type}) => type === 'C2C')!;
  // Changes the school's own entry in place, so the next list request returns it. The timestamp is
  // in seconds, hence the division, and makes this the newest conversation.
  Object.assign(teacher, {unreadCount: 2, lastMessageStr: '新讲义已经上传', timestamp: Math.floor(Date.now() / 1000)});
  await page.evaluate(() => window.phone.emit('onNewConversation'));
  await expect(page.getByText('新讲义已经上传')).toBeVisible();
  // The teacher's 2 come on top of 2 unread elsewhere; reading his takes the tab from 4 to 2.
  await expect(page.getByRole('tab', {name: /消息/})).toContainText('4');

  await page.getByRole('button', {name: teacher.showName}).click();
  await expect(page.getByRole('paragraph').filter({hasText: '新讲义已经上传'})).toBeVisible();
  await page.getByRole('button', {name: '关闭'}).click();
  await expect(page.getByRole('tab', {name: /消息/})).toContainText('2');
  expect(teacher.unreadCount).toBe(0);

  await page.getByRole('button', {name: '学习提醒'}).click();
  await page.getByRole('button', {name: '消息免打扰'}).click();
  await page.getByRole('button', {name: '关闭'}).click();
  await expect(page.getByRole('button', {name: '学习提醒'}).getByLabel('已屏蔽')).toBeVisible();

  const last = list.filter(({type}) => type === 'C2C').at(-1)!;
  // Held for 800 ms, the press counts as a long one and opens the menu instead of the
  // conversation.
  await page.getByRole('button', {name: last.showName}).click({delay: 800});
  await page.getByText('设为置顶').click();
  await expect(page.getByRole('button', {name: last.showName}).getByLabel('已置顶')).toBeVisible();
  // Takes the first of all pinned rows, so a conversation pinned earlier must stand below the new
  // one.
  await expect.poll(() => page.getByRole('button').filter({has: page.getByLabel('已置顶')}).first().textContent()).toContain(last.showName);

  // The school has taken it, though the list that was asked for next gets lost.
  await page.route('**/getConversationList*', (route) => route.abort());
  await page.getByRole('button', {name: last.showName}).click({delay: 800});
  await page.getByText('取消置顶').click();
  await expect(page.getByRole('button', {name: last.showName}).getByLabel('已置顶')).toBeHidden();
  // Of the two rows the first in the document counts: unpinned, the other falls below the teacher,
  // whose message is the newest.
  await expect(page.getByRole('button').filter({hasText: teacher.showName}).or(page.getByRole('button', {name: last.showName})).first()).toContainText(teacher.showName);

  // In a dead spot nothing is marked as read, and the badge comes back.
  await page.context().setOffline(true);
  await page.getByRole('button', {name: '全部已读'}).click();
  const badges = () => page.evaluate(() => window.phone.calls.filter(({operation}) => operation === 'setAppBadge').map(({args}) => args[0]));
  // The badge goes to 0 at once and back to 2 when the request fails; the last two calls show both
  // steps.
  await expect.poll(async () => (await badges()).slice(-2)).toEqual([0, 2]);
});

test('conversations that got lost on the way are no empty list, and come at the next try', async ({openApp, page}) => {
  // Has to come before the app opens, so that its timers run on the clock that is moved below.
  await page.clock.install();
  const lost = '**/getConversationList*';
  await page.route(lost, (route) => route.abort());
  await openApp({student: '1001'});
  await page.getByRole('tab', {name: /消息/}).click();
  await page.getByText('跳过').click();
  // Skips ten seconds, so that timers due by then fire without a real wait.
  await page.clock.fastForward('00:10');
  await expect(page.getByText('网络错误，请检查网络!').last()).toBeVisible();
  await page.unroute(lost);
  await page.getByRole('button', {name: '重试'}).click();
  await expect(page.getByRole('button', {name: '陈嘉树'})).toBeVisible();
});

test('a group is muted where it is read, stays muted and goes on counting', async ({openApp, school}) => {
  const page = await openApp({student: '1001'});
  await page.getByRole('tab', {name: /消息/}).click();
  await page.getByText('跳过').click();
  const group = school.state.mailboxes['1001']!.conversations.find(({type}) => type === 'GROUP')!;
  const row = page.getByRole('button', {name: group.showName});
  await row.click();
  await page.getByRole('button', {name: '消息免打扰'}).click();
  await expect(page.getByRole('button', {name: '恢复提醒'})).toBeVisible();
  await page.getByRole('button', {name: '关闭'}).click();

  // Muting must not stop the count: the row has to show all 88.
  Object.assign(group, {unreadCount: 88, lastMessageStr: '明天的直播改到九点'});
  await page.evaluate(() => window.phone.emit('onNewConversation'));
  await expect(row).toContainText('88');
  await row.click();
  // The failed request must leave the group muted, so the same button is still there for the
  // second try.
  await page.context().setOffline(true);
  await page.getByRole('button', {name: '恢复提醒'}).click();
  await expect(page.getByText('设置失败，请稍后再试')).toBeVisible();
  await page.context().setOffline(false);
  await page.getByRole('button', {name: '恢复提醒'}).click();
  await expect(page.getByRole('button', {name: '消息免打扰'})).toBeVisible();
});

test('a teacher sees his questions, and his status at each visit', async ({openApp, school}) => {
  const {parts, profile} = school.state.mailboxes['1004']!;
  parts[0]!.unReadNum = 120;
  const page = await openApp({student: '1004'});
  await page.getByRole('tab', {name: /消息/}).click();
  await page.getByText('跳过').click();
  await expect(page.getByRole('button', {name: /我的待办/})).toContainText('120');
  await expect(page.getByText('答疑中...')).toBeVisible();
  // Nothing is tapped or emitted here, so the page has to ask for the status again by itself.
  profile.userStatus = {id: 2, name: '授课中', image: {id: 2, url: ''}};
  await expect(page.getByText('授课中...')).toBeVisible();
  await page.getByRole('tab', {name: '首页'}).click();
  await page.getByRole('tab', {name: /消息/}).click();
  // Waits until the profile has been asked for more than twice, the return to the tab included,
  // before the status changes once more.
  await expect.poll(() => school.asked.filter((path) => path.endsWith('/getUserInfo')).length).toBeGreaterThan(2);
  profile.userStatus = {id: 1, name: '开会中', image: {id: 1, url: ''}};
  await expect(page.getByText('开会中...')).toBeVisible();
});

test('a notice leads to its page and is read; an answer can be answered', async ({openApp, school}) => {
  const page = await openApp({student: '1001', link: pageLink('MessageCenter')});
  await page.getByText('回复', {exact: true}).nth(2).click();
  const sheet = page.getByRole('dialog', {name: '回复'});
  await sheet.getByRole('textbox').fill('明白了👍');
  await sheet.getByText('发送').click();
  await expect(page.getByText('回复成功')).toBeVisible();
  // The emoji travels as its short code, and the reply carries the comment and the student it
  // answers.
  expect(school.state.sentReplies).toEqual([expect.objectContaining({replyContent: '明白了:+1:', commentID: 62, targetUserID: 1002})]);

  await page.getByRole('tab', {name: /通知/}).click();
  await expect(page.getByRole('tab', {name: /通知/})).toContainText('3');
  // Two quick taps must open one page: a second copy would give the text below two matches, which
  // the check refuses.
  await page.getByText('系统通知').dblclick();
  await expect(page.getByText('类型 | 解析')).toBeVisible();
  // Of three unread notices only the opened one is marked; 1 and 2 stay, so the tab later shows 2.
  await expect.poll(() => school.state.inboxes['1001']!.notices.filter(({isRead}) => !isRead).map(({id}) => id)).toEqual([1, 2]);
  await page.getByRole('button', {name: /^初级会计实务 \| 年末/}).click();
  await expect(page.getByRole('heading', {name: '题目'})).toBeVisible();
  await page.getByRole('button', {name: '关闭'}).click();
  await page.getByRole('button', {name: '返回'}).last().click();
  await expect(page.getByRole('tab', {name: /通知/})).toContainText('2');
  await page.getByText('全部已读').click();
  await expect(page.getByText('未读')).toHaveCount(0);
});

/**
 * The few fields of React's internal tree nodes that `watchRows` reads.
 */
interface Fiber {
  tag: number;
  flags: number;
  memoizedProps: {item?: {showName: string}; showLongPressMenu?: unknown} | null;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

/** Lists in `window.drawn` which rows React draws again, as its developer tools would. Runs in the page. */
function watchRows() {
  const drawn: string[] = [];
  const look = (first: Fiber | null) => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      const {item, showLongPressMenu} = fiber.memoizedProps ?? {};
      // A row counts when it was there before (`alternate`), is a function component (tag 0) and
      // did work in this commit (flag 1). The two props tell a conversation row from other
      // components.
      if (fiber.alternate && fiber.tag === 0 && item && showLongPressMenu && fiber.flags & 1) drawn.push(item.showName);
      // React keeps the same child pointer for a subtree it skipped. Going down there would find
      // flags left from an earlier commit and list rows that were not drawn now.
      if (fiber.child !== fiber.alternate?.child) look(fiber.child);
    }
  };
  const onCommitFiberRoot = (_: number, root: {current: Fiber}) => look(root.current.child);
  const nothing = () => undefined;
  // React reports its commits to a hook with this shape if it finds one while loading; the other
  // callbacks have nothing to do.
  const hook = {supportsFiber: true, inject: () => 1, onCommitFiberRoot, onCommitFiberUnmount: nothing, onPostCommitFiberRoot: nothing};
  Object.assign(window, {drawn, __REACT_DEVTOOLS_GLOBAL_HOOK__: hook});
}

test('of a thousand conversations a change draws one again', async ({openApp, school, page}) => {
  const mailbox = school.state.mailboxes['1001']!;
  const now = Math.floor(Date.now() / 1000);
  // Each entry is a second older than the one before, so the list order is known, and index 3 is
  // 同学3.
  mailbox.conversations = Array.from({length: 1000}, (_, index) => ({type: 'C2C', userID: 5000 + index, timestamp: now - index, unreadCount: 0, showName: `同学${index}`, lastMessageStr: '你好'}));
  await page.addInitScript(watchRows);
  await openApp({student: '1001'});
  await page.getByRole('tab', {name: /消息/}).click();
  await page.getByText('跳过').click();
  await expect(page.getByRole('button', {name: /^同学9 /})).toBeAttached();

  // A handle to the array in the page, not a copy, so it can be emptied there and read again
  // later.
  const drawn = await page.evaluateHandle(() => (window as unknown as {drawn: string[]}).drawn);
  const changed = {...mailbox.conversations[3], unreadCount: 7};
  await drawn.evaluate((names, entry) => {
    // Emptied in place, because the hook goes on pushing into this very array. It drops the rows
    // drawn while the list was loading.
    names.length = 0;
    window.phone.emit('onConversationChanged', JSON.stringify({conversationList: [entry]}));
  }, changed);
  await expect(page.getByRole('button', {name: /^同学3 /})).toContainText('7');
  expect(await drawn.jsonValue()).toEqual(['同学3']);
});
