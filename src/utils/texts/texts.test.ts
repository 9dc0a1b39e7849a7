/*
 * Tables of inputs and results for the cleaning of rich texts, the formatting of phone numbers and
 * sizes, and the notion of an empty value.
 */
import {escape2Html, formatQuestionStem, stripHtmlTags} from './html';
import {isEmpty, plainPhoneNum, simplePhoneNum, sizeFormat} from './texts';

// The div needs two rounds: it is empty only once its p and span are gone. A line-height without a
// semicolon after it stays, and so does an empty td.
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
  expect(escape2Html('&LT;b&gt; &amp;quot; &quot;')).toBe('<b> &quot; "');
  expect(stripHtmlTags('<p class="a">借&NBSP;<b>贷</b>\n1 < 2</p>')).toBe('借贷1 < 2');
  expect(['13812345678', '1381234', 5].map(simplePhoneNum)).toEqual(['138****5678', '1381234', 5]);
  // The 86 goes only before a 1 and ten more digits, so '8613' stays whole.
  const filledIn = ['138 1234 5678', '+86 138-1234-5678', '\u202D008613812345678\u202C', '8613', 'abc'];
  expect(filledIn.map(plainPhoneNum)).toEqual(['13812345678', '13812345678', '13812345678', '8613', 'abc']);
  // 1500 bytes are about 1.46 KB, rounded to 1; exactly 1024 KB are still KB, and one byte more
  // makes 1.0MB.
  expect([0, 1500, 1048576, 1048577].map(sizeFormat)).toEqual(['0B', '1KB', '1024KB', '1.0MB']);
});

test('what counts as empty', () => {
  expect([undefined, null, ' \n', false, 0, NaN, [], {}].map(isEmpty)).toEqual(Array(8).fill(true));
  expect(['0', 5, true, [0], {a: 1}, () => undefined].map(isEmpty)).toEqual(Array(6).fill(false));
});
