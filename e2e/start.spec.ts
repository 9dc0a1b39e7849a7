/*
 * Starts the app in different situations and checks what comes up first: the tabs of a visitor or
 * a partner's student, the guide of a first run, the advert, the phone in a laptop's window.
 * Festival tests call celebrate on the school's state before the app opens, since the app asks for
 * advert and skin as it starts. Reloads then show what the app has kept from the run before. One
 * test measures the scripts themselves, by the browser's own record of what was transferred.
 */
import {celebrate} from '../school/data/festival.ts';
import {expect, test} from './journey.ts';

test('a visitor lands on three tabs, and the back key closes what lies above them', async ({openApp}) => {
  const page = await openApp();
  await expect(page.getByRole('tab')).toHaveText(['首页', '学习', '我的']);

  await page.getByRole('button', {name: '登录'}).click();
  await expect(page.getByRole('tablist')).toBeHidden();
  await page.evaluate(() => window.phone.back());
  await expect(page.getByRole('tab', {name: '首页'})).toBeVisible();
});

test('on a slow line the app comes compressed, and only once', async ({openApp}) => {
  const page = await openApp();
  const home = page.getByRole('tab', {name: '首页'});
  await home.waitFor();
  // Reads the browser's resource timing in the page. transferSize counts the bytes that came over
  // the line and is 0 for a script from the cache, while decodedBodySize is its size unpacked.
  const scripts = () =>
    page.evaluate(() =>
      performance
        .getEntriesByType('resource')
        .filter((entry): entry is PerformanceResourceTiming => entry.name.endsWith('.js'))
        .map(({name, transferSize, decodedBodySize}) => ({name, sent: transferSize, size: decodedBodySize})),
    );
  const first = await scripts();
  const sum = (key: 'sent' | 'size') => first.reduce((bytes, script) => bytes + script[key], 0);
  // Of 1000 bytes of script, fewer than 350 may travel. Sums are compared, so a small script that
  // packs badly doesn't matter.
  expect(sum('sent') / sum('size')).toBeLessThan(0.35);
  await page.reload();
  await home.waitFor();
  const known = new Set(first.map(({name}) => name));
  // A script with sent 0 drops out of the filter, so what would remain are known scripts that were
  // fetched again. Scripts that the first start hadn't loaded are left aside.
  expect((await scripts()).filter(({name, sent}) => sent && known.has(name))).toEqual([]);
});

test('on a laptop the whole phone is in sight, also in a smaller window', async ({page, school}) => {
  await page.setViewportSize({width: 1366, height: 650});
  await page.goto(school.address);
  const phone = page.locator('iframe');
  await expect(phone).toBeInViewport({ratio: 1});
  await page.setViewportSize({width: 1024, height: 500});
  await expect(phone).toBeInViewport({ratio: 1});
});

test('a partner\'s student has tabs of his own', async ({openApp}) => {
  const page = await openApp({student: '1003'});
  await expect(page.getByRole('tab')).toHaveText(['学习', '我的']);
});

test('the first run shows the guide, and no later one does', async ({openApp}) => {
  const page = await openApp({isFirstRun: true});
  const enter = page.getByRole('button', {name: '立即进入'});
  await expect(page.getByRole('button', {name: '跳过'})).toBeVisible();
  await expect(enter).toBeHidden();
  // Three swipes to the left, for turn 1, 2 and 3, lead to the page of the guide that has the
  // button to enter.
  for (let turn = 1; turn < 4; turn++) {
    await page.mouse.move(300, 400);
    await page.mouse.down();
    await page.mouse.move(60, 400, {steps: 5});
    await page.mouse.up();
  }
  await enter.click();
  await expect(page.getByRole('tab', {name: '首页'})).toBeVisible();

  await page.reload();
  await expect(page.getByRole('tab', {name: '首页'})).toBeVisible();
});

test('the advert counts down and makes way for the dressed tabs', async ({page, openApp, school}) => {
  celebrate(school.state);
  // Installed before the app opens, so the countdown stands still until the test moves it.
  await page.clock.install();
  await openApp();
  for (const seconds of [4, 3, 2, 1]) {
    await expect(page.getByRole('button', {name: '跳过'})).toHaveText(`${seconds} 跳过`);
    // runFor fires the timers due within that second one after the other. The fourth pass takes
    // the count past 1, and the advert gives way.
    await page.clock.runFor(1000);
  }
  const home = page.getByRole('tab', {name: '首页'});
  // A blob: address points at data that the page already holds, which tells a festival icon from
  // the ordinary one, whose address contains home.
  await expect(home.locator('img').first()).toHaveAttribute('src', /^blob:/);

  school.state.advert = {};
  school.state.skin = {};
  await page.reload();
  await expect(home.locator('img').first()).toHaveAttribute('src', /home/);
});

test('behind the advert the tabs are dressed before they show', async ({page, openApp, school}) => {
  celebrate(school.state);
  // Runs before the page's own scripts at every load, so it can't miss the first icon. Attributes
  // are watched as well, because an image may get its src after it has been inserted.
  await page.addInitScript(() => {
    const observer = new MutationObserver(() => {
      const icon = document.querySelector<HTMLImageElement>('[role=tab] img[src]');
      if (!icon) return;
      // Keeps the address on the html element as data-first-icon, where the test can read it. The
      // observer stops right after, so a later change of icon can't replace the first one.
      document.documentElement.dataset.firstIcon = icon.src;
      observer.disconnect();
    });
    observer.observe(document, {subtree: true, childList: true, attributes: true});
  });
  await openApp();
  await page.getByRole('button', {name: '跳过'}).click();
  await expect(page.getByRole('tab', {name: '首页'}).locator('img').first()).toHaveAttribute('src', /^blob:/);

  // The first start may still have had to fetch the skin; from the second on it has to be there
  // before any tab is drawn. The reload also gives a new document, and with it an empty
  // data-first-icon.
  await page.reload();
  await expect(page.locator('html')).toHaveAttribute('data-first-icon', /^blob:/);
});

test('a tapped advert opens its page over the tabs', async ({openApp, school}) => {
  celebrate(school.state);
  const page = await openApp();
  await page.getByRole('link', {name: '查看活动详情'}).click();
  await expect(page.getByRole('heading', {name: '新春开学季'})).toBeVisible();
  expect(school.asked).toContain('POST /api/v1/app/startAdvertising/clickAdvertising');
});
