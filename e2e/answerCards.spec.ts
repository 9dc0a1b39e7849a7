/*
 * Works the question bank's scanner in a browser, where the content of a code is typed into a
 * field in place of a camera. One way leads from a paper's code to an answer card in a frame,
 * whose record is then opened from the list; the other leads from a book's code to the player.
 */
import {PAPER} from '../school/data/ids.ts';
import {expect, pageLink, test} from './journey.ts';

test('a printed paper is scanned, its card filled in, and its record stands among the others', async ({openApp, school}) => {
  const page = await openApp({student: '1001', link: pageLink('TiKuQuestionBank')});
  await page.getByRole('button', {name: '扫码'}).click();
  await page.getByRole('button', {name: '同意'}).click();
  // This computer has no camera.
  await expect(page.getByText(/无法扫码|没有找到可用的摄像头/)).toBeVisible();
  await page.getByLabel('二维码内容').fill(`${school.address}/tiku/v2/wap/exam/${PAPER.mock}/paper`);
  await page.getByText('打开', {exact: true}).click();

  const card = page.frameLocator('iframe');
  await card.getByRole('radio').first().check();
  await card.getByText('提交答题卡').click();
  await expect(card.getByText('提交成功')).toBeVisible();
  await page.evaluate(() => window.phone.back());
  await expect(page.getByText('2026 年模拟试卷（一）')).toBeVisible();

  await page.getByText('答题记录').first().click();
  await expect(card.getByText(/正确答案/).first()).toBeVisible();
});

test('a code in a book leads to its film, and the scanner has gone', async ({openApp, school}) => {
  const page = await openApp({student: '1001', link: pageLink('ScanScreen')});
  await page.getByLabel('二维码内容').fill(`${school.address}/s/c23`);
  await page.getByText('打开', {exact: true}).click();
  // The film opens by a call to the phone, so the recorded call is read here. Until it comes, find
  // gives undefined and the poll goes on.
  const player = () => page.evaluate(() => window.phone.calls.find(({operation}) => operation === 'enterRecordLesson')?.args);
  await expect.poll(player).toMatchObject([{courseID: '23'}]);
  await expect(page.getByLabel('二维码内容')).toHaveCount(0);
});
