/*
 * Checks that errors shrink to name and message, while plain objects stay whole.
 */
import {failureText} from './debugLogApi';

test.each([
  [new TypeError('no id'), '{"name":"TypeError","message":"no id"}'],
  [{code: 403, msg: '无权限'}, '{"code":403,"msg":"无权限"}'],
])('a report says what failed: %p', (failure, text) => {
  expect(failureText(failure)).toBe(text);
});
