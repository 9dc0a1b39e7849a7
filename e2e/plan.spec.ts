/*
 * Browser tests of the study plan, from its first-visit guide through checking in tasks and moving
 * through the calendar to the weekly report and the evaluation. The helpers tap, drag and read the
 * log of phone calls; school.state supplies the plans and is changed before openApp when a test
 * needs another past. Days are reckoned from timeText, so the tests hold on whatever date they
 * run. All but the first test share a set-up that marks the guide as seen.
 */
import type {Page} from '@playwright/test';

import {timeText} from '../school/clock.ts';
import {expect, pageLink, test} from './journey.ts';

const plan = pageLink('StudyPlan');
/**
 * Gives the first argument of each logged call, in order. The operation is handed over as an
 * argument because the inner function runs in the browser and can't see this scope.
 */
const callsOf = (page: Page, operation: string) =>
  page.evaluate((name) => window.phone.calls.filter((call) => call.operation === name).map(({args}) => args[0]), operation);
/**
 * A toast is a call to the phone and not text on the page, so it is looked for in the log.
 */
const expectToast = (page: Page, text: string) => expect.poll(() => callsOf(page, 'showToast')).toContain(text);
/**
 * Number drops the leading zero: 2026-03-05 becomes 3月5日.
 */
const shortDay = (text: string) => `${Number(text.slice(5, 7))}月${Number(text.slice(8, 10))}日`;
/** Checks in the first task whose circle has this name, through whatever it asks. */
async function checkIn(page: Page, name: string | RegExp, ...answers: string[]) {
  await page.getByRole('checkbox', {name}).filter({visible: true}).first().click();
  const dialog = page.getByRole('dialog', {name: '打卡'});
  // One answer for each step of the dialog, in order; each click waits until its button is there.
  // At the end the dialog has to be gone, or it would catch the caller's next tap.
  for (const answer of answers) await dialog.getByRole('button', {name: answer}).click();
  await expect(dialog).toHaveCount(0);
}
async function drag(page: Page, [x, y]: [number, number], [dx, dy]: [number, number]) {
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Eight small moves, as a finger makes them: for dx = -220 each is 27.5 to the left. A single
  // jump would give the page no path to follow.
  for (let step = 1; step <= 8; step += 1) await page.mouse.move(x + (dx * step) / 8, y + (dy * step) / 8);
  await page.mouse.up();
}

test('the plan explains itself on the first visit, once', async ({openApp}) => {
  const page = await openApp({student: '1001', link: plan});
  const guide = page.getByRole('dialog', {name: '学习计划引导'});
  await guide.getByText('每天学什么，一看就知道').click();
  await expect(guide.getByText('日、周、月，三种看法')).toBeVisible();
  await guide.getByRole('button', {name: '跳过'}).click();
  await expect(guide).toHaveCount(0);
  // Its place among the dialogs is free again, and it stays away until it is asked for.
  await page.reload();
  await page.getByRole('button', {name: '更多'}).click();
  await page.getByRole('menuitem', {name: '帮助'}).click();
  await expect(guide).toBeVisible();
});

test.describe('a student who knows his plan', () => {
  // Runs before the page's own scripts at every load, so the guide is known as seen from the start
  // and doesn't cover the plan. It has to be the same page that openApp uses.
  test.beforeEach(({page}) => page.addInitScript(() => localStorage.setItem('GuidanceStep', '"true"')));

  test('the minutes of a running live go on while the plan stays open', async ({page, openApp}) => {
    // Has to come before the app opens, so that the app's timers and dates run on this clock.
    // fastForward then lets two minutes pass without waiting for them.
    await page.clock.install();
    await openApp({student: '1001', link: plan});
    const minutes = page.getByText(/正在直播中， 已直播\d+分/).first();
    const before = (await minutes.textContent())!;
    await page.clock.fastForward('02:00');
    await expect(minutes).not.toHaveText(before);
  });

  // Each row becomes a test of its own: the state in words, the student, and the button that leads
  // on. An undefined student means that nobody signs in.
  for (const [who, student, next] of [
    ['nobody is signed in', undefined, '立即登录，查看计划'],
    ['there is no plan', '1002', '立即开通学习计划'],
    ['the teacher is making it', '1003', '立即前往'],
  ] as const) {
    test(`sees the next step when ${who}`, async ({openApp}) => {
      const page = await openApp({student, link: plan});
      await expect(page.getByRole('button', {name: next})).toBeVisible();
    });
  }

  test('opens tasks of every kind, and checks them in', async ({openApp}) => {
    const page = await openApp({student: '1001', link: plan});
    await expect(page.getByText('今日学习：0/8')).toBeVisible();
    // The counter goes along through the whole test: 0, 1 with this task, 2 with the material, 3
    // with the live, and 2 again when that is taken back.
    await checkIn(page, /专项练习/, '完成');
    await expect(page.getByText('今日学习：1/8')).toBeVisible();

    await page.getByRole('button', {name: /^录播课/}).click();
    await expect.poll(() => callsOf(page, 'enterRecordLesson')).toHaveLength(1);
    await page.getByRole('button', {name: '关闭'}).click();

    // A material is checked in by reading it; who reads it again keeps that.
    const material = page.getByRole('button', {name: /^学习资料/});
    await material.click();
    await page.getByRole('button', {name: '关闭'}).click();
    await expect(page.getByText('今日学习：2/8')).toBeVisible();
    await material.click();
    await page.getByRole('button', {name: '关闭'}).click();
    await expect(page.getByRole('dialog', {name: '打卡'})).toHaveCount(0);
    // Both readings have opened the file, though only the first one counted as a check-in.
    expect(await callsOf(page, 'previewFile')).toHaveLength(2);

    // A running live asks; another tap takes it back.
    const running = page.getByRole('button', {name: /正在直播中/});
    // The circle is no part of the task's button but stands beside it, so the way leads over their
    // common parent.
    const circle = running.locator('xpath=..').getByRole('checkbox');
    await circle.click();
    const dialog = page.getByRole('dialog', {name: '打卡'});
    await expect(dialog.getByText('直播还未结束', {exact: false})).toBeVisible();
    // 确定 answers the question about the unfinished live, and 完成 closes the success that follows.
    await dialog.getByRole('button', {name: '确定'}).click();
    await dialog.getByRole('button', {name: '完成'}).click();
    await expect(page.getByText('今日学习：3/8')).toBeVisible();
    await circle.click();
    // Taking back needs only the one confirmation, with no success to close after it.
    await dialog.getByRole('button', {name: '确定'}).click();
    await expect(page.getByText('今日学习：2/8')).toBeVisible();

    await page.getByRole('button', {name: /^试卷/}).click();
    await page.getByRole('dialog', {name: '请选择答题模式'}).getByText('练习模式').click();
    // Only a practice shows its analyses meanwhile.
    await expect(page.getByText('点查看解析提交答案哦！')).toBeVisible();
  });

  test('finishes yesterday, and keeps the card of that day', async ({openApp, school}) => {
    // Emptied before openApp, so that the app's first load already meets it.
    school.state.watched = [];
    const page = await openApp({student: '1001', link: plan});
    const yesterday = shortDay(timeText(1));
    await expect(page.getByRole('button', {name: /，今天/})).toBeVisible();
    // On a Sunday it lies a week back.
    if (new Date(`${timeText().slice(0, 10)}T12:00:00+08:00`).getUTCDay() === 0) await drag(page, [120, 140], [200, 0]);
    await page.getByRole('button', {name: new RegExp(`^${yesterday}`)}).click();
    await expect(page.getByRole('button', {name: `${yesterday}，已选`, exact: false})).toBeVisible();
    // A click demands a single match, so this also proves that yesterday has just one open task.
    // That is why checking it in completes the day and brings up the card.
    const open = page.getByRole('checkbox', {checked: false});
    await open.click();
    const dialog = page.getByRole('dialog', {name: '打卡'});
    await expect(dialog.getByText('80%')).toBeVisible();
    // At 80% the task asks first, like the running live does: 确定, then 完成.
    await dialog.getByRole('button', {name: '确定'}).click();
    await dialog.getByRole('button', {name: '完成'}).click();

    const card = page.getByRole('dialog', {name: '任务完成'});
    await expect(card.getByText(yesterday)).toBeVisible();
    await card.getByRole('button', {name: '本地保存'}).click();
    await page.getByRole('button', {name: '同意'}).click();
    await expectToast(page, '保存成功');
    // The task of yesterday was among the five open ones, so four are left.
    await expect(page.getByText('待办计划：4个')).toBeVisible();
  });

  test('moves through the calendar over the end of a year', async ({openApp, school}) => {
    // The plan is made to begin on 1 November of last year. Its 31 December is then a past day
    // inside the plan, whatever today is.
    const year = Number(timeText().slice(0, 4)) - 1;
    school.state.plans['1001']!.first = `${year}-11-01`;
    const page = await openApp({student: '1001', link: plan});
    const title = page.getByRole('button', {name: /选择日期/});
    await title.click();
    const wheel = page.getByRole('dialog', {name: '日期'});
    for (const name of [`${year}年`, '12月', '31日']) await wheel.getByRole('radio', {name, exact: true}).click();
    await wheel.getByRole('button', {name: '确定'}).click();
    // The name runs from the date to 已选, so the day is both shown and chosen.
    await expect(page.getByRole('button', {name: /^12月31日.*已选/})).toBeVisible();
    await expect(title).toHaveText('12月');

    // A week further it is January; the chosen day and its tasks stay.
    await drag(page, [300, 140], [-220, 0]);
    await expect(title).toHaveText('1月');
    await page.getByRole('button', {name: '展开日历'}).click();
    // The finger needs the month under it.
    await expect.poll(async () => (await page.getByRole('button', {name: '收起日历'}).boundingBox())?.y).toBeGreaterThan(300);
    // Dragging to the right goes back, and with the month unfolded it goes a whole month: from
    // January to December.
    await drag(page, [80, 200], [220, 0]);
    await expect(title).toHaveText('12月');
    await page.getByRole('button', {name: /^12月15日/}).click();
    // Choosing a day folds the month into its week again, so the button offers to unfold it.
    await expect(page.getByRole('button', {name: '展开日历'})).toBeVisible();
    await expect(page.getByRole('button', {name: /^12月15日.*已选/})).toBeVisible();
    // Pulling down on the week does the same as 展开日历.
    await drag(page, [187, 160], [0, 150]);
    await expect(page.getByRole('button', {name: '收起日历'})).toBeVisible();
  });

  test('catches up on old tasks, and finds a day by week and by month', async ({openApp}) => {
    const page = await openApp({student: '1001', link: plan});
    await page.getByText('待办计划：5个').click();
    await expect(page.getByText('待办：5')).toBeVisible();
    // The plan stays in the document below this page, and its circles have to be left out.
    const open = page.getByRole('checkbox', {checked: false}).filter({visible: true});
    await open.first().click();
    const dialog = page.getByRole('dialog', {name: '打卡'});
    // The first open task may ask with 确定 or offer 完成 straight away; both lead to 打卡成功.
    await dialog.getByRole('button', {name: /确定|完成/}).click();
    await expect(dialog.getByText('打卡成功')).toBeVisible();
    await dialog.getByRole('button', {name: '完成'}).click();
    await page.getByRole('button', {name: '返回'}).filter({visible: true}).click();
    // Back on the plan the number has followed, from five to four, without a reload.
    await expect(page.getByText('待办计划：4个')).toBeVisible();

    const today = `${shortDay(timeText())}的计划`;
    // Taps the button named after the present view and picks the wanted one. It waits for the
    // dialog to go, since the next tap is meant for the page beneath.
    const choose = async (from: string, to: string) => {
      await page.getByRole('button', {name: from}).filter({visible: true}).click();
      await page.getByRole('dialog', {name: '切换计划'}).getByRole('button', {name: to}).click();
      await expect(page.getByRole('dialog', {name: '切换计划'})).toHaveCount(0);
    };
    await choose('日计划', '周计划');
    await page.getByRole('button', {name: today}).click();
    await expect(page.getByText('计划详情')).toBeVisible();
    // Checked in on the day's own page, reached from the week. The month has to show the same task
    // as done at the end.
    await checkIn(page, /专项练习/, '完成');
    await page.getByRole('button', {name: '返回'}).filter({visible: true}).click();
    await choose('周计划', '月计划');
    await page.getByRole('button', {name: today}).filter({visible: true}).first().click();
    await expect(page.getByRole('checkbox', {name: /专项练习/, checked: true}).filter({visible: true})).toHaveCount(1);
  });

  test('sees old days follow each other, however short', async ({openApp, page}) => {
    // The real answer is cut down to one day with one task, far too little to fill the screen. The
    // second date below can only appear if the list asks on without being scrolled.
    await page.route('**/getUnCheckTask?*', async (route) => {
      const response = await route.fetch();
      const {result} = (await response.json()) as {result: {taskCombinationList: unknown[]}[]};
      const one = result.slice(0, 1).map((day) => ({...day, taskCombinationList: day.taskCombinationList.slice(0, 1)}));
      // Passing the response keeps its status and headers, and json replaces the body alone.
      await route.fulfill({response, json: {code: 200, result: one}});
    });
    await openApp({student: '1001', link: pageLink('unCheckTask', {num: 5})});
    await expect(page.getByText(/^\d{4}-\d\d-\d\d$/).nth(1)).toBeVisible();
    // The list asks on by itself.
    await page.unrouteAll({behavior: 'ignoreErrors'});
  });

  test('comes back far down among his old tasks, and the days above are not asked for again', async ({openApp, page, school}) => {
    // He has done nothing for three weeks.
    const own = school.state.plans['1001']!;
    // Set before the app opens, so that its first request already starts three weeks back.
    own.first = own.today = timeText(21).slice(0, 10);
    const starts: string[] = [];
    // Notes the first day that each page of the list asks for. It listens before openApp, or the
    // first pages would be missing.
    page.on('request', (request) => request.url().includes('/getUnCheckTask?') && starts.push(new URL(request.url()).searchParams.get('startDate')!));
    await openApp({student: '1001', link: pageLink('unCheckTask', {num: 99})});
    await expect(page.getByText(own.first).first()).toBeVisible();
    // He never stops: each page has to follow while he still scrolls.
    await page.mouse.move(180, 500);
    // Tried again until the end of the list is in view. The short timeout makes a failed look cost
    // a tenth of a second, after which he scrolls on.
    await expect(async () => {
      await page.mouse.wheel(0, 5000);
      await expect(page.getByText('没有更多数据')).toBeInViewport({timeout: 100});
    }).toPass();
    const before = starts.length;
    const last = page.getByRole('checkbox', {name: /^打卡/}).last();
    // The place is measured in the window, so a day that vanishes or grows above the last task
    // would move it.
    const place = await last.boundingBox();
    // Twice: what stood above is still there after the first time.
    for (let visit = 0; visit < 2; visit += 1) {
      // An empty list in the answer tells that the refresh has reached the end. The wait is set up
      // before the event that starts the refresh.
      const end = page.waitForResponse(async (response) => response.url().includes('/getUnCheckTask?') && (await response.text()).includes('[]'));
      // Sent by hand, it tells the app what it hears when a student returns to it.
      await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
      await end;
      expect(await last.boundingBox()).toEqual(place);
    }
    // Dates that begin with the year can be compared as text. A start more than ten days back
    // belongs to the days far above, which must not be fetched a second time.
    expect(starts.slice(before).filter((start) => start < timeText(10))).toEqual([]);
  });

  test('reads the weekly report, and keeps a week of the plan as a PDF', async ({openApp}) => {
    const page = await openApp({student: '1001', link: plan});
    await page.getByText('您的学习周报更新咯..').click();
    await expect(page.getByText('打卡信息统计')).toBeVisible();
    await page.getByRole('tab', {name: '数据'}).click();
    await expect(page.getByRole('button', {name: '详细数据报告'})).toBeVisible();
    await page.getByRole('button', {name: '返回'}).filter({visible: true}).click();

    await page.getByRole('button', {name: '更多'}).click();
    await page.getByRole('menuitem', {name: '保存计划'}).click();
    await page.getByRole('button', {name: '同意'}).click();
    await expect(page.getByRole('document').locator('canvas').first()).toBeVisible();
    await page.getByRole('button', {name: '保存', exact: true}).click();
    // Exactly one call, whose argument is a blob address: the file was made in the page and not
    // fetched from a server.
    await expect.poll(() => callsOf(page, 'shareStudyPlan')).toEqual([expect.stringMatching(/^blob:/)]);
    await page.getByRole('button', {name: '关闭'}).click();

    await page.getByRole('tab', {name: '月计划'}).click();
    // In the month view the button carries year and month, and the pattern fits whichever month it
    // is.
    await page.getByRole('button', {name: /^\d{4}年\d+月$/}).click();
    const wheel = page.getByRole('dialog', {name: '日期'});
    // That year lies before the plan, so the month has to come out empty.
    await wheel.getByRole('radio', {name: '2020年'}).click();
    await wheel.getByRole('button', {name: '确定'}).click();
    await expect(page.getByText('本月无学习计划')).toBeVisible();
  });

  test('judges a plan, and reads that again', async ({openApp, school}) => {
    const page = await openApp({student: '1001', link: plan});
    await page.getByRole('button', {name: '评价学习计划'}).click();
    const sheet = page.getByRole('dialog', {name: '评价'});
    // Tags ending in 好 or 星 allow one choice and are radios, here 很好 and 5星; the other three are
    // checkboxes. exact keeps 无 from matching a longer tag.
    for (const tag of ['很好', '时间合适', '无', '5星', '督学很到位']) await sheet.getByRole(/好$|星$/.test(tag) ? 'radio' : 'checkbox', {name: tag, exact: true}).click();
    // Typed key by key, with a blank inside and one at the end. The one inside would get lost if
    // the text were trimmed at each key; the one at the end is gone when it is stored.
    await sheet.getByLabel('对班主任的意见').pressSequentially('谢谢 李老师 ');
    await sheet.getByRole('button', {name: '提交'}).click();
    await expectToast(page, '评价成功');
    // The list has to hold this one evaluation and no other, as toMatchObject compares the length
    // of an array too.
    expect(school.state.plans['1001']!.evaluated).toMatchObject([{thisTab: 1, thisTabSon: '1', nextTab: '4', star: 5, tabTeacher: '2', commentTeacher: '谢谢 李老师'}]);
    // The same button now opens what was given before, with thanks in place of the form.
    await page.getByRole('button', {name: '评价学习计划'}).click();
    await expect(sheet.getByText('感谢您对本次计划进行评价', {exact: false})).toBeVisible();
    await expect(sheet.getByText('督学很到位')).toBeVisible();
  });
});
