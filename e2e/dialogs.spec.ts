/*
 * Checks what the app asks or tells at its start: an update, the consent to the privacy policy, an
 * expired sign-in and unsigned agreements. The school's state is prepared before the app opens, so
 * that the first start already meets it. A reload stands for the next start: a consent must
 * outlast it, while a refusal or a postponed update brings the question back.
 */
import type {School} from '../school/school.ts';
import {expect, test} from './journey.ts';

/**
 * Writes into the version object that the school already holds, so it has to run before the app
 * starts and looks for updates.
 */
const publishUpdate = ({state}: School) =>
  Object.assign(state.version, {versionCode: '3.6.0', updateDescription: '更快的题库', downloadURL: 'https://example.com/app.apk'});

test('an Android student puts the update off, and installs it at the next start', async ({openApp, school}) => {
  publishUpdate(school);
  const page = await openApp();
  await expect(page.getByRole('dialog', {name: '更新通知'})).toContainText('更快的题库');
  await page.getByRole('button', {name: '稍后'}).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.reload();
  await page.getByRole('button', {name: '本地更新'}).click();
  await expect(page.getByText('开始下载安装包')).toBeVisible();
});

test('an iPhone student reads the privacy policy, comes back and consents before anything else is asked', async ({openApp, school}) => {
  publishUpdate(school);
  const page = await openApp({platform: 'ios', isFirstRun: true});
  const consent = page.getByRole('dialog', {name: '隐私政策'});
  await consent.getByRole('link', {name: '《隐私政策》'}).click();
  await expect(page.getByRole('heading', {name: '隐私政策'})).toBeVisible();
  // The dialog has to give way to the policy it links to, or it would cover the text.
  await expect(consent).toHaveCount(0);
  await page.getByRole('button', {name: /关闭|返回/}).first().click();
  await expect(consent).toBeVisible();
  // The update is published already, yet it has to wait: the consent must be the only dialog.
  await expect(page.getByRole('dialog')).toHaveCount(1);

  await consent.getByRole('button', {name: '同意', exact: true}).click();
  await expect(page.getByRole('dialog', {name: '更新通知'})).toBeVisible();
  expect(school.state.consents['']).toEqual([500, 12]);
  await page.reload();
  await expect(page.getByRole('dialog', {name: '更新通知'})).toBeVisible();
  await expect(consent).toHaveCount(0);
});

test('who refuses the terms has left the app, and is asked again at the next start', async ({openApp}) => {
  const page = await openApp({platform: 'ios', isFirstRun: true});
  await page.getByRole('button', {name: '不同意并退出APP'}).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Closing the dialog isn't enough after a refusal; the app behind it must be gone as well.
  await expect(page.getByRole('tab', {name: '首页'})).toHaveCount(0);
  await page.reload();
  await expect(page.getByRole('dialog', {name: '隐私政策'})).toBeVisible();
});

test('an expired sign-in leads to the sign-in screen', async ({openApp, school}) => {
  // The school knows nobody behind the stored token.
  school.state.students = [];
  const page = await openApp({student: '1001'});
  await expect(page.getByRole('dialog', {name: '登录已过期'})).toBeVisible();
  await page.getByRole('button', {name: '立即登录'}).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // This also holds for a tab that stays in the page out of sight, which a count of 0 wouldn't
  // allow.
  await expect(page.getByRole('tab', {name: '首页'})).toBeHidden();
  await expect(page.getByRole('heading', {name: '账户登录'})).toBeVisible();
});

test('agreements of the study plan wait for their signature', async ({openApp, school}) => {
  school.state.studyPlan = {status: 1, appendStatus: 0, unAgreedArticleList: [{id: 3}]};
  const page = await openApp({student: '1001'});
  await page.getByRole('button', {name: '立即签署'}).click();
  await expect(page.getByRole('tab', {name: '首页'})).toBeHidden();
  await expect(page.getByRole('heading', {name: '学习计划'})).toBeVisible();
});
