/*
 * Renders whole screens of the study area against a simulated school and checks what a student
 * sees, where he is led and which toasts the phone was asked to show. A test usually signs a
 * student in, bends the answer of one path, opens a screen and then lets the school speak normally
 * again. Most cases turn on one of three things: a lost answer must not pass for an empty one, a
 * silent refresh must not complain, and what has been bought meanwhile must no longer be offered.
 * Answers have to be bent before the request they are meant for.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';

import {CLASS, COURSE, GOODS, LIVE, OTHER_CLASS} from '../../../school/data/ids';
import {phone} from '../../host/phone';
import {goBack, navigate, navigationRef} from '../../navigation/navigationRef';
import {liveTransitionApi} from '../../services/liveTransitionApi';
import {renderScreen} from '../../testing/renderScreen';
import {busy, offline, signInAs, useSchool} from '../../testing/school';
import {TimeUtil} from '../../utils/dates/TimeUtil';

/**
 * Each toast becomes JSON text, whatever its argument was. A plain string therefore carries its
 * quotation marks, as one exact expectation further down shows.
 */
const toasts = () => phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => JSON.stringify(args[0]));
/** From a web page, and a moment later. */
const comeBack = () =>
  act(async () => {
    // The wait lies inside act, so that answers arriving within these 50 milliseconds are drawn
    // before the test looks again.
    phone.emit('webViewGoBackEvent');
    await new Promise((resolve) => setTimeout(resolve, 50));
  });
// Runs after a failed test as well, so fake timers never leak from the one test that sets them.
afterEach(() => void jest.useRealTimers());

// Each row gives the screen, its params, the path that fails, the reason the toast must hold and a
// text that proves the screen has opened.
test.each([
  ['StudyClassroom', {classID: CLASS}, '/classroomInfo', '服务繁忙', '班级公告'],
  ['StudyHelpCenter', {classID: CLASS}, '/getHelpMenu', '网络出现问题！请重试', '我要咨询'],
  ['LiveTransition', {item: {mediaId: LIVE.running}}, '/live/liveTransition', '服务繁忙', '直播中'],
  ['LiveCourse', {courseID: COURSE.accountingLive, title: '直播精讲'}, '/getLiveRecordLessonList', '服务繁忙', '第一章概述'],
] as const)('%s says why it is empty, has a way back and opens at the next try', async (name, params, path, reason, found) => {
  const school = useSchool();
  signInAs(school, '1001');
  // What reply gives back withdraws the bent answer; calling it later lets the school speak again.
  const speak = school.reply(path, busy);
  await renderScreen(name, params);
  const retry = await screen.findByRole('button', {name: '重试'});
  // Comparing the whole array also catches a second toast about the same failure.
  expect(toasts()).toEqual([expect.stringContaining(reason)]);
  expect(screen.getByRole('button', {name: '返回'})).toBeVisible();
  // Nothing is said of what nobody knows.
  for (const claim of ['直播已结束', '收费']) expect(screen.queryByText(claim)).toBeNull();

  // Has to come before the tap, or the new try would meet the same busy answer.
  speak();
  fireEvent.click(retry);
  // A heading that stood there while the screen loaded may make way for another.
  await waitFor(() => expect(screen.getAllByText(found)[0]).toBeVisible());
});

test.each([
  ['MyLiveCourseList', '/home/user/live', '挑选一些课程学习吧'],
  ['MyEvaluation', '/getEvaluateContentList', '我的评价列表为空'],
] as const)('%s never says that there is nothing when an answer got lost', async (name, path, claim) => {
  // This student really has nothing here, so the same sentence is false while the answer is lost
  // and true after the retry. Its later appearance shows that the first check looked for the right
  // words.
  const school = useSchool();
  signInAs(school, '1002');
  const speak = school.reply(path, busy);
  await renderScreen(name);
  const retry = await screen.findByRole('button', {name: '重试'});
  expect(screen.queryByText(claim, {exact: false})).toBeNull();
  speak();
  fireEvent.click(retry);
  expect(await screen.findByText(claim, {exact: false})).toBeVisible();
});

test('a class that the student owns is never offered to him after a lost answer', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  // The class itself is answered and only the question of access fails, so the page has to show
  // its lessons without taking the unknown for "not bought".
  school.reply('/checkAccess', busy);
  await renderScreen('StudyClassroom', {classID: CLASS});
  expect((await screen.findAllByText(/录播课程/))[0]).toBeVisible();
  expect(screen.queryByText(/购买￥/)).toBeNull();

  // This time the answer neither comes nor fails. What stood there before the return must stay
  // while the page waits.
  school.hold('/checkAccess');
  await comeBack();
  expect(screen.getAllByText(/录播课程/)[0]).toBeVisible();
});

test.each([
  ['MyLiveCourseList', undefined, /已激活/],
  ['QELTAMyStudyCenter', {index: 1}, /已激活/],
  ['ReviewDetailPage', {id: 1, cat_id: 2, date_str: ''}, '错题解析视频'],
  ['StudyLiveCourse', {courseID: COURSE.accountingLive}, '直播回放'],
] as const)('%s says nothing to who comes back to it in a dead spot', async (name, params, found) => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen(name, params);
  expect((await screen.findAllByText(found))[0]).toBeVisible();
  // Counted before the line goes dead. The greater number afterwards proves that the return did
  // ask, so the silence isn't merely that of a page that did nothing.
  const asked = school.sent('').length;
  school.reply('', offline);
  await comeBack();
  expect(school.sent('').length).toBeGreaterThan(asked);
  expect(screen.getAllByText(found)[0]).toBeVisible();
  expect(toasts()).toEqual([]);
});

// Here the student asks for news himself, so the same dead spot that a return passes over in
// silence must be told to him.
test.each([
  ['1001', 'MyLiveCourseList', /已激活/],
  ['1002', 'MyStudyCenter', '最近暂无学习'],
] as const)('student %s pulls %s down in a dead spot, and hears that nothing new has come', async (student, name, found) => {
  const school = useSchool();
  signInAs(school, student);
  await renderScreen(name);
  const shown = (await screen.findAllByText(found))[0]!;
  school.reply('', offline);
  // A drag from 100 down to 300 stands for the pull; the old content must outlast its failure.
  fireEvent.mouseDown(shown, {clientY: 100});
  fireEvent.mouseMove(shown, {clientY: 300});
  fireEvent.mouseUp(shown);
  await waitFor(() => expect(toasts()).toEqual([expect.stringContaining('网络错误')]));
  expect(shown).toBeVisible();
});

test('a class that the student owns is not offered to him once he has renewed his sign-in there', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  // A refusal for want of a sign-in, unlike a lost answer, leaves the price in sight together with
  // a button to sign in.
  const speak = school.reply('/checkAccess', () => Promise.reject({code: 401, msg: '请先登录'}));
  const {store} = await renderScreen('StudyClassroom', {classID: CLASS});
  expect(await screen.findByText(/购买￥/)).toBeVisible();
  fireEvent.click(await screen.findByRole('button', {name: '立即登录'}));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Login'));
  // The refusal is withdrawn before the new sign-in is dispatched, because that is what makes the
  // page ask again.
  speak();
  await act(async () => store.dispatch({type: 'app/visitorLogin', payload: {token: signInAs(school, '1001')}}));
  // Both are read in one go, so the lessons must be there at the very moment when the price is
  // gone. Two separate waits could each pass at a different time.
  await waitFor(() => expect([screen.queryAllByText(/录播课程/).length > 0, screen.queryByText(/购买￥/)]).toEqual([true, null]));
});

test('lessons of one kind never stand in for those of another that did not come; only what he asks for says that it failed', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('LiveCourse', {courseID: COURSE.accountingLive, isMustLearn: true});
  expect(await screen.findByText('第一章概述')).toBeVisible();
  // The first kind of lessons is already loaded; from here on every request for a list fails.
  school.reply('/getLiveRecordLessonList', busy);
  // He has been in another app.
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  // The first request came with the screen, the second with the return from the other app. Waiting
  // for it makes sure that the silent refresh has gone out before another kind is chosen.
  await waitFor(() => expect(school.sent('/getLiveRecordLessonList')).toHaveLength(2));
  fireEvent.click(screen.getByRole('button', {name: '全部'}));
  fireEvent.click(await screen.findByRole('radio', {name: '选学课'}));
  expect(await screen.findByRole('button', {name: '重试'})).toBeVisible();
  expect(screen.queryByText('第一章概述')).toBeNull();
  // The refresh and the request for the chosen kind both meet the busy answer, yet only the one he
  // asked for may speak.
  expect(toasts()).toHaveLength(1);
});

test('who signs in on the page of a live finds its handout there', async () => {
  const school = useSchool();
  const forStudents = school.reply('/courseWare', () => Promise.reject({code: 401, msg: '请先登录'}));
  const {store} = await renderScreen('LiveTransition', {item: {mediaId: LIVE.running, lessonId: 7}});
  // Waits until the page stands there for a visitor, so that the handout can't come from the first
  // request.
  expect(await screen.findByText('适用人群')).toBeVisible();
  forStudents();
  school.reply('/courseWare', {fileName: '第一讲.pdf', fileSize: 1, fileUrl: ''});
  // Nothing but the sign-in happens between the two states: no navigation and no return. The page
  // itself has to notice it and ask for the handout again.
  await act(async () => store.dispatch({type: 'app/visitorLogin', payload: {token: signInAs(school, '1001')}}));
  expect(await screen.findByText('第一讲.pdf')).toBeVisible();
});

test('who has reserved a live and waits on its page finds the door open when it starts', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  // Fetched before the path is bent, to serve as a pattern from which only the start and the two
  // states differ.
  const tomorrow = await liveTransitionApi.liveTransition({id: LIVE.tomorrow});
  // Rounded up to a full second, since the formatted time has no fractions. At 1000.3 seconds the
  // sum is 1001.3 and the start 1002, so it always lies between one and two seconds ahead.
  const start = Math.ceil(Date.now() / 1000 + 1) * 1000;
  const startTime = TimeUtil.formatTime(start, 'YYYY-MM-DD HH:mm:ss');
  // A function is worked out at each request: the state is 1 until the start and 3 from then on.
  // The page sees the change only if it asks again by itself.
  school.reply('/live/liveTransition', () => ({...tomorrow, startTime, reserveStatus: 1, realLiveStatus: Date.now() < start ? 1 : 3}));
  await renderScreen('LiveTransition', {item: {mediaId: LIVE.tomorrow}});
  expect(await screen.findByText('已预约')).toBeVisible();
  // The start may be two seconds away, longer than the library's usual wait of one second.
  expect(await screen.findByRole('button', {name: '点击听课'}, {timeout: 4000})).toBeVisible();
  expect(await screen.findByText('直播中')).toBeVisible();
});

test('a live\'s page asks on without a word in a dead spot and opens its door with the line, but takes a refusal', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const live = await liveTransitionApi.liveTransition({id: LIVE.tomorrow});
  school.reply('/live/liveTransition', {...live, reserveStatus: 1});
  // The fake clock also moves on with real time, so the library's own waits still end. Animation
  // frames stay real.
  jest.useFakeTimers({advanceTimers: true, doNotFake: ['requestAnimationFrame', 'cancelAnimationFrame']});
  await renderScreen('LiveTransition', {item: {mediaId: LIVE.tomorrow}});
  expect(await screen.findByText('已预约')).toBeVisible();
  /** How often it has asked twenty seconds after a return. */
  const triesWhen = async (answer: () => Promise<never>) => {
    school.reply('/live/liveTransition', answer);
    // Taken before the student leaves, so the difference holds the request made at his return and
    // the repeats after it.
    const before = school.sent('/live/liveTransition').length;
    await act(async () => navigate('StudyHelpCenter', {classID: CLASS}));
    await act(async () => goBack());
    // Half a second beyond the twenty, so that a repeat due exactly at their end is still counted.
    await act(() => jest.advanceTimersByTimeAsync(20_500));
    return school.sent('/live/liveTransition').length - before;
  };

  // In a dead spot the page doesn't give up: it asks three times within the span. The refusal
  // further down gets a single request, because asking again would not change it.
  expect(await triesWhen(offline)).toBe(3);
  school.reply('/live/liveTransition', {...live, realLiveStatus: 3});
  // By now the school says that the live is running, and the event tells the page that the line is
  // back.
  act(() => phone.emit('connection', 'wifi'));
  expect(await screen.findByRole('button', {name: '点击听课'})).toBeVisible();
  expect(await triesWhen(() => Promise.reject({code: 40004, msg: '直播不存在'}))).toBe(1);
  expect(screen.getByText('直播不存在')).toBeVisible();
  // A good answer came before the refusal. Losing the line afterwards must not bring its button
  // back.
  await triesWhen(offline);
  expect(screen.queryByRole('button', {name: '点击听课'})).toBeNull();
  expect(toasts()).toEqual([]);
});

test.each([
  ['LiveTip', {liveID: LIVE.running}, '该账号无权限'],
  ['MyLiveCourseList', undefined, /您还没有购买此类课程/],
  ['StudyClassroom', {classID: CLASS}, /购买￥/],
] as const)('%s offers nothing any more that was bought on a web page', async (name, params, offer) => {
  const school = useSchool();
  signInAs(school, '1002');
  await renderScreen(name, params);
  expect(await screen.findByText(offer)).toBeVisible();
  // Booked directly in the school's state, as a purchase on a web page would be. The screen learns
  // of it only through the event that follows.
  school.state.purchases.push({uid: '1002', goodsID: GOODS.juniorClass, time: ''}, {uid: '1002', goodsID: GOODS.intermediateClass, time: ''});
  act(() => phone.emit('webViewGoBackEvent'));
  await waitFor(() => expect(screen.queryByText(offer)).toBeNull());
});

// Each row ends with the button that is pressed and the route on which the student must stand
// afterwards. For the last two that is the page itself: no chat opens.
test.each([
  ['LiveTransition', {item: {mediaId: LIVE.running}}, '点击听课', 'LiveWelcome'],
  ['LiveTransition', {item: {mediaId: LIVE.tomorrow}}, '立即预约', 'SubscribeSuccess'],
  ['LiveTip', {liveID: LIVE.running}, '立即购买', 'LiveWelcome'],
  ['StudyClassroom', {classID: CLASS}, /购买￥/, 'StudyClassroom'],
  ['StudyLiveCourse', {courseID: COURSE.accountingLive}, /购买￥/, 'StudyLiveCourse'],
] as const)('%s %o: "%s" offers nothing that the school has booked only after the return, and shows that it asks', async (name, params, button, leadsTo) => {
  const school = useSchool();
  signInAs(school, '1002');
  await renderScreen(name, params);
  const offer = await screen.findByRole('button', {name: button});
  // Booked after the offer was drawn and without any event, so only a question asked at the tap
  // can find it out.
  school.state.purchases.push({uid: '1002', goodsID: GOODS.juniorClass, time: ''}, {uid: '1002', goodsID: GOODS.intermediateClass, time: ''});
  const answer = school.hold('');
  const waits = () => screen.queryAllByRole('progressbar').length;
  // A screen may show progress bars of its own, so the sign of waiting is checked as one more than
  // before and not as exactly one.
  const before = waits();
  fireEvent.click(offer);
  await waitFor(() => expect(waits()).toBe(before + 1));
  // Answers are held until the sign of waiting has been seen; released sooner, it could vanish
  // before the check.
  await act(async () => answer());
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(leadsTo));
  await waitFor(() => expect(screen.queryByRole('button', {name: /购买/})).toBeNull());
  expect(screen.queryByText('前往开通')).toBeNull();
});

test.each([
  ['StudyClassroom', {classID: CLASS}],
  ['StudyLiveCourse', {courseID: COURSE.accountingLive}],
] as const)('%s says why its "购买" does nothing in a dead spot', async (name, params) => {
  const school = useSchool();
  signInAs(school, '1002');
  await renderScreen(name, params);
  const offer = await screen.findByRole('button', {name: /购买￥/});
  // The line goes only after the offer is in sight, so the failure meets the question asked at the
  // tap and not the opening of the page.
  school.reply('', offline);
  fireEvent.click(offer);
  await waitFor(() => expect(toasts()).toEqual(['"网络错误，请检查网络!"']));
  // Without an answer nobody knows whether he has bought it, so he must not be led on to the chat
  // either.
  expect(navigationRef.getCurrentRoute()?.name).toBe(name);
});

test('an answer without a class is no class', async () => {
  // The request succeeds but its answer is an empty object. The page has to say that there is no
  // data and still offer a way back.
  useSchool().reply('/classroomInfo', {});
  await renderScreen('StudyClassroom', {classID: CLASS});
  expect(await screen.findByText('暂无数据')).toBeVisible();
  expect(screen.getByRole('button', {name: '返回'})).toBeVisible();
});

test('who signs in from his lives finds them there', async () => {
  const school = useSchool();
  const {store} = await renderScreen('Live');
  // Makes the visitor's state certain before the hint to sign in is looked for.
  act(() => void store.dispatch({type: 'app/LOGOUT'}));
  expect(await screen.findByText('登录后可享受更多服务~')).toBeVisible();
  // The account has to be signed in at the school before checkLogin is dispatched, or the check
  // would find nobody.
  signInAs(school, '1001');
  await act(async () => store.dispatch({type: 'app/checkLogin'}));
  await waitFor(() => expect(screen.getAllByText('尚未开始')[0]).toBeVisible());
});

test('who chooses the other form of the study tab above the tabs is led to it', async () => {
  signInAs(useSchool(), '1001');
  await renderScreen('NewStudy');
  // Role queries pass over elements that count as hidden from assistive technology; the option
  // lets them be found here.
  fireEvent.click(await screen.findByRole('button', {name: '老版学习页', hidden: true}));
  const offer = await screen.findByRole('button', {name: /点击切回老版本/});
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  fireEvent.click(offer);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Study'));
  // Arriving on the route isn't enough: the tab bar must mark the study tab as the chosen one too.
  expect(screen.getByRole('tab', {name: '学习'})).toHaveAttribute('aria-selected', 'true');
});

test('a question bank opens before the school has named the class', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  // This answer is never released, so the question bank has to open while the class is still
  // without its name.
  school.hold('studyClassInfo');
  await renderScreen('NewStudy');
  fireEvent.click(await screen.findByRole('radio', {name: '会计实务', hidden: true}));
  fireEvent.click(await screen.findByRole('tab', {name: '题库', hidden: true}));
  fireEvent.click(await screen.findByRole('button', {name: /科目：会计实务/, hidden: true}));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Tiku'));
});

test('in the tab by class a section that got lost stands beside the others and says so', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  localStorage.setItem('isOldStudy', '1');
  // The chosen class lies in storage under a key that begins with the student's number, and must
  // be there before the tab is rendered.
  localStorage.setItem('1001Study_Product', JSON.stringify({id: OTHER_CLASS.intermediate, title: ''}));
  const speak = school.reply('/learnInfoV2', busy);
  await renderScreen('Study');
  // Found while another section has failed, which shows that one lost answer doesn't take the
  // remaining tabs with it.
  expect(await screen.findByRole('tab', {name: '回放', hidden: true})).toBeInTheDocument();
  fireEvent.click(await screen.findByRole('tab', {name: '录播', hidden: true}));
  speak();
  fireEvent.click((await screen.findAllByRole('button', {name: '重试', hidden: true}))[0]!);
  expect(await screen.findByRole('button', {name: /中级会计实务 系统精讲/, hidden: true})).toBeInTheDocument();
});

test('who is led to the recorded courses while he looks at them stays there', async () => {
  signInAs(useSchool(), '1001');
  localStorage.setItem('isOldStudy', '1');
  localStorage.setItem('1001Study_Product', JSON.stringify({id: OTHER_CLASS.intermediate, title: ''}));
  await renderScreen('Study');
  fireEvent.click(await screen.findByRole('tab', {name: '录播', hidden: true}));
  // Asks for the tab on which he already stands, so the request changes nothing in sight.
  await act(async () => navigationRef.setParams({toTab: 1}));
  // The wish is cleared once it has been met. Left in the params, it could not be told from a new
  // one for the same tab.
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.params).toEqual({toTab: undefined}));
  expect(screen.getByRole('tab', {name: '录播', hidden: true})).toHaveAttribute('aria-selected', 'true');
});
