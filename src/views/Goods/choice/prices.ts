import type {Amount, GoodsEntry} from '../../../services/goodsRecords';
import {isSum, plus, price} from '../../../utils/money/money';
import {chosenGoods, openAttribute, type Choice, type Offer} from './choice';

/** One price, or the lowest and the highest; nothing when none is known. */
export function range(amounts: readonly Amount[]): string {
  const numbers = amounts.filter(isSum).map((amount) => Number(price(amount)));
  const [low, high] = [Math.min(...numbers), Math.max(...numbers)];
  return numbers.length === 0 ? '' : low === high ? price(low) : `${price(low)}-${price(high)}`;
}

/** Texts; empty while unknown. */
export interface Prices {
  /** What it costs today. */
  sale: string;
  /** What it costs otherwise. */
  usual: string;
}

const total = (amounts: readonly Amount[]) => (amounts.every(isSum) ? price(plus(...amounts)) : '');

export const totals = (goods: readonly GoodsEntry[]): Prices => ({
  sale: total(goods.map(({salePrice}) => salePrice)),
  usual: total(goods.map((each) => each.price)),
});

/** A complete choice has its sum; before that the goods it may still become have a range. */
export function pricesOf(offer: Offer, {marks, goods}: Choice): Prices {
  if (!openAttribute(offer, marks)) return totals(chosenGoods(offer, marks));
  // A sale may have begun or ended since the choice: what the goods cost stands in the offer.
  const possible = goods.length ? offer.goods.filter(({id}) => goods.some((each) => each.id === id)) : offer.goods;
  return {sale: range(possible.map(({salePrice}) => salePrice)), usual: range(possible.map((each) => each.price))};
}
