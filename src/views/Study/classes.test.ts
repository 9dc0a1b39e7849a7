/*
 * Checks the pure helpers behind the study pages: grouping lessons, days and courses, and wording
 * dates, deadlines and evaluations. Most cases feed small literal records and compare only the
 * fields that matter, so fixtures are cast where a full record isn't needed. The last case drives
 * a stateful page loader through success, failure and retry, and so depends on the order of its
 * calls.
 */
import dayjs from 'dayjs';

import {phone} from '../../host/phone';
import {formatLessonList, formatLessonList2} from '../../shared/lives/lessonList';
import {groupByCategory, statusLine, validityLine} from './center/byCategory';
import {mergeDays} from './center/recentStudy';
import {byDay, dayLabel, lessonTime} from './classroom/makeupTimes';
import {givenAt, pointsText} from './review/evaluations';
import {MorePages} from './review/MorePages';

/**
 * The last entry has an empty type and carries the heading mark in lessonType instead.
 */
const [C1, C2, a, b] = [{type: 'chapter', id: 1}, {type: 'chapter', id: 2}, {type: 'lesson', id: 3}, {type: '', lessonType: 'chapter', id: 4}];
// Lessons before the first heading fall in a group with a null heading. An empty list still gives
// one such empty group, while a leading heading gives none.
test.each([
  [[a, a], [[null, 2]]],
  [[C1, a, C2, a], [[1, 1], [2, 1]]],
  [[a, C1, a], [[null, 1], [1, 1]]],
  [[], [[null, 0]]],
  [[C1, C2], [[1, 0], [2, 0]]],
])('lessons by chapter: %j', (lessons, groups) => {
  expect(formatLessonList(lessons).map(({chapter, list}) => [chapter?.id ?? null, list.length])).toEqual(groups);
  expect(formatLessonList2(lessons).map(({title, data}) => [title?.id ?? null, data.length])).toEqual(groups);
});
test('sections know another mark of a heading, and the place of every entry', () => {
  // The first grouping doesn't take b for a heading, so both entries stay in one group. The second
  // does, and its index counts through the whole list: b is 1, the lesson after it 2.
  expect(formatLessonList([a, b])).toHaveLength(1);
  expect(formatLessonList2([a, b, a])[1]).toMatchObject({title: {id: 4, index: 1}, data: [{index: 2}]});
});

// Days come newest first. The second live group of 10 May is dropped, so webcast 3 is missing, and
// a count of 0 outweighs a list that has entries.
test('recent study: two services, one list by day; a second group of a day and a record of none add nothing', () => {
  const live = (time: string, webcastId: number) => ({time, live: [{webcastId}]});
  const recent = {recentStudyLive: [live('2026-05-02', 1), live('2026-05-10', 2), live('2026-05-10', 3)], recentStudyExam: [{time: '2026-05-02', exam: [{subjectId: 7}]}]};
  const list = [{time: '2026-05-02', course: [{course_id: 5}]}];
  const merged = mergeDays({count: 1, list} as never, recent as never);
  expect(merged.map(({time, course, live: lives, exam}) => [time, course.length, lives.map(({webcastId}) => webcastId), exam.length])).toEqual([
    ['2026-05-10', 0, [2], 0],
    ['2026-05-02', 1, [1], 1],
  ]);
  expect(mergeDays({count: 0, list} as never, {})).toEqual([]);
});

// Category 2 comes before 7 although it is given later. Category 5 has no course and is left out,
// as is the course whose topId 99 matches no category.
test('courses stand by the numbers of their categories', () => {
  const course = (id: number, topId: number) => ({id, topId, picture: ''});
  const categories = [{id: 7, name: '七'}, {id: 2, name: '二'}, {id: 5, name: '五'}];
  expect(groupByCategory([course(1, 7), course(2, 2), course(3, 99)], categories).map(({title, courses}) => [title, courses.length])).toEqual([['二', 1], ['七', 1]]);
});
// Only whole days count: 30 hours make one day, 20 hours make none and read as expired. Without
// activation the deadline doesn't matter.
test.each([
  [1, 30, '已激活 | 1天后到期 '],
  [1, 20, '已到期 '],
  [0, 300, '未激活 '],
])('activated: %i, %i hours left', (is_activate, hours, line) => {
  expect(statusLine({is_activate, deadline: dayjs().add(hours, 'hour').format('YYYY-MM-DD HH:mm:ss')}, Date.now())).toBe(line);
  expect(validityLine({activation_time: '0000-00-00 00:00:00'})).toBe('');
});

// 17:00 UTC on 6 March is 01:00 on 7 March in China, hence two days ahead. A past day gets a plain
// date, with the year only when it differs.
test.each([
  ['2024-03-05 23:30:00', '今天'],
  ['2024-03-06 00:10:00', '明天'],
  ['2024-03-06T17:00:00Z', '后天'],
  ['2024-03-04 08:00:00', '3月4日'],
  ['2025-01-02 08:00:00', '2025年1月2日'],
])('on 5 March 2024 in China a lesson at %s is on %s', (start, label) => {
  expect(dayLabel(start, Date.parse('2024-03-05T20:00:00+08:00'))).toBe(label);
});
test('make-up lessons stand under the day on which each first occurs', () => {
  const lesson = (date: string) => ({date, start_time_str: '19:00', end_time_str: '21:00'}) as never;
  expect(byDay([lesson('2024-03-05'), lesson('2024-03-06'), lesson('2024-03-05')]).map(({lessons}) => lessons.length)).toEqual([2, 1]);
  expect([lesson('2024-03-05'), lesson('soon')].map(lessonTime)).toEqual(['3月5日 19:00 - 21:00', '_月_日 19:00 - 21:00']);
});

test('an evaluation in words, at the time of China', () => {
  const point = (knowledgeName: string, gotStatus: number) => ({knowledgeName, gotStatus, sort: 1});
  expect(pointsText({evaluateContentKnowList: [point('A', 2), point('B', 1)]} as never)).toBe('“A”知识点讲的很好，“B”知识点不怎么样');
  expect([givenAt('2024-03-07 09:05:00'), givenAt('2024-03-07T15:30:00Z')]).toEqual(['2024.03.07 09:05', '2024.03.07 23:30']);
});

// The failed page 2 is asked for again, not skipped, and the error shows as a message instead of
// rejecting. Two taps at once load pages 2 and 3 in turn, not page 2 twice.
test('a page that fails leaves the others, and the next tap asks for it again', async () => {
  const asked: number[] = [];
  let fails = false;
  const list = new MorePages(async (page) => {
    asked.push(page);
    if (fails) throw {code: 500, msg: '服务器开小差了'};
    return {list: [page], count: 5};
  });
  await list.more();
  fails = true;
  await list.more();
  expect(list.state.rows).toEqual([1]);
  expect(phone.calls.at(-1)?.args[0]).toBe('服务器开小差了');
  fails = false;
  await Promise.all([list.more(), list.more()]);
  expect(list.state.rows).toEqual([1, 2, 3]);
  expect(asked).toEqual([1, 2, 2, 3]);
});
