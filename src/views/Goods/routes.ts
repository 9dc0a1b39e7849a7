import type {Routes} from '../../navigation/routes';
import type {Ids} from '../../utils/request/service';

/** What each screen takes when it opens. */
export interface GoodsScreens {
  /** `type`: the filter that it opens with. */
  GoodList: {examId?: number; type?: number} | undefined;
  /** `productId` brings its coupons and comments. */
  GoodsDetail: {goodId: number; productId?: number};
  PackageDetail: {goodId?: number; productId: number};
  /** `imageIndex` -1: the film. */
  GoodsImageAndVideo: {videoUrl?: string; imageArr: string[]; imageIndex: number};
  /** A film, or the lesson that has one. */
  GoodVideoLandscape: Partial<{url: string} & Ids<'courseId' | 'lessonId'>>;
  ChatOnline: undefined;
}

export const goodsRoutes: Routes<GoodsScreens> = {
  GoodList: {title: '选课中心', needDark: true, screen: () => import('./GoodList')},
  GoodsDetail: {title: '商品详情', screen: () => import('./GoodsDetail')},
  PackageDetail: {title: '商品套餐', screen: () => import('./PackageDetail')},
  GoodsImageAndVideo: {title: '图片', screen: () => import('./GoodsImageAndVideo')},
  GoodVideoLandscape: {title: '试听课程', screen: () => import('./GoodVideoLandscape')},
  ChatOnline: {title: '咨询', screen: () => import('./ChatOnline')},
};
