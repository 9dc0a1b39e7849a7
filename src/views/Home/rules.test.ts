/*
 * Checks small rules of Home that need no screen: time left to pay, the order to remind of, the
 * pause between location questions, stored categories and short prices.
 */
import dayjs from 'dayjs';

import {computedTime, orderToPay} from './bars/OrderPayTip';
import {readCategories} from './category';
import {isLongAgo} from './location';
import {shortPrice} from './sections/RecommendGoodsItem';

/**
 * Months count from 0 here, so this is 1 March, ten o'clock local time.
 */
const now = new Date(2026, 2, 1, 10, 0, 0).getTime();

// With 59 seconds left there is still a text, though it reads zero; at the very end there is none.
test.each([
  ['2026-03-02 11:10:00', '25小时10分钟'],
  ['2026-03-01 10:00:59', '0小时0分钟'],
  ['2026-03-01 10:00:00', undefined],
  ['2026-02-28 10:00:00', undefined],
])('an order that ends %s has %s left', (deadTime, text) => expect(computedTime(deadTime, now)).toBe(text));

test('the tip is about the first order that can still be paid', () => {
  const orders = [
    {status: 1, deadTime: '2026-02-28 10:00:00'},
    {status: 2, deadTime: '2026-03-03 10:00:00'},
    {status: 1, deadTime: '2026-03-02 10:00:00'},
  ];
  // The first order has run out and the second has another status.
  expect(orderToPay(orders, now)).toBe(orders[2]);
  expect(orderToPay(orders.slice(0, 2), now)).toBeUndefined();
});

// From 1 March, 10:00 to the start of 12 March are ten whole days, which is not yet enough; to the
// start of 13 March there are eleven.
test.each([
  [null, 1, true],
  ['2026-03-01 10:00:00', 12, false],
  ['2026-03-01 10:00:00', 13, true],
])('asked for the place at %s, on day %i it is time again: %s', (last, day, isTime) => {
  expect(isLongAgo(last, dayjs(new Date(2026, 2, day, 9)))).toBe(isTime);
});

test('the categories that an earlier edition of the app kept as texts have numbers for ids', async () => {
  // Stringified twice, as a text within a text. The expected result also shows that the child
  // takes the place of its parent.
  localStorage.setItem('CATEGORY_LIST', JSON.stringify(JSON.stringify([{id: '1', children: [{id: '3'}]}])));
  await expect(readCategories()).resolves.toEqual([{id: 3}]);
});

test.each([
  ['199.00', '199'],
  ['199.50', '199.50'],
  ['199', '199'],
])('%s reads %s', (price, text) => expect(shortPrice(price)).toBe(text));
