// Measures how smoothly Home scrolls on a processor slowed four times.
import {median} from './median.mjs';

const SLOWED = 4;
const STEPS = 60;
/** One may be held up by something else on this machine. */
const TURNS = 5;
/** Milliseconds that a frame may take once the page has begun to move. */
const AIM = 50;
const FIRST_SECOND = 1000;
const wait = (time) => new Promise((resolve) => setTimeout(resolve, time));

/** Runs in the page: notes how long each frame takes from now on. */
function watchFrames(from) {
  window.frames_ = [];
  const start = performance.now() + from;
  let last = start;
  const note = (now) => {
    if (now > start) window.frames_.push(now - last);
    last = Math.max(now, start);
    requestAnimationFrame(note);
  };
  requestAnimationFrame(note);
}

/** Scrolls to the end of Home: the time of the slowest frame. */
async function scroll(browser, {address, state}) {
  state.tokens.bench = '1001';
  const context = await browser.newContext({viewport: {width: 375, height: 812}, hasTouch: true});
  const page = await context.newPage();
  await page.addInitScript(() => {
    Object.entries({isLoadWelcome: '1', Agreement: '1', 'X-TOKEN': 'bench'}).forEach(([key, value]) => localStorage.setItem(key, value));
  });
  await page.goto(address);
  const end = page.getByRole('button', {name: '点击查看更多'}).first();
  await end.waitFor({state: 'attached'});
  await wait(3000);
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', {rate: SLOWED});

  await page.mouse.move(187, 500);
  await page.evaluate(watchFrames, FIRST_SECOND);
  for (let step = 0; step < STEPS; step += 1) {
    await page.mouse.wheel(0, 60);
    await wait(50);
  }
  const frames = await page.evaluate(() => window.frames_);
  const hasArrived = await end.evaluate((button) => button.getBoundingClientRect().top < window.innerHeight);
  await context.close();
  if (!hasArrived) throw new Error('Home was not scrolled to its end');
  return Math.max(...frames);
}

/** Says whether no frame takes longer than the aim. */
export async function benchScrolling(browser, school) {
  const slowest = [];
  for (let turn = 0; turn < TURNS; turn += 1) slowest.push(await scroll(browser, school));
  console.log(`\nHome scrolls on a slowed processor: slowest frame ${median(slowest).toFixed(0)} ms, aim ${AIM} ms`);
  return median(slowest) <= AIM;
}
