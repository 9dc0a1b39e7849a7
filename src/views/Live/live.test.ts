/*
 * Checks the rules behind the live pages without drawing a page: status, countdown, the door's
 * answers, the lists of a class and a course, and the handouts' address. Except for the last, the
 * tests call functions with values built in place. The last one runs a real LiveDoor against the
 * pretend school and phone and counts how often the room is opened.
 */
import dayjs from 'dayjs';

import {LIVE} from '../../../school/data/ids';
import {phone} from '../../host/phone';
import type {LiveTransitionInfo} from '../../services/liveRecords';
import {signInAs, useSchool} from '../../testing/school';
import {handoutAddress} from './handoutAddress';
import {daySections, dayTitle, subjectFilters} from './ofClass/lives';
import {replayChoice, replayColumns} from './ofClass/replayFilter';
import {offsetOfNew, rowsOf} from './ofCourse/rows';
import {accessAuth, judgeState} from './tip/access';
import {LiveDoor} from './tip/LiveDoor';
import {countdownText, statusOf} from './transition/status';

/**
 * Drops the milliseconds, so the result can lie up to a second early; the cases below keep minutes
 * away from any limit.
 */
const inMinutes = (minutes: number) => dayjs().add(minutes, 'minute').format('YYYY-MM-DD HH:mm:ss');

// A live must be bought when access and flag are both 0 and it isn't over. The second and third
// rows lift one of the two, the last ends the live, and access comes as text and as number.
test.each([
  [{access: '0', flag: 0, liveStatus: 1}, {isBack: false, mustBuy: true}],
  [{access: 0, flag: 1, liveStatus: 1}, {isBack: false, mustBuy: false}],
  [{access: '2', flag: 0, liveStatus: 1}, {isBack: false, mustBuy: false}],
  [{access: '0', flag: 0, liveStatus: 2}, {isBack: true, mustBuy: false}],
])('a live of %o', (record, status) => {
  expect(statusOf(record as LiveTransitionInfo)).toEqual(status);
});

test('a countdown drops its largest parts once they are nothing', () => {
  const minute = 60_000;
  // Only leading zeros go: two days and five minutes keep their 0小时, while 31 minutes and 5
  // seconds start with the minutes. Used in map, countdownText also receives the index as a second
  // argument.
  expect([2 * 1440 * minute + 5 * minute, 61 * minute, 31 * minute + 5000].map(countdownText)).toEqual(['2天0小时5分0秒', '1小时1分0秒', '31分5秒']);
});

test.each([
  [120, true, '直播尚未开始'],
  [10, true, '直播暂未开始'],
  [10, false, '暂未登录'],
  [-5, true, '直播已经开始'],
  [-5, false, '暂未登录'],
])('at the door %i minutes before, signed in: %s', (minutes, isSignedIn, text) => {
  // Being signed out outweighs the time: 10 minutes before and 5 minutes after give the same text.
  expect(judgeState(isSignedIn, inMinutes(minutes)).topTip).toBe(text);
});

test('in the second in which the countdown ends, the live has begun', () => {
  // The clock stands 600 ms before the start, where whole seconds left are already 0.
  jest.useFakeTimers({now: dayjs('2026-05-08T18:59:59.400').valueOf()});
  expect(judgeState(true, '2026-05-08 19:00:00').topTip).toBe('直播已经开始');
  // The last test waits on a real timeout, so the real clock has to be back.
  jest.useRealTimers();
});

test('the door tells each refusal in its own way, and others in the school\'s words', () => {
  // '405' is text among numbers, to show that the type of a code makes no difference.
  expect([401, '405', 406, 407].map((code) => accessAuth(false, code).backTo)).toEqual(['立即登录', '返回首页', '立即购买', '立即刷新']);
  expect(accessAuth(true, 500, '房间维护中')).toMatchObject({topTip: '房间维护中', code: 500, backTo: '返回首页'});
});

test('a class\'s lives stand by day as they come, and by subject', () => {
  const [today, tomorrow] = [0, 1].map((days) => `${dayjs().add(days, 'day').format('YYYY-MM-DD')} 19:30:00`) as [string, string];
  const live = (startTime: string, subjectID: number) => ({startTime, subjectID, lessonTitle: '', nickname: ''});
  const courseList = [live(tomorrow, 1), live(today, 2), live(tomorrow, 2)];
  const sections = daySections(courseList);
  // Tomorrow comes first because the list begins with it: days keep the order of their first live
  // and aren't sorted. slice(7) cuts the date off the title.
  expect(sections.map(({title, data}) => [dayTitle(title, today.slice(0, 10)).slice(7), data.length])).toEqual([['明天', 2], ['今天', 1]]);
  // The first filter holds all 3 lives, then subject 2 has 2, and subject 3 stays with none.
  expect(subjectFilters({courseList, subjectList: [{id: 2, name: '经济法'}, {id: 3, name: '财务管理'}]}).map(({list}) => list.length)).toEqual([3, 2, 0]);
});

test('replays: nothing to choose from asks nothing; 0 means all only until somebody has chosen', () => {
  const options = {examYearList: [{id: 0, name: '全部'}, {id: 2026, name: '2026年'}], subjectList: [{id: 0, name: '全部'}], showMustLearnSelection: true};
  expect(replayColumns({...options, subjectList: []}, false)).toEqual([]);
  const columns = replayColumns(options, false);
  expect(columns).toHaveLength(3);
  // Unchosen, year and subject become -1 although the list offers id 0; the next case, with a
  // choice made, keeps the 0.
  expect(replayChoice(columns, false, false, true)).toEqual({examYear: -1, subjectID: -1, isMustLearn: -1});
  expect(replayChoice(columns, true, false, true)).toEqual({examYear: 0, subjectID: 0, isMustLearn: -1});
  const ofPlan = replayColumns(options, true, 2026);
  expect(replayChoice(ofPlan, false, true, true)).toEqual({examYear: 2026, subjectID: -1, isMustLearn: 1});
});

test.each([
  [0, 0],
  [1, 0],
  [4, 45 + 3 * 160 - 45],
])('with new lesson %i of a chapter the list jumps to %i', (place, offset) => {
  // Lesson 4 begins at 45 + 4 * 160 = 685, and the expected 480 lies one lesson and the chapter's
  // 45 above it. Lesson 1 comes to 0 in this way, and lesson 0 would fall below 0 and stays there.
  const lessons = Array.from({length: 6}, (_, index) => ({title: String(index), isNew: index === place}));
  const rows = rowsOf([{type: 'chapter', title: '第一章'}, {lessonType: 'unit', title: ''}, ...lessons]);
  // Eight entries give seven rows, as the unit without a title gets none.
  expect(rows).toHaveLength(7);
  const scale = rows[0]!.length / 45;
  // Offsets are scaled by the first row's real length, and a precision of -1 allows a difference
  // of less than 5.
  expect(offsetOfNew(rows)).toBeCloseTo(offset * scale, -1);
});

test('handouts are asked for as their server reads addresses', () => {
  const address = 'https://files.test/https/讲 义%20.pdf';
  // The space becomes %20, while the %20 already there becomes %2520.
  expect(handoutAddress(address)).toBe('https://files.test/https/%E8%AE%B2%20%E4%B9%89%2520.pdf');
  phone.reset('ios');
  // On iOS the scheme changes, but the https inside the path stays.
  expect(handoutAddress(address)).toMatch(/^http:\/\/files\.test\/https\//);
});

test('the door opens by itself once; who comes back from a room of which the host says nothing more can enter again', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  for (const path of ['/appEnterLiveRoom', '/getAccessToken']) school.reply(path, {accessToken: 'a', title: '总论'});
  // The room's promise never settles, like a host that doesn't report its end, so enter is not
  // awaited below.
  phone.answer('LiveShow', 'LiveShow', () => new Promise(() => undefined));
  const visits = () => phone.calls.filter(({operation}) => operation === 'LiveShow').length;
  const door = new LiveDoor(LIVE.running, {isSignedIn: () => true, isThere: () => true});
  await door.load();
  await door.load();
  void door.enter();
  // The first load has opened the room; neither the second load nor an enter right after it adds a
  // visit.
  expect(visits()).toBe(1);
  // After this wait an enter opens the room again, but a load still doesn't.
  await new Promise((resolve) => setTimeout(resolve, 1600));
  await door.load();
  expect(visits()).toBe(1);
  void door.enter();
  expect(visits()).toBe(2);
  door.close();
});
