import {hostModule} from './hostModule';

/** What the host answers for the notice that started the app, and sends with its push events. */
export interface PushNotificationPayload {
  body?: {custom?: string};
}

/** The host's messaging client; it also emits the conversation events. */
export const ImShow = hostModule<{
  login(): Promise<unknown>;
  logout(): Promise<unknown>;
  /** "1" while the messaging account is signed in. */
  checkImLoginStatus(): Promise<string>;
  setAppBadge(count: number): void;
  /** "0" turns the app to full-screen landscape, "1" back to portrait (iOS). */
  switchLandscapeAndPortrait(flag: '0' | '1'): void;
  notifyColdStartJump(): Promise<PushNotificationPayload | undefined>;
}>('ImShow');
