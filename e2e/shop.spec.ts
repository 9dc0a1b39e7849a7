/*
 * Walks through the shop: choosing a variant, a long row of exams, a discount with its countdown,
 * coupons, packages and trial lessons. Several tests change school.state, from which the school
 * answers, either before the app opens or while it is watching. An order opens on a page of the
 * host, so the tests read its address from the calls that window.phone has recorded. Where time
 * matters, the page's clock is moved by hand.
 */
import type {Page} from '@playwright/test';

import {timeText} from '../school/clock.ts';
import {CATEGORY, GOODS, PACKAGE, PRODUCT} from '../school/data/ids.ts';
import {expect, pageLink, test} from './journey.ts';

/**
 * Returns the first argument of the recorded calls to modules whose name contains WebViewAct or
 * WebServer, in the order they were made. The tests compare the whole list, so a second order page
 * would fail them.
 */
const opened = (page: Page) =>
  page.evaluate(() => window.phone.calls.filter(({module}) => /WebViewAct|WebServer/.test(module)).map(({args}) => String(args[0])));

test('a student chooses among a product\'s variants and reaches exactly that order', async ({openApp}) => {
  const page = await openApp({student: '1001', link: pageLink('GoodList', {examId: CATEGORY.junior, type: 1})});
  await page.getByText('初级会计 智能题库').click();
  await expect(page.getByText('满150减30')).toBeVisible();
  await page.getByText('请选择', {exact: false}).click();

  const sheet = page.getByRole('dialog', {name: '选择课程'});
  await sheet.getByText('全选').click();
  await expect(sheet.getByText('¥196', {exact: true})).toBeVisible();
  await sheet.getByRole('radio', {name: '2025'}).click();
  // Choosing 2025 has dropped the subjects that 全选 had marked, so the sheet refuses and stays
  // open.
  await sheet.getByText('确定').click();
  await expect(page.getByText('请选择科目')).toBeVisible();
  await sheet.getByRole('checkbox', {name: '经济法基础'}).click();
  // Closing the sheet without 确定 keeps the choice: the price, timetable and summary below are
  // those of 2025 经济法基础.
  await sheet.getByRole('button', {name: '关闭'}).click();
  // Price, choice and timetable follow.
  await expect(page.getByText('¥29.9', {exact: false}).first()).toBeVisible();
  await page.getByRole('tab', {name: '课表'}).click();
  await expect(page.getByText('2025 经济法基础 案例带你记法条')).toBeVisible();
  await page.getByRole('tab', {name: '课程', exact: true}).click();
  await expect(page.getByText('请选择  2025 经济法基础')).toBeVisible();

  // The second tap of a double tap doesn't reach the button that lies below the sheet's.
  const promises = page.getByRole('dialog', {name: '服务保障'});
  await page.getByText('七天保价协议').click();
  await promises.getByText('确定').dblclick({delay: 50});
  await expect(promises).toHaveCount(0);
  await expect(sheet).toHaveCount(0);
  await page.getByText('立即购买').click();
  await sheet.getByText('全选').click();
  await sheet.getByText('确定').dblclick({delay: 50});
  // 全选 now adds the second subject, hence both ids in the address. The list has one entry although
  // 确定 was tapped twice.
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/group\/id\/506\?idList=\[506,507\]/)]);
});

test('the chosen exam is in sight among many, and a course keeps its title above its lessons', async ({openApp, school}) => {
  const exams = school.state.categories[0]!.children!;
  // The school answers from this very array, so it is extended before the app opens. Indexes 0 to
  // 8 give the ids 100 to 108, and examId 107 is therefore 考试7, far along the row.
  exams.push(...Array.from({length: 9}, (_, index) => ({...exams[0]!, id: 100 + index, simpleName: `考试${index}`})));
  const page = await openApp({student: '1001', link: pageLink('GoodList', {examId: 107})});
  await expect(page.getByRole('tab', {name: '考试7'})).toBeInViewport({ratio: 1});

  await page.evaluate((url) => window.phone.emit('url', {url}), pageLink('GoodsDetail', {goodId: GOODS.juniorClass, productId: PRODUCT.juniorClass}));
  await page.getByRole('tab', {name: '课表'}).click();
  await page.getByText('课程5', {exact: false}).first().scrollIntoViewIfNeeded();
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 450);
  await expect(page.getByText('课程1', {exact: false}).first()).not.toBeInViewport();
  await expect(page.getByText('初级会计实务 直播精讲')).toBeInViewport();
});

test('a coupon is taken once, and a discount begins and ends while somebody watches', async ({openApp, school, page}) => {
  // Turns hours from now into the days that timeText is given, with the sign reversed: inHours(3)
  // passes -3 / 24 = -0.125, and inHours(-1) passes a positive value for a time gone by.
  const inHours = (hours: number) => timeText(-hours / 24);
  const sale = {goodsID: GOODS.economicLawClass, price: '780', start: inHours(1), end: inHours(3)};
  // The list holds the sale object itself, so a later change to sale.start shows in the school's
  // next answer.
  school.state.discounts = [sale];
  // The clock is replaced before the app loads, so that the app's timers run on it from the start.
  await page.clock.install();
  await openApp({student: '1001', link: pageLink('GoodsDetail', {goodId: GOODS.economicLawClass, productId: PRODUCT.economicLawClass})});
  await expect(page.getByText('距离活动开始还剩：')).toBeVisible();
  // The school's own clock doesn't move with the phone's.
  sale.start = inHours(-1);
  // One second past the start that the page was told.
  await page.clock.fastForward('01:00:01');
  await expect(page.getByText('距离活动结束还剩：')).toBeVisible();
  await page.getByText('立即购买').click();
  const choice = page.getByRole('dialog', {name: '选择课程'});
  await expect(choice.getByText('¥780', {exact: true})).toBeVisible();
  await choice.getByRole('button', {name: '关闭'}).click();
  // Nothing is told any more of a discount that is over, and the first answer with the old price gets lost.
  school.state.discounts = [];
  // Listens before the clock moves; a request that failed earlier than the listening began would
  // go unnoticed.
  const lost = page.waitForEvent('requestfailed');
  // With times: 1 the block is used up by the first request, and the next one reaches the school.
  await page.route('**/product/*/info', (route) => route.abort(), {times: 1});
  // Together with the first jump that makes 03:00:02, just past the end of the sale after three
  // hours.
  await page.clock.fastForward('02:00:01');
  await expect(page.getByText('限时折扣')).toBeHidden();
  await lost;
  // The lost price isn't fetched again at once; five more seconds on the page's clock bring it.
  await page.clock.fastForward('00:05');
  await expect(page.getByText('¥980').filter({visible: true}).first()).toBeVisible();

  await page.getByText('领券').click();
  const sheet = page.getByRole('dialog', {name: '优惠'});
  await sheet.getByText('点击领取').first().click();
  await expect(sheet.getByText('可用商品')).toHaveCount(1);
  expect([...school.state.coupons]).toEqual(['1001 801']);
});

test('a package leads to its own order, and a lesson can be tried with the phone on its side', async ({openApp}) => {
  const page = await openApp({student: '1001', platform: 'ios', link: pageLink('PackageDetail', {productId: PACKAGE.junior})});
  await expect(page.getByText('套餐优惠：', {exact: false})).toBeVisible();
  await page.getByText('立即报名').click();
  await expect.poll(() => opened(page)).toEqual([expect.stringContaining(`/package/id/${PACKAGE.junior}`)]);
  await page.getByRole('button', {name: '关闭'}).click();

  await page.evaluate((url) => window.phone.emit('url', {url}), pageLink('GoodsDetail', {goodId: GOODS.juniorClass, productId: PRODUCT.juniorClass}));
  await page.getByRole('tab', {name: '课表'}).click();
  await page.getByText('试听', {exact: true}).nth(1).click();
  await expect(page.locator('video:visible')).toHaveCount(1);
  await page.mouse.click(180, 300);
  // The page below may have a 返回 of its own, so the last one in the document is taken. The course
  // page shows again afterwards.
  await page.getByRole('button', {name: '返回'}).last().click();
  await expect(page.getByText('课程详情')).toBeVisible();
});
