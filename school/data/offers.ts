/*
 * Supplies sample prices, coupons and customer comments, tied to goods and products by the shared
 * ids. Discounts come from a function and are timed from the moment of the call, while coupons and
 * comments are built once, when the module loads.
 */
import type {GoodsCoupon, ProductComment} from '../../src/services/goodsRecords.ts';
import {HOUR, textOf, timeText} from '../clock.ts';
import {GOODS, PRODUCT} from './ids.ts';

/** A price for a limited time, seen from the hour at which the school opens. */
export interface Discount {
  goodsID: number;
  price: string;
  start: string;
  end: string;
}
/**
 * `startsIn` counts hours from now and is negative for a sale that has begun; `hours` is its
 * length, not its end.
 */
const discount = (goodsID: number, price: string, startsIn: number, hours: number): Discount => ({
  goodsID,
  price,
  start: textOf(Date.now() + startsIn * HOUR),
  end: textOf(Date.now() + (startsIn + hours) * HOUR),
});
/**
 * Covers a running, a coming and a finished sale: the first ends in -20 + 52 = 32 hours, the
 * second starts in 6, the third ended 48 hours ago.
 */
export const sampleDiscounts = (): Discount[] => [
  discount(GOODS.juniorClass, '1080', -20, 52),
  discount(GOODS.intermediateClass, '1999', 6, 72),
  discount(GOODS.economicLawClass, '780', -96, 48),
];

/**
 * The omitted status and times must be added before this is a full `GoodsCoupon`.
 */
type Coupon = Omit<GoodsCoupon, 'receiverStatus' | 'availableStartTime' | 'availableEndTime'> & {products: number[]; isGone?: boolean};
export const coupons: Coupon[] = [
  {id: 801, name: '新学员立减券', description: '全部班级和题库可用，可与套餐优惠同享', cheapType: 2, cheapCondition: 0, cheapValue: 20, products: [PRODUCT.juniorBank, PRODUCT.intermediateBank, PRODUCT.juniorClass, PRODUCT.economicLawClass]},
  {id: 802, name: '备考满减券', description: '两科同报更划算，满额自动抵扣', cheapType: 1, cheapCondition: '150.00', cheapValue: '30.00', products: [PRODUCT.juniorBank, PRODUCT.intermediateBank]},
  {id: 803, name: '老学员专享折扣', description: '续报任意班级可用，一个账号限用一次', cheapType: 3, cheapCondition: 0, cheapValue: 85, products: [PRODUCT.juniorClass, PRODUCT.economicLawClass, PRODUCT.juniorBank]},
  {id: 804, name: '限量抢先券', description: '前一百名可用', cheapType: 2, cheapCondition: 0, cheapValue: 50, products: [PRODUCT.intermediateBank], isGone: true},
];

const said = (nickname: string, daysAgo: number, content: string): ProductComment => ({headImg: '', nickname, createdAt: timeText(daysAgo), content});
/**
 * Keyed by product id. A product without comments has no entry, so looking it up gives undefined,
 * not an empty list.
 */
export const productComments: Record<number, ProductComment[]> = {
  [PRODUCT.juniorClass]: [
    said('小麦同学', 3, '林老师讲分录真的不用背，跟着画一遍图就记住了。上班族每天晚上一小时，已经学到第四章。'),
    said('阿哲在努力', 9, '班主任每周都会问进度，想偷懒都不好意思。作业有批改，错在哪一步写得很清楚。'),
    said('考证的番茄', 21, '直播错过了也能看回放，讲义可以直接打印，性价比很高。'),
  ],
  [PRODUCT.juniorBank]: [
    said('通勤刷题人', 2, '地铁上断网也能继续答，答案一个没丢。错题本每周清一遍，正确率从六成到了八成五。'),
    said('会计小白', 15, '解析写到每一笔分录，比翻书快多了。'),
  ],
  [PRODUCT.intermediateClass]: [said('二战中级', 6, '主观题逐题批改这一点值回票价，老师会指出公式哪一步代错了。')],
};
