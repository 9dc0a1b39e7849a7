import {RNInAppPurchaseModule} from '../../host/RNInAppPurchaseModule';
import {inPurchaseApi} from '../../services/inPurchaseApi';
import {Toast} from '../../utils/Toast';

const tiers = [1, 6, 12, 18, 68, 108, 198, 298, 388, 588, 698, 998];
/** As they are registered in the App Store; the last part is the price in yuan and the number of coins. */
export const productsID: readonly string[] = tiers.map((tier) => `com.Pelimor.Varnek.${tier}`);

type Callback = (error: unknown, result?: unknown) => void;

/** The host's answer as a promise; it counts once. A host without the store never calls back. */
const ask = <Asked extends unknown[]>(operation: ((...asked: [...Asked, Callback]) => void) | undefined, ...asked: Asked) =>
  new Promise<unknown>((resolve, reject) => {
    if (operation) operation(...asked, (error, result) => (error ? reject(error) : resolve(result)));
    else reject(NO_STORE);
  });
const NO_STORE = {msg: '当前版本不支持应用内购买，请更新后再试'};

/** Buys the school's coin in the App Store. Only an iPhone's host offers it. */
export const InPurchase = {
  initPay: () => ask(RNInAppPurchaseModule.loadProducts, productsID),

  async readyPayGoods(productId: string): Promise<'00000'> {
    if (!RNInAppPurchaseModule.purchaseProduct) throw NO_STORE;
    const order = await inPurchaseApi.readyBuy({productId});
    if (!order) throw {msg: '订单创建失败'};
    await InPurchase.submit(order, productId);
    return '00000';
  },

  async submit(order: unknown, productId: string): Promise<'1'> {
    const text = typeof order === 'string' ? order : JSON.stringify(order);
    const result = await ask(RNInAppPurchaseModule.purchaseProduct, productId, text);
    if (result) Toast.show({text: '提示：购买成功', position: 'top'});
    return '1';
  },

  submitver: (receiptData: string, orderid: string | number) => inPurchaseApi.submitnPurchase({receiptData, orderid}),
  verify: ({receiptData, orderId}: {receiptData: string; orderId: string | number}) => InPurchase.submitver(receiptData, orderId),

  /** Purchases that were broken off: the store's own, then those that the host has kept. */
  checkLostOrder: () => void RNInAppPurchaseModule.addTransactionObserverWithCallback?.(),
  checkAccidentOrder: () => void RNInAppPurchaseModule.checkLocalOrder?.(),
};
