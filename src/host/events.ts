/** What the host tells the app. It sends an event by the module that is named, else to the whole app. */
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
  /** The student has closed a web page. iOS: by the module `WebViewGoBackEvent`. */
  webViewGoBackEvent: void;
  /** iOS, by the module `OpenRNPage`: a web page asks for a screen, with a record of `path` and `param`. */
  OpenRNPage: unknown;
  /** A page of the host needs a sign-in. */
  toLogin: void;
  /** The host's scanner has read this text. */
  onCameraAnalyzeSuccess: string | undefined;
  /** By `AppSet`: the number of finished downloads has changed. */
  downLoadBack: void;
  /** By `PLMBonusPointMall`: the student has left the mall. */
  bonusPointMallBack: void;
  /** By `ImShow`: the teacher has left the page of `settingWorkState`. */
  returnFromWorkState: void;
  /** By `ImShow`: there is a new conversation. */
  onNewConversation: void;
  /** By `ImShow`: JSON text with the changed entries as `conversationList`. */
  onConversationChanged: string;
  /** By `ImShow`: the messages of a system account have changed. */
  onSysMagStateChanged: string;
  /** By `ImShow`: a group was deleted. */
  onGroupConversationDelete: string;
}
