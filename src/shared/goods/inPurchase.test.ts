import {phone} from '../../host/phone';
import {InPurchase} from './inPurchase';

const answers = (result: unknown) => {
  globalThis.fetch = async () => new Response(JSON.stringify({code: 200, result}));
};
beforeEach(() => phone.reset('ios'));

test('an order goes to the store as text, and its failure comes back unchanged', async () => {
  answers({orderid: 7});
  const bought: unknown[] = [];
  phone.answer('RNInAppPurchaseModule', 'purchaseProduct', (product: string, order: string, callback: (error: unknown, result?: string) => void) => {
    bought.push(product, order);
    callback(bought.length > 2 ? 'cancelled' : null, 'receipt');
  });
  await expect(InPurchase.readyPayGoods('com.Pelimor.Varnek.6')).resolves.toBe('00000');
  expect(bought).toEqual(['com.Pelimor.Varnek.6', '{"orderid":7}']);
  await expect(InPurchase.readyPayGoods('com.Pelimor.Varnek.6')).rejects.toBe('cancelled');
});

test('without an order nothing is charged', async () => {
  answers(undefined);
  await expect(InPurchase.readyPayGoods('com.Pelimor.Varnek.6')).rejects.toBeTruthy();
  expect(phone.calls.filter(({operation}) => operation === 'purchaseProduct')).toEqual([]);
});

test('a host without the store says so, and no order is left behind', async () => {
  phone.reset('android');
  const fetch = jest.fn();
  globalThis.fetch = fetch;
  const told = {msg: expect.stringContaining('不支持')};
  await expect(InPurchase.initPay()).rejects.toEqual(told);
  await expect(InPurchase.readyPayGoods('com.Pelimor.Varnek.6')).rejects.toEqual(told);
  expect(fetch).not.toHaveBeenCalled();
});
