/*
 * Turns a request that names an action into a navigation, a web page, a login or a host call.
 * openModule reads text as JSON, looks the action up in a table and takes a name it does not find
 * there for a route. Host operations go through openNativeModule, which sends a visitor to the
 * login screen by way of openModule when a sign-in is needed, and otherwise hands the request to
 * callAllowed. Recorded lessons take that road too, so the two functions lead into each other.
 */
import {AppSet} from '../../host/AppSet';
import type {LoginParams} from '../../views/Login/params';
import {isIOS} from '../deviceUtils';
import {emit} from '../events';
import {DayGrade, LiveTransition, Login, MessageCenter, MyMoney, StudyClassroom, Tiku} from '../routeNames';
import {Storage} from '../Storage';
import {loginStore} from '../stores';
import {callAllowed} from './nativeCall';
import {navigateByName} from './navigationRef';
import type {NativeModuleRequest, OpenModuleRequest} from './requests';
import {isInTab} from './tabs';
import {openWebPage} from './webPage';

type Params = Record<string, unknown>;

/**
 * The write is not awaited and its failure is swallowed, so the question bank opens even when the
 * choice cannot be stored.
 */
const chooseNewQuestionBank = () => void Storage.setStorageValue('isNewTiku', '1').catch(() => undefined);

/** What a notice, a link, an advert or a configured menu may open. */
const actions: Record<string, (params: Params) => void> = {
  live: ({resourceValue}) => navigateByName(LiveTransition, {item: {mediaId: resourceValue}}),
  classroom: ({resourceValue}) => navigateByName(StudyClassroom, {classID: resourceValue}),
  // An undefined lessonID is left out, since Number(undefined) would hand on NaN; "12" becomes 12.
  course: ({resourceValue, lessonID}) =>
    void openRecordLesson({courseID: Number(resourceValue), ...(lessonID !== undefined && {lessonID: Number(lessonID)})}),
  tiku: ({resourceValue}) => navigateByName(Tiku, {subjectID: resourceValue}),
  webview: ({resourceValue}) => void openWebPage(String(resourceValue ?? '')),
  login: openLogin,
  inPurchase: () => (isIOS() ? void AppSet.goToPurchaseVC?.('', '') : navigateByName(MyMoney)),
  commentreply: () => navigateByName(MessageCenter),
  dailyPractice({resourceValue}) {
    const {id, date} = (resourceValue ?? {}) as {id?: number; date?: string};
    navigateByName(DayGrade, {examId: id, day: date});
  },
  newEnterNewQuestion({value}) {
    chooseNewQuestionBank();
    navigateByName(Tiku, {subjectID: Number(value)});
  },
  openPage({routeName, routeParams}) {
    if (typeof routeName !== 'string' || !routeName) return;
    // isInTab switches to a tab by itself, so only other routes are navigated to here.
    if (!isInTab(routeName, routeParams as object | undefined)) navigateByName(routeName, routeParams);
  },
};

/** Opens what the request names; a text is read as JSON. What cannot be read opens nothing. */
export function openModule(asked: OpenModuleRequest | string): void {
  const request = typeof asked === 'string' ? parse(asked) : asked;
  if (!request?.params) {
    if (request?.action === 'getIntoQuestion') chooseNewQuestionBank();
    return;
  }
  const {action = '', params} = request;
  // Only the table's own keys count: the action "toString" would otherwise find a function that
  // plain objects inherit.
  if (Object.hasOwn(actions, action)) actions[action]?.(params);
  else navigateByName(action, params);
}

function parse(text: string): OpenModuleRequest | undefined {
  try {
    return JSON.parse(text) as OpenModuleRequest;
  } catch {
    return undefined;
  }
}

function openLogin(params: Params) {
  const {resourceValue, loginType = 2, params: more} = params as {resourceValue?: string; loginType?: number; params?: unknown};
  const own: LoginParams = {...(resourceValue !== 'login' && {url: resourceValue}), loginType};
  let request: LoginParams = own;
  // Nested params win over the url and loginType built above; in the next branch those two win
  // over the outer params.
  if (typeof more === 'object' && more !== null) request = {...own, ...more};
  else if (params.entry === 'downloadCenter' || params.nativeModuleName) request = {...params, ...own};
  emit('refreshLoginType', loginType);
  navigateByName(Login, request);
}

/** Calls the host operation that the request names, after the sign-in when it needs one. */
export async function openNativeModule(request: NativeModuleRequest): Promise<void> {
  // The copied request carries nativeModuleName, by which openLogin keeps the outer fields for the
  // login screen.
  if (request.needLogin && !(await loginStore.get())) openModule({action: 'login', params: {...request}});
  else callAllowed(request);
}

export interface RecordLessonParams {
  courseID?: number;
  lessonID?: number;
  classroomID?: number;
  fromStudyPlan?: boolean;
  fromContinueLearning?: boolean;
}

export const openRecordLesson = (lesson: RecordLessonParams): Promise<void> =>
  openNativeModule({nativeModuleName: 'NativeRecordLesson', moduleFun: 'enterRecordLesson', routeParams: lesson, needLogin: 1});
