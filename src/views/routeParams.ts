import type {GoodsScreens} from './Goods/routes';
import type {HomeScreens} from './Home/routes';
import type {LiveScreens} from './Live/routes';
import type {LoginScreens} from './Login/routes';
import type {SignScreens} from './Sign/routes';
import type {StudyScreens} from './Study/routes';
import type {StudyPlanScreens} from './StudyPlan/routes';
import type {TikuScreens} from './Tiku/routes';
import type {UserScreens} from './User/routes';

/** The tabs; `Study` is a screen of the main stack as well. */
interface TabParams {
  Home: undefined;
  Tim: undefined;
  User: undefined;
  QELTAStudy: undefined;
  QELTAUser: undefined;
}

/** Every screen that can be opened by name, with its params. */
export type RouteParams = TabParams & GoodsScreens & HomeScreens & LiveScreens & LoginScreens & SignScreens & StudyScreens & StudyPlanScreens & TikuScreens & UserScreens;
export type RouteName = keyof RouteParams;
