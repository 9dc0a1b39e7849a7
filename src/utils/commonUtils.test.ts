/*
 * Pins down the edge cases of the shared helpers for versions, question HTML, display texts,
 * toasts, emptiness and place or date lists. Most cases are tables of input and expected output,
 * so a new edge case is usually one more row. The toast cases look at the calls recorded by the
 * phone host instead of a return value.
 */
import {phone} from '../host/phone';
import {getBirthDataArray, getMonthDayArray2, stripHtmlTags} from './appHelpers';
import {compareVersion, escape2Html, formatQuestionStem, formatTime, isEmpty, simplePhoneNum, sizeFormat, timeFastForward, Toast} from './commonUtils';
import {getCityDataArray1} from './places/provinceCities';

// Parts compare as numbers, so 10 beats 9. When the shared parts are equal, only a longer left
// side is newer. A part such as "x" parses to NaN, which differs from 0 but is not above it, hence
// false.
test.each([
  ['1.10.0', '1.9.9', true],
  ['1.2.1', '1.2', true],
  ['1.2', '1.2.0', false],
  ['1.x', '1.0', false],
  ['', '1.0', false],
  [2, 1.5, true],
])('version %s is newer than %s: %s', (a, b, isNewer) => {
  expect(compareVersion(a, b)).toBe(isNewer);
});

// Removal repeats until nothing changes: the inner p and span go first, which leaves the div empty
// for the next pass. Table cells and players stay, and &nbsp; counts as content.
test.each([
  ['', '<p />'],
  ['<p><br />  </p>', ''],
  ['<div><p> </p><span class="a"></span></div>', ''],
  ['<p style="color:red;line-height:1.5;">甲公司&nbsp;2019年</p>', '<p style="color:red;">甲公司&nbsp;2019年</p>'],
  ['<p style="LINE-HEIGHT:2">甲&nbsp;乙</p>', '<p style="LINE-HEIGHT:2">甲&nbsp;乙</p>'],
  ['<table><tr><td>借</td><td></td><td>100</td></tr></table>', '<table><tr><td>借</td><td></td><td>100</td></tr></table>'],
  ['<video src="a.mp4"></video>', '<video src="a.mp4"></video>'],
])('the stem %s', (html, cleaned) => {
  expect(formatQuestionStem(html)).toBe(cleaned);
});

test('texts', () => {
  // One pass only: "&amp;quot;" becomes "&quot;" and is not decoded again.
  expect(escape2Html('&LT;b&gt; &amp;quot; &quot;')).toBe('<b> &quot; "');
  // A "<" followed by a blank starts no tag, so "1 < 2" survives.
  expect(stripHtmlTags('<p class="a">借&NBSP;<b>贷</b>\n1 < 2</p>')).toBe('借贷1 < 2');
  expect([59, 60, 61.9, '3600'].map(formatTime)).toEqual(['00:59', '01:00', '01:01', '60:00']);
  expect(['13812345678', '1381234', 5].map(simplePhoneNum)).toEqual(['138****5678', '1381234', 5]);
  // The switch to MB comes above 1024 KB, not at it: 1048576 bytes still read as KB.
  expect([0, 1500, 1048576, 1048577].map(sizeFormat)).toEqual(['0B', '1KB', '1024KB', '1.0MB']);
  // The offset is floored before it is added: -16 + 10 is -6, held at 0; 15 + 50 is held at the
  // end, 60.
  expect([[-15.5, 10, 60], [15, 50, 60], [15, 10, 60]].map(([a = 0, b = 0, c = 0]) => timeFastForward(a, b, c))).toEqual([0, 60, 25]);
});

test.each([
  ['a refusal', {code: 406, msg: '课程未开始'}, '课程未开始'],
  ['a text', '点赞失败', '点赞失败'],
  ['an error of our own', new TypeError('no teacher'), 'no teacher'],
  ['a failure without words', {code: 400}, undefined],
  ['nothing', undefined, undefined],
])('a toast about %s is always a text', (_, failure, text) => {
  Toast.showError(failure);
  // The whole list of calls is compared, so it must be empty when each case starts.
  expect(phone.calls.map(({args}) => args[0])).toEqual(text ? [text] : []);
});

test('what counts as empty', () => {
  expect([undefined, null, ' \n', false, 0, NaN, [], {}].map(isEmpty)).toEqual(Array(8).fill(true));
  expect(['0', 5, true, [0], {a: 1}, () => undefined].map(isEmpty)).toEqual(Array(6).fill(false));
});

test('calendars know their months, and every province its cities', () => {
  const days = getMonthDayArray2('2024-02');
  expect(Object.keys(days)).toHaveLength(29);
  expect(days['2024-02-09']).toEqual({disabled: true});
  const years = getBirthDataArray();
  expect(years).toHaveLength(60);
  // The list covers the last 60 years, newest first, so the leap year is searched for by key
  // instead of by position.
  const leap = years.find((year) => '2024' in year)?.['2024'];
  expect(leap?.[1]?.['2月']?.at(-1)).toBe('29日');
  const cities = getCityDataArray1();
  expect(cities).toHaveLength(34);
  expect(cities.every((province) => Object.values(province)[0]?.length)).toBe(true);
});
