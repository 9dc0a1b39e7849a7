import type {GoodsScreens} from './Goods/routes';
import type {HomeScreens} from './Home/routes';
import type {LiveScreens} from './Live/routes';
import type {LoginScreens} from './Login/routes';
import type {StudyScreens} from './Study/routes';
import type {StudyTabParams, StudyTabScreens} from './Study/tabRoutes';
import type {EnrolScreens} from './StudyPlan/enrolRoutes';
import type {StudyPlanScreens} from './StudyPlan/routes';
import type {TikuScreens} from './Tiku/routes';
import type {MessageScreens} from './User/messageRoutes';
import type {UserScreens} from './User/routes';

/** The tabs; `Study` is a screen of the main stack as well. */
interface TabParams {
  Home: undefined;
  Tim: undefined;
  User: undefined;
  QELTAStudy: StudyTabParams | undefined;
  QELTAUser: undefined;
}

/** Every screen that can be opened by name, with its params. */
export type RouteParams = TabParams &
  EnrolScreens &
  GoodsScreens &
  HomeScreens &
  LiveScreens &
  LoginScreens &
  MessageScreens &
  StudyPlanScreens &
  StudyScreens &
  StudyTabScreens &
  TikuScreens &
  UserScreens;
export type RouteName = keyof RouteParams;
