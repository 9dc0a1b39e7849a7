/*
 * Takes students and a visitor through live lessons, classes and the review of past weeks. Screens
 * are opened by a link at the start, or by a url event sent to the app while it runs. What the
 * phone does itself, such as playing a recorded lesson, is checked by the calls it has recorded.
 * Reservations and purchases are read or set in the school's state.
 */
import type {Page} from '@playwright/test';

import {CLASS, COURSE, GOODS, LIVE, OTHER_CLASS} from '../school/data/ids.ts';
import {expect, pageLink, test} from './journey.ts';

/**
 * Gives the first argument of each recorded call of one operation, in the order of the calls. The
 * name is handed over as an argument because the inner function runs in the page, where the test's
 * variables don't exist.
 */
const calls = (page: Page, operation: string) =>
  page.evaluate((name) => window.phone.calls.filter((call) => call.operation === name).map(({args}) => args[0]), operation);
const heading = (page: Page, name: string) => page.getByRole('heading', {name, exact: true});
const back = (page: Page) => page.evaluate(() => window.phone.back());
/**
 * Reaches the app while it runs, so the page isn't loaded anew and the answers set up on
 * window.phone stay in force.
 */
const open = (page: Page, screen: string, params?: object) => page.evaluate((url) => window.phone.emit('url', {url}), pageLink(screen, params));

test('from a class to tomorrow\'s lesson: a student reserves it and meets the countdown', async ({openApp, school}) => {
  const page = await openApp({student: '1001', link: pageLink('LiveAndBackList', {classId: OTHER_CLASS.intermediate})});
  const tomorrow = school.state.lives.find(({id}) => id === LIVE.tomorrow)!;
  await page.getByText('筛选', {exact: true}).click();
  await expect(heading(page, '科目')).toBeVisible();
  // This step back may close the filter only; the list of lessons has to stay for the next click.
  await back(page);
  await expect(heading(page, '科目')).toBeHidden();
  await page.getByRole('link').filter({hasText: '中级会计实务'}).or(page.getByRole('link').filter({hasText: '陈嘉树'})).first().click({position: {x: 20, y: 20}});
  await expect(page.getByText(/距离直播：.*\d+分\d+秒/)).toBeVisible();
  await page.getByRole('button', {name: '立即预约'}).click();
  await expect(heading(page, '预约成功')).toBeVisible();
  await expect(page.getByText('距离本次直播还剩 :')).toBeVisible();
  // A reservation is kept as the student's number and the lesson's id with a space between. The
  // whole set is compared, so a second entry would fail as well.
  expect([...school.state.reservations]).toEqual([`1001 ${tomorrow.id}`]);
  await back(page);
  await expect(page.getByText('已预约', {exact: true}).last()).toBeVisible();
  await back(page);
  // Being in the viewport is what counts: after two steps back the list must still stand at the
  // lesson.
  await expect(page.getByRole('button', {name: '已预约'})).toBeInViewport();
});

test('a running lesson is entered, left and rated; its handout opens and the evaluation is found again', async ({openApp}) => {
  const page = await openApp({student: '1001', link: pageLink('LiveTransition', {item: {mediaId: LIVE.running}})});
  await expect(page.getByText('直播中', {exact: true})).toBeVisible();
  await page.getByRole('button', {name: /讲义\.pdf/}).click();
  await expect(page.locator('canvas')).toHaveCount(2);
  await page.locator('canvas').last().click();
  // Pages are counted from 0 here, so the second of the two canvases gives 1.
  await expect.poll(() => page.evaluate(() => window.phone.calls.find(({operation}) => operation === 'goLookPdf')?.args[1])).toBe(1);
  await page.getByRole('button', {name: '关闭'}).click();
  await back(page);

  await page.getByRole('button', {name: '点击听课'}).click();
  await expect(page.getByText('即将进入')).toBeVisible();
  const room = page.getByRole('region', {name: '直播间'});
  await expect(room).toBeVisible();
  await room.getByRole('button', {name: '4星'}).click();
  await expect(room.getByText('感谢您的评价')).toBeVisible();
  await room.getByRole('button', {name: '关闭'}).click();
  await expect(page.getByRole('button', {name: '点击听课'})).toBeVisible();
  await expect(page.getByText('即将进入')).toHaveCount(0);

  await open(page, 'MyEvaluation');
  await page.getByText('对林书雅的评价').first().click();
  // Stars were given but no words, and the details say so.
  await expect(page.getByRole('dialog', {name: '评价详情'}).getByText('您没有详细评价哦..')).toBeVisible();
});

test('a paid lesson tells why it stays closed until it is bought, and a room that does not open leads back', async ({openApp, school}) => {
  const page = await openApp({student: '1001', platform: 'ios', link: pageLink('LiveTransition', {item: {mediaId: LIVE.notBought}})});
  await page.getByRole('button', {name: '立即预约'}).click();
  await page.getByRole('dialog').getByText('前往开通').click();
  await expect(page.frameLocator('iframe').getByText('2026 中级经济法 单科班')).toBeVisible();
  // Stands for the payment: the purchase is written straight into the school's state, and the app
  // learns of it only by reading the lesson again.
  school.state.purchases.push({uid: '1001', goodsID: GOODS.economicLawClass, time: ''});
  // The wait is set up before the closing that sets off the request; set up afterwards, it could
  // miss the answer. Waiting for finished() takes in the body, too, so that the next tap doesn't
  // meet the old data.
  const readAnew = page.waitForResponse('**/live/liveTransition?*');
  await page.getByRole('button', {name: '关闭'}).click();
  await (await readAnew).finished();
  await page.getByRole('button', {name: '立即预约'}).click();
  await expect(heading(page, '预约成功')).toBeVisible();

  // From here on the phone answers the call for the room with this error, whose text has to reach
  // the student.
  await page.evaluate(() =>
    window.phone.answer('LiveShow', 'LivebaijiayunShow', () => {
      throw new Error('房间已满');
    }),
  );
  await open(page, 'LiveTransition', {item: {mediaId: LIVE.running}});
  await page.getByRole('button', {name: '点击听课'}).click();
  await expect(page.getByText('房间已满')).toBeVisible();
  await expect(page.getByRole('button', {name: '点击听课'})).toBeVisible();
});

test('a tablet on its side shows the courses of a class, too', async ({page, openApp}) => {
  // Wider than high, and set before the app opens, so that the first layout is already the
  // sideways one. The app opens in this same page, which is why the result of openApp isn't
  // needed.
  await page.setViewportSize({width: 600, height: 450});
  await openApp({student: '1001', link: pageLink('StudyClassroom', {classID: CLASS})});
  // Comes last.
  await expect(page.getByText('班级公告')).toBeVisible();
  await expect(page.getByText(/^录播课程/)).toBeVisible();
});

test('a visitor signs in from a class and comes back to it', async ({openApp, school}) => {
  const page = await openApp({link: pageLink('StudyClassroom', {classID: CLASS})});
  await expect(page.getByText('学习期:240天')).toBeVisible();
  await page.getByRole('button', {name: '购买￥1080'}).click();
  await page.getByLabel('请输入账号').fill('13800000001');
  await page.getByRole('checkbox').click();
  await page.getByLabel('请输入密码').fill('pelimor123');
  await page.keyboard.press('Enter');
  await expect(page.getByText('今天又努力了一点哦!', {exact: false})).toBeVisible();
  const notice = page.getByRole('dialog', {name: '班级公告'});
  // The notice shows only when the sign-in has led back to the class, so the click may wait up to
  // 10 seconds.
  await notice.getByRole('button', {name: '我知道了'}).click({timeout: 10_000});
  await page.getByRole('tab', {name: '直播课程(2)'}).click();
  await page.getByText('初级会计实务 直播精讲').click();
  await expect(heading(page, '课程学习')).toBeVisible();
  // For who came as a visitor the class opens anew each time, and with it a notice that he hasn't seen.
  school.state.shown = {};
  await back(page);
  await expect(notice).toBeVisible();
});

test('a student looks back over the week, and finds recent lessons again', async ({openApp}) => {
  const page = await openApp({student: '1001', link: pageLink('ReviewListPage', {fromNative: '1'})});
  // Matches either of two labels, so the count is that of the entries loaded: 20 at first, and 20
  // more after the tap.
  const weeks = page.getByText(/^(开始复习|巩固历史学习)$/);
  await expect(weeks).toHaveCount(20);
  await page.getByText('点击加载更多').click();
  await expect(weeks).toHaveCount(40);
  await weeks.first().click();
  await page.getByRole('button', {name: /主讲/}).first().click();
  await expect(page.getByText('直播已结束')).toBeVisible();
  await back(page);
  await expect(page.getByText('知识点复习')).toBeVisible();
  await back(page);
  await page.getByRole('button', {name: '返回'}).last().click();
  // The whole list is compared, so a report that opened twice would fail, too.
  await expect.poll(() => calls(page, 'goLearnReport')).toEqual([1]);
  await page.getByRole('region', {name: '学习报告'}).getByRole('button', {name: '关闭'}).click();

  await open(page, 'MyStudyCenter');
  await page.getByRole('button', {name: /初级会计实务 零基础入门/}).first().click();
  // The lesson's number is the course's times 100 plus 7: course 23 would give 2307.
  await expect.poll(() => calls(page, 'enterRecordLesson')).toEqual([{courseID: COURSE.accounting, lessonID: COURSE.accounting * 100 + 7}]);
});
