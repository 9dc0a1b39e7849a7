import {Decimal} from 'decimal.js';

/** An amount as the school sends it: "1,280.00", 98 or nothing. */
export type Amount = number | string | null | undefined;

function exact(amount: Amount): Decimal {
  try {
    return new Decimal(String(amount ?? 0).replace(/,/g, '') || 0);
  } catch {
    return new Decimal(0);
  }
}

/** Sums and differences without a float's tail: 2980.1 - 1980.2 is 999.9. */
export const plus = (...amounts: Amount[]): number => amounts.reduce<Decimal>((sum, amount) => sum.plus(exact(amount)), exact(0)).toNumber();
export const minus = (from: Amount, amount: Amount): number => exact(from).minus(exact(amount)).toNumber();

/** Without zeros at its end: "199.00" reads 199, "199.50" 199.5. */
export const price = (amount: Amount): string => exact(amount).toFixed();
