import {Decimal} from 'decimal.js';

import type {Amount} from '../../services/goodsRecords';

/** As the school sends it: "1,280.00", 98 or nothing. */
type Sent = Amount | null | undefined;

/** Whether the school has named a sum. What has none is not free of charge. */
export const isSum = (amount: Sent): amount is Amount => (amount ?? '') !== '';

function exact(amount: Sent): Decimal {
  try {
    return new Decimal(String(amount ?? 0).replace(/,/g, '') || 0);
  } catch {
    return new Decimal(0);
  }
}

/** Sums and differences without a float's tail: 2980.1 - 1980.2 is 999.9. */
export const plus = (...amounts: Sent[]): number => amounts.reduce<Decimal>((sum, amount) => sum.plus(exact(amount)), exact(0)).toNumber();
export const minus = (from: Sent, amount: Sent): number => exact(from).minus(exact(amount)).toNumber();

/** Without zeros at its end: "199.00" reads 199, "199.50" 199.5. */
export const price = (amount: Sent): string => exact(amount).toFixed();
