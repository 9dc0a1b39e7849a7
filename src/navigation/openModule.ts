/*
 * Turns a request from outside into a move to a screen. The request is parsed if it is text,
 * stripped of what only the app may pass on, and then matched against a table of actions. A name
 * that the table lacks is taken as the name of a tab or screen.
 */
import {isIOS} from '../utils/device/deviceUtils';
import {harmless} from '../utils/harmless';
import {Storage} from '../utils/storage/Storage';
import {navigateByName} from './navigationRef';
import {openLogin} from './openLogin';
import {fromOutside} from './outside';
import {enterRecordLesson} from './recordLesson';
import type {OpenModuleRequest} from './requests';
import {DayGrade, LiveTransition, MessageCenter, MyMoney, StudyClassroom, Tiku} from './routeNames';
import {isInTab} from './tabs';
import {openWallet} from './wallet';
import {openWebPage} from './webPage';

type Params = Record<string, unknown>;

/**
 * Not awaited: the screen opens without waiting for the write, and the catch keeps a failed one
 * from becoming an unhandled rejection.
 */
const chooseNewQuestionBank = () => void Storage.setStorageValue('isNewTiku', '1').catch(harmless);

/** What a notice, a link, an advert or a configured menu may open. */
const actions: Record<string, (params: Params) => void> = {
  live: ({resourceValue}) => navigateByName(LiveTransition, {item: {mediaId: resourceValue}}),
  classroom: ({resourceValue}) => navigateByName(StudyClassroom, {classID: resourceValue}),
  // A lessonID that is missing, empty or 0 is left out altogether; '12' is passed on as 12.
  course: ({resourceValue, lessonID}) =>
    void enterRecordLesson({courseID: Number(resourceValue), ...(lessonID ? {lessonID: Number(lessonID)} : undefined)}),
  tiku: ({resourceValue}) => navigateByName(Tiku, {subjectID: resourceValue}),
  webview: ({resourceValue}) => void openWebPage(String(resourceValue ?? '')),
  login: openLogin,
  inPurchase: () => (isIOS() ? openWallet() : navigateByName(MyMoney)),
  commentreply: () => navigateByName(MessageCenter),
  dailyPractice({resourceValue}) {
    const {id, date} = (resourceValue ?? {}) as {id?: number; date?: string};
    navigateByName(DayGrade, {examId: id, day: date});
  },
  newEnterNewQuestion({value}) {
    chooseNewQuestionBank();
    navigateByName(Tiku, {subjectID: Number(value)});
  },
  // The call inside reaches the module's function, not this entry, because a shorthand method
  // doesn't bind its own name.
  openPage({routeName, routeParams}) {
    if (typeof routeName === 'string' && routeName) openPage(routeName, routeParams as object | undefined);
  },
};

/** Selects a tab, or opens any other screen. */
export function openPage(name: string, params?: object) {
  if (!isInTab(name, params)) navigateByName(name, params);
}

/** Opens what the request names; a text is read as JSON. What cannot be read opens nothing. */
export function openModule(asked: OpenModuleRequest | string): void {
  const request = typeof asked === 'string' ? parse(asked) : asked;
  // The text "null" parses to null, hence the optional chaining. Without params only
  // getIntoQuestion has an effect, and it opens no screen.
  if (!request?.params) {
    if (request?.action === 'getIntoQuestion') chooseNewQuestionBank();
    return;
  }
  const params = fromOutside(request.params);
  const action = String(request.action ?? '');
  // Only the table's own keys count, so an action such as 'toString' can't reach an inherited
  // function. 'tiku' runs its entry, while 'DoQuestion' goes on to openPage.
  if (Object.hasOwn(actions, action)) actions[action]?.(params);
  else openPage(action, params);
}

function parse(text: string): OpenModuleRequest | undefined {
  try {
    return JSON.parse(text) as OpenModuleRequest;
  } catch {
    return undefined;
  }
}
