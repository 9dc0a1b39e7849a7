/*
 * Drives Home through the choice of an exam, its dialogs, its links, scrolling, and starts on
 * which requests fail or come late. The locators at the top find exams as radios and sections as
 * headings by exact name, and `back` presses the phone's own back key. Tests that disturb the
 * network set their routes on `page` before the step concerned; `openApp` uses that same page
 * unless it is given another.
 */
import type {Page} from '@playwright/test';

import {remind} from '../school/data/popups.ts';
import {expect, test} from './journey.ts';

const exam = (page: Page, name: string) => page.getByRole('radio', {name, exact: true});
const section = (page: Page, name: string) => page.getByRole('heading', {name, exact: true});
const back = (page: Page) => page.evaluate(() => window.phone.back());

test('a new student chooses his exam, every section follows, and the choice outlasts the app', async ({openApp, school}) => {
  const page = await openApp({student: '1002'});
  await expect(section(page, '名师团队')).toBeVisible();
  await expect(section(page, '智能题库')).toHaveCount(0);

  await exam(page, '中级会计').click();
  await expect(page.getByText('距离 中级会计 考试还有')).toBeVisible();
  await expect(page.getByRole('button', {name: '财务管理', exact: true})).toBeVisible();
  await expect(section(page, '名师直播')).toBeVisible();
  await expect(section(page, '名师团队')).toHaveCount(0);
  // The choice is kept with the student at the school, not just on the screen; 3 is also the
  // `examType` that the last test holds back.
  expect(school.state.students.find(({info}) => info.uid === '1002')!.info.current_exam_type).toBe(3);

  // The start values are written to storage once per session, so this reload finds what the app
  // itself has stored since.
  await page.reload();
  await expect(exam(page, '中级会计')).toBeChecked();
  await expect(page.getByRole('button', {name: '财务管理', exact: true})).toBeVisible();
});

test('dialogs come one after the other, never two at once', async ({openApp, school}) => {
  // Has to come before the app opens, so that the reminders are there when it first asks.
  remind(school.state);
  const page = await openApp({student: '1001'});
  const dialog = page.getByRole('dialog');
  await expect(dialog).toHaveCount(1);
  // A sign-in event while a dialog is open is the moment at which a second one could be laid over
  // it.
  await page.evaluate(() => window.phone.emit('Login', '1001'));
  const seen: (string | null)[] = [];
  // Each round needs exactly one dialog, notes its name and closes it. Two at once would fail the
  // count of 1, and a missing one fails with the names seen so far.
  while (seen.length < 5) {
    await expect(dialog, `after ${seen.join()}`).toHaveCount(1);
    seen.push(await dialog.getAttribute('aria-label'));
    await dialog.getByRole('button', {name: /^(关闭|取消)$/}).click();
    // Without this wait the next round could read the closing dialog a second time.
    await expect(dialog).toHaveCount(0);
  }
  // Both sides are sorted, so the order of the dialogs is left open, while 活动 must still come
  // twice.
  expect(seen.toSorted()).toEqual(['您有一份协议待签署', '期待您的好评', '活动', '活动', '补课时间登记'].toSorted());
  await expect(page.getByText('您的订单将在')).toBeVisible();
});

test('what stands on Home opens, and the way back leads to it', async ({openApp, school}) => {
  const page = await openApp({student: '1001'});
  await exam(page, '初级会计').click();
  await expect(section(page, '智能题库')).toBeVisible();
  // Locators are looked up when they are used, so this one can be made before any way has opened a
  // frame.
  const site = page.frameLocator('iframe');
  const ways = [
    [page.getByRole('button', {name: '考试资讯'}), site.getByText('初级会计考试采用机考')],
    [page.getByRole('button', {name: '专属活动3'}), page.getByText('全部时间段')],
    [page.getByRole('button', {name: '免费公开课，查看往期'}), page.getByText('全部时间段')],
    [page.getByRole('button', {name: '视频课，查看更多'}), section(page, '视频课').last()],
    [page.getByRole('button', {name: '名师直播，更多'}), section(page, '名师直播课')],
    [page.getByRole('button', {name: /准考证打印入口开放/}), site.getByText('准考证请用 A4 纸打印两份')],
  ] as const;
  for (const [way, place] of ways) {
    await way.click();
    await expect(place).toBeVisible();
    await back(page);
    await expect(exam(page, '初级会计')).toBeVisible();
  }

  await page.getByRole('button', {name: '预约', exact: true}).first().click();
  await expect(page.getByText('预约成功，开播前会提醒您')).toBeVisible();
  expect(school.state.reservations.size).toBe(1);
  // Home stays as it was under the opened page, so the row must show the reservation made there.
  await back(page);
  await expect(page.getByRole('button', {name: '已预约'}).first()).toBeVisible();

  await page.getByRole('button', {name: /^继续(学习|练习)/}).click();
  await expect(exam(page, '初级会计')).toBeHidden();
});

test('when the first start brings next to nothing, a pull brings the whole page later', async ({openApp, page}) => {
  // Lets the icon list through and aborts every other API request, so Home starts without its
  // exams.
  await page.route('**/api/**', (route) => (route.request().url().includes('/app/icon/getList') ? route.continue() : route.abort()));
  await openApp();
  await expect(page.getByRole('button', {name: '精选好课'})).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(exam(page, '初级会计')).toHaveCount(0);

  await page.unrouteAll();
  // A slow pull by 180 pixels in five moves of 36, so that the page gets moves to follow between
  // press and release.
  await page.mouse.move(180, 300);
  await page.mouse.down();
  await page.mouse.move(180, 480, {steps: 5});
  await page.mouse.up();
  await expect(exam(page, '初级会计')).toBeVisible();
  await expect(section(page, '热点资讯')).toBeVisible();
});

test('who starts offline gets the whole page when the phone is online again', async ({openApp, page}) => {
  await page.route('**/api/**', (route) => route.abort());
  await openApp();
  await expect(page.getByRole('button', {name: '精选好课'})).toBeVisible();
  await page.evaluate(() => window.phone.emit('connection', 'none'));
  await page.getByRole('button', {name: '点击重试'}).click();
  await expect(page.getByText('网络丢失，刷新重试')).toBeVisible();

  await page.unrouteAll();
  // The event alone has to bring the page: nothing is tapped after the routes are gone.
  await page.evaluate(() => window.phone.emit('connection', 'cellular'));
  await expect(exam(page, '初级会计')).toBeVisible();
  await expect(section(page, '免费公开课')).toBeVisible();
  await expect(section(page, '热点资讯')).toBeVisible();
});

test('what lies over the foot of Home makes room while the student reads on', async ({openApp}) => {
  const page = await openApp({student: '1001'});
  const goOn = page.getByRole('button', {name: /^继续(学习|练习)/});
  await expect(goOn).toBeVisible();
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 600);
  await expect(goOn).toBeHidden();
  // Goes back 200 of the 600 pixels: turning upwards is enough to bring the button back.
  await page.mouse.wheel(0, -200);
  await expect(goOn).toBeVisible();
});

test('late answers for the exam left behind change nothing', async ({openApp, page}) => {
  await openApp({student: '1001'});
  await expect(section(page, '名师团队')).toBeVisible();
  let release = () => undefined as void;
  // The promise runs its function at once, so `release` is the real resolver before any request
  // can wait for it.
  const held = new Promise<void>((resolve) => (release = resolve));
  await page.route(/yearSubject\?examType=3/, async (route) => {
    await held;
    await route.continue();
  });
  await exam(page, '中级会计').click();
  await exam(page, '初级会计').click();
  // Proves that the second choice has settled while the answer for the first is still held.
  await expect(page.getByRole('button', {name: '经济法基础', exact: true})).toBeVisible();
  // Listens before the release, or a quick answer could slip by. The catch keeps a wait that ends
  // without an answer from failing the test.
  const late = page.waitForResponse(/examType=3/).catch(() => undefined);
  release();
  // If the app has dropped the request, no answer comes, and the second ends the wait. The count
  // of 0 below would otherwise pass before the late answer had a chance to do harm.
  await Promise.race([late, page.waitForTimeout(1000)]);
  await expect(page.getByRole('button', {name: '财务管理', exact: true})).toHaveCount(0);
});
