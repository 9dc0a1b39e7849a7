/*
 * Opens pages from outside the app, once by a deep link at the start and once by a push notice
 * while it runs. Both check that the target appears; the second also checks what the school is
 * told.
 */
import {expect, test} from './journey.ts';

test('a deep link opens its page above the tabs, after the advert', async ({openApp, school}) => {
  school.state.advert = {picture: 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw=='};
  const request = encodeURI(JSON.stringify({action: 'AddressManger'}));
  const page = await openApp({student: '1001', link: `pelimor://h5/openPage?params=${request}`});
  await page.getByText('跳过').click();
  await expect(page.getByRole('heading', {name: '编辑地址'})).toBeVisible();

  // One step back must uncover the tabs, which shows that the page was laid above them.
  await page.evaluate(() => window.phone.back());
  await expect(page.getByRole('tab', {name: '首页'})).toBeVisible();
});

test('a tapped push notice opens what the school keeps for it, and counts as read', async ({openApp, school}) => {
  const page = await openApp({student: '1001'});
  await expect(page.getByRole('tab', {name: '首页'})).toBeVisible();
  await page.evaluate(() => {
    window.phone.emit('receiveMsg', '{"pushId":7}');
    window.phone.emit('pelimorOpenNotification', {body: {custom: '{"pushId":7}'}});
  });
  await expect(page.getByRole('dialog', {name: '班级公告'})).toBeVisible();
  // The order counts too: received first, then read.
  await expect.poll(() => school.state.receipts).toEqual(['received 7', 'read 7']);
});
