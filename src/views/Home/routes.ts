import type {ExamCategory} from '../../models/app/types';
import type {Routes} from '../../utils/navigation/routes';

/** What each screen takes when it opens. */
export interface HomeScreens {
  HomeCategory: undefined;
  SelectLocation: {address?: {province: string; city: string; district: string}} | undefined;
  /** Home's exam category, and the categories to choose from. */
  OpenClassList: {examID: number | string; list: ExamCategory[]};
  LiveList: {id: number; list: ExamCategory[]};
  MyReserve: undefined;
  SelectCategory: {categoryList: ExamCategory[]};
  VideoClass: {examID: number};
  NewUserGuidance: undefined;
}

export const homeRoutes: Routes<HomeScreens> = {
  HomeCategory: {title: '目录'},
  SelectLocation: {title: '选择地区'},
  OpenClassList: {},
  LiveList: {},
  MyReserve: {title: '我的预约', needDark: true},
  SelectCategory: {title: '选择品类', needDark: true},
  VideoClass: {title: '视频课', needDark: true},
  NewUserGuidance: {title: '常见问题', needDark: true},
};
