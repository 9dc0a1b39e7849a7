import type {Page} from '@playwright/test';

import {SUBJECT} from '../school/data/ids.ts';
import {expect, pageLink, test} from './journey.ts';

const chapters = pageLink('Chapter', {subjectID: SUBJECT.accounting});
const openChapter = (page: Page, name: string) => page.getByRole('button', {name: `练习${name}`}).click();
/** Of the page that shows: its neighbours stand ready at the sides. */
const analysis = (page: Page) => page.getByText('答案解析').filter({visible: true});
const tools = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

test('a chapter is practised with single and multiple choice, and the list shows the progress', async ({openApp}) => {
  const page = await openApp({student: '1001', link: chapters});
  await openChapter(page, '第四章非流动资产');

  // One tap answers a single choice and opens its analysis.
  await expect(analysis(page)).toHaveCount(0);
  await page.getByRole('radio').first().click();
  await expect(analysis(page)).toBeVisible();
  await expect(page.getByText('这道题我做了')).toBeVisible();
  await page.getByRole('radio').nth(1).click({force: true});
  await expect(page.getByRole('radio', {checked: true})).toHaveCount(1);

  // A multiple choice is handed in by its analysis.
  await turn(page);
  await page.getByRole('button', {name: '我知道了'}).click();
  await page.getByRole('checkbox').first().click();
  await page.getByRole('checkbox').nth(1).click();
  await expect(analysis(page)).toHaveCount(0);
  await tools(page, '查看解析').click();
  await expect(analysis(page)).toBeVisible();

  await page.getByRole('button', {name: '返回'}).click();
  await expect(page.getByText('进度：2/6')).toBeVisible();

  // It opens at the first open question, and earlier answers stand where they were given.
  await openChapter(page, '第四章非流动资产');
  await expect(page.getByText('分录题')).toBeVisible();
  await turn(page, -1);
  await expect(page.getByRole('checkbox', {checked: true})).toHaveCount(2);
});

test.describe('on a long phone', () => {
  test.use({viewport: {width: 375, height: 2600}});

  test('an analysis that fits the screen can be discussed, too', async ({openApp}) => {
    const page = await openApp({student: '1001', link: chapters});
    await openChapter(page, '第四章非流动资产');
    await page.getByRole('radio').first().click();
    // Until the comments are there, the analysis fits any long phone.
    await expect(page.getByText('暂无更多评论..')).toBeVisible();
    await expect(page.getByRole('textbox', {name: '评论'})).toBeVisible();
  });
});

test('answers given without a connection reach the school, even when the app has been closed', async ({openApp, school, context}) => {
  const page = await openApp({student: '1001', link: chapters});
  await openChapter(page, '第四章非流动资产');
  await expect(page.getByRole('radio').first()).toBeVisible();
  // The next question stands ready.
  await page.getByRole('checkbox', {includeHidden: true}).first().waitFor({state: 'attached'});
  await context.setOffline(true);
  await page.getByRole('radio').first().click();
  await turn(page);
  await page.getByRole('button', {name: '我知道了'}).click();
  await page.getByRole('checkbox').first().click();
  // Nobody closes the app sooner than it keeps an answer.
  await page.waitForFunction(() => localStorage.getItem('UNSENT_ANSWERS')?.includes('9239024'));
  await context.setOffline(false);

  // It reopens the practice that it was left in.
  await page.goto(`${school.address}/?platform=android`);
  await page.getByText('分录题').waitFor();
  const {answers} = school.state.bank.notebooks['1001']!;
  expect([9239023, 9239024].map((id) => answers.get(id)?.now.answer.match(/"checked":1/g)?.length)).toEqual([1, 1]);
});

/** Swipes with the mouse. */
async function turn(page: Page, way: 1 | -1 = 1) {
  await page.mouse.move(187 + way * 100, 600);
  await page.mouse.down();
  await page.mouse.move(187 - way * 100, 604, {steps: 6});
  await page.mouse.up();
  await page.waitForTimeout(350);
}
