/*
 * Follows students and a visitor into the question bank and checks which subject, year and
 * progress they find there. The tests come in by three ways: from Home, from Home with a sign-in
 * between, and by a link to a subject that isn't bought. The selected tab tells whether the right
 * subject was reached. Going back from a practice shows whether its page has taken in what was
 * done.
 */
import {SUBJECT} from '../school/data/ids.ts';
import {expect, pageLink, test} from './journey.ts';

test('from Home to a subject, its other year, and on with the last chapter', async ({openApp}) => {
  const page = await openApp({student: '1001'});
  await page.getByRole('radio', {name: '初级会计'}).click();
  await page.getByRole('button', {name: '初级会计实务', exact: true}).click();
  await expect(page.getByRole('tab', {name: '会计实务', selected: true})).toBeVisible();
  await expect(page.getByText('正确率')).toBeVisible();

  await page.getByRole('tab', {name: '经济法基础'}).click();
  await expect(page.getByRole('tab', {name: '经济法基础', selected: true})).toBeVisible();
  await page.getByLabel('选择年份').click();
  await page.getByText('2025版题库').click();
  // Another year starts at its first subject again, although 经济法基础 was selected before.
  await expect(page.getByRole('tab', {name: '会计实务', selected: true})).toBeVisible();
  await expect(page.getByText('未开始')).toHaveCount(2);

  await page.getByLabel('选择年份').click();
  await page.getByText('2026版题库').click();
  await page.getByRole('button', {name: '继续练习', exact: true}).click();
  // toBeVisible wants a single element, so hidden ones that carry the same chapter name are left
  // out first.
  await expect(page.getByText('第三章流动资产').filter({visible: true})).toBeVisible();
  await page.getByRole('button', {name: '返回'}).click();
  await expect(page.getByText('题库类型')).toBeVisible();
});

test('a visitor signs in on the way to the question bank', async ({openApp}) => {
  const page = await openApp();
  await page.getByRole('radio', {name: '初级会计'}).click();
  await page.getByRole('button', {name: '经济法基础', exact: true}).click();
  await page.getByLabel('请输入账号').fill('13800000001');
  await page.getByLabel('请输入密码').fill('pelimor123');
  await page.getByRole('checkbox').click();
  await page.getByLabel('请输入密码').press('Enter');
  // The sign-in goes on to the subject that was tapped and doesn't drop the visitor at Home.
  await expect(page.getByRole('tab', {name: '经济法基础', selected: true})).toBeVisible();
});

test('a link opens a subject that is not bought: the purchase is offered, the free questions can be tried', async ({openApp}) => {
  const page = await openApp({student: '1001', link: pageLink('tiku', {resourceValue: SUBJECT.economicLaw})});
  await expect(page.getByRole('tab', {name: '经济法', selected: true})).toBeVisible();
  await expect(page.getByText('您已完成的体验题目数量：0/6')).toBeVisible();

  await page.getByLabel('5星').first().click();
  await expect(page.getByRole('dialog', {name: '尚未购买'})).toBeVisible();
  await page.getByText('立即体验').click();
  // One answered question is enough to move the count from 0/6 to 1/6.
  await page.getByRole('radio').first().click();
  await page.getByRole('button', {name: '返回'}).click();
  await expect(page.getByText('您已完成的体验题目数量：1/6')).toBeVisible();
});
