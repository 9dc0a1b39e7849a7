// Measures the study plan's calendars on a processor slowed four times: how soon another month shows after a swipe,
// and whether the expanding calendar keeps up with the finger.
import {median} from './median.mjs';

const SLOWED = 4;
const TURNS = 12;
/** Milliseconds; of the frames, the slowest but one in ten. */
const AIMS = {turn: 100, frame: 50};
const wait = (time) => new Promise((resolve) => setTimeout(resolve, time));

async function openPlan(browser, {address, state}) {
  state.tokens.bench = '1001';
  const context = await browser.newContext({viewport: {width: 375, height: 812}, hasTouch: true});
  const page = await context.newPage();
  await page.addInitScript(() => {
    Object.entries({isLoadWelcome: '1', Agreement: '1', GuidanceStep: '"true"', 'X-TOKEN': 'bench'}).forEach(([key, value]) => localStorage.setItem(key, value));
    window.addEventListener('pointerup', ({timeStamp}) => (window.released = timeStamp), true);
  });
  const params = encodeURI(JSON.stringify({action: 'StudyPlan'}));
  await page.goto(`${address}/?${new URLSearchParams({link: `pelimor://h5/openPage?params=${params}`})}`);
  await page.getByRole('button', {name: '展开日历'}).waitFor();
  await wait(3000);
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', {rate: SLOWED});
  return page;
}

async function drag(page, [x, y], [dx, dy], steps = 8) {
  await page.mouse.move(x, y);
  await page.mouse.down();
  for (let step = 1; step <= steps; step += 1) await page.mouse.move(x + (dx * step) / steps, y + (dy * step) / steps);
  await page.mouse.up();
}

/** From the release of a swipe to the frame that first names the new month. */
async function turn(page, way) {
  const shown = page.evaluate(
    () =>
      new Promise((resolve) => {
        const title = () => [...document.querySelectorAll('[aria-label$="选择日期"]')].find((each) => each.checkVisibility())?.textContent;
        const before = title();
        const look = () => (title() === before ? requestAnimationFrame(look) : resolve(performance.now() - window.released));
        look();
      }),
  );
  await drag(page, [187 - way * 110, 230], [way * 220, 0]);
  const time = await shown;
  await wait(700);
  return time;
}

const turns = async (page) => {
  const times = [];
  for (let number = 0; number < TURNS; number += 1) times.push(await turn(page, number % 4 < 2 ? -1 : 1));
  return median(times);
};

/** The time between frames while the calendar is pulled open. */
async function pull(page) {
  await page.evaluate(() => {
    window.frames_ = [];
    let last = performance.now();
    const note = (now) => {
      window.frames_.push(now - last);
      last = now;
      if (window.frames_.length < 400) requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
  });
  await drag(page, [187, 165], [0, 150], 60);
  const frames = (await page.evaluate(() => window.frames_.slice(2))).sort((one, other) => one - other);
  return frames[Math.floor(frames.length * 0.9)];
}

/** Says whether the calendars are within their aims. */
export async function benchCalendars(browser, school) {
  const page = await openPlan(browser, school);
  const frame = await pull(page);
  await wait(1000);
  const day = await turns(page);
  await page.getByRole('button', {name: '收起日历'}).click();
  await page.getByRole('button', {name: '日计划'}).click();
  await page.getByRole('button', {name: '月计划'}).click();
  await wait(3000);
  const month = await turns(page);
  await page.context().close();

  console.log('\nThe plan\'s calendars on a slowed processor');
  const rows = {'expanding: a frame': [frame, AIMS.frame], 'calendar: another month': [day, AIMS.turn], 'month view: another month': [month, AIMS.turn]};
  for (const [name, [time, aim]] of Object.entries(rows)) console.log(`${name.padEnd(26)} ${time.toFixed(0).padStart(5)} ms, aim ${aim} ms`);
  return Object.values(rows).every(([time, aim]) => time <= aim);
}
