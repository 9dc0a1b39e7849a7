/*
 * Feeds failures of different shapes to `Toast.showError` and reads from the recorded phone calls
 * what the student would see.
 */
import {phone} from '../host/phone';
import {Toast} from './Toast';

test.each([
  ['a refusal', {code: 406, msg: '课程未开始'}, '课程未开始'],
  ['a text', '点赞失败', '点赞失败'],
  ['an error of the host', new Error('请先安装微信'), '请先安装微信'],
  ['an error of the engine', new TypeError('Cannot read properties of undefined'), '网络错误，请检查网络!'],
  ['a failure without words', {code: 400}, undefined],
  ['nothing', undefined, undefined],
])('a toast about %s is always a text', (_, failure, text) => {
  Toast.showError(failure);
  // Without a text the list must be empty: not even an empty toast may reach the host.
  expect(phone.calls.map(({args}) => args[0])).toEqual(text ? [text] : []);
});
