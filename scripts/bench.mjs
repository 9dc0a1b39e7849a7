// Starts the browser edition and an empty app on the same libraries in turn, prints how they compare,
// how long the first start takes on a slow mobile line, how smoothly Home and the conversations scroll, how quickly
// questions open and are answered, and how the study plan's calendars move.
import {chromium} from '@playwright/test';

import {openSchool} from '../school/open.ts';
import {benchAnswering} from './answering.mjs';
import {findBrowser, needBrowser} from './browser.mjs';
import {benchCalendars} from './calendars.mjs';
import {median} from './median.mjs';
import {run} from './run.mjs';
import {benchScrolling} from './scrolling.mjs';

const STARTS = 9;
const AIM = 2;
/** What a phone has on the edge of a town: a processor slowed four times, bytes a second, milliseconds to and fro. */
const SLOW = {processor: 4, speed: 180_000, delay: 560};
const SLOW_AIM = 5000;

/** Runs in the page: notes when the tab shows its content, and the scripts that this took. */
function watchForTab() {
  localStorage.setItem('isLoadWelcome', '1');
  localStorage.setItem('Agreement', '1');
  const isUsable = () => document.querySelector('[role=tab], [role=tablist]') && !document.querySelector('[role=progressbar]');
  const observer = new MutationObserver(() => {
    if (!isUsable()) return;
    observer.disconnect();
    const scripts = performance.getEntriesByType('resource').filter(({name}) => name.endsWith('.js'));
    const bytes = scripts.reduce((sum, {decodedBodySize}) => sum + decodedBodySize, 0);
    requestAnimationFrame(() => setTimeout(() => (window.started = {bytes, usable: performance.now()})));
  });
  observer.observe(document, {childList: true, subtree: true});
}

async function start(browser, address, slow) {
  const context = await browser.newContext({viewport: {width: 375, height: 812}});
  const page = await context.newPage();
  await page.addInitScript(watchForTab);
  const devtools = await context.newCDPSession(page);
  await devtools.send('Performance.enable');
  if (slow) {
    const {processor, speed, delay} = slow;
    await devtools.send('Emulation.setCPUThrottlingRate', {rate: processor});
    await devtools.send('Network.emulateNetworkConditions', {offline: false, latency: delay, downloadThroughput: speed, uploadThroughput: speed});
  }
  await page.goto(address);
  const started = await (await page.waitForFunction(() => window.started)).jsonValue();
  const {metrics} = await devtools.send('Performance.getMetrics');
  await context.close();
  return {...started, script: metrics.find(({name}) => name === 'ScriptDuration').value * 1000};
}

/** Builds an app and opens it beside a school of its own. */
async function open(folder, project) {
  await run('node', ['scripts/build.mjs', folder, ...(project ? [project] : [])]);
  process.env.WEB_BUILD = folder;
  return openSchool();
}

await needBrowser();
const app = await open('dist/bench/app');
const empty = await open('dist/bench/empty', 'scripts/empty');
const browser = await chromium.launch({executablePath: findBrowser()});

const starts = {app: [], empty: []};
for (let turn = 0; turn <= STARTS; turn += 1) {
  for (const [name, {address}] of Object.entries({app, empty})) {
    const measured = await start(browser, address);
    // The first start of each only warms up.
    if (turn > 0) starts[name].push(measured);
  }
}
const slowStarts = [];
for (let turn = 0; turn < STARTS; turn += 1) slowStarts.push((await start(browser, app.address, SLOW)).usable);
const scrollsSmoothly = await benchScrolling(browser, app);
const answersQuickly = await benchAnswering(browser, app);
const turnsQuickly = await benchCalendars(browser, app);
await Promise.all([browser.close(), app.close(), empty.close()]);

const rows = {bytes: ['bytes of script', 1024, 'KB'], script: ['script time', 1, 'ms'], usable: ['first tab usable', 1, 'ms']};
let scriptRatio = 0;
console.log(`\nMedian of ${STARTS} starts in Chromium: the app, the empty app, their ratio`);
for (const [key, [label, unit, name]] of Object.entries(rows)) {
  const [own, base] = [starts.app, starts.empty].map((all) => median(all.map((one) => one[key])) / unit);
  if (key === 'script') scriptRatio = own / base;
  console.log(`${label.padEnd(18)} ${own.toFixed(0).padStart(6)} ${name}  ${base.toFixed(0).padStart(6)} ${name}  ${(own / base).toFixed(2)}`);
}
console.log(scriptRatio <= AIM ? `Within the aim of ${AIM} times the script time.` : `Above the aim of ${AIM} times the script time.`);
const slowStart = median(slowStarts);
console.log(`First start on a slow mobile line: ${(slowStart / 1000).toFixed(1)} s, aim ${SLOW_AIM / 1000} s`);
process.exitCode = scriptRatio <= AIM && slowStart <= SLOW_AIM && scrollsSmoothly && answersQuickly && turnsQuickly ? 0 : 1;
