import type {Page} from '@playwright/test';
import axe from 'axe-core';

import {openings} from '../school/data/openings.ts';
import {expect, pageLink, test} from './journey.ts';

declare global {
  interface Window {
    axe: typeof axe;
  }
}

/** What the school's design gives certain texts and marks, though they are hard to read. All others are mended. */
const given = ['#3a74ff', '#999999', '#7a818d', '#0bc726', '#f75345', '#ff6d57', '#18c0a9', '#3d7eff', '#1ab3ff', '#2776fb', '#ff8c28', '#3cb43c', '#feba2c', '#feba1f', '#3ecb6d', '#ff9b1a', '#f34f41', '#37c45a', '#a3bdfc', '#00c693', '#f5444b', '#ef666c', '#388cff', '#eb6637', '#ff9708'];

/** Waits until nothing loads or moves any more; a countdown never rests. */
const settle = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const isLoading = () => [...document.querySelectorAll('[aria-label="加载中"]')].some((ring) => ring.checkVisibility());
        const rest = (): unknown => setTimeout(() => (isLoading() ? (timer = rest()) : finish()), 300);
        let timer = rest();
        const observer = new MutationObserver(() => {
          clearTimeout(timer as number);
          timer = rest();
        });
        const finish = () => {
          observer.disconnect();
          resolve();
        };
        setTimeout(finish, 4000);
        observer.observe(document, {subtree: true, childList: true, attributes: true});
      }),
  );

/** The app looks at the phone's colours whenever it comes to the front again. */
async function turnNight(page: Page, isNight: boolean) {
  await page.emulateMedia({colorScheme: isNight ? 'dark' : 'light'});
  const looks = () => page.evaluate(() => window.phone.calls.filter(({operation}) => operation === 'getDarkMode').length);
  const before = await looks();
  await page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', {value, configurable: true});
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  await expect.poll(looks).toBeGreaterThan(before);
}

/** One look costs a sixth of a second this way; the runner's own kit opens a page for each and takes two. */
async function faultsOf(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  const {violations} = await page.evaluate(async () => {
    // The rules judge no text on a gradient: for the look each is all of its first colour.
    const gradients = [...document.querySelectorAll<HTMLElement>('#root *')].flatMap((ground) => {
      const first = /^linear-gradient\(.*?(rgba?\(.*?\))/.exec(getComputedStyle(ground).backgroundImage)?.[1];
      return first ? [{style: ground.style, first, before: ground.style.cssText}] : [];
    });
    for (const {style, first} of gradients) Object.assign(style, {backgroundImage: 'none', backgroundColor: first});
    const faults = await window.axe.run(document, {
      runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
      // Browsers let the keyboard into a scroller by themselves, and the navigation kit keeps the other tabs behind the open one.
      rules: {'scrollable-region-focusable': {enabled: false}, 'aria-hidden-focus': {enabled: false}},
      resultTypes: ['violations'],
      // What web pages draw is theirs.
      iframes: false,
    });
    for (const {style, before} of gradients) style.cssText = before;
    return faults;
  });
  return violations.flatMap(({id, nodes}) =>
    nodes
      .map(({any: [check], html}) => ({html, colours: (check?.data ?? {}) as {fgColor?: string; bgColor?: string; contrastRatio?: number}}))
      .filter(({colours: {fgColor = '', bgColor = ''}}) => !given.includes(fgColor) && !given.includes(bgColor))
      .map(({html, colours: {fgColor, bgColor, contrastRatio}}) => [id, fgColor && `${fgColor} on ${bgColor} ${contrastRatio} : 1`, html].join(' ')),
  );
}

// What comes and goes by itself, as the hint at a question does, would now and then be met half faded. A phone that wants
// no motion shows none of it.
test.use({contextOptions: {reducedMotion: 'reduce'}});

/** So many screens a test: the tests share the work. */
const SHARE = 12;
const all = Object.entries(openings).flatMap(([screen, ways]) =>
  ways.map((params: object, index) => ({screen, params, name: index ? `${screen}, opening ${index + 1}` : screen})),
);
const shares = Array.from({length: Math.ceil(all.length / SHARE)}, (_, index) => all.slice(index * SHARE, (index + 1) * SHARE));

for (const screens of shares) {
  test(`from ${screens[0]?.name} on, every screen can be read by day and by night, and everything on it has a name`, async ({openApp}) => {
    test.setTimeout(180_000);
    const page = await openApp({student: '1001', opensEveryScreen: true});
    const open = (screen: string, params?: object) =>
      page.evaluate((url) => window.phone.emit('url', {url}), pageLink('openPage', {routeName: screen, routeParams: params}));
    await expect(page.getByRole('tab', {name: '首页'})).toBeVisible();
    let isNight = false;
    for (const {screen, params, name} of screens) {
      await test.step(name, async () => {
        const look = async () => {
          await settle(page);
          expect.soft(await faultsOf(page), `${name} by ${isNight ? 'night' : 'day'}`).toEqual([]);
        };
        await open(screen, params);
        await look();
        isNight = !isNight;
        await turnNight(page, isNight);
        await look();
        await open('Home');
      });
    }
  });
}
