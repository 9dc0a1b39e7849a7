/*
 * Drives one study video in a real browser and checks how it plays, seeks, fills the screen, fails
 * and comes back. Each test opens the app on the same link, taps like a student, and then reads
 * the video element itself through film. Playback changes some time after a tap, so those readings
 * go through expect.poll, which repeats them until they match. What the phone would do, such as
 * the back key or a change of connection, comes in through window.phone.
 */
import type {Page} from '@playwright/test';

import {expect, pageLink, test} from './journey.ts';

const helpVideo = pageLink('StudyHelpVideo', {videoId: 1});

/** What the browser's own video says. */
const film = (page: Page) =>
  page.locator('video').evaluate((video: HTMLVideoElement) => ({
    isPlaying: !video.paused && video.currentTime > 0,
    seconds: Math.floor(video.currentTime),
    rate: video.playbackRate,
    isWide: video.clientWidth > video.clientHeight * 2,
  }));
const play = (page: Page) => page.getByLabel('播放', {exact: true}).click();
/**
 * The position counts from the video's top left corner. With force the click skips the check that
 * the video itself would receive it, so controls lying over the picture don't hold it up.
 */
const showControls = (page: Page) => page.locator('video').click({position: {x: 60, y: 100}, force: true});

test('a lesson is watched: faster, from the middle, in full screen, to its end and once more', async ({openApp, school}) => {
  const page = await openApp({student: '1001', link: helpVideo});
  await play(page);
  // isPlaying also asks for currentTime > 0, so this waits until the film has moved on and not
  // just until it is no longer paused.
  await expect.poll(() => film(page)).toMatchObject({isPlaying: true, rate: 1});
  // As a call does.
  await page.locator('video').evaluate((video: HTMLVideoElement) => video.pause());
  await play(page);
  await expect.poll(() => film(page)).toMatchObject({isPlaying: true});

  await showControls(page);
  await page.getByText('倍速').click();
  await page.getByText('2.0X').click();
  await expect(page.getByText('2X', {exact: true})).toBeVisible();
  await page.getByRole('slider').click();
  // A click lands on the slider's centre, which puts the film at about its middle. With precision
  // -1 closeTo accepts less than 10 / 2 = 5 away from 32, so whole seconds from 28 to 36 pass.
  // That leaves room for what plays at double speed between the tap and the reading.
  await expect.poll(() => film(page)).toMatchObject({isPlaying: true, rate: 2, seconds: expect.closeTo(32, -1)});

  await page.getByLabel('全屏').click();
  await expect.poll(() => film(page)).toMatchObject({isPlaying: true, isWide: true});
  // The window is upright, so the app lies on its side in it: along the picture is down the window.
  await page.mouse.move(100, 300);
  await page.mouse.down();
  await page.mouse.move(100, 400, {steps: 5});
  // The time is read while the button is still down, as part of the gesture. After the release the
  // film runs out, and 重播 shows.
  await expect(page.getByText('01:00', {exact: true})).toBeVisible();
  await page.mouse.up();

  await expect(page.getByText('重播')).toBeVisible();
  await expect.poll(() => school.asked).toContain('POST /api/v1/common/saveDebugLog');
  await page.getByText('重播').click();
  // Less than 5 away from 2 means seconds 0 to 6: it began anew, and it stays in full screen.
  await expect.poll(() => film(page)).toMatchObject({isPlaying: true, isWide: true, seconds: expect.closeTo(2, -1)});
  // Back leaves full screen first; the film goes on playing in its page.
  await page.evaluate(() => window.phone.back());
  await expect.poll(() => film(page)).toMatchObject({isPlaying: true, isWide: false});
});

test('without a network the video stops and says why it does not go on', async ({openApp, context}) => {
  const page = await openApp({student: '1001', link: helpVideo});
  await play(page);
  await expect.poll(() => film(page)).toMatchObject({isPlaying: true});

  await context.setOffline(true);
  await expect.poll(() => film(page)).toMatchObject({isPlaying: false});
  await play(page);
  await page.getByText('当前无可用网络连接').waitFor();
  await page.getByText('确定').click();

  await context.setOffline(false);
  await play(page);
  await expect.poll(() => film(page)).toMatchObject({isPlaying: true});
});

for (const choice of ['重试', '消失']) {
  test(`a video that cannot be loaded plays once the line is back: ${choice}`, async ({openApp, page}) => {
    // Blocked before the app opens, because the failure shows without a tap on play.
    await page.route('**/lesson.mp4', (route) => route.abort());
    await openApp({student: '1001', link: helpVideo});
    await expect(page.getByText('视频播放失败')).toBeVisible();
    // The block has to go before the choice is tapped, or 重试 would run into it again. 重试 starts
    // the film by itself, while 消失 leaves that to another tap on play.
    await page.unroute('**/lesson.mp4');
    await page.getByText(choice).click();
    if (choice === '消失') await play(page);
    await expect.poll(() => film(page)).toMatchObject({isPlaying: true});
  });
}

test('over mobile data the video asks first', async ({openApp}) => {
  const page = await openApp({student: '1001', link: helpVideo});
  await play(page);
  await page.evaluate(() => window.phone.emit('connection', 'cellular'));
  await page.getByText('暂停播放').click();
  await expect.poll(() => film(page)).toMatchObject({isPlaying: false});
});

test('the back key belongs to the page that is open, also above a video', async ({openApp}) => {
  const page = await openApp({student: '1001', link: helpVideo});
  await expect(page.getByLabel('播放', {exact: true})).toBeVisible();
  // The link arrives while the video's page is open, so the address page lies above it. The first
  // back closes that page alone, and the second one removes the video.
  await page.evaluate((url) => window.phone.emit('url', {url}), pageLink('AddressManger'));
  await expect(page.getByRole('heading', {name: '编辑地址'})).toBeVisible();

  await page.evaluate(() => window.phone.back());
  await expect(page.getByRole('heading', {name: '编辑地址'})).toBeHidden();
  await expect(page.getByLabel('播放', {exact: true})).toBeVisible();
  await page.evaluate(() => window.phone.back());
  await expect(page.locator('video')).toHaveCount(0);
});
