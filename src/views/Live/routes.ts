import type {Routes} from '../../utils/navigation/routes';
import type {Ids} from '../../utils/request/service';
import type {LiveAndBackListParams, LiveCourseParams, LiveRoomParams, LiveTransitionParams, PdfParams} from './params';

/** What each screen takes when it opens. */
export interface LiveScreens {
  LiveTransition: LiveTransitionParams;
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
  LiveTransition: {title: '直播过度'},
  LiveWelcome: {title: '直播引导页'},
  Pdf: {title: '直播pdf'},
  LiveAndBackList: {title: ''},
  LiveCourse: {title: '直播和回放列表'},
  Live: {title: '直播和回放列表'},
  LiveTip: {title: '直播提示'},
  SubscribeSuccess: {title: '预约成功'},
};
