import {hostModule} from './hostModule';

/** A link card, or a picture. */
export type WeChatShareMessage = {title: string; description: string} & (
  | {type: 'news'; thumbImage: string; webpageUrl?: string}
  | {
      type: 'imageFile' | 'imageResource';
      /** "file://" and the picture's path, or where one of the app's own pictures lies. */
      imageUrl: string;
      mediaTagName?: string;
      messageAction?: string;
      messageExt?: string;
    }
);

/** The WeChat SDK. Without it the app behaves as on a phone without WeChat: no sign-in by it, and nothing is shared. */
export const WeChat = hostModule<{
  registerApp(appId: string): Promise<unknown>;
  isWXAppInstalled(): Promise<boolean>;
  shareToSession(message: WeChatShareMessage): Promise<unknown>;
  shareToTimeline(message: WeChatShareMessage): Promise<unknown>;
  sendAuthRequest(scope: string, state?: string): Promise<{code?: string; errCode?: number}>;
  openWXApp(): Promise<unknown>;
}>('WeChat');
