import {InPurchase} from '../../shared/goods/inPurchase';

/** Orders are paid by WeChat on the school's own pages: nothing to call here. */
const WXPay = {};

/** The ways to pay. */
export {InPurchase, WXPay};
