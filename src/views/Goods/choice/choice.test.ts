/*
 * Tests the choice of goods as a chain of taps, each beginning from the result of the one before.
 * A small offer of years and subjects is built by helpers, and the marks are compared as one
 * readable line.
 */
import type {GoodsAttribute, GoodsEntry} from '../../../services/goodsRecords';
import {chosenGoods, chosenValues, openAttribute, startChoice, tapAll, tapValue, type Choice, type Offer} from './choice';
import {pricesOf} from './prices';

const [Y24, Y25, A, B, C] = [1, 2, 11, 12, 13];
/**
 * Integer keys are enumerated in ascending order, so look prints years before subjects.
 */
const names: Record<number, string> = {[Y24]: '2024', [Y25]: '2025', [A]: 'A', [B]: 'B', [C]: 'C'};
const valuesOf = (...ids: number[]) => ids.map((id) => ({id, name: names[id] ?? ''}));
const year: GoodsAttribute = {id: 1, name: '年份', multipleChoice: 0, values: valuesOf(Y24, Y25)};
const subject: GoodsAttribute = {id: 2, name: '科目', multipleChoice: 1, values: valuesOf(A, B, C)};
const goods = (id: number, salePrice: number | string, ...ids: number[]): GoodsEntry => ({id, price: 300, salePrice, picture: '', values: valuesOf(...ids)});
/**
 * Six goods, one for each year and subject: 2025 with B is 201. A costs 0.1, the others 0.2, given
 * as strings.
 */
const full: Offer = {
  attributes: [year, subject],
  goods: [Y24, Y25].flatMap((y, row) => [A, B, C].map((s, place) => goods((row + 1) * 100 + place, place === 0 ? '0.1' : '0.2', y, s))),
};

/**
 * × can't be chosen, ✓ is chosen, and a bare name is free.
 */
const look = ({marks}: Choice) => Object.entries(names).map(([id, name]) => `${name}${{'-1': '×', '0': '', '1': '✓'}[String(marks[Number(id)])]}`).join(' ');
const idsOf = (offer: Offer, {marks}: Choice) => chosenGoods(offer, marks).map(({id}) => id);
const tap = (choice: Choice, attribute: GoodsAttribute, id: number) => tapValue(full, choice, attribute, id);

test('one attribute: the other year can be chosen and takes the place of the first', () => {
  const offer: Offer = {attributes: [year], goods: [goods(24, 199, Y24), goods(25, 199, Y25)]};
  const start = startChoice(offer, [24]);
  expect([start.marks[Y24], start.marks[Y25]]).toEqual([1, 0]);
  const next = tapValue(offer, start, year, Y25);
  expect([next.marks[Y24], next.marks[Y25], ...idsOf(offer, next)]).toEqual([0, 1, 25]);
});

test('several subjects of one year are an order of several goods; another year begins anew', () => {
  const start = startChoice(full, [100]);
  expect(look(start)).toBe('2024✓ 2025 A✓ B C');

  // 0.1 and 0.2 must give exactly 0.3, which plain floating-point addition misses; the usual
  // prices add up to 600.
  const two = tap(start, subject, B);
  expect([idsOf(full, two), pricesOf(full, two)]).toEqual([[100, 101], {sale: '0.3', usual: '600'}]);

  const all = tapAll(full, two, subject);
  expect(look(all)).toBe('2024✓ 2025 A✓ B✓ C✓');
  expect(look(tapAll(full, all, subject))).toBe('2024✓ 2025 A B C');

  // Changing the year drops A and B, so the price becomes a range over the three goods of 2025.
  const other = tap(two, year, Y25);
  expect(look(other)).toBe('2024 2025✓ A B C');
  expect([openAttribute(full, other.marks)?.name, pricesOf(full, other)]).toEqual(['科目', {sale: '0.1-0.2', usual: '300'}]);
  expect(chosenValues(full, other.marks).map(({name}) => name)).toEqual(['2025']);
  // A sale begins while he chooses.
  const onSale = {...full, goods: full.goods.map((each) => ({...each, salePrice: '0.1'}))};
  // Equal prices shrink the range to a single figure.
  expect(pricesOf(onSale, other).sale).toBe('0.1');
});

test('what the school does not sell can\'t be chosen', () => {
  // Leaves 2025 with A alone, so B and C must be barred once that year is chosen.
  const gaps: Offer = {...full, goods: full.goods.filter(({id}) => ![201, 202].includes(id))};
  const start = startChoice(gaps, [101]);
  const next = tapValue(gaps, start, year, Y25);
  expect(look(next)).toBe('2024 2025✓ A B× C×');
  // A value that is given back leaves the year open.
  expect(look(tapValue(gaps, next, year, Y25))).toBe('2024 2025 A B C');
});

test('goods that the product does not have leave nothing chosen', () => {
  // No goods has the id 7, so there is no start from which a value could be near.
  const lost = startChoice(full, [7]);
  expect([look(lost), openAttribute(full, lost.marks)?.name]).toEqual(['2024× 2025× A× B× C×', '年份']);
});
