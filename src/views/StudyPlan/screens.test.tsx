/*
 * Drives the screens of the study plan as a student would, against a mock school that answers
 * requests and a fake phone that records native calls. Most tests sign in through prepare and
 * render one screen. They change an answer with reply, whose result takes the change back, keep
 * answers waiting with hold until its release is called, or alter school.state behind the app's
 * back. A return is played in two ways: goBack comes from another screen, comeBackToApp from
 * another app. Tests that fix the clock do so before they sign in or render.
 */
import {StackActions} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {timeText} from '../../../school/clock';
import {numberOf} from '../../../school/planDays';
import {phone} from '../../host/phone';
import type {AppModelState} from '../../models/app/state';
import {goBack, navigate} from '../../navigation';
import {navigateByName, navigationRef} from '../../navigation/navigationRef';
import type {PlanTask, PlanTaskGroup} from '../../services/studyPlanRecords';
import {renderScreen} from '../../testing/renderScreen';
import {renderView} from '../../testing/renderView';
import {busy, offline, signInAs, useSchool} from '../../testing/school';
import {appConfig} from '../../utils/request/appConfig';
import type {TaskRecord} from './tasks/groups';
import {LiveTaskRow} from './tasks/LiveTaskRow';

// It draws on a canvas, which only a real browser has.
jest.mock('../../components/PdfView', () => ({PdfView: () => null}));

/**
 * findByRole fails when the name fits more than one button, so tests with several such buttons
 * take findAllByRole and an index instead.
 */
const click = async (name: string | RegExp) => userEvent.click(await screen.findByRole('button', {name}));
const comeBackToApp = () => void document.dispatchEvent(new Event('visibilitychange'));
/**
 * Read at each call, so a test gets the date of that moment and not the one at which the file was
 * loaded.
 */
const today = () => timeText().slice(0, 10);
// Marks the guide of the first visit as seen; the value is JSON and so carries its own quotes.
// Tests about the guide remove it again, the others would find its dialog over the plan.
beforeEach(() => localStorage.setItem('GuidanceStep', '"true"'));
afterEach(() => void jest.useRealTimers());

/** Signs in the student with the plan. */
function prepare() {
  const school = useSchool();
  signInAs(school, '1001');
  return school;
}

// Each row names the request that fails, the words of the empty state that must not stand in for
// the failure, and the words that prove the second try has loaded.
test.each([
  ['the plan\'s status', 'StudyPlan', undefined, 'getStudyPlanStatus', /立即/, /今日学习/],
  ['a day', 'StudyPlan', undefined, 'getStudyTaskList', '今天没有学习任务哦', /今日学习/],
  ['the old tasks', 'unCheckTask', {num: 5}, 'getUnCheckTask', '当前任务已全部完成', '上拉加载更多'],
  ['the report', 'Weekly', undefined, 'getStudySummary', '还未开始学习', '打卡信息统计'],
] as const)('%s that did not come is no empty one, and can be asked for again', async (_, name, params, path, empty, found) => {
  const speak = prepare().reply(path, busy);
  await renderScreen(name, params as never);
  const again = await screen.findByRole('button', {name: '重试'});
  expect(screen.queryByText(empty, {exact: false})).toBeNull();
  expect(screen.getByRole('button', {name: '返回'})).toBeVisible();
  // The school has to answer again before the press, since the press sends the new request.
  speak();
  await userEvent.click(again);
  expect(await screen.findByText(found)).toBeVisible();
});

test('one press asks again for all that the preview of an application lacks', async () => {
  const school = prepare();
  // Two requests fail, yet there may be only one button to ask again: findByRole would throw at a
  // second 重试. Both answers are restored before the single press, which therefore has to repeat
  // both.
  const speak = [school.reply('preparationExamInfo', busy), school.reply('getUserStudySetting', busy)];
  await renderScreen('Preview', {status: 2});
  const again = await screen.findByRole('button', {name: '重试'});
  speak.forEach((answer) => answer());
  await userEvent.click(again);
  expect(await screen.findByRole('button', {name: '提交'})).toBeVisible();
});

test.each([
  ['the entrance test', 'Upcoming', ['开始做题'], 'getUnTestedPlacementExamMock'],
  ['another teacher', 'OneDayPlanInfo', [/林书雅/, /陈嘉树/], 'changeKnowledgeTeacher'],
] as const)('who asks for %s in vain is told so', async (_, name, presses, path) => {
  prepare().reply(path, busy);
  await renderScreen(name, (name === 'OneDayPlanInfo' ? {date: today()} : undefined) as never);
  // A row may need several steps. The second one presses one teacher and then the other, each time
  // the first button of that name.
  for (const press of presses) await userEvent.click((await screen.findAllByRole('button', {name: press}))[0]!);
  await waitFor(() => expect(phone.calls.find(({operation}) => operation === 'showToast')?.args[0]).toBe('服务繁忙'));
});

test.each(['周计划', '月计划'])('a %s that did not come is none without tasks', async (name) => {
  // Week and month are read by the same request, so one failing answer serves both rows.
  prepare().reply('getWeekStudyPlanList', busy);
  await renderScreen('StudyPlan');
  // The calendar's head is also pulled, which this page cannot play.
  fireEvent.click(await screen.findByRole('button', {name: '日计划'}));
  await userEvent.click((await screen.findAllByRole('button', {name})).at(-1)!);
  expect((await screen.findAllByRole('button', {name: '重试'}))[0]).toBeVisible();
  expect(screen.queryByText('本周没有学习任务哦', {exact: false})).toBeNull();
});

test('a week before the plan has no tasks, and that is no failure', async () => {
  // A 404 is a refusal by the school and not a lost answer. readPlanDays then returns an empty
  // map, so the page shows its words for an empty week and no toast appears.
  prepare().reply('getWeekStudyPlanList', () => Promise.reject({code: 404, msg: '这段时间没有学习计划'}));
  await renderScreen('StudyPlan');
  fireEvent.click(await screen.findByRole('button', {name: '日计划'}));
  await userEvent.click((await screen.findAllByRole('button', {name: '周计划'})).at(-1)!);
  expect(await screen.findByText('本周没有学习任务哦', {exact: false})).toBeVisible();
  expect(phone.calls.filter(({operation}) => operation === 'showToast')).toEqual([]);
});

test('the guide of the first visit comes before the news', async () => {
  const school = prepare();
  localStorage.removeItem('GuidanceStep');
  // The guide and the news now both have a reason to open. The news may show only once the guide
  // has been skipped.
  school.reply('getStudyPlanStatus', {status: 10, appendStatus: 0, showNewStudyPlanNotification: true});
  await renderScreen('StudyPlan');
  expect(await screen.findByText('每天学什么，一看就知道')).toBeVisible();
  await click('跳过');
  expect(await screen.findByText(/您收到了新的学习计划书/)).toBeVisible();
});

test('a guide that leaves with its page gives its place to the next dialog', async () => {
  prepare();
  localStorage.removeItem('GuidanceStep');
  const {store} = await renderScreen('StudyPlan');
  expect(await screen.findByText('每天学什么，一看就知道')).toBeVisible();
  // The guide is never skipped here, its page just goes away. If it kept its place among the
  // dialogs, finishShareDialog would not get its turn below.
  await act(async () => goBack());
  const ask = (isShow: boolean) => act(async () => void store.dispatch({type: 'app/checkDialog', payload: {name: 'finishShareDialog', isShow}}));
  await ask(true);
  await waitFor(() => expect((store.getState().app as AppModelState).showDialogObj.finishShareDialog).toBe(true));
  await ask(false);
});

test('a live that was opened is still checked in under its own number', async () => {
  const school = prepare();
  await renderScreen('OneDayPlanInfo', {date: today()});
  await click(/^直播回放/);
  await act(async () => goBack());
  const row = (await screen.findAllByRole('button', {name: /^直播回放/}))[0]!;
  // The page has ticks for other tasks too, so this one is looked up from the row of the live. The
  // row itself is searched anew after the return.
  await userEvent.click(row.parentElement!.querySelector('[role=checkbox]')!);
  expect(await screen.findByText('打卡成功')).toBeVisible();
  // turned is the school's own record. One entry shows that the tick has reached the plan, which
  // the message on the screen alone would not prove.
  expect(school.state.plans['1001']!.turned.size).toBe(1);
});

test.each([
  ['a day', 'OneDayPlanInfo'],
  ['the old tasks', 'unCheckTask'],
] as const)('a practice that was left with an answer goes on in %s as soon as that has arrived, however late', async (_, name) => {
  const school = prepare();
  localStorage.setItem('MultiChoiceSubmitGuide', '1');
  school.state.bank.notebooks = {};
  // Its practice begins with a multiple choice.
  const date = '2026-12-16';
  Object.assign(school.state.plans['1001']!, {first: date, today: date});
  await renderScreen(name, {date} as never);
  const practice = (state: string) => screen.findAllByRole('button', {name: new RegExp(`^练习题.*${state}`)});
  // The answer cannot be sent while the line is dead, so after the return the task still reads
  // 立即答题. Once the line is back and the app comes to the front, the row has to change to 继续
  // without being opened again.
  const speak = school.reply('/question/record', offline);
  await userEvent.click((await practice('立即答题'))[0]!);
  fireEvent.click(await screen.findByText('购买价款'));
  await act(async () => phone.back());
  await practice('立即答题');
  speak();
  comeBackToApp();
  expect((await practice('继续'))[0]).toBeVisible();
});

// The live runs from 19:00 to 21:00 on the ninth, and the row is first drawn at 23:30 on the
// eighth. The first time falls inside the live, the other two after its end.
test.each([
  ['is watched in its time', '2027-01-09T19:30:00+08:00', /正在直播中/],
  ['is over that night', '2027-01-09T22:00:00+08:00', '观看'],
  ['is over two days later', '2027-01-10T08:00:00+08:00', '观看'],
])('a live that was seen the day before %s, and no longer reserved', async (_, later, found) => {
  jest.useFakeTimers({now: new Date('2027-01-08T23:30:00+08:00')});
  const live: TaskRecord = {id: 1, resourceType: 3, name: '存货', info: '', studyProgress: 0, isChecked: 0, isMustLearn: 0, startTime: '2027-01-09 19:00:00', endTime: '2027-01-09 21:00:00'};
  renderView(<LiveTaskRow task={live} actions={{onCheckIn: jest.fn(), onChooseMode: jest.fn()}} />);
  expect(screen.getByText('立即预约')).toBeVisible();
  // The phone slept.
  jest.setSystemTime(new Date(later));
  // Setting the system time fires no timers. Only the return to the app and the second that
  // follows can tell the row how late it is.
  act(comeBackToApp);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText(found)).toBeVisible();
  expect(screen.queryByText('立即预约')).toBeNull();
});

/**
 * Finds only what is still unchecked, so the list gets shorter with each tick. Tests that need
 * several take them out before the first click.
 */
const ticks = () => screen.findAllByRole('checkbox', {name: /^打卡/, checked: false});

test('each tick counts on a slow line, and none of a page that was left', async () => {
  const school = prepare();
  const {turned} = school.state.plans['1001']!;
  // Whichever lesson this day has: the school asks nothing.
  school.reply('getCheckInConfirmMessage', {message: ''});
  await renderScreen('OneDayPlanInfo', {date: today()});
  const [first, second, third] = await ticks();
  // Both confirmations are kept waiting, so two ticks are under way together. The second must not
  // displace the first: both rows show busy, and after the release the school has counted two.
  const release = school.hold('getCheckInConfirmMessage');
  await userEvent.click(first!);
  await userEvent.click(second!);
  expect(screen.getAllByRole('checkbox', {busy: true})).toEqual([first, second]);
  await act(async () => release());
  await waitFor(() => expect(turned.size).toBe(2));

  await click('完成');
  // The third tick still waits for its confirmation when the page is left. Its late answer must
  // not check anything in, so the record stays at two.
  const releaseThird = school.hold('getCheckInConfirmMessage');
  await userEvent.click(third!);
  await act(async () => goBack());
  await act(async () => releaseThird());
  expect(turned.size).toBe(2);
});

test('a tick stays when the day was just being read', async () => {
  const school = prepare();
  await renderScreen('OneDayPlanInfo', {date: today()});
  const [first] = await ticks();
  // The return to the page starts a reading that is held here. The tick is made and answered in
  // the meantime, so the reading, asked for before the tick, arrives last and must not undo it.
  const release = school.hold('getStudyTaskList');
  const before = school.sent('getStudyTaskList').length;
  await act(async () => navigate('Weekly'));
  await act(async () => goBack());
  await waitFor(() => expect(school.sent('getStudyTaskList')).toHaveLength(before + 1));
  // Lets new requests through again, without which one made by the tick could be held as well; the
  // reading already under way stays held.
  school.holdNoMore();
  await userEvent.click(first!);
  await screen.findByText('打卡成功');
  await act(async () => release());
  expect(first).toBeChecked();
});

test('a tick that is answered while another day is on its way finishes neither', async () => {
  const school = prepare();
  await renderScreen('StudyPlan');
  const [first] = await ticks();
  const release = school.hold('getCheckInConfirmMessage');
  await userEvent.click(first!);
  school.hold('getStudyTaskList');
  // The pattern leaves out today: a name like 1月7日 fits, but not one where ，今天 follows the date.
  // So another day is opened, and its tasks are held.
  fireEvent.click(screen.getAllByRole('button', {name: /^\d+月\d+日(?!，今天)/})[0]!);
  await act(async () => release());
  await click('完成');
  await waitFor(() => expect(screen.queryByText('打卡成功')).toBeNull());
  // The confirmed tick belongs to the day that was left, and the tasks of the new day are not
  // there yet. Neither may be announced as completed.
  expect(screen.queryByRole('dialog', {name: '任务完成'})).toBeNull();
});

test('a plan that is left open overnight goes on with the new day, and counts what the old one left', async () => {
  // With advanceTimers the fake clock runs along with the real one, so that waiting queries come
  // to an end. Animation frames stay real.
  jest.useFakeTimers({now: new Date('2027-01-31T23:30:00+08:00'), advanceTimers: true, doNotFake: ['requestAnimationFrame', 'cancelAnimationFrame']});
  const school = prepare();
  await renderScreen('StudyPlan');
  expect(await screen.findByText('待办计划：5个')).toBeVisible();
  // Half an hour after 23:30 is midnight, and with it a new month. The count grows from 5 to 13,
  // by the 8 tasks the old day left open, and the calendar has to ask for February.
  await act(() => jest.advanceTimersByTimeAsync(30 * 60_000));
  expect((await screen.findAllByRole('button', {name: /^2月1日，今天，已选/}))[0]).toBeVisible();
  expect(await screen.findByText('待办计划：13个')).toBeVisible();
  expect(school.sent('getStudyTaskList').at(-1)?.body).toEqual({date: '2027-02-01'});
  expect(school.sent('getStudyPlanMonthCalendarInfo').at(-1)?.body).toEqual({month: '2027-02'});

  // The phone slept through the next midnight, its timers too.
  jest.setSystemTime(new Date('2027-02-02T08:00:00+08:00'));
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect((await screen.findAllByRole('button', {name: /^2月2日，今天，已选/}))[0]).toBeVisible();
});

/** The eighth of January 2027, a Friday. */
const atFriday = () => jest.useFakeTimers({now: new Date('2027-01-08T10:00:00+08:00'), advanceTimers: true, doNotFake: ['requestAnimationFrame', 'cancelAnimationFrame']});
/**
 * Gives the plan the focus again by way of another screen, without the app leaving the foreground.
 */
const visitAnotherPage = async () => {
  await act(async () => navigate('UserSetting'));
  await act(async () => goBack());
};

test('a tick counts also when the student looks at another day before it is answered', async () => {
  atFriday();
  const school = prepare();
  await renderScreen('StudyPlan');
  expect(await screen.findByText('待办计划：5个')).toBeVisible();
  fireEvent.click(screen.getAllByRole('button', {name: /^1月7日/})[0]!);
  const open = await screen.findByRole('checkbox', {name: /^打卡/, checked: false});
  school.reply('getCheckInConfirmMessage', {message: ''});
  // Here the check-in itself is held, not its confirmation. The tick belongs to 7 January and its
  // answer arrives while 6 January is open. The number of old tasks must still fall from 5 to 4.
  const release = school.hold('setStudyPlanTaskCheckStatus');
  await userEvent.click(open);
  fireEvent.click(screen.getAllByRole('button', {name: /^1月6日/})[0]!);
  await waitFor(() => expect(school.sent('getStudyTaskList').at(-1)?.body).toEqual({date: '2027-01-06'}));
  await act(async () => release());
  expect(await screen.findByText('待办计划：4个')).toBeVisible();
});

test('an open plan shows what has become of its other months, and how long it is by now', async () => {
  atFriday();
  const school = prepare();
  await renderScreen('StudyPlan');
  fireEvent.click(await screen.findByRole('button', {name: '日计划'}));
  await userEvent.click((await screen.findAllByRole('button', {name: '月计划'})).at(-1)!);
  // A month's readings are told apart by their start, which is 2026-12-01 for December.
  const readsOf = (month: string) => school.sent('getWeekStudyPlanList').filter(({body}) => body.start === `${month}-01`).length;
  await waitFor(() => expect(readsOf('2026-12')).toBe(1));
  // The plan gets longer at the school while it is open in the app. After the visit to another
  // page the month in view is read a second time, but December only when it is chosen again.
  school.state.plans['1001']!.last = '2028-03-31';
  await visitAnotherPage();
  await waitFor(() => expect(readsOf('2027-01')).toBe(2));
  expect(readsOf('2026-12')).toBe(1);

  const speak = school.reply('getWeekStudyPlanList', offline);
  // By text: a role looks at the styles of all that the page holds, which takes seconds.
  const choose = async (shown: string, ...words: string[]) => {
    await userEvent.click(screen.getAllByLabelText(`${shown}，选择日期`).at(-1)!);
    // The year 2028 can be chosen only if the calendar has taken over the new end of the plan.
    expect(await screen.findByText('2028年')).toBeVisible();
    for (const word of [...words, '确定']) await userEvent.click((await screen.findAllByText(word)).at(-1)!);
  };
  await choose('1月', '2026年', '12月');
  await waitFor(() => expect(readsOf('2026-12')).toBe(2));
  // That got lost.
  speak();
  await choose('12月', '2027年', '1月');
  await choose('1月', '2026年', '12月');
  // The second reading of December failed. It must not pass for an answer, so choosing the month
  // again has to ask a third time.
  await waitFor(() => expect(readsOf('2026-12')).toBe(3));
});

test('a new day that begins in a dead spot says so on the plan, and not over it as well', async () => {
  atFriday();
  const school = prepare();
  await renderScreen('StudyPlan');
  await screen.findByText(/今日学习/);
  school.reply('', offline);
  jest.setSystemTime(new Date('2027-01-09T07:30:00+08:00'));
  act(comeBackToApp);
  expect(await screen.findByRole('button', {name: '重试'})).toBeVisible();
  // The plan itself shows the failure with its button, so a toast would say the same thing twice.
  expect(phone.calls.filter(({operation}) => operation === 'showToast')).toEqual([]);
});

test('a tick in the old tasks has them counted once, and the plan below waits until the student is back', async () => {
  const school = prepare();
  school.reply('getCheckInConfirmMessage', {message: ''});
  await renderScreen('StudyPlan');
  await screen.findByText('待办计划：5个');
  await act(async () => navigate('unCheckTask', {num: 5}));
  await screen.findByText('上拉加载更多');
  // Counts the requests for the number, not the number itself. The plan still lies below this
  // screen; if it asked as well, one tick would cost two requests.
  const counts = () => school.sent('getUnCheckTaskNum').length;
  const before = counts();
  await userEvent.click((await ticks())[0]!);
  expect(await screen.findByText('待办：4')).toBeVisible();
  expect(counts()).toBe(before + 1);
  await act(async () => goBack());
  expect(await screen.findByText('待办计划：4个')).toBeVisible();
});

test('each new weekly report is announced, and who waits for it has it when he comes back', async () => {
  const school = prepare();
  const plan = school.state.plans['1001']!;
  await renderScreen('StudyPlan');
  const open = async () => userEvent.click(await screen.findByText(/您的学习周报更新咯/));
  // For this request a 404 means that the report is not made yet, and the screen waits for it
  // instead of showing a failure.
  const speak = school.reply('getStudySummary', () => Promise.reject({code: 404, msg: '周报还未生成'}));
  await open();
  expect(await screen.findByText('等待生成新的周报...')).toBeVisible();
  const line = school.reply('', offline);
  comeBackToApp();
  await waitFor(() => expect(school.sent('getStudySummary')).toHaveLength(2));
  // Nothing can be awaited for a message that must not come. The short pause gives a wrong one
  // time to appear before the checks.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.getByText('等待生成新的周报...')).toBeVisible();
  expect(phone.calls.filter(({operation}) => operation === 'showToast')).toEqual([]);
  // Takes back both changes, the later one first, so that the next return to the app finds the
  // report.
  line();
  speak();
  comeBackToApp();
  expect(await screen.findByText('打卡信息统计')).toBeVisible();

  await act(async () => goBack());
  await waitFor(() => expect(screen.queryByText(/您的学习周报更新咯/)).toBeNull());
  // The badge went away with the report that was read. A new report at the school has to bring it
  // back at the next return to the app.
  plan.hasReport = true;
  comeBackToApp();
  await open();
});

test('an answer from before the student opened his weekly report does not announce it again', async () => {
  const school = prepare();
  await renderScreen('StudyPlan');
  const badge = await screen.findByText(/您的学习周报更新咯/);
  const calendar = 'getStudyPlanMonthCalendarInfo';
  // This reading of the calendar begins before the report is opened and is released after it. Its
  // answer still speaks of a new report and is out of date by then.
  const release = school.hold(calendar);
  comeBackToApp();
  await waitFor(() => expect(school.sent(calendar)).toHaveLength(2));
  await userEvent.click(badge);
  expect(await screen.findByText('打卡信息统计')).toBeVisible();
  await act(async () => release());
  await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  // Holds the next reading too, so that what the plan shows after the return comes from what it
  // knew before and not from a fresh answer.
  school.hold(calendar);
  await act(async () => goBack());
  await waitFor(() => expect(school.sent(calendar)).toHaveLength(3));
  expect(screen.queryByText(/您的学习周报更新咯/)).toBeNull();
});

test('an unknown number of old tasks is not none, and an empty answer hides no running plan', async () => {
  const school = prepare();
  // Without a number the plan offers 点击查看. Treating the failure as 0 would hide tasks that may
  // well be there.
  school.reply('getUnCheckTaskNum', busy);
  await renderScreen('StudyPlan');
  expect(await screen.findByText('点击查看')).toBeVisible();
  // An answer without any status arrives on the return. The plan that was already running has to
  // stay in view.
  school.reply('getStudyPlanStatus', {});
  await act(async () => navigate('Weekly'));
  await act(async () => goBack());
  expect(await screen.findByText(/今日学习/)).toBeVisible();
});

test('no old task is counted where there is none', async () => {
  // The question mark keeps getUnCheckTaskNum, whose name begins the same, out of this reply. The
  // screen was handed the number 2, but once the list comes back empty no count may be shown.
  prepare().reply('getUnCheckTask?', []);
  await renderScreen('unCheckTask', {num: 2});
  expect(await screen.findByText(/当前任务已全部完成/)).toBeVisible();
  expect(screen.queryByText(/待办：/)).toBeNull();
});

test('old days follow each other from the first to the newest, and reach as far when the student is back', async () => {
  jest.useFakeTimers({now: new Date('2027-01-08T10:00:00+08:00'), advanceTimers: true, doNotFake: ['requestAnimationFrame', 'cancelAnimationFrame']});
  const school = prepare();
  await renderScreen('unCheckTask', {num: 5});
  const days = () => screen.getAllByText(/^\d{4}-\d\d-\d\d$/).map(({textContent}) => textContent);
  const more = await screen.findByText('上拉加载更多');
  // The next part of the list is held while the student ticks a task. When it arrives it has to
  // join below, with the tick kept and the count at 4.
  const release = school.hold('getUnCheckTask?');
  fireEvent.click(more);
  // He goes on meanwhile.
  const [first] = await ticks();
  await userEvent.click(first!);
  await click('确定');
  await click('完成');
  await act(async () => release());
  // The list draws ten rows at first.
  await waitFor(() => expect(days()).toEqual(['2026-11-24', '2026-12-19', '2026-12-31', '2027-01-05']));
  expect(first).toBeChecked();
  expect(screen.getByText('待办：4')).toBeVisible();
  fireEvent.click(screen.getByText('上拉加载更多'));
  expect(await screen.findByText('没有更多数据')).toBeVisible();
  // The last reading starts at the day the clock is set to, after which there is nothing more to
  // load.
  expect(school.sent('getUnCheckTask?').at(-1)?.body).toEqual({startDate: '2027-01-08'});

  // What he has finished here keeps its place, and with it all that stands below.
  school.state.plans['1001']!.turned.add(numberOf('2026-12-31') * 100 + 2);
  await act(async () => navigate('Weekly'));
  await act(async () => goBack());
  expect(await screen.findByText('待办：3')).toBeVisible();
  // 31 December was finished behind the app's back and drops out, which makes room for 7 January
  // among the rows drawn.
  await waitFor(() => expect(days()).toEqual(['2026-11-24', '2026-12-19', '2027-01-05', '2027-01-07']));
  // The end is still shown as reached, so the return has read as far as before and not just the
  // first part.
  expect(screen.getByText('没有更多数据')).toBeVisible();
});

test('a group of an old day that was finished keeps its place, also when the rest of the day is done elsewhere', async () => {
  const school = prepare();
  const group = (id: number): PlanTaskGroup => ({id, type: 'material', isChecked: 0, materialInfo: {id, name: `讲义${id}`, info: '', studyProgress: 0, isMustLearn: 0}});
  // The day is given only to a request that starts on 2026-12-01 or earlier; a later start gets an
  // empty list, so reading on comes to an end. Called without ids it makes the whole day
  // disappear. Dates in this form can be compared as strings.
  const answer = (...ids: number[]) => school.reply('getUnCheckTask?', ({startDate}: {startDate: string}) => (startDate <= '2026-12-01' && ids.length ? [{planDate: '2026-12-01', taskCombinationList: ids.map(group)}] : []));
  answer(1, 2, 3);
  school.reply('getCheckInConfirmMessage', {message: ''});
  school.reply('setStudyPlanTaskCheckStatus', null);
  await renderScreen('unCheckTask', {num: 3});
  const rows = () => screen.getAllByText(/^讲义\d$/).map(({textContent}) => textContent);
  await userEvent.click(await screen.findByRole('checkbox', {name: '打卡 讲义2'}));
  await click('完成');
  // Waits until the new reading has been sent, then a little longer for its answer to be drawn.
  // Without this the checks could pass on the old rows.
  const comeBack = async () => {
    const before = school.sent('getUnCheckTask?').length;
    comeBackToApp();
    await waitFor(() => expect(school.sent('getUnCheckTask?').length).toBeGreaterThan(before));
    await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  };
  answer(1, 3);
  await comeBack();
  // 讲义2 was ticked here and keeps its place between the others, although the answer no longer
  // holds it.
  expect(rows()).toEqual(['讲义1', '讲义2', '讲义3']);
  answer();
  await comeBack();
  // Now the answer is empty. 讲义1 and 讲义3 were finished elsewhere and go, while the one ticked on
  // this screen remains.
  expect(rows()).toEqual(['讲义2']);
});

test.each([
  ['plan', 'StudyPlan', {status: 5, appendStatus: 0}, {status: 8, appendStatus: 0}],
  ['plan for another class', 'StartPlan', {status: 10, appendStatus: 5}, {status: 10, appendStatus: 8}],
] as const)('a %s that is published while the student waits in another app is there when he comes back', async (_, name, before, after) => {
  const school = prepare();
  // A copy, so that a change to the school's state cannot reach the row of the table, which is
  // also handed to the screen.
  school.state.studyPlan = {...before};
  await renderScreen(name, {dataStatus: before} as never);
  expect(await screen.findByText(/学习老师为您制定计划中/)).toBeVisible();
  school.state.studyPlan = {...after};
  // The screen was opened with the earlier state, so only a new reading on the return can show
  // that the plan is published.
  comeBackToApp();
  expect(await screen.findByRole('button', {name: '查看我的计划书'})).toBeVisible();
});

test.each([
  ['a day', 'OneDayPlanInfo', undefined, 'getStudyTaskList', /专项练习/],
  ['the old tasks', 'unCheckTask', {num: 5}, 'getUnCheckTask?', '上拉加载更多'],
  ['the plan book', 'StudyPlanBook', {status: 8}, 'getStudyPhaseList', /学习服务协议/],
  ['an empty plan book', 'StudyPlanBook', {status: 8}, 'getStudyPhaseList', '暂无数据'],
  ['the plan', 'StudyPlan', undefined, 'getStudyPlanStatus', /专项练习/],
] as const)('who comes back to the app in a dead spot finds %s as it was, and hears nothing', async (_, name, params, path, found) => {
  const school = prepare();
  // A plan book without phases is a valid answer as well. It has to survive the failed reading
  // like a full one, instead of turning into an error.
  if (found === '暂无数据') school.reply(path, {list: []});
  await renderScreen(name, params as never);
  expect((await screen.findAllByText(found))[0]).toBeVisible();
  school.reply('', offline);
  comeBackToApp();
  // The second request has to be out before the checks mean anything: the page must stay as it was
  // in spite of a reading that failed.
  await waitFor(() => expect(school.sent(path)).toHaveLength(2));
  await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.getAllByText(found)[0]).toBeVisible();
  expect(phone.calls.filter(({operation}) => operation === 'showToast')).toEqual([]);
});

test('news of the plan that was closed comes back after another screen, and not after another app', async () => {
  const school = prepare();
  school.state.plans['1001']!.status.appendStatus = 2;
  await renderScreen('StudyPlan');
  const news = () => screen.queryByText(/您开通了新的协议班/);
  await waitFor(() => expect(news()).toBeVisible());
  await act(async () => phone.back());
  await waitFor(() => expect(news()).toBeNull());
  const before = school.sent('getStudyPlanStatus').length;
  comeBackToApp();
  // The status has been asked for again and the empty act lets pending updates finish. So the news
  // stays closed by rule, and not because the answer is still on its way.
  await waitFor(() => expect(school.sent('getStudyPlanStatus').length).toBeGreaterThan(before));
  await act(async () => {});
  expect(news()).toBeNull();
  // A return from another screen counts as a new visit, which may show the same news again.
  await act(async () => navigate('Weekly'));
  await act(async () => goBack());
  await waitFor(() => expect(news()).toBeVisible());
});

test.each([
  ['his application', 2, 'MakeStudyPlan', /01\. 学习计划申请/],
  ['the plan that is being made', 5, 'StartPlan', /学习老师为您制定计划中/],
] as const)('who has agreed to all since the plan book was opened comes from there to %s', async (_, appendStatus, next, text) => {
  const school = prepare();
  const before = {status: 10, appendStatus: 1, unAgreedArticleList: [{id: 12, classroomID: 31}]};
  // The screen opens with an agreement missing, while the school already knows that all are agreed
  // to. The press has to follow the school: an appendStatus of 2 leads to the application, 5 to
  // the plan being made.
  school.state.studyPlan = {...before, appendStatus, unAgreedArticleList: []};
  await renderScreen('StudyPlanBook', before);
  await click('追加申请新班级学习计划');
  expect(await screen.findByText(text)).toBeVisible();
  expect(navigationRef.getCurrentRoute()?.name).toBe(next);
});

// The first two rows share the same status and differ only in whether an entrance test waits. The
// third applies for another class and goes by its appendStatus.
test.each([
  ['the entrance test', 2, 0, {examMockID: 1}, 'Upcoming'],
  ['the plan', 2, 0, undefined, 'StudyPlan'],
  ['the plan of another class', 10, 2, undefined, 'StartPlan'],
])('an application that was handed in leads to %s, and nobody comes back to it', async (_, status, appendStatus, waiting, next) => {
  const school = prepare();
  school.reply('getUnTestedPlacementExamMock', waiting);
  const plan = {status, appendStatus};
  await renderScreen('MakeStudyPlan', plan);
  await act(async () => navigate('StudyPlanApplication', plan));
  await act(async () => navigate('Preview', plan));
  await click('提交');
  const place = () => navigationRef.getCurrentRoute()?.name;
  await waitFor(() => expect(place()).toBe(next));
  // One step back from the goal ends at Home, so none of the three pages of the application may be
  // left in between.
  await act(async () => goBack());
  expect(place()).toBe('Home');
});

test('only a finished homework has a report of its mistakes, and a paper without facts has its result', async () => {
  const school = prepare();
  // Both tasks are finished with the same accuracy. Only the resource type and the facts in info
  // tell them apart.
  const task = (id: number, resourceType: number, name: string, info?: string): PlanTask =>
    ({id, resourceType, name, resourceID: id, jumpID: 1, info, studyProgress: 100, isChecked: 1, isMustLearn: 0, homework_accuracy: 85}) as PlanTask;
  const group = (id: number, child: PlanTask): PlanTaskGroup => ({id, type: 'examMock', isChecked: 0, subjectName: '', children: [child]});
  const list = [group(1, task(2, 4, '课后作业', '共 20 题')), group(3, task(4, 6, '阶段测试卷'))];
  school.reply('getStudyTaskList', {list, checkedNum: 2, targetNum: 2});
  await renderScreen('OneDayPlanInfo', {date: today()});
  expect(await screen.findByText('阶段测试卷')).toBeVisible();
  // Facts come before the accuracy; where there are none it stands alone. Two finished tasks but a
  // single 作业报告已生成 show that the paper of type 6 gets no report.
  expect(screen.getByText('共 20 题 正确率85%')).toBeVisible();
  expect(screen.getByText('正确率85%')).toBeVisible();
  expect(screen.getAllByText('作业报告已生成')).toHaveLength(1);
});

test('the plan that is saved is that of the range chosen last, and a dead spot is no missing plan', async () => {
  const school = prepare();
  const speak = school.reply('getWeekStudyPlanList', busy);
  const made: Blob[] = [];
  // push returns the new length, so the first file made is blob:1 and the second blob:2. The
  // numbers tell in which order the files were finished.
  URL.createObjectURL = (blob) => `blob:${made.push(blob as Blob)}`;
  await renderScreen('SavePlan', {endMonth: timeText().slice(0, 7)});
  const again = await screen.findByRole('button', {name: '重新生成'});
  expect(screen.queryByText('本周无学习计划')).toBeNull();

  speak();
  // Holds the file of the first range until that of the month is done. The month becomes blob:1
  // and the late one blob:2, yet saving has to share blob:1, as the month was chosen last.
  const release = school.hold('generatePDFByUrl');
  await userEvent.click(again);
  await click('同意');
  await waitFor(() => expect(school.sent('generatePDFByUrl')).toHaveLength(1));
  school.holdNoMore();
  await userEvent.click(screen.getByRole('tab', {name: '月计划'}));
  await waitFor(() => expect(made).toHaveLength(1));
  await act(async () => release());
  await waitFor(() => expect(made).toHaveLength(2));
  await click('保存');
  expect(phone.calls.findLast(({operation}) => operation === 'shareStudyPlan')?.args).toEqual(['blob:1']);
});

test('the entrance test says so when its paper got lost on the way', async () => {
  const speak = prepare().reply('getUnTestedPlacementExamMock', offline);
  await renderScreen('Upcoming');
  await click('开始做题');
  await waitFor(() => expect(phone.calls).toContainEqual(expect.objectContaining({operation: 'showToast', args: ['网络错误，请检查网络!', undefined]})));
  speak();
  // The same button has to work again after the failure, without the screen being left.
  await click('开始做题');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('DoQuestion'));
});

test('who is led to the plan because no entrance test waits for him can go back from there', async () => {
  // With no test waiting, the screen leads on to the plan and must not stay behind it. Otherwise
  // going back would end on a screen that leads forward again.
  prepare().reply('getPlacementExamMock', []);
  await renderScreen('Upcoming');
  const place = () => navigationRef.getCurrentRoute()?.name;
  await waitFor(() => expect(place()).toBe('StudyPlan'));
  await act(async () => goBack());
  expect(place()).toBe('Home');
});

test('nobody is asked to call an insurer whose number is not known', async () => {
  // The number is kept and put back at the end, since appConfig is shared with the other tests
  // here.
  const {INSURER_HOTLINE} = appConfig;
  Object.assign(appConfig, {INSURER_HOTLINE: ''});
  signInAs(useSchool(), '1001');
  await renderScreen('AboutSettlement', {headerTitle: '', content: ''});
  expect(await screen.findByText(/官方报案电话，报案并申请理赔/)).toBeVisible();
  expect(screen.queryByRole('button', {name: /立即报案/})).toBeNull();
  Object.assign(appConfig, {INSURER_HOTLINE});
});

test('another list of agreements under the open screen is read from its beginning', async () => {
  const school = prepare();
  school.reply('/article/get', ({id}: {id: string}) => ({title: `协议${id}`, content: `<p>第${id}份的全文</p>`}));
  school.reply('agreeUserAgreement', {});
  const sizes = [jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get'), jest.spyOn(Element.prototype, 'scrollHeight', 'get')];
  // jsdom measures every height as 0. With both at 600 the text is exactly as high as its view, so
  // a scroll finds its end reached.
  sizes.forEach((size) => size.mockReturnValue(600));
  const listOf = (...ids: number[]) => ({unAgreedArticleList: ids.map((id) => ({id, classroomID: 7}) as never)});
  await renderScreen('Agreement', listOf(1, 2));
  // A scroll event does not bubble here, so it is sent to the text and each element around it
  // until it has met the one that listens.
  for (let view: HTMLElement | null = await screen.findByText('第1份的全文'); view; view = view.parentElement) fireEvent.scroll(view);
  await click('我已阅读，并同意');
  await screen.findByText('第2份的全文');
  // The screen is already open, so it gets a new list and is not made anew. It stood at its second
  // agreement; kept at that place, it would find nothing in a list of one.
  await act(async () => navigate('Agreement', listOf(3)));
  expect(await screen.findByText('第3份的全文')).toBeVisible();
  sizes.forEach((size) => size.mockRestore());
});

test.each([
  ['has been read', false],
  ['stands open below', true],
])('the help of a plan that a notice has opened above another one leaves that one its own: the guide %s', async (_, isFirstVisit) => {
  prepare();
  if (isFirstVisit) localStorage.removeItem('GuidanceStep');
  await renderScreen('StudyPlan');
  const press = async (role: string, name: string) => fireEvent.click(await screen.findByRole(role, {name}));
  const skip = async () => {
    await press('button', '跳过');
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  };
  const readHelp = async () => {
    await press('button', '更多');
    await press('menuitem', '帮助');
    await skip();
  };
  await screen.findByText(/今日学习/);
  if (isFirstVisit) await screen.findByRole('dialog');
  await act(async () => navigate('MessageCenter'));
  // Opens a second plan above the notices, while the first one stays below with its own state.
  await act(async () => navigateByName('StudyPlan'));
  if (isFirstVisit) await skip();
  await readHelp();
  // Removes the upper plan and the notices in one step, which brings the first plan back. No menu
  // may be open there, and its help has to show the guide once more.
  await act(async () => navigationRef.dispatch(StackActions.pop(2)));
  await waitFor(() => expect(screen.queryByRole('menu')).toBeNull());
  await readHelp();
});
