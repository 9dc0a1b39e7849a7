import type {Routes} from '../../navigation/routes';
import type {Ids} from '../../utils/request/service';

/** The school's inbox: what each screen takes when it opens. */
export interface MessageScreens {
  /** `backAction` runs when the page closes. */
  RNSimpleWebView: {url: string; title?: string; backAction?: () => void};
  MessageCenter: undefined;
  Notice: undefined;
  Reply: undefined;
  /** The error report. */
  SystemDetails: Ids<'id'>;
}

export const messageRoutes: Routes<MessageScreens> = {
  RNSimpleWebView: {title: '', screen: () => import('./RNSimpleWebView')},
  MessageCenter: {title: '消息', screen: () => import('./MessageCenter')},
  Notice: {title: '消息', screen: () => import('./Notice')},
  Reply: {title: '消息', screen: () => import('./Reply')},
  SystemDetails: {title: '消息详情', screen: () => import('./SystemDetails')},
};
