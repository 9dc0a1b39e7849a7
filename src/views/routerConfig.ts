import type {RouteEntry} from '../navigation/routes';
import {goodsRoutes} from './Goods/routes';
import {homeRoutes} from './Home/routes';
import {liveRoutes} from './Live/routes';
import {loginRoutes} from './Login/routes';
import {studyRoutes} from './Study/routes';
import {studyTabRoutes} from './Study/tabRoutes';
import {enrolRoutes} from './StudyPlan/enrolRoutes';
import {studyPlanRoutes} from './StudyPlan/routes';
import {tikuRoutes} from './Tiku/routes';
import {messageRoutes} from './User/messageRoutes';
import {userRoutes} from './User/routes';

/** The tables of all areas. */
export const areas: Record<string, Record<string, RouteEntry>> = {
  goodsRoutes,
  homeRoutes,
  liveRoutes,
  loginRoutes,
  studyRoutes,
  studyTabRoutes,
  enrolRoutes,
  studyPlanRoutes,
  tikuRoutes,
  messageRoutes,
  userRoutes,
};

/** Every screen of the main stack. */
export const routerConfig: Record<string, RouteEntry> = Object.assign({}, ...Object.values(areas));
