import type {RouteEntry} from '../utils/navigation/routes';
import {goodsRoutes} from './Goods/routes';
import {homeRoutes} from './Home/routes';
import {liveRoutes} from './Live/routes';
import {loginRoutes} from './Login/routes';
import {signRoutes} from './Sign/routes';
import {studyRoutes} from './Study/routes';
import {studyPlanRoutes} from './StudyPlan/routes';
import {tikuRoutes} from './Tiku/routes';
import {userRoutes} from './User/routes';

/** Every screen of the main stack. */
export const routerConfig: Record<string, RouteEntry> = {
  ...goodsRoutes,
  ...homeRoutes,
  ...liveRoutes,
  ...loginRoutes,
  ...signRoutes,
  ...studyRoutes,
  ...studyPlanRoutes,
  ...tikuRoutes,
  ...userRoutes,
};
