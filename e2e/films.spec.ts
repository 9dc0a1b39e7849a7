/*
 * Follows one student through a question's video explanation: he plays it, asks about it, marks it
 * useful, rates the lesson and looks the rating up afterwards. The steps share one page and build
 * on one another, so their order matters. Next to the screen, the test reads the school's state
 * for the liked video and the evaluation.
 */
import {SUBJECT} from '../school/data/ids.ts';
import {expect, pageLink, test} from './journey.ts';

test('an explanation is watched, asked about and found useful, and its lesson is rated', async ({openApp, school}) => {
  const questionId = SUBJECT.accounting * 1000 + 4;
  const page = await openApp({student: '1001', link: pageLink('QuestionDetail', {id: questionId, subjectID: SUBJECT.accounting})});
  await page.getByRole('button', {name: '播放视频解析'}).click();
  await expect(page.getByText(/播放次数：\d+/)).toBeVisible();

  await page.getByRole('button', {name: '提问', exact: true}).click();
  await page.keyboard.type('这里为什么要计提减值');
  await page.getByRole('button', {name: '发送'}).click();
  await page.getByRole('button', {name: /等待老师解答/}).click();
  await expect(page.getByText('这里为什么要计提减值', {exact: true}).filter({visible: true}).last()).toBeVisible();
  await page.getByRole('checkbox', {name: '有用'}).click();
  // Polled, because the click returns before the school need have taken the like.
  await expect.poll(() => school.state.bank.likedVideos.size).toBe(1);

  await page.getByRole('button', {name: '评价', exact: true}).click();
  const dialog = page.getByRole('dialog');
  for (const yes of await dialog.getByRole('radio', {name: '是'}).all()) await yes.click();
  await dialog.getByRole('radio', {name: '5星'}).click();
  await dialog.getByText('提交').click();
  await page.getByText('查看我的评分记录').click();
  await page.getByText('题库视频解析').click();
  const record = page.getByRole('dialog', {name: '评价详情'});
  await expect(record.getByText(/^对.+老师的评价$/)).toBeVisible();
  await record.getByRole('button', {name: '关闭'}).click();
  await expect(record).toHaveCount(0);
  await page.evaluate(() => window.phone.back());
  await expect(page.getByText(/^学员：林小夏/)).toBeVisible();
  // Needs no polling: the record shown above already proves that the evaluation has arrived.
  expect(school.state.bank.evaluations).toHaveLength(1);
});
