/*
 * Two journeys through the question screen, both opened by a link as student 1001. The first goes
 * through notes, calculator, text size and the clearing of answers on one page, so its steps
 * depend on what the earlier ones left behind. It compares the screen with the state the school
 * keeps. The second copies a share link and reads it back from the clipboard.
 */
import type {Page} from '@playwright/test';

import {SUBJECT} from '../school/data/ids.ts';
import {expect, pageLink, test} from './journey.ts';

const chapter = pageLink('DoQuestion', {entry: 'Chapter', chapterID: 923904, subjectID: SUBJECT.accounting});
/**
 * The exact match matters: by default a name also fits as a part, so "笔记" would find "写笔记" and
 * "添加笔记" as well.
 */
const tap = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).click();
/** What lies over the questions closes by a tap beside it. */
const closePanel = async (page: Page) => {
  // 187 is the middle of a window 375 wide, and 60 lies near its top. Waiting until no dialog is
  // left keeps the next tap from landing on a closing panel.
  await page.mouse.click(187, 60);
  await expect(page.getByRole('dialog')).toHaveCount(0);
};

test('a student notes, enlarges the text, works something out and starts the chapter afresh', async ({openApp, school}) => {
  const page = await openApp({student: '1001', link: chapter});
  const stem = page.getByText('采用双倍余额递减法计提折旧');
  await expect(stem).toHaveCSS('font-size', '15px');
  await page.getByRole('radio').first().click();

  await tap(page, '笔记');
  await tap(page, '写笔记');
  await page.getByPlaceholder('请输入...').fill('最后两年改用直线法');
  await tap(page, '添加笔记');
  const {notes} = school.state.bank.notebooks['1001']!;
  const note = page.getByRole('dialog').getByText('最后两年改用直线法');
  await expect(note).toBeVisible();
  // The request may still be on its way when the note shows, so the last entry is read again until
  // it fits.
  await expect.poll(() => notes.at(-1)).toMatchObject({questionID: 9239023, content: '最后两年改用直线法'});
  await tap(page, '删除笔记');
  await tap(page, '我要删除');
  await expect(page.getByRole('dialog').getByText('暂无笔记', {exact: true})).toBeVisible();
  await closePanel(page);

  await tap(page, '计算器');
  // Seven taps, one for each character; the factor 0.4 is typed without its leading zero.
  for (const key of '200×.4=') await tap(page, key);
  await expect(page.getByRole('status', {name: '计算结果'})).toHaveText('80 × 80');
  await tap(page, '收起');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await tap(page, '计算器');
  await expect(page.getByRole('status', {name: '计算结果'})).toHaveText('80 × 80');
  await closePanel(page);

  await tap(page, '更多功能');
  await page.getByRole('radio', {name: '19号字'}).click();
  await expect(stem).toHaveCSS('font-size', '19px');
  await tap(page, '清空当前答题记录');
  await tap(page, '我要清空');

  // The list opens anew: nothing chosen, a clear calculator, and the text as large as it was left.
  await expect(page.getByRole('radio', {checked: true})).toHaveCount(0);
  await expect(stem).toHaveCSS('font-size', '19px');
  expect(school.state.bank.notebooks['1001']!.answers.get(9239023)?.now.answer).toBe('');
  await tap(page, '计算器');
  await expect(page.getByRole('status', {name: '计算结果'})).toHaveText('0');
});

test('a paper is shared by its link', async ({openApp, context}) => {
  // The test reads the clipboard inside the page, which the browser refuses without this
  // permission.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const page = await openApp({student: '1001', link: pageLink('DoQuestion', {entry: 'ExamMock', id: 923901, type: 1, subjectID: SUBJECT.accounting})});
  await expect(page.getByText('答题进度：1 / 20')).toBeVisible();
  await expect(page.getByRole('button', {name: '交卷', exact: true})).toBeVisible();
  await tap(page, '分享');
  await tap(page, '复制链接');
  const copied = () => page.evaluate(() => navigator.clipboard.readText());
  // Bound only at its end, so the host may differ; examID repeats the id 923901 from the link
  // above.
  await expect.poll(copied).toMatch(/\/tiku\/v2\/wap\/exam\?examID=923901&isExam=true&subId=9239$/);
});
