/*
 * Follows a student's answers into the wrong-question book, the notes and the error reports. The
 * screens are opened by link and worked by their visible labels. The outcome is checked on the
 * page or in the school's state, which the test can also change beforehand to get a known start.
 */
import {SUBJECT} from '../school/data/ids.ts';
import {expect, pageLink, test} from './journey.ts';

const subjectID = SUBJECT.accounting;

test('the wrong-question book shrinks with each right answer, until it is emptied', async ({openApp, school}) => {
  const page = await openApp({student: '1001', link: pageLink('Tiku', {subjectID})});
  await page.getByText('错题本').click();
  const firstChapter = page.getByText('第一章概述');
  await expect(firstChapter).toBeVisible();
  // Each day's practice brings other mistakes.
  const count = Number((await page.getByText('错题数：').textContent())?.match(/错题数：(\d+)/)?.[1]);
  // With a single mistake the book would be empty after one right answer, and the removal below
  // would have nothing left to remove.
  expect(count).toBeGreaterThan(1);
  await firstChapter.click();
  await page.getByRole('radio', {name: '谨慎性'}).click();
  // Going back before the answer has reached the school could still show the old count.
  await expect.poll(() => school.state.bank.notebooks['1001']!.answers.get(9239004)!.now.rightSince).toBeUndefined();
  await page.getByRole('button', {name: '返回'}).click();
  await expect(page.getByText(`错题数：${count - 1}`)).toBeVisible();

  await page.getByRole('button', {name: '移除所有错题'}).click();
  await page.getByText('我要移除').click();
  await expect(page.getByText('当前暂无错题')).toBeVisible();
  await expect(page.getByText('错题数：0')).toBeVisible();
});

test('a knowledge point is practised, and the note on its question is found again', async ({openApp, school}) => {
  // Nothing is answered yet, so a point opens at its first question.
  school.state.bank.notebooks = {};
  const page = await openApp({student: '1001', link: pageLink('Tiku', {subjectID})});
  await page.getByText('知识点', {exact: true}).click();
  await page.getByText('会计的职能').click();
  await page.getByRole('radio').first().click();
  await page.getByRole('button', {name: '笔记', exact: true}).click();
  await page.getByRole('button', {name: '写笔记'}).click();
  await page.getByPlaceholder('请输入...').fill('资产等于负债加所有者权益');
  await page.getByRole('button', {name: '添加笔记'}).click();
  await expect(page.getByRole('dialog').getByText('资产等于负债加所有者权益')).toBeVisible();
  await page.mouse.click(187, 60);
  // Two steps back: from the question to the knowledge points, and from there to the page that
  // leads to the notes.
  await page.getByRole('button', {name: '返回'}).click();
  await page.getByRole('button', {name: '返回'}).click();

  await page.getByRole('button', {name: '我的笔记'}).click();
  await page.getByText('资产等于负债加所有者权益').click();
  await expect(page.getByText('文字解析')).toBeVisible();
  await page.getByText('查看笔记').click();
  await expect(page.getByRole('dialog').getByText('资产等于负债加所有者权益')).toBeVisible();
});

test('a student reports an error in a question', async ({openApp, school}) => {
  // The chapter's number is the subject's times 100 plus 4: a subject 9241 would give 924104.
  const link = pageLink('DoQuestion', {entry: 'Chapter', chapterID: subjectID * 100 + 4, subjectID});
  const page = await openApp({student: '1001', link});
  await page.getByRole('radio').first().click();
  await page.getByText('错题反馈').click();
  await page.getByRole('radio', {name: '答案错误'}).click();
  await page.getByPlaceholder('您觉得该题目正确答案是什么').fill('应当选 B，因为 第二年 才减半');
  await page.getByText('提交错误').click();
  await expect(page.getByText('答案解析').filter({visible: true})).toBeVisible();
  // The key is spelled reporType in the stored report; under another spelling the match would
  // fail.
  expect(school.state.bank.reports.at(-1)).toMatchObject({question_id: '9239023', reporType: '2', reportdata: '应当选 B，因为 第二年 才减半'});
});
