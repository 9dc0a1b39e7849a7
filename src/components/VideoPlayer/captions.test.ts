/*
 * Checks that both caption formats give the same cues, that other text gives none, and which cue
 * shows at a given second.
 */
import {findCaptionText, parseCaptions} from './captions';

/**
 * 3604 is one hour and four seconds, so the hours are tested as well.
 */
const cues = [
  {start: 1.5, end: 4, text: '资产 = 负债 + 权益'},
  {start: 3604, end: 3606.25, text: '第一行\n第二行'},
];

test.each([
  [
    'WebVTT',
    'WEBVTT - 会计入门\n\nNOTE 老师校对过\n\n00:01.500 --> 00:04.000 line:90%\n<v 老师>资产 = <b>负债</b> + 权益\n\n结尾\n01:00:04.000 --> 01:00:06.250\n第一行\n第二行\n',
  ],
  ['SRT', '\uFEFF1\r\n00:00:01,500 --> 00:00:04,000\r\n资产 = 负债 + 权益\r\n\r\n2\r\n01:00:04,000 --> 01:00:06,250\r\n第一行\r\n第二行'],
])('%s captions are read', (_, file) => {
  expect(parseCaptions(file)).toEqual(cues);
});

test('a page that is no caption file gives no captions', () => {
  expect(parseCaptions('<!doctype html>\n\n<p>404</p>')).toEqual([]);
});

test('a line shows up to its last moment, before the next that begins there', () => {
  const lines = [{start: 0, end: 5, text: '一'}, {start: 5, end: 10, text: '二'}];
  // At 5 both lines match and the first wins; 11 lies past the last.
  expect([0, 5, 5.1, 10, 11].map((seconds) => findCaptionText(lines, seconds))).toEqual(['一', '一', '二', '二', undefined]);
});
