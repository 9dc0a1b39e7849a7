/*
 * Drives whole screens against a simulated school and checks what a student sees after failures,
 * late answers and returns to the app. A test sets up the school, renders a screen, then changes
 * how the school answers: `reply` sets an answer and gives back a function that withdraws it,
 * `hold` keeps answers back until its function is called. Requests are counted through `sent` and
 * `asked`, calls to the host through `phone.calls`. Counts matter as much as texts here, for many
 * tests guard against asking twice.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react';

import {LIVE} from '../../../school/data/ids';
import {queryClient} from '../../hooks/queryClient';
import {phone} from '../../host/phone';
import {defaultUser} from '../../models/app/state';
import {goBack} from '../../navigation';
import {liveLessonRecord} from '../../services/continueLearning';
import {renderScreen} from '../../testing/renderScreen';
import {renderView} from '../../testing/renderView';
import {busy, offline, signInAs, useSchool} from '../../testing/school';
import {BottomBar} from './bars/BottomBar';

const press = (role: string, name: string) => fireEvent.click(screen.getByRole(role, {name}));
/** A live on the page in front; Home below it shows some of them, too. */
const cardOf = (name: string) => screen.findByRole('link', {name: new RegExp(name)});
/**
 * Stands for the return from another app: the screens hear the same event. The async act lets the
 * first effects of it settle.
 */
const comeBackToApp = () => act(async () => void document.dispatchEvent(new Event('visibilitychange')));

test('what has come outlives a failure, but not the choice of another exam', async () => {
  const school = useSchool();
  await renderScreen('Home');
  await screen.findByRole('radio', {name: '初级会计'});
  press('radio', '初级会计');
  const ofJunior = async () => [await screen.findByRole('button', {name: '经济法基础'}), await screen.findByText(/距离 初级会计/)];
  await ofJunior();

  school.reply('', busy);
  press('radio', '初级会计');
  // The news types are emptied during each load and after a failure, while the subjects keep their
  // last answer. So one section goes and the other stays.
  await waitFor(() => expect(screen.queryByText('热点资讯')).toBeNull());
  expect(screen.getByRole('button', {name: '经济法基础'})).toBeVisible();

  // Another id means other reads, and what 初级会计 had brought must not be shown under it, even
  // though the new reads fail.
  press('radio', '中级会计');
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(screen.getByRole('radio', {name: '中级会计'})).toBeChecked();
  expect(screen.queryByRole('button', {name: '经济法基础'})).toBeNull();
  expect(screen.queryByText(/距离/)).toBeNull();
  // The goods are the one exception: useHomeContent remembers them across categories, since the
  // same ones serve all.
  expect(screen.getByText('精品课程')).toBeVisible();
  expect(school.unknown).toEqual([]);
});

test('a seat that is confirmed after the list has changed marks that live alone', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  // Holds the confirmation back, so that the list can be changed between the tap and the answer.
  const confirm = school.hold('liveSubscribe');
  await renderScreen('OpenClassList', {examID: 0, list: []});
  const choose = (from: string, to: string) => {
    press('button', from);
    press('radio', to);
  };
  fireEvent.click(within(await cardOf('考前三十天')).getByRole('button', {name: '预约'}));

  choose('全部品类', '中级会计职称');
  await waitFor(() => expect(screen.queryByRole('link', {name: /考前三十天/})).toBeNull());
  await act(async () => confirm());
  await waitFor(() => expect(phone.calls.some(({operation, args}) => operation === 'showToast' && String(args[0]).startsWith('预约成功'))).toBe(true));
  await act(async () => goBack());
  await cardOf('本量利分析');
  // The answer came while this other list was shown. A mark set by place in the list instead of by
  // live would turn up here.
  expect(screen.queryByRole('button', {name: '已预约'})).toBeNull();

  choose('中级会计职称', '全部品类');
  expect(within(await cardOf('考前三十天')).getByRole('button', {name: '已预约'})).toBeVisible();
});

test('a live reserved on its own page is reserved in the list below', async () => {
  signInAs(useSchool(), '1001');
  await renderScreen('OpenClassList', {examID: 0, list: []});
  fireEvent.click(await cardOf('考前三十天'));
  fireEvent.click(await screen.findByRole('button', {name: '立即预约'}));
  expect(await screen.findByRole('heading', {name: '预约成功'})).toBeVisible();
  // Two steps: from the confirmation to the live's page, then from there to the list.
  await act(async () => goBack());
  await act(async () => goBack());
  expect(within(await cardOf('考前三十天')).getByRole('button', {name: '已预约'})).toBeVisible();
});

test('who comes back to Home from another app sees what he has done there, and nothing opens over it', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('Home');
  expect(within(await cardOf('得分套路')).getByRole('button', {name: '预约'})).toBeVisible();
  // The question about popups that belongs to the opening must be out before the record of
  // requests is emptied; a late one would be taken for a result of the return.
  await waitFor(() => expect(school.sent('getWindowPopInfo')).not.toEqual([]));
  // Written straight into the school's state, past the app, so only a new read can bring it to the
  // screen.
  school.state.reservations.add(`1001 ${LIVE.free}`);
  school.asked.length = 0;
  await comeBackToApp();
  expect(await within(await cardOf('得分套路')).findByRole('button', {name: '已预约'})).toBeVisible();
  expect(school.asked.filter((path) => /pop|evaluate|WaiteSign/.test(path))).toEqual([]);
});

test('a category is asked for once when it is chosen; an answer that gets lost on a return takes nothing away', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('Home');
  fireEvent.click(await screen.findByRole('radio', {name: '中级会计'}));
  const countdown = await screen.findByText(/距离 中级会计 考试还有/);
  // Counts only the questions about category 3, since Home may have asked about other exams before
  // the choice.
  const asked = () => school.sent('/edu/notice/examTime').filter(({body}) => body.id === 3).length;
  // The last to hear of the choice.
  await waitFor(() => expect(school.sent('/continueLearning')).toHaveLength(2));
  // A choice is told twice, through the store and through 'changeCategory'. Both together may
  // cause only one read.
  expect(asked()).toBe(1);

  school.reply('/edu/notice/examTime', busy);
  await comeBackToApp();
  await waitFor(() => expect(asked()).toBe(2));
  // This is the element found before the return. Had the countdown been removed and drawn anew,
  // the old node would no longer be in the document.
  expect(countdown).toBeVisible();
});

test('Home stays covered, and asks for nothing, until it knows the category of the last run', async () => {
  const school = useSchool();
  localStorage.setItem('CATEGORY', JSON.stringify({id: 3, name: '中级会计职称', simpleName: '中级会计'}));
  await renderScreen('Home');
  await waitFor(() => expect(school.sent('/freeLive')).not.toEqual([]));
  // The free lives are asked for only once the page has stopped loading, with 0 for an unknown
  // category. A list of exactly [3] thus shows that Home waited for the kept one.
  expect(school.sent('/freeLive').map(({body}) => Number(body.examId))).toEqual([3]);
});

test('a start that brings nothing says so, and what got lost comes at the next try', async () => {
  const school = useSchool();
  const speak = school.reply('', offline);
  await renderScreen('Home');
  const retry = await screen.findByRole('button', {name: /网络丢失，刷新重试/});
  speak();
  // Now the news alone fail. Any other answer is enough for the page to stand, so the retry ends
  // the message of loss without them.
  const speakOfNews = school.reply('wapIndexNewList', offline);
  fireEvent.click(retry);
  expect(await screen.findByText('精品课程')).toBeVisible();
  expect(screen.queryByText(/网络丢失/)).toBeNull();
  expect(screen.queryByText('热点资讯')).toBeNull();
  speakOfNews();
  // Keeps the repeated read open, so that the page can be looked at while it is still loading.
  const release = school.hold('wapIndexNewList');
  const asked = school.sent('wapIndexNewList').length;
  await comeBackToApp();
  await waitFor(() => expect(school.sent('wapIndexNewList').length).toBeGreaterThan(asked));
  // The category already stands, so reading a lost part again must not cover the page.
  expect(screen.queryByRole('progressbar')).toBeNull();
  release();
  expect(await screen.findByText('热点资讯')).toBeVisible();
});

test('what waits for a student stays through a dead spot, and goes when the school refuses to tell of it', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  school.reply('/users/orders', {list: [{status: 1, deadTime: '2099-01-01 12:00:00'}]});
  // Both counts appear as one sum: 30 + 7 = 37.
  school.reply('/unreadMsgNum', {intMsgNum: 30, sysMsgNum: 7});
  school.reply('/continueLearning', {haveStudyRecord: true, studyType: 3, resourceName: '会计概述'});
  await renderScreen('Home');
  const shown = [await screen.findByText(/您的订单将在/), await screen.findByText('37'), await screen.findByText('继续练习: 会计概述')];
  const paths = ['/users/orders', '/unreadMsgNum', '/continueLearning'];
  const comeBack = async () => {
    const asked = paths.map((path) => school.sent(path).length);
    await comeBackToApp();
    await waitFor(() => paths.forEach((path, place) => expect(school.sent(path).length).toBeGreaterThan(asked[place]!)));
    // The requests are out, but their answers may not be drawn yet. Without this pause a check
    // that nothing has changed would pass too early.
    await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  };

  const leaveDeadSpot = school.reply('', offline);
  await comeBack();
  shown.forEach((part) => expect(part).toBeVisible());

  leaveDeadSpot();
  // Unlike a lost connection, a refusal is an answer: what was shown no longer holds and has to
  // go.
  for (const path of paths) school.reply(path, () => Promise.reject({code: 403, msg: '无权查看'}));
  await comeBack();
  shown.forEach((part) => expect(part).not.toBeInTheDocument());

  // A failure after the refusal must not bring the earlier answers back.
  school.reply('', offline);
  await comeBack();
  expect([/您的订单将在/, '37', /继续练习/].flatMap((text) => screen.queryAllByText(text))).toEqual([]);
});

test('"继续学习" of a live on air opens one room for several taps, and says why it can\'t', async () => {
  const school = useSchool();
  school.reply('/continueLearning', {...liveLessonRecord(LIVE.running, {}), haveStudyRecord: true, liveStatus: 2, resourceID: LIVE.running, resourceName: '坏账准备'});
  // The first try to enter fails, which has to be told and must leave the bar ready for another
  // tap.
  const speak = school.reply('/appEnterLiveRoom', busy);
  const rooms = () => phone.calls.filter(({operation}) => operation === 'LiveShow');
  renderView(
    <QueryClientProvider client={queryClient}>
      <BottomBar isCollapsed={false} />
    </QueryClientProvider>,
    {login: true, user: {...defaultUser(), uid: '1001'}},
  );
  const bar = await screen.findByRole('button', {name: '继续学习: 坏账准备'});
  fireEvent.click(bar);
  await waitFor(() => expect(JSON.stringify(phone.calls.at(-1))).toContain('服务繁忙'));

  speak();
  school.reply('/appEnterLiveRoom', {accessToken: 'a'});
  const answer = school.hold('/appEnterLiveRoom');
  // The answer is held, so the second and third tap fall into the time when the first is still
  // waiting.
  for (let taps = 0; taps < 3; taps++) fireEvent.click(bar);
  expect(bar).toHaveAttribute('aria-busy', 'true');
  await act(async () => answer());
  await waitFor(() => expect(rooms()).toHaveLength(1));
  // Two in all: the one that failed, and one for the three taps together.
  expect(school.sent('/appEnterLiveRoom')).toHaveLength(2);
});

test('a list that fails says why, until another choice', async () => {
  const speak = useSchool().reply('freeList', busy);
  await renderScreen('OpenClassList', {examID: 2, list: []});
  expect(await screen.findByText('服务繁忙')).toBeVisible();
  // An empty list and a failed one must not look alike: this text would claim that there are no
  // classes.
  expect(screen.queryByText('暂无公开课')).toBeNull();
  speak();
  press('button', '全部时间段');
  press('radio', '预告中');
  expect(await cardOf('考前三十天')).toBeVisible();
});

test('saving no district asks the school to look itself', async () => {
  useSchool();
  await renderScreen('SelectLocation');
  fireEvent.click(await screen.findByRole('button', {name: '保存'}));
  // Nothing was chosen, so district 0 is stored, though the type is still 'manual'.
  await waitFor(() => expect(JSON.parse(localStorage.getItem('SAVE_LOCATION_INFO') ?? 'null')).toEqual({locationType: 'manual', districtId: 0}));
});
