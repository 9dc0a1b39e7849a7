import {expect, test} from './journey.ts';

test('the app opens on its tabs', async ({openApp, school}) => {
  const page = await openApp();
  await expect(page.getByText('首页')).toBeVisible();
  await expect(page.getByText('我的')).toBeVisible();
  expect(school.unknown).toEqual([]);
});
