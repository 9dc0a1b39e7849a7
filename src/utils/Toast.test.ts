import {phone} from '../host/phone';
import {Toast} from './Toast';

test.each([
  ['a refusal', {code: 406, msg: '课程未开始'}, '课程未开始'],
  ['a text', '点赞失败', '点赞失败'],
  ['an error of our own', new TypeError('no teacher'), 'no teacher'],
  ['a failure without words', {code: 400}, undefined],
  ['nothing', undefined, undefined],
])('a toast about %s is always a text', (_, failure, text) => {
  Toast.showError(failure);
  expect(phone.calls.map(({args}) => args[0])).toEqual(text ? [text] : []);
});
