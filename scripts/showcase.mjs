// Draws docs/screens.jpg, the picture of the README: six screens, half of them by night. It needs a built browser edition.
import {createRequire} from 'node:module';

import {openSchool} from '../school/open.ts';
import {findBrowser} from './browser.mjs';

/**
 * `createRequire` gives this ES module a CommonJS `require` that looks the package up from the
 * script's own place.
 */
const {chromium} = createRequire(import.meta.url)('@playwright/test');
const size = {width: 375, height: 812};
/** A screen with its params, else the tabs; and what is tapped there. */
const screens = [
  {tap: {role: 'tab', name: '首页'}},
  {open: 'DoQuestion', params: {subjectID: 9239, questionTypeID: -1, mode: -1, version: 2, entry: 'Chapter', chapterID: 923904}, tap: {role: 'radio'}},
  {open: 'Transcript', params: {examId: 923902, recordId: 1, subjectID: 9239, type: 1}},
  {open: 'StudyPlan', isNight: true},
  {open: 'GoodsDetail', params: {goodId: 511, productId: 61}, isNight: true},
  {tap: {role: 'tab', name: '我的'}, isNight: true},
];

const school = await openSchool();
// `draw` puts the same word into the page's storage as `X-TOKEN`, so the two must stay equal for
// the pages to open as this user.
school.state.tokens.showcase = '1001';
const browser = await chromium.launch({executablePath: findBrowser()});

async function draw({open, params, tap, isNight}) {
  const context = await browser.newContext({viewport: size, hasTouch: true, locale: 'zh-CN', colorScheme: isNight ? 'dark' : 'light'});
  const page = await context.newPage();
  // An init script runs before the page's own scripts, so these values are already there at the
  // app's first read.
  await page.addInitScript(() => Object.entries({isLoadWelcome: '1', Agreement: '1', GuidanceStep: '"true"', 'X-TOKEN': 'showcase'}).forEach(([key, value]) => localStorage.setItem(key, value)));
  // The params are encoded here and once more by `URLSearchParams`, so they are still
  // percent-encoded when the page has read its query. Without `open` the link stays undefined and
  // is left out of the address.
  const link = open && `pelimor://h5/openPage?params=${encodeURI(JSON.stringify({action: open, ...params}))}`;
  await page.goto(`${school.address}/?${new URLSearchParams({platform: 'android', ...(link && {link})})}`);
  await page.waitForTimeout(6000);
  // A tap without a name, as for the radio, matches any element of that role, and the first is
  // taken.
  if (tap) await page.getByRole(tap.role, {name: tap.name}).first().click();
  await page.waitForTimeout(6000);
  if (await page.getByRole('dialog').count()) throw new Error(`A dialog covers ${open ?? tap.name}`);
  const picture = (await page.screenshot()).toString('base64');
  await context.close();
  return `<img src="data:image/png;base64,${picture}">`;
}

/**
 * One screen after another, so the pictures stand in the order of `screens`.
 */
const drawn = [];
for (const screen of screens) drawn.push(await draw(screen));
/**
 * Six pictures of 193, five gaps of 14 and two paddings of 14 make 1256, which just fits into
 * 1260.
 */
const sheet = await browser.newPage({viewport: {width: 1260, height: 470}, deviceScaleFactor: 2});
await sheet.setContent(`<style>body{margin:0;padding:14px;display:flex;gap:14px;background:#dfe6f1}img{width:193px;border-radius:14px}</style>${drawn.join('')}`);
await sheet.screenshot({path: 'docs/screens.jpg', type: 'jpeg', quality: 82, fullPage: true});
await browser.close();
await school.close();
process.exit(0);
