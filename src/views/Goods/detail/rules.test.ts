/*
 * Checks the discount and coupon rules against tables of inputs: the phase that a discount is in
 * by its start and end, the hook that follows this phase as time passes, and the two texts made
 * from a coupon.
 */
import {act, renderHook} from '@testing-library/react';
import dayjs from 'dayjs';

import type {DiscountActivity, GoodsCoupon} from '../../../services/goodsRecords';
import {couponValue, getCheapDesc} from './coupons';
import {discountPhase, useDiscountPhase} from './discount';

const inHours = (hours: number) => dayjs().add(hours, 'hour').format('YYYY-MM-DD HH:mm:ss');

// The step from none to coming lies between 49 and 47 hours before the start. Without a start or
// an end the phase is none.
test.each([
  [49, 60, 'none'],
  [47, 60, 'coming'],
  [-1, 120, 'running'],
  [-5, -1, 'over'],
  [1, undefined, 'none'],
  [undefined, 5, 'none'],
])('a discount from %s hours on until %s hours is %s', (start, end, phase) => {
  const time = (hours?: number) => (hours === undefined ? undefined : inHours(hours));
  expect(discountPhase({activityStartTime: time(start), activityEndTime: time(end), discountPrice: 1, salePrice: 2})).toBe(phase);
});

test('a discount that began while the page was open counts as running, and ends by itself', () => {
  jest.useFakeTimers();
  const {result, rerender} = renderHook(useDiscountPhase, {initialProps: undefined as DiscountActivity | undefined});
  // The faked clock is also the one that dayjs reads, so a start one hour ago still falls two
  // hours after the first render.
  jest.advanceTimersByTime(3 * 3_600_000);
  rerender({activityStartTime: inHours(-1), activityEndTime: inHours(2), discountPrice: 1, salePrice: 2});
  expect(result.current).toBe('running');
  // No new props come here, so the hook has to reach the end by a timer of its own.
  act(() => jest.advanceTimersByTime(2 * 3_600_000));
  expect(result.current).toBe('over');
  jest.useRealTimers();
});

// The value 85 means ¥85 or 8.5折 depending on the kind alone.
test.each([
  [1, 300, '50.00', '满300减50', ['¥50', '满300元可用']],
  [2, 0, 20, '立减20', ['¥20', '立减']],
  [3, 0, 85, '立享8.5折', ['8.5折', '立享']],
  [4, 0, 85, '', ['¥85', '立享']],
])('a coupon of kind %i', (cheapType, cheapCondition, cheapValue, words, value) => {
  const coupon = {cheapType, cheapCondition, cheapValue} as GoodsCoupon;
  expect([getCheapDesc(coupon), couponValue(coupon)]).toEqual([words, value]);
});
