/*
 * Plays the daily practice screens against a scripted school, mostly where an answer is refused,
 * lost, empty or still on its way. Each test signs a student in, sets the replies it needs,
 * renders a screen by its route name, and then reads what is shown or which requests went out. A
 * reply that was set stays until the function returned by school.reply is called, so a test can
 * lose an answer first and let it arrive later.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react';

import {EXAM, SUBJECT} from '../../../../school/data/ids';
import {openings} from '../../../../school/data/openings';
import {navigateByName} from '../../../navigation/navigationRef';
import {renderScreen} from '../../../testing/renderScreen';
import {offline, signInAs, useSchool} from '../../../testing/school';
import {emit} from '../../../utils/events';
import type {DayGradeParams} from '../params';

/**
 * A function, so that each request gets a rejection of its own, made when it is asked for.
 */
const refusal = () => Promise.reject({code: 500, msg: '统计中'});

test('while nobody knows how the reminder is set, its controls only ask again', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  school.reply('/isAddRecord', refusal);
  await renderScreen('HomeDaily', {examId: 5617, simpleName: '初级会计'});
  const asked = () => school.sent('/isAddRecord').length;
  // The first request has to be out before anything is counted, or it would pass for the one that
  // a press causes.
  await waitFor(() => expect(asked()).toBeGreaterThan(0));
  for (const control of [screen.getByRole('switch', {name: '每日提醒'}), screen.getByRole('button', {name: /^提醒时间/})]) {
    const before = asked();
    fireEvent.click(control);
    // Exactly one more request for each press: the control asks for the status again instead of
    // acting on a guess.
    await waitFor(() => expect(asked()).toBe(before + 1));
  }
  // Neither press may have opened the time picker or, below, sent a setting to the school.
  expect(screen.queryByText('选择时间')).toBeNull();
  expect(school.sent('/setRemind')).toEqual([]);
});

test('a day whose status is lost is neither done nor undone, and is asked for again', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const told = {isFinish: 1, rightRate: 80, avgRightRate: '62%', person: 5, totalDays: 3, isAdd: true};
  const speak = school.reply('/isAddRecord', () => Promise.reject({code: 504, msg: '网络错误'}));
  await renderScreen('HomeDaily', {examId: EXAM.junior, simpleName: '初级会计'});
  const retry = await screen.findByText('重试');
  // These absences mean something because the retry text has appeared by now; on a page still
  // loading they would hold as well.
  for (const claim of ['开始做题', /未做题/, /未打卡/, /人打卡/, '闹钟已关闭']) expect(screen.queryByText(claim)).toBeNull();
  // Takes the lost answer back before the good one is set, so the press on retry meets the new
  // reply.
  speak();
  school.reply('/isAddRecord', told);
  fireEvent.click(retry);
  expect(await screen.findByText('查看我的成绩')).toBeVisible();
  expect(screen.getByText('80%')).toBeVisible();
});

test.each(['/examSubject', '/isAddRecord'])('who comes back once the line is there again finds the practice, where %s got lost', async (path) => {
  const school = useSchool();
  signInAs(school, '1001');
  const speak = school.reply(path, offline);
  await renderScreen('HomeDaily', {examId: EXAM.junior, simpleName: '初级会计'});
  expect(await screen.findByText('重试')).toBeVisible();
  speak();
  // Stands for the student returning to the app. Nothing presses retry here, so the event alone
  // has to bring the practice back.
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(await screen.findByText('开始做题')).toBeVisible();
});

test('a daily practice that is left open overnight offers the new day, and keeps an older one that was chosen', async () => {
  // The clock starts on Sunday 31 January, half an hour before midnight. Timers go on advancing by
  // themselves, so the waiting queries can still finish, and animation frames stay real.
  jest.useFakeTimers({now: new Date('2027-01-31T23:30:00+08:00'), advanceTimers: true, doNotFake: ['requestAnimationFrame', 'cancelAnimationFrame']});
  const school = useSchool();
  signInAs(school, '1001');
  // The day named by the latest request, which shows whether the new day was really asked for and
  // not just drawn.
  const asked = () => school.sent('/isAddRecord').at(-1)?.body.day;
  const isChosen = (name: string) => screen.findByRole('tab', {name, selected: true});
  const sleepUntil = (time: string) => {
    // Moving the system time fires no timers, so the event after it is what makes the screen look
    // at the date again. It has to come second, or the old date would still be read.
    jest.setSystemTime(new Date(`${time}+08:00`));
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  };
  await renderScreen('HomeDaily', {examId: EXAM.junior, simpleName: '初级会计'});
  await screen.findByText('今日未打卡');
  sleepUntil('2027-02-01T07:00:00');
  expect(await isChosen('今日2月1日')).toBeVisible();
  await waitFor(() => expect(asked()).toBe('2027-2-1'));

  fireEvent.click(screen.getByRole('tab', {name: '周日1月31日'}));
  // On 2 February the row runs from 27 January, so the chosen Sunday is still in it and stays
  // selected.
  sleepUntil('2027-02-02T07:00:00');
  expect(await screen.findByRole('tab', {name: '今日2月2日', selected: false})).toBeVisible();
  expect(await isChosen('周日1月31日')).toBeVisible();
  // By then it has left the row.
  sleepUntil('2027-02-07T07:00:00');
  // The row now runs from 1 to 7 February. With the chosen day gone, the selection falls to today.
  expect(await isChosen('今日2月7日')).toBeVisible();
  await waitFor(() => expect(asked()).toBe('2027-2-7'));
});

test('a day of which the school has nothing can be practised', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  // An answer of null is an answer: the day counts as not yet done, unlike a lost status, which
  // offers a retry.
  school.reply('/isAddRecord', null);
  await renderScreen('HomeDaily', {examId: EXAM.junior, simpleName: '初级会计'});
  expect(await screen.findByText('开始做题')).toBeVisible();
  expect(screen.getByText('今日未打卡')).toBeVisible();
});

test.each([
  [EXAM.intermediate, true],
  [EXAM.junior, false],
])('while the subjects of the exam %i are on their way, those of the intermediate exam show: %s', async (examId, isShown) => {
  const school = useSchool();
  signInAs(school, '1001');
  // A promise that never settles keeps the subjects on their way for the whole test, so what shows
  // can only be the list kept in the app.
  school.reply('/examSubject', () => new Promise(() => undefined));
  await renderScreen('ChooseSubject', {examId, subjectObject: {subject_id: 1, subject_name: ''}});
  await screen.findByText('选择科目');
  expect(screen.queryAllByText('中级会计实务')).toHaveLength(isShown ? 1 : 0);
});

test('a subject that is chosen before the school has told what it offers is the one to practise', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('HomeDaily', {examId: EXAM.intermediate, simpleName: '中级会计'});
  await screen.findByText('中级会计·中级会计实务');
  // Set after the page has its first subjects, so that later requests hang while the choice is
  // made. The new label must then come from the choice itself.
  school.reply('/examSubject', () => new Promise(() => undefined));
  fireEvent.click(screen.getByText('切换科目'));
  fireEvent.click(await screen.findByText('财务管理'));
  expect(await screen.findByText('中级会计·财务管理')).toBeVisible();
});

test('a link to the daily practice of another exam brings its subjects', async () => {
  signInAs(useSchool(), '1001');
  await renderScreen('HomeDaily', {examId: EXAM.junior, simpleName: '初级会计'});
  await screen.findByText('初级会计·初级会计实务');
  await act(async () => emit('ChoosedSubject', {subject_id: SUBJECT.law, subject_name: '经济法基础'}));
  expect(await screen.findByText('初级会计·经济法基础')).toBeVisible();
  // The same screen gets other params while it still holds a subject chosen for the first exam,
  // which must not be carried over.
  await act(async () => navigateByName('HomeDaily', {examId: EXAM.intermediate, simpleName: '中级会计'}));
  // The dot after the separator asks for at least one character, so a label without a subject does
  // not match.
  expect(await screen.findByText(/^中级会计·./)).not.toHaveTextContent('经济法基础');
  // Chosen on another page for the first exam.
  await act(async () => emit('ChoosedSubject', {subject_id: SUBJECT.law, subject_name: '经济法基础'}));
  // The event names a subject that the intermediate exam does not have, so the label must stay as
  // it is.
  expect(screen.getByText(/^中级会计·./)).not.toHaveTextContent('经济法基础');
});

test('a result that does not arrive shows no figures, neither on the page nor on the poster', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  school.reply('/questionDayV2/report', refusal);
  school.reply('/shareConfig', refusal);
  await renderScreen('DayGrade', openings.DayGrade?.[0] as unknown as DayGradeParams);
  fireEvent.click(await screen.findByText('邀请好友一起答题'));
  const poster = await screen.findByRole('dialog', {name: '分享'});
  await waitFor(() => expect(within(poster).getByText(/累计打卡--天/)).toBeVisible());
  // A plain string has to match the whole text of an element, so the line with the total of days
  // is not among these three.
  expect(within(poster).getAllByText('--')).toHaveLength(3);
  // The open dialog may hide the page behind it from the accessibility tree; hidden lets the query
  // find the bar all the same.
  expect(screen.getByRole('progressbar', {name: '正确率', hidden: true})).toHaveTextContent(/^-$/);
  expect(screen.queryByText(/您目前的正确率/)).toBeNull();
});
