import {hostModule} from './hostModule';

type Callback = (error: unknown, result?: unknown) => void;

/** iOS: buys the school's coin in the App Store. Without it no purchase begins. */
export const RNInAppPurchaseModule = hostModule<{
  loadProducts(productIds: readonly string[], callback: Callback): void;
  purchaseProduct(productId: string, order: string, callback: Callback): void;
  /** Watches the store's unfinished transactions again. */
  addTransactionObserverWithCallback(): void;
  /** Takes up the purchases that were kept on the device. */
  checkLocalOrder(): void;
}>('RNInAppPurchaseModule');
