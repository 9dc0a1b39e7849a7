import type {Routes} from '../../utils/navigation/routes';

/** What each screen takes when it opens. */
export interface GoodsScreens {
  GoodList: {examId?: number; type?: number} | undefined;
  GoodsDetail: {goodId: number};
  PackageDetail: undefined;
  GoodsImageAndVideo: undefined;
  GoodVideoLandscape: undefined;
  ChatOnline: undefined;
}

export const goodsRoutes: Routes<GoodsScreens> = {
  GoodList: {title: '选课中心', needDark: true},
  GoodsDetail: {title: '商品详情'},
  PackageDetail: {title: '商品套餐'},
  GoodsImageAndVideo: {title: '图片'},
  GoodVideoLandscape: {title: '试听课程'},
  ChatOnline: {title: '咨询'},
};
