import {xhr} from '../utils/request/clients';
import {get, getList, post, postList, type Ids} from '../utils/request/service';
import type {
  DiscountActivity,
  GoodsCoupon,
  PackageInfo,
  ProductComment,
  ProductDetail,
  ProductListItem,
  TimetableCourse,
} from './goodsRecords';

type ByID = Ids<'id'>;
interface Page {
  page: number;
  pageSize: number;
}

/** The shop. The `id` of most paths is a goods, of coupons and comments a product. */
export const goodsApi = {
  getPackagesByID: get<PackageInfo, ByID>(xhr, '/orders/packages/:id/info'),
  getProductInfoById: get<ProductDetail, ByID>(xhr, '/orders/product/:id/info'),
  discountActivity: post<DiscountActivity | undefined, {goodsIDList: number[]}>(xhr, '/orders/goods/discountActivity', ['goodsIDList']),
  coupon: getList<GoodsCoupon, ByID>(xhr, '/orders/product/:id/coupon'),
  receiveGoodsCouponActivity: post<unknown, ByID>(xhr, '/orders/goods/couponReceive', ['id']),
  productLlist: post<{list: ProductListItem[]}, {examId: number; productType: number} & Page>(xhr, '/orders/product/list', [
    'examId',
    'productType',
    'page',
    'pageSize',
  ]),
  /** Recommended products of an exam category; 0: of all. */
  goodLesson: postList<ProductListItem, {id: number; pageSize: number}>(xhr, '/orders/product/goodLesson', ['id', 'pageSize']),
  /** The same below a daily practice. */
  goodDayLesson: postList<ProductListItem, {id: number; pageSize: number}>(xhr, '/orders/product/goodLessons', ['id', 'pageSize']),
  /** Study packages. */
  list: post<{list: ProductListItem[]}, {categoryID: number} & Page>(xhr, '/orders/packages/list', ['categoryID', 'page', 'pageSize']),
  courseList: postList<TimetableCourse, {goodsIDList: number[]; productID?: number}>(xhr, '/orders/goods/courseList', [
    'goodsIDList',
    'productID',
  ]),
  courseCommentList: post<{list: ProductComment[]}, {courseId: number}>(xhr, '/edu/course/comment', ['courseId']),

  getProductInfoByGoodsID: get<unknown, ByID>(xhr, '/orders/goods/:id/productInfo'),
  getPackagesByGoodsID: get<unknown, ByID>(xhr, '/orders/goods/:id/packages'),
  getGoodsList: get<unknown, Ids<'categoryID' | 'sort' | 'page' | 'isAll'>>(xhr, '/orders/goodsList', ['categoryID', 'sort', 'page', 'isAll']),
  goodsServices: get<unknown, ByID>(xhr, '/orders/goods/:id/services'),
  getGoodsInfo: get<unknown, ByID>(xhr, '/orders/goods/:id/info'),
  goodsIsPay: post<unknown, {IDs: number[]}>(xhr, '/orders/goods/goodsIsPay', ['IDs']),
  goodsCouponActivity: get<unknown, ByID>(xhr, '/orders/goods/:id/couponActivity'),
  getPackageList: post<unknown, ByID & Page>(xhr, '/orders/packages/packageList', ['id', 'page', 'pageSize']),
  packageCoupon: get<unknown, ByID>(xhr, '/orders/goods/:id/couponPackage'),
  packageList: get<unknown, ByID>(xhr, '/orders/goods/:id/packageList'),
  getPackageByGoodList: post<unknown, {idArr: number[]}>(xhr, '/orders/goods/getPackageByGoodList', ['idArr']),
  goodListInfo: post<unknown, {idList: number[]}>(xhr, '/orders/goods/goodListInfo', ['idList']),
};
