/*
 * Browser tests of the chapter list and the paper list, both entered through an app link that
 * names the route. openApp gives the page of a signed-in student, and school is the server's side
 * of the same run. A test therefore acts on the screen and then reads what was asked or recorded
 * there.
 */
import type {Page} from '@playwright/test';

import {PAPER, SUBJECT} from '../school/data/ids.ts';
import {expect, test} from './journey.ts';

const subjectID = SUBJECT.accounting;
/**
 * encodeURI escapes the quotes and braces of the JSON but not &, # or +, so the route parameters
 * have to be free of those.
 */
const linkTo = (routeName: string, routeParams: object) =>
  `pelimor://h5/openPage?params=${encodeURI(JSON.stringify({action: 'openPage', routeName, routeParams}))}`;
const sections = (page: Page) => page.getByRole('button', {name: /进度/});

test('a student opens a chapter, clears one of its sections and sees the new progress', async ({openApp, school}) => {
  const page = await openApp({student: '1001', link: linkTo('Chapter', {subjectID})});
  await page.getByText('第一章概述').click();
  await expect(sections(page).filter({hasText: '会计信息质量要求'})).toContainText('进度：3/3');

  await page.getByText('清空').click();
  await page.getByRole('checkbox', {name: '会计信息质量要求'}).click();
  await page.getByText('确认清空').click();
  await page.getByText('我要清空').click();
  // The section's 3 are taken off the chapter as well, which leaves 3 of its 6.
  await expect(sections(page).filter({hasText: '第一章概述'})).toContainText('进度：3/6');
  await page.getByText('第一章概述').click();
  await expect(sections(page).filter({hasText: '会计信息质量要求'})).toContainText('进度：0/3');
  // Entries end in the path, so this finds the request whatever stands before it.
  expect(school.asked.filter((request) => request.endsWith('batchClean'))).toHaveLength(1);
});

test('from the paper list through the choice of mode to a paper\'s record', async ({openApp}) => {
  const page = await openApp({student: '1001', link: linkTo('ModelTestPaper', {subjectID})});
  await page.getByText('2026 年模拟试卷（一）').click();
  await expect(page.getByText('请选择答题模式')).toBeVisible();
  await page.getByText('考试模式').click();
  await expect(page.getByText('暂无答卷记录')).toBeInViewport();
  await expect(page.getByText('开始答题', {exact: true})).toBeInViewport();
});

test('an earlier attempt shows its report, which can be shared', async ({openApp, school}) => {
  const page = await openApp({student: '1001', link: linkTo('ModelTestPaper', {subjectID})});
  await page.getByText('2026 年模拟试卷（二）').click();
  await page.getByText('查看成绩单').first().click();
  await expect(page.getByText('您目前的得分：偏中等')).toBeVisible();
  await expect(page.getByText('错题练习')).toBeInViewport();

  await page.getByText('邀请好友一起答题').click();
  await page.getByText('微信好友').click();
  // The share is recorded a moment after the tap. Until then at(-1) may be undefined, and ?. lets
  // the poll go on.
  await expect.poll(() => school.state.shares.at(-1)?.url).toContain(`/tiku/v2/wap/exam?examID=${PAPER.mockExam}&isExam=true&subId=${subjectID}`);
});
