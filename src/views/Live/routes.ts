import type {Routes} from '../../utils/navigation/routes';
import type {LiveRoomParams, LiveTransitionParams} from './params';

/** What each screen takes when it opens. */
export interface LiveScreens {
  LiveTransition: LiveTransitionParams;
  LiveWelcome: LiveRoomParams;
  Pdf: undefined;
  LiveAndBackList: undefined;
  LiveCourse: undefined;
  Live: undefined;
  LiveTip: {liveID: number};
  SubscribeSuccess: {id: number | string};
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
