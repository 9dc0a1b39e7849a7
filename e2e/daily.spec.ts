/*
 * Follows the day's ten questions from the first answer to the saved picture, then sets and
 * removes the reminder and changes the subject. The school's own functions build the paper and the
 * sample answers, so no question numbers are fixed here. A half-done attempt is put into the state
 * before the app opens, and the app has to take it up.
 */
import {questionsOn} from '../school/bank/attempts.ts';
import {dailyPaper, dailyPaperID} from '../school/bank/daily.ts';
import {sampleAnswer} from '../school/bank/judge.ts';
import {timeText} from '../school/clock.ts';
import {EXAM, SUBJECT} from '../school/data/ids.ts';
import {expect, pageLink, test} from './journey.ts';

test('the day\'s ten questions are answered, the result is read and kept as a picture, and the reminder is set', async ({openApp, school}) => {
  // Nine of them were answered in the bus.
  const paper = dailyPaper(dailyPaperID(SUBJECT.accounting, timeText()));
  // Leaves out the first question and answers the other nine, so a single tap on the page
  // completes the paper.
  const answers = new Map(questionsOn(paper).slice(1).map((question) => [question.id, JSON.stringify(sampleAnswer(question, true))]));
  school.state.bank.attempts.push({id: 1, uid: '1001', paperID: paper.id, remainTime: 3000, lastPosition: 0, answers, device: 'another'});

  const page = await openApp({student: '1001', link: pageLink('HomeDaily', {examId: EXAM.junior, simpleName: '初级会计'})});
  await expect(page.getByText('初级会计·初级会计实务')).toBeVisible();
  await expect(page.getByText(/已累计 3 天打卡/)).toBeVisible();
  await page.getByRole('button', {name: '开始做题'}).click();

  await page.getByRole('radio').first().click();
  // No tap leads here: the answer to the first question moves the paper on by itself.
  await expect(page.getByText('2 / 10')).toBeVisible();
  await page.getByRole('button', {name: '交卷', exact: true}).click();
  await expect(page.getByRole('heading', {name: '测试结果'})).toBeVisible();
  await expect(page.getByText(/您目前的正确率/)).toBeVisible();

  await page.getByText('邀请好友一起答题').click();
  await expect(page.getByText(/累计打卡4天/)).toBeVisible();
  // Listening starts before the tap, so that a quick download isn't missed; it is awaited only
  // after the permission has been explained.
  const saved = page.waitForEvent('download');
  await page.getByText('本地保存').click();
  // Android explains once what it needs the permission for.
  await page.getByRole('button', {name: '同意'}).click();
  expect((await saved).suggestedFilename()).toMatch(/^pelimor-.*\.jpg$/);

  await page.getByRole('button', {name: '返回'}).click();
  await expect(page.getByText('查看我的成绩')).toBeVisible();
  await expect(page.getByText(/已累计 4 天打卡/)).toBeVisible();

  await page.getByRole('switch', {name: '每日提醒'}).click();
  await expect(page.getByText('闹钟已设置')).toBeVisible();
  await page.getByRole('button', {name: /^提醒时间/}).click();
  await page.getByRole('radio', {name: '下午'}).click();
  await page.getByRole('radio', {name: '8', exact: true}).click();
  await page.getByRole('radio', {name: '05'}).click();
  await page.getByRole('button', {name: '确定'}).click();
  // Afternoon and 8 make 8 + 12 = 20, so the time reads 20:05.
  await expect(page.getByText('20:05')).toBeVisible();
  await page.getByRole('switch', {name: '每日提醒'}).click();
  await page.getByText('确认', {exact: true}).click();
  await expect(page.getByText('闹钟已关闭')).toBeVisible();
  // A reminder that is switched off stays in the state with status 2; it isn't deleted.
  expect(school.state.bank.reminders[`1001 ${EXAM.junior}`]?.status).toBe(2);

  await page.getByText('切换科目').click();
  await page.getByRole('button', {name: '经济法基础'}).click();
  await expect(page.getByText('初级会计·经济法基础')).toBeVisible();
  await expect(page.getByRole('button', {name: '开始做题'})).toBeVisible();
  // The change of subject is included: it mustn't ask for the day's info a second time.
  expect(school.asked.filter((request) => request.endsWith('questionDayV2/info'))).toHaveLength(1);
});
