import {legacyRequest} from '../utils/request/clients';
import {post, postForm} from '../utils/request/service';

/** Purchases in the App Store. */
export const inPurchaseApi = {
  readyBuy: post<unknown, {productId: string}>(legacyRequest, '/api/v1/orders/appCreateOrder', ['productId']),
  submitnPurchase: post<unknown, {receiptData: string; orderid: string | number}>(legacyRequest, '/api/v1/orders/payByAPPStoreOrder', [
    'receiptData',
    'orderid',
  ]),
  verifyInPurchase: postForm<unknown, {receiptData: string}>(legacyRequest, '/new/order/Appstore/callback', ['receiptData']),
};
