import {hostModule} from './hostModule';

/** A link card, or a picture. */
export type WeChatShareMessage = {title: string; description: string} & (
  | {type: 'news'; thumbImage: string; webpageUrl?: string}
  | {
      type: 'imageFile';
      /** "file://" and the picture's path. */
      imageUrl: string;
      mediaTagName?: string;
      messageAction?: string;
      messageExt?: string;
    }
);

/** The WeChat SDK as the host offers it. */
export const WeChat = hostModule<{
  registerApp(appId: string): Promise<unknown>;
  isWXAppInstalled(): Promise<boolean>;
  shareToSession(message: WeChatShareMessage): Promise<unknown>;
  shareToTimeline(message: WeChatShareMessage): Promise<unknown>;
  sendAuthRequest(scope: string, state?: string): Promise<{code?: string; errCode?: number}>;
  openWXApp(): Promise<unknown>;
}>('WeChat');
