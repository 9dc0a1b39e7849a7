/*
 * Holds the running calculation in a `Store` and copies its three fields to `Storage` after a key
 * has changed it. `load` has to run before keys take effect: until it has read the fields, `press`
 * only queues the changes, and `load` then applies them in order to what it read.
 */
import {harmless} from '../../../../utils/harmless';
import {Storage} from '../../../../utils/storage/Storage';
import {Store} from '../../../../utils/Store';
import {CLEARED, type Calculation, type Change} from './calculation';

const keys = {number: 'CalculatorNumber', storedNumber: 'CalculatorStoredNumber', functionType: 'CalculatorFunctionType'} as const;

const keep = (calculation: Calculation): void =>
  (Object.keys(keys) as (keyof Calculation)[]).forEach((field) => {
    Storage.setStorageValue(keys[field], calculation[field]).catch(harmless);
  });

/** Every opening of the answering screen starts with a clear calculator. */
export const clearCalculator = (): void => keep(CLEARED);

/** The calculation that outlives its panel. */
export class CalculatorMemory extends Store<Calculation> {
  /** Keys pressed before the stored values have come. */
  private early?: Change[] = [];

  constructor() {
    super(CLEARED);
  }

  async load(): Promise<void> {
    // A failed read counts as null, so it can't reject the `Promise.all` below and leave the keys
    // queued.
    const read = (field: keyof Calculation) => Storage.getStorageValue(keys[field]).catch(() => null);
    const [number, storedNumber, functionType] = await Promise.all([read('number'), read('storedNumber'), read('functionType')]);
    this.set({number: number ?? '', storedNumber: storedNumber ?? '', functionType: (functionType ?? '') as Calculation['functionType']});
    const pressed = this.early ?? [];
    // Must go before the replay, or `press` would queue these changes again instead of applying
    // them.
    this.early = undefined;
    pressed.forEach(this.press);
  }

  readonly press = (change: Change): void => {
    if (this.early) return void this.early.push(change);
    this.set(change(this.state));
    keep(this.state);
  };
}
