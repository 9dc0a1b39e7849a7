import type {reducers} from './reducers';
import type {AppModelState} from './state';
import type {DialogName, OemInfo, StudyIconPosition, UserInfo} from './types';

/** What a sign-in service answers. */
export interface SignInAnswer {
  token: string;
}

interface Effect<Payload = void, Result = void> {
  payload: Payload;
  result: Result;
}

/** The asynchronous actions, by their name after "app/": what each carries and what its promise resolves with. */
interface AppEffects {
  /** Resolves with whether a student is signed in, as far as the school has said. */
  checkLogin: Effect<void, boolean>;
  accountLogin: Effect<{username: string; password: string}, SignInAnswer>;
  touristLogin: Effect<void, SignInAnswer>;
  mobileLogin: Effect<{mobile: string; code: string}, SignInAnswer>;
  wechatLogin: Effect<{code: string; appid: string}, string>;
  flashLogin: Effect<{token: string}, string>;
  visitorLogin: Effect<{token: string}>;
  codeResetPassword: Effect<{mobile: string; code: string; newPassword: string}, string>;
  bindMobile: Effect<{mobile: string; code: string}, unknown>;
  submitLocationInfo: Effect;
  logout: Effect<void, unknown>;
  getCategory: Effect;
  fetchOemInfo: Effect<void, OemInfo | undefined>;
  saveDeviceInfo: Effect;
  saveUserDevice: Effect;
  /** Resolves with false while contracts wait for a signature. */
  hasStudyPlan: Effect<void, false | void>;
  fetchUserInfo: Effect<void, UserInfo | undefined>;
  /** A screen has read the student's record: it serves when the app's own request got lost. */
  hearUserInfo: Effect<UserInfo>;
  initDark: Effect;
  checkOldStudyStatus: Effect;
  /** `noJudge` is set by the queue's own release only. */
  checkDialog: Effect<{name: DialogName; isShow: boolean; noJudge?: boolean}>;
  retryFunc: Effect<() => unknown>;
  updateExamType: Effect<UserInfo>;
  setNativeUserInfo: Effect;
  setStudyIconPositionInfo: Effect<StudyIconPosition | ''>;
}

type Reducers = typeof reducers;
type Carried<Name extends keyof Reducers> = Parameters<Reducers[Name]> extends [unknown, infer Fields] ? Fields : unknown;

export type AppAction =
  | {[Name in keyof Reducers]: {type: `app/${Name}`} & Carried<Name>}[keyof Reducers]
  | {
      [Name in keyof AppEffects]: {type: `app/${Name}`} & (AppEffects[Name]['payload'] extends void
        ? unknown
        : {payload: AppEffects[Name]['payload']});
    }[keyof AppEffects];

export type AppResult<Action extends AppAction> = Action['type'] extends `app/${infer Name extends keyof AppEffects}`
  ? AppEffects[Name]['result']
  : void;

export type AppDispatch = <Action extends AppAction>(
  action: Action,
) => Action['type'] extends `app/${keyof AppEffects}` ? Promise<AppResult<Action>> : void;

export interface EffectTools {
  /** Dispatches and goes on at once. */
  put: (action: AppAction) => void;
  select: () => AppModelState;
}

/** A part of the model's effects. */
export type EffectsOf<Names extends keyof AppEffects> = {
  [Name in Names]: (payload: AppEffects[Name]['payload'], tools: EffectTools) => Promise<AppEffects[Name]['result']>;
};

