import {hostModule} from './hostModule';

/** What the host answers for the notice that started the app, and sends with its push events. */
export interface PushNotificationPayload {
  /** What the school has written into the notice, as JSON text. */
  body?: {custom?: string};
}

/**
 * The messaging client; it also sends the events of conversations.
 * Without it there is no tab for messages.
 */
export const ImShow = hostModule<{
  login(): Promise<unknown>;
  logout(): Promise<unknown>;
  /** "1" while the messaging account is signed in. */
  checkImLoginStatus(): Promise<string>;
  setAppBadge(count: number): void;
  /** "0" turns the app to full-screen landscape, "1" back to portrait (iOS). */
  switchLandscapeAndPortrait(flag: '0' | '1'): void;
  /** iOS: the notice that started the app. */
  notifyColdStartJump(): Promise<PushNotificationPayload | undefined>;
  /** One of the two ids is "". */
  openConversation(userId: string, groupId: string, name: string, isShow: number, classType?: number | string): void;
  /** The messages of a system account. */
  openAssistantList(userId: string, isBlockMessage: unknown): void;
  markC2CMessageAsRead(userId: string): Promise<unknown>;
  markGroupMessageAsRead(groupId: string): Promise<unknown>;
  /** Whether the system lets the app notify. */
  isEnableNotify(): Promise<boolean>;
  openNotifySetting(): void;
  openContact(): void;
  jumpNativeSearch(): void;
  /** A teacher picks a work status; the host saves it. */
  settingWorkState(): void;
  openWebView(url: string): void;
  /** The student has accepted the plan's agreements and has a messaging account now. */
  agreeAgreementGetConversationList(): void;
}>('ImShow');
