// Measures how smoothly Home and a thousand conversations scroll on a processor slowed four times.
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

/** What is scrolled, and the button that is in view or above it at the end. */
const scenes = {
  Home: {end: '点击查看更多'},
  'A thousand conversations': {end: /同学3\d/, tab: '消息', conversations: 1000},
  'The same while messages come': {end: /同学3\d/, tab: '消息', conversations: 1000, meanwhile: sendMessages},
};

const conversation = (_, index) => ({
  type: 'C2C',
  userID: 5000 + index,
  timestamp: Math.floor(Date.now() / 1000) - index * 600,
  unreadCount: index % 4,
  showName: `同学${index}`,
  lastMessageStr: `第 ${index} 题我也做错了`,
  tips: ['同学'],
});

/** Runs in the page: five times a second another conversation has news. */
function sendMessages() {
  let userID = 5500;
  setInterval(() => {
    userID += 1;
    const entry = {type: 'C2C', userID, timestamp: Math.floor(Date.now() / 1000), unreadCount: 1, lastMessageStr: '老师，这道题我不懂'};
    window.phone.emit('onConversationChanged', JSON.stringify({conversationList: [entry]}));
  }, 200);
}

/** Scrolls to the end of a page, or far down: the time of the slowest frame. */
async function scroll(browser, {address, state}, {end: label, tab = '首页', conversations, meanwhile}) {
  state.tokens.bench = '1001';
  const mailbox = state.mailboxes['1001'];
  const own = mailbox.conversations;
  if (conversations) mailbox.conversations = Array.from({length: conversations}, conversation);
  const context = await browser.newContext({viewport: {width: 375, height: 812}, hasTouch: true});
  const page = await context.newPage();
  await page.addInitScript(() => {
    Object.entries({isLoadWelcome: '1', Agreement: '1', IMHelpStep: '"true"', 'X-TOKEN': 'bench'}).forEach(([key, value]) => localStorage.setItem(key, value));
  });
  await page.goto(address);
  await page.getByRole('tab', {name: tab}).click();
  await wait(5000);
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', {rate: SLOWED});

  await page.mouse.move(187, 500);
  await page.evaluate(watchFrames, FIRST_SECOND);
  if (meanwhile) await page.evaluate(meanwhile);
  for (let step = 0; step < STEPS; step += 1) {
    await page.mouse.wheel(0, 60);
    await wait(50);
  }
  const frames = await page.evaluate(() => window.frames_);
  const end = page.getByRole('button', {name: label}).first();
  const hasArrived = await end.evaluate((button) => button.getBoundingClientRect().top < window.innerHeight);
  await context.close();
  mailbox.conversations = own;
  if (!hasArrived) throw new Error(`${label} was not reached`);
  // Three frames of a sixtieth second are 50 ms, and a trace more.
  return Math.round(Math.max(...frames));
}

/** Says whether no frame takes longer than the aim. */
export async function benchScrolling(browser, school) {
  console.log('\nScrolling on a slowed processor');
  let isSmooth = true;
  for (const [name, scene] of Object.entries(scenes)) {
    const slowest = [];
    for (let turn = 0; turn < TURNS; turn += 1) slowest.push(await scroll(browser, school, scene));
    console.log(`${name.padEnd(30)} slowest frame ${median(slowest).toFixed(0).padStart(4)} ms, aim ${AIM} ms`);
    isSmooth &&= median(slowest) <= AIM;
  }
  return isSmooth;
}
