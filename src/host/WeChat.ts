import {hostModule} from './hostModule';

/** A link card. */
export interface WeChatShareMessage {
  type: 'news';
  title: string;
  description: string;
  thumbImage: string;
  webpageUrl?: string;
}

/** The WeChat SDK as the host offers it. */
export const WeChat = hostModule<{
  registerApp(appId: string): Promise<unknown>;
  isWXAppInstalled(): Promise<boolean>;
  shareToSession(message: WeChatShareMessage): Promise<unknown>;
  shareToTimeline(message: WeChatShareMessage): Promise<unknown>;
  sendAuthRequest(scope: string, state?: string): Promise<{code?: string; errCode?: number}>;
  openWXApp(): Promise<unknown>;
}>('WeChat');
