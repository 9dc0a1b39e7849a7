/*
 * Browser tests of sitting a paper: answering, handing in, coming back later and changing the
 * device. They drive the page by question number through the answer card and compare it with the
 * attempts and handed-in sheets in school. Several of them first answer question 1 and wait for
 * question 2, since a single choice turns the page by itself. That wait matters, because a tap
 * that came sooner would meet a page still turning.
 */
import type {Page} from '@playwright/test';

import {PAPER, SUBJECT} from '../school/data/ids.ts';
import {expect, pageLink, test} from './journey.ts';

const sat = pageLink('DoQuestion', {entry: 'ExamMock', id: PAPER.mockExam, subjectID: SUBJECT.accounting, type: 1});
const tool = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const isAt = (page: Page, number: number) => expect(page.getByText(`答题进度：${number} / 20`)).toBeVisible();

async function jump(page: Page, number: number) {
  await tool(page, '答题卡').click();
  // The 题 behind the number keeps 1 from matching 第17题, and the open end allows for 已答 after it.
  await page.getByRole('button', {name: new RegExp(`^第${number}题`)}).click();
  await isAt(page, number);
}

test('a paper is sat with all its question types, handed in once, and its report opens', async ({openApp, school}) => {
  const page = await openApp({student: '1001', link: pageLink('ModelTestPaper', {subjectID: SUBJECT.accounting, type: 1})});
  await page.getByText('2026 年模拟试卷（二）').click();
  await page.getByText('开始答题').click();
  // The paper starts at 90 minutes; up to ten seconds may have gone by when the timer is read.
  await expect(page.getByRole('timer')).toHaveText(/^01:(30:00|29:5\d)$/);

  // One tap answers a single choice and turns the page.
  await page.getByRole('radio').first().click();
  await isAt(page, 2);

  await jump(page, 9);
  await page.getByRole('checkbox').first().click();
  // Backing out of the hand-in must leave question 9 as it was, ready for a second tick.
  await tool(page, '交卷').click();
  await page.getByText('返回作答').click();
  await page.getByRole('checkbox').nth(1).click();

  await jump(page, 17);
  await page.getByRole('textbox', {name: '答案'}).fill('100');
  await jump(page, 19);
  await page.getByRole('textbox', {name: '答案'}).fill('应当先确认收入。');
  await jump(page, 20);
  await page.getByRole('radio').first().click();

  await tool(page, '答题卡').click();
  // Questions 1, 9, 17, 19 and 20 make five. Two ticks in question 9 count once.
  await expect(page.getByRole('button', {name: /已答/})).toHaveCount(5);
  await page.getByRole('button', {name: '第1题 已答'}).click();

  await tool(page, '交卷').click();
  await expect(page.getByText('你还有题目未答，请确认')).toBeVisible();
  // Counted before the double tap, so that sheets already there don't matter and exactly one more
  // is demanded.
  const before = school.state.bank.handedIn.length;
  await page.getByRole('button', {name: '确认交卷'}).dblclick();
  await expect(page.getByRole('heading', {name: '成绩单'})).toBeVisible();
  expect(school.state.bank.handedIn.length).toBe(before + 1);
  expect(school.state.bank.handedIn.at(-1)!.sheet.result).toMatchObject({doneNum: 5, questNum: 20});

  await page.getByText('全部解析').click();
  await expect(page.getByText('总共用时')).toBeVisible();
  await page.getByRole('button', {name: '第17题 答错'}).click();
  // Other questions can have the same words in the document without being shown, so only what is
  // visible counts.
  await expect(page.getByText('我的答案').filter({visible: true})).toBeVisible();

  // 错题练习 is on the report, one page back from the analyses.
  await page.evaluate(() => window.phone.back());
  await page.getByText('错题练习').click();
  await expect(page.getByText('当前答题：1').filter({visible: true})).toBeVisible();
  await expect(tool(page, '查看解析')).toBeVisible();
});

test('a paper is found again as it was left, after a reload too', async ({openApp, school}) => {
  // An attempt begun on another device, with 3000 seconds left, is there before the app opens.
  // That is 50:00, so the timer further down has to begin with 00:4 once it has run on.
  school.state.bank.attempts.push({id: 1, uid: '1001', paperID: PAPER.mockExam, remainTime: 3000, lastPosition: 0, answers: new Map(), device: 'another'});
  const page = await openApp({student: '1001', link: sat});
  await page.getByRole('radio').first().click();
  await isAt(page, 2);
  await jump(page, 20);
  await page.getByRole('radio').first().click();
  // The comprehensive question has not been left yet: the phone alone keeps its answer.
  await page.waitForFunction(() => localStorage.getItem('UNSENT_ANSWERS')?.includes('9239049'));
  // Opens the app anew, so what shows next can come only from the phone's storage and the server.
  await openApp({student: '1001', link: sat});
  await page.getByText('综合题').first().waitFor();
  await isAt(page, 20);
  await expect(page.getByRole('radio', {checked: true})).toHaveCount(1);
  await expect(page.getByRole('timer')).toHaveText(/^00:4/);
  // Question 1 had been left before the reload and has to come back just like question 20.
  await jump(page, 1);
  await expect(page.getByRole('radio', {checked: true})).toHaveCount(1);
});

test('a double tap answers one question, not the next one too', async ({openApp, school}) => {
  // Its questions look alike: the options of one lie where those of the last did.
  const page = await openApp({student: '1001', link: pageLink('DoQuestion', {entry: 'ExamMock', id: PAPER.large, subjectID: SUBJECT.accounting})});
  const isAnswered = (count: number) => expect.poll(() => school.state.bank.attempts.at(-1)!.answers.size).toBe(count);
  const option = page.getByRole('radio').last();
  // The second tap of each pair comes 200 and then 400 milliseconds after the first. Each pair may
  // add one answer, so the counts are 1 and 2.
  for (const [index, pause] of [200, 400].entries()) {
    const {x, y} = (await option.boundingBox())!;
    // The page's own clock tells the pause, however busy the machine is.
    await page.evaluate(
      ([left, top, after]) => {
        // What lies at the point is looked up at each tap, so the second one hits whatever is
        // there by then. Playwright's own click would wait for the element to be ready and hide
        // the case.
        const tap = () => (document.elementFromPoint(left, top) as HTMLElement).click();
        tap();
        setTimeout(tap, after);
      },
      [x + 100, y + 20, pause] as const,
    );
    // The poll below passes as soon as the count is right. The wait gives a wrong second answer
    // time to arrive before that.
    await page.waitForTimeout(1000);
    await isAnswered(index + 1);
  }
  // An ordinary tap must still count: what holds back the double tap may not hold for long.
  await option.click();
  await isAnswered(3);
});

test('a failed hand-in says so, and the next try works', async ({openApp, school}) => {
  const page = await openApp({student: '1001', link: sat});
  await page.getByRole('radio').first().click();
  await isAt(page, 2);
  let isDown = true;
  // isDown is read at each request, so changing the variable is enough to let the second try
  // through.
  await page.route('**/examMock/*/record', (route) => (isDown ? route.abort() : route.continue()));
  const handIn = async () => {
    await tool(page, '交卷').click();
    await page.getByRole('button', {name: '确认交卷'}).click();
  };
  await handIn();
  await expect(page.getByText('网络错误，请检查网络!')).toBeVisible();
  isDown = false;
  await handIn();
  await expect(page.getByRole('heading', {name: '成绩单'})).toBeVisible();
  // Question 1 was the only one answered, and the failed try has not lost it.
  expect(school.state.bank.handedIn.at(-1)!.sheet.result.doneNum).toBe(1);
});

test('a second device takes the paper over, and the first can take it back', async ({openApp, school}) => {
  const page = await openApp({student: '1001', link: sat});
  await page.getByRole('radio').first().click();
  await isAt(page, 2);
  // Left open on purpose: the notice has to appear while a tool is in use, too.
  await tool(page, '计算器').click();
  // The second device is no more than a request: the same student's token with another uuid.
  const tablet = {'x-token': 'token-1001', 'app-info': '{"uuid":"tablet"}'};
  await fetch(`${school.address}/api/v1/examMock/${PAPER.mockExam}/info`, {headers: tablet});

  await expect(page.getByText('检测到其它设备答题')).toBeVisible();
  await page.getByText('切换至此设备答题').click();
  await expect(page.getByText('检测到其它设备答题')).toHaveCount(0);
  await jump(page, 2);
  await page.getByRole('radio').first().click();
  // One answer from before the change and one after it: the page can save again.
  await expect.poll(() => school.state.bank.attempts.at(-1)!.answers.size).toBe(2);
});
