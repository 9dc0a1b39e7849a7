import type {EventSubscription} from 'react-native';

/** What the host tells the whole app. */
export interface HostEvents {
  /** After `AppSet.shanYanLogin`, as JSON text: `status` holds the token (Android: JSON text with `token`), `params` what the call was given. */
  GetOneKeyLoginToken: string;
  /** The host's own page has signed a visitor in; `status` of this JSON text holds his token. */
  TouristLoginToken: string;
  /** The messaging client has signed in or out: JSON text with `isLogin`, 1 or 0. */
  ImLoginStateEvent: string;
  /** The host has a new `PushDeviceInfo`: the app sends it to the school. */
  saveDeviceInfo: void;
  /** A push notice has arrived: JSON text with its `pushId`. */
  receiveMsg: string;
  /** iOS: a notice arrived while the app was open; a `PushNotificationPayload`. */
  pelimorReceiveNotification: unknown;
  /** The student has pressed a notice; a `PushNotificationPayload`. */
  pelimorOpenNotification: unknown;
  /** Android: the student has closed a web page. */
  webViewGoBackEvent: void;
  /** A page of the host needs a sign-in. */
  toLogin: void;
  /** The host's scanner has read this text. */
  onCameraAnalyzeSuccess: string | undefined;
}

/** What single modules of the host tell. An iPhone sends it only to who listens to that module: `useHostEvent`. */
export interface ModuleEvents {
  AppSet: {
    /** The number of finished downloads has changed. */
    downLoadBack: void;
  };
  ImShow: {
    /** The teacher has left the page of `settingWorkState`. */
    returnFromWorkState: void;
    /** There is a new conversation. */
    onNewConversation: void;
    /** JSON text with the changed entries as `conversationList`. */
    onConversationChanged: string;
    /** The messages of a system account have changed. */
    onSysMagStateChanged: string | undefined;
    /** A group was deleted. */
    onGroupConversationDelete: string;
  };
  OpenRNPage: {
    /** iOS: a web page asks for a screen, with a record of `path` and `param`. */
    OpenRNPage: unknown;
  };
  PLMBonusPointMall: {
    /** The student has left the mall. */
    bonusPointMallBack: void;
  };
  WebViewGoBackEvent: {
    /** iOS: the student has closed a web page. */
    webViewGoBackEvent: void;
  };
}

/** Listens to an event of a module; nothing where the phone has no such module. */
export type ListenToHost = <Module extends keyof ModuleEvents, Event extends keyof ModuleEvents[Module]>(
  module: Module,
  event: Event,
  handler: (payload: ModuleEvents[Module][Event]) => unknown,
) => EventSubscription | undefined;
