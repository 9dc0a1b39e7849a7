import type {GoodsCoupon} from '../../../services/goodsRecords';
import {price} from '../../../utils/money/money';

/** 85 percent to pay read 8.5. */
const tenths = (percent: GoodsCoupon['cheapValue']) => price(Number(price(percent)) / 10);

/** A coupon in a few words, for the course page. */
export function getCheapDesc({cheapType, cheapCondition, cheapValue}: GoodsCoupon): string {
  switch (cheapType) {
    case 1:
      return `满${price(cheapCondition)}减${price(cheapValue)}`;
    case 2:
      return `立减${price(cheapValue)}`;
    case 3:
      return `立享${tenths(cheapValue)}折`;
    default:
      return '';
  }
}

/** The two lines at the left of a coupon. */
export function couponValue({cheapType, cheapCondition, cheapValue}: GoodsCoupon): [value: string, condition: string] {
  const value = cheapType === 3 ? `${tenths(cheapValue)}折` : `¥${price(cheapValue)}`;
  const condition = cheapType === 1 ? `满${price(cheapCondition)}元可用` : cheapType === 2 ? '立减' : '立享';
  return [value, condition];
}
