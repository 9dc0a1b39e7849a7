/*
 * Checks that sums stay exact and that a price is written out in full, 1e21 included, while
 * unreadable text counts as 0.
 */
import {minus, plus, price} from './money';

test('sums and differences are exact', () => {
  expect([plus(0.1, 0.2), plus('1,280.10', 98, null), minus(2980.1, 1980.2), minus('199.00', undefined)]).toEqual([0.3, 1378.1, 999.9, 199]);
});

test('a price has no zeros at its end, and what is no number costs nothing', () => {
  expect(['199.00', '199.50', 1280, 1e21, '', '面议', null].map(price)).toEqual(['199', '199.5', '1280', '1000000000000000000000', '0', '0', '0']);
});
