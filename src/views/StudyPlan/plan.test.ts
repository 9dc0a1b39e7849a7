/*
 * Checks the plan's pure helpers without drawing a screen: the start page, weeks, chips of a day,
 * PDF addresses, the judgement form and the weekly figures. Most cases are tables of input and
 * expected output, so a new rule usually means a new row. The judgement tests build their answers
 * by replaying taps in order.
 */
import {dueTemplates, isComplete, noAnswer, recordOf, tap, type Answer} from './evaluation/answers';
import {reasonTags, storedTags, teacherTags, wishTags} from './evaluation/tags';
import {monthRange, planPdfName, planPdfUrl, weekRange} from './planPdf';
import {chipsOf} from './running/chips';
import {planWeeks} from './running/planWeeks';
import {startStateOf} from './startSteps';
import {barLook, hasNoRequired, wholePart} from './weekly/numbers';

// The columns after the name are isLogin, status, button label, isWaiting and hasPlan; an
// undefined label means no button. The last two rows differ only in appendStatus: 8 keeps the
// button of a running plan, while 5 removes it and makes the page wait.
test.each([
  ['a visitor', false, undefined, '立即登录，查看计划', false, false],
  ['no plan', true, {status: 0, appendStatus: 0}, '立即开通学习计划', false, false],
  ['agreements', true, {status: 1, appendStatus: 0}, '立即制定学习计划', false, false],
  ['an application while another class waits', true, {status: 2, appendStatus: 5}, '立即制定学习计划', true, false],
  ['being made', true, {status: 5, appendStatus: 0}, undefined, true, true],
  ['made', true, {status: 7, appendStatus: 0}, undefined, false, true],
  ['published', true, {status: 8, appendStatus: 0}, '查看我的计划书', false, true],
  ['running, and made for another class, too', true, {status: 10, appendStatus: 8}, '查看我的计划书', false, true],
  ['running, with a class that waits', true, {status: 10, appendStatus: 5}, undefined, true, true],
])('the start page: %s', (_, isLogin, status, label, isWaiting, hasPlan) => {
  const state = startStateOf(isLogin, status);
  expect([state.button?.label, state.isWaiting, state.hasPlan]).toEqual([label, isWaiting, hasPlan]);
});

// Each expected Monday lies four weeks after the Monday of the week that holds the 1st. For
// 2024-06 that is 2024-05-27 plus 28 days, and for 2027-02 it falls into March.
test.each([
  ['2024-06', '2024-06-24'],
  ['2024-07', '2024-07-29'],
  ['2027-02', '2027-03-01'],
])('the weeks of a plan until %s end with %s', (endMonth, monday) => {
  const weeks = planWeeks(endMonth);
  expect([weeks.mondayAt(0), weeks.mondayAt(weeks.count - 1)]).toEqual(['2020-06-01', monday]);
  // 2020-06-14 is the Sunday of the second week, hence place 1. A day after the last week falls
  // back to place 0.
  expect([weeks.placeOf('2020-06-14'), weeks.placeOf('2031-01-01')]).toEqual([1, 0]);
});

test('the chips of a day: a live and its homework, each practice, no material', () => {
  // The name is the id, so a chip's text tells which child it came from.
  const child = (id: number, resourceType: number) => ({id, resourceType, isChecked: 0 as const, resourceName: `${id}`});
  const group = {name: '存货', info: '19:30', isChecked: 1 as const};
  // The live group gives a chip of its own and one for its child; the knowledge group gives only
  // its children's, and the material none.
  const chips = chipsOf([{...group, id: 1, type: 'live', children: [child(2, 4)]}, {...group, id: 3, type: 'material'}, {...group, id: 4, type: 'knowledge', children: [child(5, 1), child(6, 2)]}]);
  expect(chips.map(({text, tone, dot, isChecked}) => [text, tone, dot, isChecked])).toEqual([
    ['存货', 'live', undefined, true],
    ['2', 'live', 'homework', false],
    ['5', 'study', 'practice', false],
    ['6', 'study', undefined, false],
  ]);
});

test('a range becomes a page that the school draws', () => {
  // 2024-05-12 is a Sunday and still belongs to the week that began on Monday the 6th.
  expect(weekRange('2024-05-12')).toEqual({type: 'w', start: '2024-05-06', end: '2024-05-12'});
  expect(monthRange('2024-02')).toEqual({type: 'm', start: '2024-02-01', end: '2024-02-29'});
  expect(planPdfName(weekRange('2024-05-08'))).toBe('20240506-20240512(周计划).pdf');
  const url = planPdfUrl(weekRange('2024-05-08'), 'secret');
  expect(url).toMatch(/\/papi\/v1\/pdf\/generatePDFByUrl\?url=[\w+/]+=*&readyElementID=pageReady$/);
  // The page address travels in Base64 inside the outer one, so it is decoded before its
  // parameters are compared.
  expect(atob(/url=([^&]+)/.exec(url)![1]!)).toMatch(/\/page\/studyPlan\/monthStudyPlanList\?start=2024-05-06&end=2024-05-12&type=w&token=secret$/);
});

describe('the judgement of a plan', () => {
  const template = {templateId: 1, teacherId: 2, teacherName: '', teacherAvatar: '', examTypeId: 3, evaluateStatus: 1, endDate: ''};
  // Folds the taps from left to right, each working on the answer the one before it returned,
  // starting with noAnswer.
  const taps = (...all: [keyof typeof tap, number][]): Answer => all.reduce((answer, [what, tag]) => tap[what](answer, tag), noAnswer);

  test('another judgement has other reasons; no wish excludes all wishes', () => {
    expect(taps(['judgement', 1], ['reason', 2], ['judgement', 1]).reasons).toEqual([2]);
    expect(taps(['judgement', 1], ['reason', 2], ['judgement', 2]).reasons).toEqual([]);
    // Wish 4 is the one titled "无": it drives out the others, any other drives it out, and a
    // second tap takes it back.
    expect(taps(['wish', 1], ['wish', 2], ['wish', 4]).wishes).toEqual([4]);
    expect(taps(['wish', 4], ['wish', 3]).wishes).toEqual([3]);
    expect(taps(['wish', 4], ['wish', 4]).wishes).toEqual([]);
  });
  // The tag survives 2 to 1 and 3 to 4 but not 2 to 3, 4 to 5 or 5 to 4: one and two stars share
  // their tags, three and four share theirs, and five has its own.
  test.each([[2, 1, [1]], [2, 3, []], [4, 5, []], [5, 4, []], [3, 4, [1]]])('from %i stars to %i the tags are %j', (from, to, tags) => {
    expect(taps(['stars', from], ['teacherTag', 1], ['stars', to]).teacherTags).toEqual(tags);
  });
  test('goes out in the order of the choice, its comments trimmed', () => {
    const answer = taps(['judgement', 2], ['reason', 3], ['reason', 1], ['wish', 4], ['stars', 2]);
    // Two stars without a teacher tag are not enough; adding tag 2 completes the answer.
    expect(isComplete(answer)).toBe(false);
    const complete = {...tap.teacherTag(answer, 2), comment: ' 再慢 一点\n'};
    expect([isComplete(complete), recordOf(complete, template)]).toEqual([true, {
      thisTab: 2, thisTabSon: '3,1', thisComment: '再慢 一点', nextTab: '4', nextComment: '', teacherId: 2, star: 2, tabTeacher: '2', commentTeacher: '', examTypeId: 3, templateId: 1,
    }]);
  });
  test('is read again in the order of the tables', () => {
    // Ids without a tag are passed over: "3,1,9" yields two titles, and zero stars offer no tags
    // at all.
    const titles = [storedTags(reasonTags(2), '3,1,9'), storedTags(wishTags, '4'), storedTags(teacherTags(2), '2, 4'), storedTags(teacherTags(0), '1')];
    expect(titles.map((tags) => tags.map(({tagTitle}) => tagTitle))).toEqual([['跟不上计划', '计划太多/太少'], ['无'], ['不回消息'], []]);
  });
  test('is asked for five days before the end, and never without an end', () => {
    const inDays = (days: number) => Date.now() + days * 86_400_000;
    // The ends stay at least two days away from the five-day line, so the time the test takes
    // can't tip them. One long past is still due; NaN stands for a missing end.
    const ends = [inDays(3), inDays(10), inDays(-30), NaN];
    const templates = ends.map((_, templateId) => ({...template, templateId}));
    expect(dueTemplates(templates, ({templateId}) => ends[templateId]!).map(({templateId}) => templateId)).toEqual([0, 2]);
  });
});

test.each([
  [0.125, '12.5%', 'beside', true],
  [0.3, '30%', undefined, false],
  [0.45, '45%', undefined, true],
  [0.6, '60%', 'inside', false],
  [1, '100%', 'inside', false],
])('a course at %d', (studyProgress, figure, place, isFlat) => {
  expect(barLook({studyProgress})).toEqual({figure, place, isFlat});
});
test('a class without required lessons has no figures', () => {
  const course = (isMustLearn: 0 | 1, count: number) => ({isMustLearn, count, actualCount: count, studyProgress: 0});
  const overview = (...courseOverviewList: ReturnType<typeof course>[]) => ({list: [{id: 1, name: '', courseOverviewList}], statisticEndTime: ''});
  // Only required courses with a count above 0 matter: nine optional lessons beside a required
  // course of 0 still leave no figures.
  expect([undefined, overview(course(1, 0), course(0, 9)), overview(course(1, 3))].map(hasNoRequired)).toEqual([true, true, false]);
  // The fraction is cut off, not rounded, and an empty text counts as 0.
  expect(['85.7%', '', '-3%', '+5%'].map(wholePart)).toEqual([85, 0, -3, 5]);
});
