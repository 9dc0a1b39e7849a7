import {goWebview} from '../../navigation';
import {appConfig} from '../../utils/request/appConfig';

const root = `${appConfig.BASE_URL}/i/order/confirm`;

/** The school's pages on which orders are confirmed and paid. */
export const OrderConfirmPath = {
  goods: (id: number) => `${root}/goods/id/${id}`,
  /** Several goods in one order. */
  group: (ids: number[]) => `${root}/group/id/${ids[0]}?idList=${encodeURI(JSON.stringify(ids))}`,
  package: (id: number) => `${root}/package/id/${id}`,
};

export const orderGoods = (ids: number[]): Promise<void> =>
  goWebview({url: ids.length > 1 ? OrderConfirmPath.group(ids) : OrderConfirmPath.goods(ids[0] ?? 0)});
export const orderPackage = (id: number): Promise<void> => goWebview({url: OrderConfirmPath.package(id)});
