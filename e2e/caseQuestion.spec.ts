/*
 * Checks the sheet of questions under a case: how far it can be drawn, which pulls turn the page,
 * and how a journal entry is put together. The pulls are pointer moves in page coordinates,
 * reckoned from the measured top of the sheet's edge.
 */
import {SUBJECT} from '../school/data/ids.ts';
import {expect, pageLink, test} from './journey.ts';

test('the questions on a case are answered in a sheet that can be drawn higher; a journal entry is written with wheels', async ({openApp, school}) => {
  const page = await openApp({student: '1001', link: pageLink('Chapter', {subjectID: SUBJECT.intermediateAccounting})});
  await page.getByRole('button', {name: '练习第二章长期股权投资与投资性房地产'}).click();
  await expect(page.getByText('第 1 小题')).toBeVisible();

  const edge = page.getByLabel('拖动调整高度');
  const top = async () => (await edge.boundingBox())!.y;
  const before = await top();
  await page.mouse.move(187, before + 10);
  await page.mouse.down();
  await page.mouse.move(120, before - 150, {steps: 5});
  // The pointer took the edge 10 pixels below its top and now stands 150 above it, so the edge has
  // moved by 10 + 150 = 160.
  expect(Math.round(before - (await top()))).toBe(160);
  await page.mouse.move(60, 40, {steps: 5});
  expect(await top()).toBeGreaterThan(144);
  await page.mouse.up();
  // The pointer also went from 187 to 60 on its way, yet drawing the edge mustn't turn to another
  // question.
  await expect(page.getByText('第 1 小题')).toBeVisible();

  await page.getByRole('radio', {name: /3.300/}).click();
  await page.getByLabel('第1行借贷').click();
  await page.getByRole('button', {name: '确认'}).click();
  await page.getByLabel('第1行科目').click();
  await page.getByRole('radio', {name: '长期股权投资', exact: true}).click();
  await page.getByRole('button', {name: '确认'}).click();
  await page.getByLabel('第1行金额').fill('3000000');
  await expect(page.getByRole('button', {name: '第1行科目 长期股权投资'})).toBeVisible();

  await page.getByRole('button', {name: '查看解析'}).click();
  await expect(page.getByText('答案参考解析')).toBeAttached();
  // Commas join side, account and amount, and a semicolon ends the row; the empty second row still
  // gives its two commas.
  await expect.poll(() => school.state.bank.notebooks['1001']!.answers.get(9241004)?.now.answer).toContain('借,长期股权投资,3000000;,,');
});

test('a pull along the edge of the last case, or a slanting one, leaves the list as it is', async ({openApp}) => {
  const page = await openApp({student: '1001', link: pageLink('DoQuestion', {entry: 'Chapter', chapterID: 924102, questionTypeID: 7, subjectID: SUBJECT.intermediateAccounting})});
  const {y} = (await page.getByLabel('拖动调整高度').boundingBox())!;
  const pull = async (height: number, drift = 2) => {
    await page.mouse.move(260, height);
    await page.mouse.down();
    await page.mouse.move(120, height + drift, {steps: 6});
    await page.mouse.up();
    // Gives a page turn time to finish, so that a missing end isn't just a late one.
    await page.waitForTimeout(600);
  };
  const end = page.getByText('没有做完哦..');
  await pull(y + 10);
  await pull(y - 100, 30);
  await expect(end).toHaveCount(0);
  await pull(y - 100);
  await expect(end).toBeVisible();
});
