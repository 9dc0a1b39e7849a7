/*
 * Covers the study tab: choosing a product, the tour, lessons, subjects, the earlier form by
 * class, reminders and a partner's class. Each test opens the app as one of the school's students,
 * and what that student owns decides which dialogs and offers he meets. The small helpers name
 * things by role and label, as a student would see them. Lessons and web pages open in the host,
 * so they are checked through the calls recorded on window.phone, and effects on the school
 * through school.state and school.asked.
 */
import type {Page} from '@playwright/test';

import {COURSE, OTHER_CLASS, SUBJECT} from '../school/data/ids.ts';
import {expect, test} from './journey.ts';

const dialog = (page: Page) => page.getByRole('dialog');
/**
 * A string has to be the button's whole name. A pattern is for names that hold more than the test
 * cares about, such as /已订阅/.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: typeof name === 'string'}).click();
/** A row of the drawer. */
const choose = (page: Page, name: string | RegExp) => page.getByRole('radio', {name, exact: typeof name === 'string'}).click();
const section = (page: Page, name: string) => page.getByRole('tab', {name, exact: true});
/** A course of the open tab; Home, which lies behind it, offers the same. */
const course = (page: Page, name: string) => page.getByRole('button', {name});
/**
 * Returns the first argument of the recorded calls to one operation, oldest first. The function
 * runs in the browser and can't see this scope, so the name is handed over as an argument.
 */
const called = (page: Page, operation: string) =>
  page.evaluate((name) => window.phone.calls.filter((call) => call.operation === name).map(({args}) => args[0]), operation);

/** Taps the offer that slides in from the edge. */
async function accept(page: Page, offer: string) {
  // Waits until the offer is wholly in the window, as it would otherwise be tapped while it is
  // still sliding.
  await expect(page.getByText(offer)).toBeInViewport({ratio: 1});
  await page.getByText(offer).click();
}

/** Opens the tab of a student who has answered the call to study that comes first. */
async function openStudy(page: Page) {
  await section(page, '学习').click();
  await dialog(page).getByRole('button', {name: '关闭'}).click();
  // The dialog has to be gone before a test goes on, or it could still lie above the rows that are
  // tapped next.
  await expect(dialog(page)).toHaveCount(0);
}

test('a student chooses what to study, takes the tour, goes on where he was, and everything follows his next choice', async ({openApp, school}) => {
  const page = await openApp({student: '1001'});
  await section(page, '学习').click();
  await expect(dialog(page)).toContainText('林小夏同学~请查收上周学习报告');
  await dialog(page).getByRole('button', {name: '关闭'}).click();
  await choose(page, '会计实务');
  await expect(page.getByText('1. 同学，点击此处')).toBeVisible();
  await press(page, '下一步');
  await press(page, '跳过');

  await expect(page.getByText('初级会计职称', {exact: true})).toBeVisible();
  await section(page, '录播').click();
  await course(page, '初级会计实务 零基础入门').click();
  // A lesson's id is the course's id times 100 plus its number: lesson 7 of course c is c * 100 +
  // 7.
  const opened = (lesson: number) => ({courseID: COURSE.accounting, classroomID: 31, lessonID: COURSE.accounting * 100 + lesson});
  await expect.poll(() => called(page, 'enterRecordLesson')).toEqual([opened(7)]);
  // In the player he goes on to another lesson.
  school.state.watched.push({uid: '1001', lessonID: opened(9).lessonID, progress: 40, time: ''});
  // Listens before the player is closed, because closing it is what makes the app ask for the
  // progress again.
  const readAnew = page.waitForResponse('**/studyCourse/learnInfo');
  await press(page, '关闭');
  // Waits for the whole body and not just the headers. A tap before the new progress is there
  // could open lesson 7 again instead of lesson 9.
  await (await readAnew).finished();
  await expect(section(page, '录播')).toHaveAttribute('aria-selected', 'true');
  await course(page, '初级会计实务 零基础入门').click();
  // The list keeps the earlier call, so both lessons stand in it in their order.
  await expect.poll(() => called(page, 'enterRecordLesson')).toEqual([opened(7), opened(9)]);
  await press(page, '关闭');

  await section(page, '经济法基础').click();
  // Another subject begins at 直播 again, although 录播 was open in the one before.
  await expect(section(page, '直播')).toHaveAttribute('aria-selected', 'true');
  await section(page, '录播').click();
  await expect(course(page, '经济法基础 案例带你记法条')).toBeInViewport();
  await expect(course(page, '初级会计实务 零基础入门')).toHaveCount(0);

  await section(page, '题库').click();
  await expect(page.getByText('科目：经济法基础')).toBeInViewport();
  await press(page, '继续');
  await expect(page.getByRole('tab', {name: '学习'})).not.toBeInViewport();
  // The practice has to be asked for under the subject that was chosen last.
  expect(school.asked.some((request) => request.includes(`subjects/${SUBJECT.law}/`))).toBe(true);
});

test('who comes back from a live finds the study tab, and Home, where he had scrolled to', async ({openApp}) => {
  const page = await openApp({student: '1001'});
  const foot = page.getByText('点击查看更多').first();
  // Home is scrolled first, and its place is looked at again at the very end, after the study tab
  // and the live have been open above it.
  await foot.scrollIntoViewIfNeeded();
  await expect(foot).toBeInViewport();
  await openStudy(page);
  await choose(page, '会计实务');
  await press(page, '跳过');
  const live = page.getByText('流动负债').last();
  await live.scrollIntoViewIfNeeded();
  await live.click();
  // The live covers the study tab; without this wait the back key could come before the live has
  // opened.
  await expect(live).toBeHidden();
  await page.evaluate(() => window.phone.back());
  await expect(section(page, '学习')).toBeVisible();
  await expect(live).toBeInViewport();
  await section(page, '首页').click();
  await expect(foot).toBeInViewport();
});

test('a student without courses tries the free ones, and a purchase is offered once', async ({openApp}) => {
  const page = await openApp({student: '1002'});
  await openStudy(page);
  await choose(page, '财务管理');
  await press(page, '立即体验');
  await press(page, '跳过');
  await expect(page.getByText('公开课', {exact: true})).toBeVisible();

  // The earlier form has nothing for him but the way to the shop, and the way back.
  await press(page, '老版学习页');
  await accept(page, '点击切回老版本');
  await expect(page.getByText('尚未购买任何课程，请前去购买~')).toBeVisible();
  await press(page, '新版学习页');
  await accept(page, '点击试一试');
  await section(page, '录播试听').click();
  await expect(page.getByText('财务管理 公式会用才算会')).toBeInViewport();
  await section(page, '经济法').click();
  await press(page, '立即体验');
  // 立即体验 comes up for 经济法 too, after it was taken for 财务管理 above, and it leaves 公开课 selected.
  await expect(section(page, '公开课')).toHaveAttribute('aria-selected', 'true');
  await section(page, '题库试用').click();
  await page.getByText('科目：财务管理').click();
  await expect(page.getByRole('tab', {name: '财务管理'})).toBeVisible();
});

test('the tab by class: a closed class leads on to the next, and the way back to the new form', async ({openApp, school}) => {
  const page = await openApp({student: '1001'});
  await openStudy(page);
  await choose(page, '会计实务');
  await press(page, '跳过');
  await press(page, '老版学习页');
  await accept(page, '点击切回老版本');
  await expect(page.getByText('选择要学习的产品')).toBeVisible();
  // A pattern, since the row's name may hold more than the class. The class is closed, so the
  // choice leads to a notice and on to the next class.
  await choose(page, /2025 初级会计职称 全科班/);
  await expect(dialog(page)).toContainText('您的班级更新啦~');
  await press(page, '知道了');
  await expect(dialog(page)).toHaveCount(0);
  await expect(page.getByRole('button', {name: '2026 初级会计职称 暑期班'})).toBeVisible();
  // The school has noted exactly one move, from the closed class to the one now shown.
  expect(school.state.moves).toEqual([{uid: '1001', from: OTHER_CLASS.closed, to: OTHER_CLASS.nextJunior}]);

  await press(page, /我的问答/);
  await expect.poll(() => called(page, 'setUrl')).toEqual([expect.stringContaining('/i/im/qa/class/35/my?')]);
  await press(page, '关闭');
  await press(page, '新版学习页');
  await accept(page, '点击试一试');
  await expect(page.getByText('初级会计职称', {exact: true})).toBeVisible();
});

test('a reminder through WeChat is set and found again', async ({openApp, school}) => {
  const page = await openApp({student: '1001'});
  await openStudy(page);
  await choose(page, '会计实务');
  await press(page, '跳过');
  await page.getByText('立即订阅').click();
  await page.getByRole('switch', {name: '微信提醒'}).click();
  // 开启提醒 is pressed three times, and each time the next condition is met: first the account is
  // bound, then the follow page is opened, and at last the subscription is confirmed. The switch
  // has to stay on throughout.
  await press(page, '开启提醒');
  await press(page, '立即绑定');
  await press(page, '同意');
  await expect(page.getByRole('switch', {name: '微信提醒'})).toBeChecked();
  await press(page, '开启提醒');
  await press(page, '去关注');
  // The mini program has its own 关闭, so the search is kept to its region.
  await page.getByRole('region', {name: '微信小程序'}).getByRole('button', {name: '关闭'}).click();
  await press(page, '开启提醒');
  await press(page, /已订阅/);
  await expect(page.getByRole('switch', {name: '微信提醒'})).toBeChecked();
  await expect(page.getByRole('button', {name: '已开启提醒'})).toBeDisabled();
  // toMatchObject compares the named fields and lets the reminder carry others.
  expect(school.state.reminders['1001']).toMatchObject({type: 1, wechat_remind_status: 1, robot_call_remind_status: 2, is_subscribe: 1});
});

test('a partner\'s student finds the class that his college gave him', async ({openApp}) => {
  const page = await openApp({student: '1003'});
  // This student starts at the study tab and gets no call to study first, so openStudy would wait
  // here for a dialog that doesn't come.
  await choose(page, /院校合作班/);
  await expect(page.getByText('在线录播课')).toBeVisible();
  await page.getByRole('button', {name: '在线题库，查看全部'}).click();
  await expect(page.getByRole('tab', {name: '会计实务'})).toBeVisible();
});
