// Measures the answering screen on a processor slowed four times, as a student with an older phone feels it.
import {PAPER, SUBJECT} from '../school/data/ids.ts';
import {median} from './median.mjs';

const SLOWED = 4;
const TURNS = 50;
/** Milliseconds. */
const AIMS = {first: 400, open: 300, tap: 50, turn: 100};
/** New phones that open their first chapter. */
const PHONES = 5;

/** Runs in the page. `changed` resolves after the frame that first shows a change; `taps` are the browser's own figures. */
function watch() {
  Object.entries({isLoadWelcome: '1', Agreement: '1', MultiChoiceSubmitGuide: '1', 'X-TOKEN': 'bench'}).forEach(([key, value]) => localStorage.setItem(key, value));
  window.taps = [];
  const isTap = ({target}) => target?.closest('[role=radio]');
  const note = (list) => window.taps.push(...list.getEntriesByName('click').filter(isTap).map(({duration}) => duration));
  new PerformanceObserver(note).observe({type: 'event', durationThreshold: 16});
  window.addEventListener('pointerup', ({timeStamp}) => (window.released = timeStamp), true);
  // Home alone asks for more than a browser keeps by itself.
  performance.setResourceTimingBufferSize(2000);
  // Home, which lies behind, has radio buttons of its own.
  window.hasQuestion = () => [...document.querySelectorAll('[role=radio]')].some(({textContent}) => textContent.startsWith('A'));
  window.changed = (isThere) =>
    new Promise((resolve) => {
      const {port1, port2} = new MessageChannel();
      port1.onmessage = () => resolve(performance.now());
      const observer = new MutationObserver(() => {
        if (!isThere()) return;
        observer.disconnect();
        requestAnimationFrame(() => port2.postMessage(0));
      });
      observer.observe(document, {childList: true, subtree: true, attributes: true});
    });
}

const wait = (time) => new Promise((resolve) => setTimeout(resolve, time));

/** Opens a screen as a link does, and lets the student look at it for a moment. */
async function openScreen(browser, {address, state}, params, text) {
  state.tokens.bench = '1001';
  const context = await browser.newContext({viewport: {width: 375, height: 812}, hasTouch: true});
  const page = await context.newPage();
  await page.addInitScript(watch);
  await page.goto(`${address}/?${new URLSearchParams({link: `pelimor://h5/openPage?params=${encodeURI(JSON.stringify(params))}`})}`);
  // What lies behind the screen may name the same.
  await page.getByText(text).filter({visible: true}).first().waitFor();
  await wait(3000);
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', {rate: SLOWED});
  return page;
}

/** From the tap on a chapter until its first question can be answered, when no question was open before. */
async function openFirstQuestion(browser, school) {
  const name = '第四章非流动资产';
  const page = await openScreen(browser, school, {action: 'Chapter', subjectID: SUBJECT.accounting}, name);
  const shown = page.evaluate(async () => (await window.changed(window.hasQuestion)) - window.released);
  await page.getByRole('button', {name: `练习${name}`}).click();
  const time = await shown;
  await page.context().close();
  return time;
}

/** Opens a chapter, then a paper of 300 questions, answers and turns 50 pages. Says whether all is within the aims. */
export async function benchAnswering(browser, school) {
  const firsts = [];
  for (let phone = 0; phone < PHONES; phone += 1) firsts.push(await openFirstQuestion(browser, school));

  const paper = {action: 'SelectMode', entry: 'ExamMock', id: PAPER.large, subjectID: SUBJECT.accounting, type: 1, questionConfigId: 0};
  const page = await openScreen(browser, school, paper, '练习模式');

  // As over a phone's connection, the answer comes when the screen has slid in.
  await page.route('**/practiceInfo*', async (route) => {
    await wait(1500);
    await route.continue();
  });
  const opening = page.evaluate(async () => {
    const shown = await window.changed(window.hasQuestion);
    return shown - performance.getEntriesByType('resource').find(({name}) => name.includes('/practiceInfo')).responseEnd;
  });
  await page.getByText('练习模式').click();
  const open = await opening;
  await wait(3000);

  const turns = [];
  for (let turn = 1; turn <= TURNS; turn += 1) {
    const option = page.getByRole('radio').first();
    await option.click();
    await wait(600);

    const turning = option.evaluate(async (row) => (await window.changed(() => row.closest('[aria-hidden=true]'))) - window.released);
    await page.mouse.move(300, 600);
    await page.mouse.down();
    await page.mouse.move(80, 602, {steps: 4});
    await page.mouse.up();
    turns.push(await turning);
    await wait(600);
  }
  const taps = await page.evaluate(() => window.taps);
  await page.context().close();

  const first = median(firsts);
  const middle = median(taps);
  const slowest = Math.max(...turns);
  console.log(`\nAnswering on a processor slowed ${SLOWED} times: measured, aim`);
  console.log(`first question      ${first.toFixed(0).padStart(6)} ms  ${AIMS.first} ms`);
  console.log(`paper of 300 open   ${open.toFixed(0).padStart(6)} ms  ${AIMS.open} ms`);
  console.log(`tap shows (median)  ${middle.toFixed(0).padStart(6)} ms  ${AIMS.tap} ms`);
  console.log(`slowest page turn   ${slowest.toFixed(0).padStart(6)} ms  ${AIMS.turn} ms`);
  return first <= AIMS.first && open <= AIMS.open && middle <= AIMS.tap && slowest <= AIMS.turn;
}
