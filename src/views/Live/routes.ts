/*
 * Ties the name of each live screen to its parameters, its title and the module that draws it. A
 * module is imported inside a function, so its code is loaded only once that function is called.
 * The lesson lists lead to `LiveTransition`, and that leads on to `LiveWelcome`.
 */
import type {Routes} from '../../navigation/routes';
import type {Ids} from '../../utils/request/service';
import type {LiveAndBackListParams, LiveCourseParams, LiveRoomParams, LiveTransitionParams, PdfParams} from './params';

/** What each screen takes when it opens. */
export interface LiveScreens {
  LiveTransition: LiveTransitionParams;
  /**
   * `LiveDoor` fills this when the access it got holds a `ccId`; the live's own id then travels as
   * `MediaId`.
   */
  LiveWelcome: LiveRoomParams;
  Pdf: PdfParams;
  LiveAndBackList: LiveAndBackListParams;
  LiveCourse: LiveCourseParams;
  /** `tabActive`: 0 lives, 1 replays. */
  Live: {tabActive?: number; classId?: number} | undefined;
  LiveTip: {liveID: number};
  /** The live's media id. */
  SubscribeSuccess: Ids<'id'>;
}

export const liveRoutes: Routes<LiveScreens> = {
  LiveTransition: {title: '直播过度', screen: () => import('./LiveTransition'), leadsTo: ['LiveWelcome']},
  LiveWelcome: {title: '直播引导页', screen: () => import('./LiveWelcome')},
  Pdf: {title: '直播pdf', screen: () => import('./Pdf')},
  LiveAndBackList: {title: '', screen: () => import('./LiveAndBackList'), leadsTo: ['LiveTransition']},
  LiveCourse: {title: '直播和回放列表', screen: () => import('./LiveCourse'), leadsTo: ['LiveTransition']},
  Live: {title: '直播和回放列表', screen: () => import('./Live'), leadsTo: ['LiveTransition']},
  LiveTip: {title: '直播提示', screen: () => import('./LiveTip')},
  SubscribeSuccess: {title: '预约成功', screen: () => import('./SubscribeSuccess')},
};
