/*
 * Checks the small decisions behind the study tab: the address for questions, the choice and order
 * of menu entries, the text of a notice, the percentage learned and the section that stays chosen.
 * Each is called directly, with nothing rendered.
 */
import {parseHtml} from './ClassDialogs';
import {ClassTab} from './ClassTab';
import {questionsUrl, topMenu} from './menu';
import {learned} from './RecordCourseCard';
import {placeOf} from './sections';

const curClass = {serviceClassId: 131, groupName: '税法&实务#1'};
// With a service class its id 131 leads the path and the type is 2, while `classId` stays 31;
// without one, 31 serves for both and the type is 1. Unencoded, the & and # in the name would cut
// the query short.
test.each([
  [{userLevel: 1, curClass}, '131/qaHome?classroomType=2&userLevel=1&classroomName=%E7%A8%8E%E6%B3%95%26%E5%AE%9E%E5%8A%A1%231&classId=31'],
  [{userLevel: 3}, '31/my?classroomType=1&userLevel=3&classroomName=&classId=31'],
  [{userLevel: 4}, undefined],
])('questions of %j are asked at %s', (asker, page) => {
  expect(questionsUrl({classID: 31, ...asker})).toBe(page && `http://localhost/i/im/qa/class/${page}`);
});

const agreement = {id: 1};
/**
 * These entries have no condition. The others are placed around them, so the cases check the order
 * too.
 */
const always = ['最近学习', '离线课程', '学习报告', '我的问答'];
test.each([
  ['nothing special', {}, {}, always],
  ['an agreement comes before the plan', {signInfo: [agreement], studyPlanStatus: 10}, {}, ['签约', ...always]],
  ['a plan', {studyPlanStatus: 10}, {}, ['计划', ...always]],
  ['a class with everything', {subjectInfoList: [{id: 1}]}, {openHandouts: jest.fn(), hasHomework: true, openMakeup: jest.fn()}, ['最近学习', '讲义资料', ...always.slice(1), '班级作业', '补课安排']],
])('the menu: %s', (_, state, own, titles) => {
  // A new tab's state fills in whatever a case leaves out, so the first case also shows that a
  // fresh tab offers neither agreement nor plan.
  const tab = {...new ClassTab('1').state, ...state} as Parameters<typeof topMenu>[0];
  expect(topMenu(tab, {reportOn: 2, hasHomework: false, openQuestions: jest.fn(), ...own}).map(({title}) => title)).toEqual(titles);
});

test.each([
  ['<p style="color: red">明天&nbsp;停课</p>', '明天 停课'],
  ['资产=负债+所有者权益\n时间=19:00', '资产=负债+所有者权益\n时间=19:00'],
  [undefined, ''],
])('the notice %s reads %s', (html, text) => {
  expect(parseHtml(html)).toBe(text);
});

// Shares are rounded down: 3 of 7 is 42.86 and gives 42. More lessons than the course has stop at
// 100, and a course without lessons gives 0 instead of a division by zero.
test.each([[29, 100, 29], [3, 7, 42], [8, 7, 100], [3, 0, 0]])('%i of %i lessons are %i %', (learnNum, courseNum, percent) => {
  expect(learned({learnNum, courseNum})).toBe(percent);
});

test('who stands in a section stays there when one before it goes; when it goes itself, he is led to the first', () => {
  // In the last list the section is missing, so `indexOf` gives -1, which is raised to 0.
  expect([placeOf(['直播', '回放', '录播'], '录播'), placeOf(['直播', '录播'], '录播'), placeOf(['直播'], '录播')]).toEqual([2, 1, 0]);
});
