/*
 * Tries the discussion under a question: asking, liking, replying, and finding a similar question.
 * Before each test the list of comments is made long, one question is answered and the page is
 * scrolled until the comment field appears, so the tests start from the same place. The helpers
 * count on that field being there.
 */
import type {Page} from '@playwright/test';

import {SUBJECT} from '../school/data/ids.ts';
import {expect, pageLink, test} from './journey.ts';

const field = (page: Page) => page.getByRole('textbox', {name: '评论'});
/**
 * The name is exact because names contain one another: 点赞 is also a part of 取消点赞, and 收藏 of 已收藏.
 */
const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).first().click();
/**
 * Types on the keyboard, so the click has to give the field its focus first. Sending only brings
 * up the choice of who shall answer; the caller makes it.
 */
const ask = async (page: Page, question: string) => {
  await field(page).click();
  await page.keyboard.type(question);
  await press(page, '发送');
};

/** Answers the first open question of a chapter and goes on to its discussion. */
async function openDiscussion(page: Page) {
  await page.getByRole('button', {name: '练习第四章非流动资产'}).click();
  await page.getByRole('radio').first().click();
  await expect(page.getByText('全部评论')).toBeAttached();
  await expect(page.getByText('全站正确率')).toBeVisible();
  // The field stays away while the analysis is in view and comes with the comments.
  await expect(field(page)).toHaveCount(0);
  await page.getByText('全部评论').scrollIntoViewIfNeeded();
  // The wheel turns what lies under the pointer, so the pointer is put over the list first.
  await page.mouse.move(187, 500);
  await page.mouse.wheel(0, 300);
  await expect(field(page)).toBeVisible();
}

/**
 * Behind the colon stands the number of the question that openDiscussion comes to.
 */
const QUESTION = '3:9239023';

test.beforeEach(async ({openApp, school}) => {
  const {comments} = school.state.bank;
  const remark = comments.find(({target}) => target === QUESTION)!;
  // Copies one remark 30 times without its replies, with the ids 90000 to 90029 so that no two
  // copies share one. It must happen before the app reads the list.
  comments.push(...Array.from({length: 30}, (_, index) => ({...remark, id: 90_000 + index, content: `打卡第 ${index + 1} 天`, children: []})));
  const page = await openApp({student: '1001', link: pageLink('Chapter', {subjectID: SUBJECT.accounting})});
  await openDiscussion(page);
});

test('a question under the analysis is answered by the assistant', async ({page}) => {
  await ask(page, '双倍余额递减法怎么记');
  await page.getByRole('button', {name: /无需等待/}).click();
  await expect(page.getByText('提问：双倍余额递减法怎么记')).toBeVisible();
  await press(page, '解决了');
  await expect(page.getByText('发送成功')).toBeVisible();
  await expect(page.getByText('双倍余额递减法怎么记', {exact: true})).toBeInViewport();
  await expect(page.getByText(/Pelimor智能学习助手 回复 林小夏/)).toBeInViewport();
  await expect(field(page)).toHaveValue('');
});

test('the tools come back with the mark of a collected question, without asking again', async ({page, school}) => {
  await page.mouse.wheel(0, -5000);
  await press(page, '收藏');
  await page.mouse.move(187, 500);
  // First down, which brings the field, then up, which takes it away: by then the tools have gone
  // and come back once.
  for (const way of [1, -1]) {
    await page.mouse.wheel(0, 5000 * way);
    await expect(field(page)).toHaveCount(way > 0 ? 1 : 0);
  }
  await expect(page.getByRole('button', {name: '已收藏', exact: true}).first()).toBeVisible();
  expect(school.asked.filter((request) => request.endsWith('/question/collected/9239023'))).toHaveLength(1);
});

test('a classmate gets a like and an answer', async ({page}) => {
  await press(page, '点赞');
  await expect(page.getByRole('button', {name: /取消点赞/})).toBeVisible();
  await press(page, '回复');
  await expect(field(page)).toBeFocused();
  await page.keyboard.type('谢谢');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', {name: /^林小夏 回复 .*谢谢$/})).toBeVisible();
});

test('a question that could not be sent stays in the bar, and the next try works', async ({page, school, context}) => {
  const question = '中途大修以后折旧怎么算';
  await ask(page, question);
  // The line is cut only when the question is typed and the choice is open, so it is the sending
  // itself that fails.
  await context.setOffline(true);
  await page.getByRole('button', {name: /等待老师解答/}).click();
  await expect(page.getByText('网络错误，请检查网络!')).toBeVisible();
  await expect(field(page)).toHaveValue(question);
  await context.setOffline(false);
  await press(page, '发送');
  await page.getByRole('button', {name: /等待老师解答/}).click();
  await expect(page.getByText(question).last()).toBeInViewport();
  await expect(field(page)).toHaveValue('');
  // The failed try must leave nothing at the school, so both tries together make one comment.
  expect(school.state.bank.comments.filter(({content}) => content === question)).toHaveLength(1);
});

test('a similar question is a tap away, however far down the list it stands', async ({page}) => {
  await field(page).click();
  await page.keyboard.type('这个知识点老是和前一节弄混');
  await page.getByRole('button', {name: /有什么好的区分方法/}).click();
  await expect(page.getByText('相似问题')).toHaveCount(0);
  await expect(page.getByText('把两节的定义抄在同一张纸上', {exact: false})).toBeInViewport();
});
