/*
 * Plays a purchase through with a pretended phone and school: the order comes from the school,
 * goes to the host's store module, and the callback's answer settles the promise. The other cases
 * break that chain at the order or at the store, and check that nothing further was called.
 */
import {phone} from '../../host/phone';
import {useSchool} from '../../testing/school';
import {InPurchase} from './inPurchase';

beforeEach(() => phone.reset('ios'));

test('an order goes to the store as text, and its failure comes back unchanged', async () => {
  useSchool().reply('/appCreateOrder', {orderid: 7});
  const bought: unknown[] = [];
  // A purchase adds two entries to bought, so more than two means the second purchase, which this
  // store refuses.
  phone.answer('RNInAppPurchaseModule', 'purchaseProduct', (product: string, order: string, callback: (error: unknown, result?: string) => void) => {
    bought.push(product, order);
    callback(bought.length > 2 ? 'cancelled' : null, 'receipt');
  });
  await expect(InPurchase.readyPayGoods('com.Pelimor.Varnek.6')).resolves.toBe('00000');
  expect(bought).toEqual(['com.Pelimor.Varnek.6', '{"orderid":7}']);
  await expect(InPurchase.readyPayGoods('com.Pelimor.Varnek.6')).rejects.toBe('cancelled');
});

test('without an order nothing is charged', async () => {
  useSchool().reply('/appCreateOrder', undefined);
  await expect(InPurchase.readyPayGoods('com.Pelimor.Varnek.6')).rejects.toBeTruthy();
  // The rejection alone would not show this: the store must not even have been asked.
  expect(phone.calls.filter(({operation}) => operation === 'purchaseProduct')).toEqual([]);
});

test('a host without the store says so, and no order is left behind', async () => {
  phone.reset('android');
  const school = useSchool();
  const told = {msg: expect.stringContaining('不支持')};
  await expect(InPurchase.initPay()).rejects.toEqual(told);
  await expect(InPurchase.readyPayGoods('com.Pelimor.Varnek.6')).rejects.toEqual(told);
  // The store is looked for before the order is made, so no request has reached the school.
  expect(school.sent('')).toEqual([]);
});
