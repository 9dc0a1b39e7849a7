/*
 * Checks the rules behind the task list: order and counting of groups, the button's words, the
 * hours of a check-in, and the way through `handleCheckIn`. The pure functions get a fixed `now`;
 * the check-in tests reckon from the real clock, because `handleCheckIn` is given no time.
 */
import {textOf} from '../../../../school/clock';
import {phone} from '../../../host/phone';
import type {PlanTask, PlanTaskGroup} from '../../../services/studyPlanRecords';
import {studyPlanHelpers} from '../../../shared/study/studyPlanHelpers';
import {useSchool} from '../../../testing/school';
import {listen} from '../../../utils/events';
import {targetParts, timeRuleOf} from './checkInRules';
import {applyChecked, formatList, recount, type TaskRecord} from './groups';
import {getCellTitle} from './taskTitle';

const MINUTE = 60_000;
/**
 * An open practice with nothing done; the cast lets the tests leave out fields they do not need.
 */
const task = (id: number, isChecked = 0): PlanTask =>
  ({id, isChecked, resourceType: 1, resourceID: 1, jumpID: 1, name: '', info: '', studyProgress: 0, isMustLearn: 0}) as PlanTask;
const group = (id: number, type: PlanTaskGroup['type'], isChecked: 0 | 1, children: PlanTask[] = []): PlanTaskGroup => ({id, type, isChecked, children});

// Groups 1 and 3 are finished, so 2 moves to the front, and 1, the first finished one, gets the
// title while 3 does not.
test('what is finished stands behind, under its own head', () => {
  const list = formatList([{...group(1, 'live', 1), hasFinished: 1}, group(2, 'live', 0), {...group(3, 'live', 1), hasFinished: 1}]);
  expect(list.map(({id, hasTitle}) => [id, hasTitle])).toEqual([[2, false], [1, true], [3, false]]);
  expect(formatList(undefined)).toEqual([]);
});

// The last two columns are the number checked in and `hasFinished`. A live or material counts
// itself besides its children: the first row has its own flag and task 2, which makes 2, and is
// unfinished because task 3 is open.
test.each([
  ['a live with half of its homework', group(1, 'live', 1, [task(2, 1), task(3)]), 2, 0],
  ['a knowledge point, whatever its own flag says', group(1, 'knowledge', 0, [task(2, 1), task(3, 1), task(4, 1)]), 3, 1],
  ['papers, whatever their own flag says', group(1, 'examMock', 0, [task(2, 1)]), 1, 1],
  ['a material', group(1, 'material', 1), 1, 1],
  ['a live that is open', group(1, 'live', 0, [task(2, 1)]), 1, 0],
])('counts %s', (_, one, checkedNum, hasFinished) => {
  const counted = recount([one]);
  expect([counted.checkedNum, counted.groups[0]?.hasFinished]).toEqual([checkedNum, hasFinished]);
});

// Task 2 goes behind the open task 3. Number 4 is a group without children, so its own flag
// changes. Number 9 is nowhere, and the undefined tells `useDay` to keep the day it has.
test('a check-in reaches its task, which goes behind the open ones; another group\'s changes nothing', () => {
  const groups = [group(1, 'knowledge', 0, [task(2), task(3)]), group(4, 'live', 0)];
  expect(applyChecked(groups, {id: 2, isChecked: true})?.[0]?.children?.map(({id, isChecked}) => [id, isChecked])).toEqual([[3, 0], [2, true]]);
  expect(applyChecked(groups, {id: 4, isChecked: 1})?.[1]?.isChecked).toBe(1);
  expect(applyChecked(groups, {id: 9, isChecked: 1})).toBeUndefined();
});

const now = Date.parse('2026-05-06T12:00:00+08:00');
/**
 * The time so many minutes from `now`, as text; negative minutes lie in the past.
 */
const at = (minutes: number) => textOf(now + minutes * MINUTE);
const row = (resourceType: number, more: Partial<TaskRecord> = {}): TaskRecord => ({...task(1), resourceType, ...more});
/**
 * A live of two hours. With a start of -200 it ended 80 minutes ago, with -30 it is still running.
 */
const live = (start: number, more: Partial<TaskRecord> = {}) => row(3, {startTime: at(start), endTime: at(start + 120), ...more});

// Eleven and ten and a half minutes stand on either side of the limit for reserving. The running
// live is half seen and still says 观看, since progress counts once a live is over.
test.each<[string, TaskRecord, string, string | undefined]>([
  ['a live in eleven minutes', live(11), '立即预约', 'reserve'],
  ['a reserved one', live(11, {subscribeStatus: 1}), '已预约', undefined],
  ['one in ten and a half minutes', live(10.5), '观看', undefined],
  ['a running one', live(-30, {studyProgress: 50}), '观看', undefined],
  ['one that is over and half seen', live(-200, {studyProgress: 50, status: 3}), '继续', undefined],
  ['one that was seen', live(-200, {studyProgress: 100, status: 3}), '重看', undefined],
  ['a finished practice', row(1, {studyProgress: 100}), '重练', 'again'],
  ['a finished homework', row(4, {studyProgress: 100}), '重练', undefined],
  ['a finished paper', row(6, {studyProgress: 100}), '重练', 'again'],
  ['a material', row(7), '立即查看', undefined],
])('the button of %s', (_, one, title, action) => {
  const cell = getCellTitle(one, now);
  expect([cell.title, cell.action]).toEqual([title, action]);
});

// Half a minute before the start is cut to -0 whole minutes, which is not below zero, so the live
// counts as running. With a start of -121 the end was a minute ago, and no rule is left.
test.each([
  ['half a minute before its start', 3, 0.5, 'running'],
  ['two minutes before', 3, 2, 'ahead'],
  ['during it', 3, -60, 'running'],
  ['after its end', 3, -121, undefined],
  ['a practice has no hours', 1, 2, undefined],
])('a live can be checked in: %s', (_, resourceType, start, rule) => {
  expect(timeRuleOf(resourceType, {start: at(start), end: at(start + 120)}, now)).toBe(rule);
});

// The braces are split away and the name between them is replaced, which leaves three parts. The
// blank after the target is a non-breaking one.
test('the target stands in the school\'s question', () => {
  const parts = targetParts('还没有达到{targetProgress}，确认吗？', '80%');
  expect(parts.map(({text, isTarget}) => (isTarget ? `[${text}]` : text)).join('')).toBe('还没有达到[ 80%\u00A0]，确认吗？');
});

describe('the gate of a check-in', () => {
  const day = (days: number) => textOf(Date.now() + days * 1440 * MINUTE).slice(0, 10);
  // Columns: the day, what differs from an open practice, how often the dialog is asked, and the
  // toasts shown. The second row lies on a later day but passes, because it is checked in already.
  test.each([
    // Within a minute of its start tomorrow counts as today.
    ['a later day is refused', day(2), {isChecked: 0}, 0, ['还未到打卡时间哦，请当日再来']],
    ['what is checked in can always be taken back', day(1), {isChecked: true}, 1, []],
    ['today goes to the dialog', day(0), {isChecked: 0}, 1, []],
    ['a material that was never opened, too', day(0), {isChecked: 0, resourceType: 7}, 1, []],
  ] as const)('%s', async (_, date, more, asked, toasts) => {
    // Takes the place of the dialog's handle, so its calls show whether the check-in got as far as
    // the dialog.
    const postData = jest.fn();
    await studyPlanHelpers.handleCheckIn(date, {...row(1), ...more}, {postData});
    expect(postData).toHaveBeenCalledTimes(asked);
    expect(phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => args[0])).toEqual(toasts);
  });

  test('a material that opens is checked in at once, and nothing is told when that fails', async () => {
    const school = useSchool();
    const heard = jest.fn();
    const listener = listen('Checked', heard);
    // With `isPreview` set, `handleCheckIn` is called without a dialog handle.
    const material = {...row(7), isPreview: 1} as const;
    await studyPlanHelpers.handleCheckIn(day(0), material);
    expect(heard).not.toHaveBeenCalled();
    // The order matters: the first attempt runs before this answer is set and must stay silent,
    // the second must send the event.
    school.reply('setStudyPlanTaskCheckStatus', null);
    await studyPlanHelpers.handleCheckIn(day(0), material);
    listener.remove();
    expect(heard).toHaveBeenCalledWith({id: 1, isChecked: true});
  });
});

// The width follows the number of digits; 9 and 10, 99 and 100 check both sides of each step.
test.each([[0, 14], [9, 14], [10, 17], [99, 17], [100, 22]])('a badge for %i is %i wide', (count, width) => {
  expect(studyPlanHelpers.getSize(count)).toBe(width);
});
