/*
 * Names the screens that can be reached from Home, with the parameters of each, and ties every
 * name to a title and a loader. `HomeScreens` is the type by which `homeRoutes` is checked, so a
 * new screen needs an entry in both.
 */
import type {ExamCategory} from '../../models/app/types';
import type {Routes} from '../../navigation/routes';

/** What each screen takes when it opens. */
export interface HomeScreens {
  HomeCategory: undefined;
  /**
   * May be opened with an address or with no parameters at all.
   */
  SelectLocation: {address?: {province: string; city: string; district: string}} | undefined;
  /** Home's exam category, and the categories to choose from. */
  OpenClassList: {examID: number | string; list: ExamCategory[]};
  LiveList: {id: number; list: ExamCategory[]};
  MyReserve: undefined;
  SelectCategory: {categoryList: ExamCategory[]};
  VideoClass: {examID: number};
  NewUserGuidance: undefined;
}

/**
 * Each `import()` sits inside a function, so a screen's module is asked for when that function is
 * called and not when this table is read.
 */
export const homeRoutes: Routes<HomeScreens> = {
  HomeCategory: {title: '目录', screen: () => import('./HomeCategory')},
  SelectLocation: {title: '选择地区', screen: () => import('./SelectLocation')},
  OpenClassList: {title: '免费公开课', screen: () => import('./OpenClassList')},
  LiveList: {title: '名师直播课', screen: () => import('./LiveList')},
  MyReserve: {title: '我的预约', needDark: true, screen: () => import('./MyReserve')},
  SelectCategory: {title: '选择品类', needDark: true, screen: () => import('./SelectCategory')},
  VideoClass: {title: '视频课', needDark: true, screen: () => import('./VideoClass')},
  NewUserGuidance: {title: '常见问题', needDark: true, screen: () => import('./NewUserGuidance')},
};
