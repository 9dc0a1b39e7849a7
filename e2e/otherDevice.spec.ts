/*
 * Lets one student answer the same paper on two devices and checks whose answer the server holds
 * for each question. What is answered offline waits on that device and is sent once it is
 * connected and has the paper again; an older answer never replaces a newer one. The server's
 * state is read as four letters and runs through B---, BA--, BA-B and BAAB.
 */
import type {Page} from '@playwright/test';

import {papers} from '../school/bank/catalog.ts';
import {PAPER, SUBJECT} from '../school/data/ids.ts';
import {expect, pageLink, test} from './journey.ts';

const link = pageLink('DoQuestion', {entry: 'ExamMock', id: PAPER.mockExam, subjectID: SUBJECT.accounting, type: 1});
/**
 * Flattened in the order of the parts, so index 0 is question 1.
 */
const questions = papers.get(PAPER.mockExam)!.parts.flatMap(({question}) => question);

const isAt = (page: Page, number: number) => expect(page.getByText(`答题进度：${number} / 20`)).toBeVisible();
/**
 * Goes by the answer card, so it works from wherever the page stands. The tap turns the page, so
 * there has to be a next question.
 */
async function answer(page: Page, number: number, option: 'A' | 'B') {
  await page.getByRole('button', {name: '答题卡', exact: true}).click();
  await page.getByRole('button', {name: new RegExp(`^第${number}题`)}).click();
  await isAt(page, number);
  await page.getByRole('radio').nth('AB'.indexOf(option)).click();
  await isAt(page, number + 1);
}
async function takeBack(page: Page) {
  await page.getByText('切换至此设备答题').click();
  await expect(page.getByText('检测到其它设备答题')).toHaveCount(0);
}

test('two devices take turns on a paper, with a dead spot in between: the newest answer to each question counts', async ({browser, openApp, school}) => {
  const phone = await openApp({student: '1001', link});
  // Its code has to be there, too.
  await expect(phone.getByRole('radio').first()).toBeVisible();
  await phone.context().setOffline(true);
  await answer(phone, 1, 'A');
  await answer(phone, 2, 'A');

  // A context of its own has its own storage and network: taking the phone offline leaves the
  // tablet connected.
  const others = await browser.newContext();
  const tablet = await openApp({student: '1001', link, phone: await others.newPage()});
  await answer(tablet, 1, 'B');
  const held = () => {
    const {answers} = school.state.bank.attempts.at(-1)!;
    const given = questions.slice(0, 4).map(({id}) => JSON.parse(answers.get(id) ?? '[]') as {checked: number}[]);
    // The first checked option gives the letter, so index 1 is B. Without an answer findIndex
    // returns -1, 'AB'[-1] is undefined, and a dash stands there.
    return given.map((options) => 'AB'[options.findIndex(({checked}) => checked)] ?? '-').join('');
  };
  await expect.poll(held).toBe('B---');

  await phone.context().setOffline(false);
  await takeBack(phone);
  // The phone's A to question 1 is older than the tablet's B and loses; question 2 was answered on
  // the phone alone.
  await expect.poll(held).toBe('BA--');

  // What he answers on the phone, and not after that on the tablet, waits on the phone.
  await phone.context().setOffline(true);
  await answer(phone, 3, 'A');
  await answer(phone, 4, 'A');
  await takeBack(tablet);
  await answer(tablet, 4, 'B');
  await expect.poll(held).toBe('BA-B');
  await phone.context().setOffline(false);
  await phone.getByText('使用新设备').click();
  await openApp({student: '1001', link});
  await expect.poll(held).toBe('BAAB');
  // Made by hand above, so it is closed by hand as well.
  await others.close();
});
