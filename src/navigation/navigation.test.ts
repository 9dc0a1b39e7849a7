/*
 * Runs the navigation code from a link, a tap or a finished sign-in to its outcome, without
 * rendering a screen. Two recordings show that outcome: `opened` fills from a stubbed navigator
 * with what was dispatched, and `phone.calls` holds what the host was asked for. Which tab was
 * chosen shows only in the `goToMainTab` event, which `heard` collects. The stub and the list
 * start afresh before each test, while `appConfig` is one shared record that keeps what a test
 * writes into it until `beforeEach` or the test itself sets it back.
 */
import {LIVE} from '../../school/data/ids';
import {phone} from '../host/phone';
import {defaultUser} from '../models/app/state';
import {signInAs, useSchool} from '../testing/school';
import {listen, type AppEvents} from '../utils/events';
import {appConfig} from '../utils/request/appConfig';
import {resumeAfterSignIn} from './afterSignIn';
import {onSwitchedServer} from './goWebview';
import {askTeacher, checkLogin, goCustomer, goLive, goWebview, gLiveByCourseInfo, isInTab, navigationHelper, openModule, openNativeModule} from './index';
import {isReadyRef, navigationRef} from './navigationRef';
import {requestFromHost} from './signInGate';

const opened: unknown[][] = [];
const signIn = () => localStorage.setItem('X-TOKEN', 'secret');
/**
 * Gives each call as the operation followed by its arguments, so in the checks below index 0 is
 * the operation and index 1 the first argument.
 */
const hostCalls = (module: string) => phone.calls.filter((call) => call.module === module).map(({operation, args}) => [operation, ...args]);
/**
 * For work that the tested function starts but doesn't hand back as a promise, such as a module
 * opened from a link or the record of a live lesson.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 10));

/**
 * Listens from the moment of the call, so it has to stand before the code that emits. The array it
 * returns goes on filling afterwards.
 */
function heard<Name extends keyof AppEvents>(name: Name) {
  const payloads: unknown[] = [];
  listen(name, (...[payload]: unknown[]) => payloads.push(payload));
  return payloads;
}

beforeEach(() => {
  // Emptied in place, because the stub's `dispatch` and the tests share this one array.
  opened.length = 0;
  // Both would stay open until somebody closes them.
  phone.answer('AppSet', 'shanYanLogin', undefined);
  phone.answer('LiveShow', 'LiveShow', undefined);
  isReadyRef.current = true;
  // Without a current route `fromHere` compares undefined with undefined, so the student counts as
  // still being on the screen that asked, until a test puts another route here. Without a root
  // state `closeScreens` finds nothing to close, and `opened` holds only what opens.
  navigationRef.current = {
    dispatch: ({payload: {name, params}}: {payload: {name: string; params?: unknown}}) => opened.push(params ? [name, params] : [name]),
    getCurrentRoute: () => undefined,
    getRootState: () => undefined,
  } as never;
  Object.assign(appConfig, {SITE_DOMAIN: 'pelimor.test', SISTER_SITE_DOMAIN: 'sister.test', SURVEY_FORM_URL: 'https://forms.test/1'});
});

describe('the sign-in gate', () => {
  test('a visitor signs in first, and the page travels along', async () => {
    await checkLogin({routeName: 'Tiku', params: {subjectID: 3}});
    // The params change their name on the way: `checkLogin` takes them as `params`, the sign-in
    // carries them as `pageParams`, where `resumeAfterSignIn` looks first.
    expect(opened).toEqual([['Login', {routeName: 'Tiku', pageParams: {subjectID: 3}}]]);
  });

  test('a student gets the page at once, a web page in the phone\'s web view', async () => {
    signIn();
    await checkLogin({routeName: 'Tiku', params: {subjectID: 3}});
    await goWebview({url: 'https://m.pelimor.test/a', needLogin: true});
    // Tiku stands alone here because the web page went to the host and not to the navigator,
    // although it too passed through `checkLogin`.
    expect(opened).toEqual([['Tiku', {subjectID: 3}]]);
    expect(hostCalls('WebViewAct')).toHaveLength(1);
  });

  test.each([
    ['"1"', '1', 1],
    ['the number 1', 1, 1],
    ['"0"', '0', 0],
  ])('the host answers %s to the one-key question: a double tap opens one page', async (_, answer, oneKeyPages) => {
    phone.answer('AppSet', 'canShanYanLogin', answer);
    // Both calls start before the host has answered the first, as with a quick double tap.
    // Awaiting them in turn would test something else.
    await Promise.all([navigationHelper.goLogin(), navigationHelper.goLogin()]);
    expect(hostCalls('AppSet').filter(([operation]) => operation === 'shanYanLogin')).toEqual(oneKeyPages ? [['shanYanLogin', '']] : []);
    // The two ways exclude each other: with one one-key page no sign-in screen opens, and with
    // none exactly one does, also for two taps.
    expect(opened).toHaveLength(oneKeyPages ? 0 : 1);
  });

  test('when the one-key page fails, the sign-in screen takes the same request', async () => {
    phone.answer('AppSet', 'canShanYanLogin', 1);
    phone.answer('AppSet', 'shanYanLogin', () => Promise.reject(new Error('no SIM')));
    await navigationHelper.goLogin({routeName: 'Study'});
    expect(opened).toEqual([['Login', {routeName: 'Study'}]]);
  });

  test.each(['canShanYanLogin', 'shanYanLogin'])('a host that never answers %s holds nobody up', async (silent) => {
    phone.answer('AppSet', 'canShanYanLogin', 1);
    phone.answer('AppSet', silent, () => new Promise(() => undefined));
    await navigationHelper.goLogin();
    // The two silences end differently. No answer to the question leads to the sign-in screen; a
    // one-key page that stays silent may still be in front of the student, so nothing opens over
    // it.
    expect(opened).toEqual(silent === 'canShanYanLogin' ? [['Login']] : []);
    phone.answer('AppSet', 'canShanYanLogin', 0);
    await navigationHelper.goLogin();
    // In the second row nothing had opened before, so this screen can only come from the second
    // call. It would be missing if the silent page still held the gate shut.
    expect(opened.at(-1)).toEqual(['Login']);
  });

  test('a one-key page that fails late opens nothing over what the student has gone on to', async () => {
    // A placeholder until the host is really asked for the one-key page; then the mock puts the
    // promise's own `reject` here.
    let fail = (_reason: Error) => {};
    phone.answer('AppSet', 'canShanYanLogin', 1);
    phone.answer('AppSet', 'shanYanLogin', () => new Promise((_, reject) => (fail = reject)));
    const isOver = navigationHelper.goLogin();
    // Gives `goLogin` time to get as far as the one-key page. Failing earlier would call the
    // placeholder, and `isOver` would not see the failure.
    await settle();
    // The route's key changes from undefined to `another` while the page is open, which is how the
    // code can tell that the student has gone on.
    Object.assign(navigationRef.current!, {getCurrentRoute: () => ({key: 'another'})});
    fail(new Error('closed'));
    await isOver;
    expect(opened).toEqual([]);
  });

  test('what a link wants to do survives the way through the host', async () => {
    phone.answer('AppSet', 'canShanYanLogin', 1);
    const callBack = jest.fn();
    await navigationHelper.goLogin({callBack});
    const text = hostCalls('AppSet').find(([operation]) => operation === 'shanYanLogin')?.[1] as string;
    // A function can't be written into the text that the host carries, so `requestFromHost` has to
    // find it again. The request names neither an address nor a screen, and `resumeAfterSignIn`
    // therefore ends with the callback.
    await resumeAfterSignIn(requestFromHost(text));
    expect(callBack).toHaveBeenCalledTimes(1);
  });
});

// Requests from outside come as a record or as JSON text, with numbers often written as text. The
// rows fix what becomes of them: `'12'` style values turn into numbers where the screen wants
// numbers, params that a screen doesn't take from outside are left out, and a request that is
// unreadable, incomplete or not open to links opens nothing.
describe('what notices, links and menus open', () => {
  test.each([
    [{action: 'live', params: {resourceValue: 5}}, ['LiveTransition', {item: {mediaId: 5}}]],
    [{action: 'classroom', params: {resourceValue: 5}}, ['StudyClassroom', {classID: 5}]],
    [{action: 'tiku', params: {resourceValue: 12}}, ['Tiku', {subjectID: 12}]],
    [JSON.stringify({action: 'tiku', params: {resourceValue: 12}}), ['Tiku', {subjectID: 12}]],
    [{action: 'commentreply', params: {}}, ['MessageCenter']],
    [{action: 'dailyPractice', params: {resourceValue: {id: 4, date: '2027-01-01'}}}, ['DayGrade', {examId: 4, day: '2027-01-01'}]],
    [{action: 'newEnterNewQuestion', params: {value: '9'}}, ['Tiku', {subjectID: 9}]],
    [{action: 'openPage', params: {routeName: 'Weekly', routeParams: {studyData: true}}}, ['Weekly', {studyData: true}]],
    [{action: 'LiveTip', params: {liveID: 7}}, ['LiveTip', {liveID: 7}]],
    [{action: 'inPurchase', params: {}}, ['MyMoney']],
    [{action: 'login', params: {resourceValue: 'login'}}, ['Login', {loginType: 2}]],
    [
      {action: 'login', params: {resourceValue: 'https://a.test', loginType: 1, params: {loginType: 3}}},
      ['Login', {url: 'https://a.test', loginType: 3}],
    ],
    [
      {action: 'login', params: {entry: 'downloadCenter', id: 8, checkCode: 'x'}},
      ['Login', {entry: 'downloadCenter', id: 8, checkCode: 'x', loginType: 2}],
    ],
    [{action: 'Preview', params: {status: '8', appendStatus: '1'}}, ['Preview', {status: 8, appendStatus: 1}]],
    // The host gets its arguments in the kind that it asks for.
    [
      {action: 'login', params: {entry: 'downloadCenter', id: '8', routeParams: {id: '9'}}},
      ['Login', {entry: 'downloadCenter', id: '8', routeParams: {id: '9'}, loginType: 2}],
    ],
    [{action: 'DoQuestion', params: {knowledgeID: '3', mode: '4', isClear: true}}, ['DoQuestion', {knowledgeID: 3, mode: 4}]],
    [{action: 'CheckContent', params: {headerTitle: '退费说明', content: '<p>请把学费转到…</p>'}}, ['CheckContent', {headerTitle: '退费说明'}]],
    [
      {action: 'login', params: {params: {routeName: 'DoQuestion', pageParams: {knowledgeID: 3, isClear: true}}}},
      ['Login', {loginType: 2, routeName: 'DoQuestion', pageParams: {knowledgeID: 3}}],
    ],
    [{action: 'AssociatedMobile', params: {}}, undefined],
    [{action: 'openPage', params: {routeName: 'ForgetPassword', routeParams: {mobile: '13800000001'}}}, undefined],
    [{action: 'Welcome', params: {}}, undefined],
    [{action: 'getIntoQuestion'}, undefined],
    [{action: 'tiku'}, undefined],
    ['no JSON', undefined],
    ['null', undefined],
  ])('%j', (request, screen) => {
    // Nothing is awaited, so these screens have to open within the call itself. The whole list is
    // compared, and a second screen would fail the row as well.
    openModule(request);
    expect(opened).toEqual(screen ? [screen] : []);
  });

  test('the sign-in screen that is open already hears the asked form, not the merged one', () => {
    const types = heard('refreshLoginType');
    openModule({action: 'login', params: {loginType: '1', params: {loginType: 3}}});
    // The text `'1'` arrives as the number 1. The inner `loginType` of 3 wins only in the params
    // of a newly opened sign-in screen, as the table above shows.
    expect(types).toEqual([1]);
  });

  test('an iPhone tops up in the host\'s wallet', () => {
    phone.reset('ios');
    openModule({action: 'inPurchase', params: {}});
    // The same request opens MyMoney in the table above, where the phone is no iPhone.
    expect(hostCalls('AppSet')).toEqual([['goToPurchaseVC', '', '']]);
  });

  test('a tab is switched to, not opened above the tabs', () => {
    const tabs = heard('goToMainTab');
    openModule({action: 'openPage', params: {routeName: 'Study'}});
    // The navigator is only brought back to `Tab`; the event carries the name of the tab to show.
    expect(opened).toEqual([['Tab']]);
    expect(tabs).toEqual([{name: 'Study', params: {}}]);
    // `resumeAfterSignIn` doesn't ask `isInTab` about the two partner tabs but sends them straight
    // to `goMainTabWithName`.
    expect(isInTab('QELTAStudy')).toBe(false);
  });

  test('a screen opens without the params that are of a wrong kind', () => {
    openModule({action: 'CustomTestPaper', params: {name: {a: 1}, subjectID: null, type: 0, examList: [null, {id: 1}]}});
    openModule({action: 'SelectPassExam', params: {arr: 'abc', passArr: {a: 1}}});
    openModule({action: 'ChooseSubject', params: {subjectObject: [1], examId: 2}});
    // Only the unfit param goes, not the request: the object given as a name, the null and the
    // text given as a list disappear, while a `type` of 0 is a proper value and stays. Within a
    // list the unfit entries go, so `[null, {id: 1}]` becomes `[{id: 1}]`.
    expect(opened).toEqual([['CustomTestPaper', {type: 0, examList: [{id: 1}]}], ['SelectPassExam', {}], ['ChooseSubject', {examId: 2}]]);
  });

  test('only the app itself hands a screen an action', () => {
    const emitData = jest.fn();
    openModule({action: 'SelectMajor', params: {type: 1, emitData: 'alert(1)', majorName: {a: 1}}});
    // The record's `navigate` is the app's own way and keeps the function. The text under the same
    // name, which came through `openModule`, was dropped, and so was the object given as
    // `majorName`.
    navigationHelper.navigate({routeName: 'SelectMajor', params: {emitData}});
    expect(opened).toEqual([['SelectMajor', {type: 1}], ['SelectMajor', {emitData}]]);
  });

  test('a recorded lesson plays for a student, and waits for the sign-in of a visitor', async () => {
    openModule({action: 'course', params: {resourceValue: '3'}});
    await settle();
    // The lesson waits as a host call inside the sign-in's params, with the course id already
    // turned from `'3'` into 3.
    expect(opened).toEqual([['Login', expect.objectContaining({moduleFun: 'enterRecordLesson', routeParams: {courseID: 3}, loginType: 2})]]);
    expect(hostCalls('NativeRecordLesson')).toEqual([]);

    const waiting = opened[0]?.[1] as object;
    signIn();
    // Feeds the sign-in's own params back, as happens after a real sign-in. `isFromNativePage`
    // finds the host operation in them and makes the call that comes first in the list below.
    await resumeAfterSignIn(waiting);
    openModule({action: 'course', params: {resourceValue: 3, lessonID: '4'}});
    await settle();
    expect(hostCalls('NativeRecordLesson')).toEqual([
      ['enterRecordLesson', {courseID: 3}],
      ['enterRecordLesson', {courseID: 3, lessonID: 4}],
    ]);
  });

  test('only the host operations on the list can be called from outside', async () => {
    signIn();
    await openNativeModule({nativeModuleName: 'AppSet', moduleFun: 'removeToken'});
    await resumeAfterSignIn({nativeModuleName: 'AppSet', moduleFun: 'removeToken'});
    // Both ways end at the configured list, which doesn't hold this operation. The one call left
    // is `openNativePage`, which `isFromNativePage` makes after every sign-in.
    expect(hostCalls('AppSet')).toEqual([['openNativePage']]);
  });
});

describe('web pages', () => {
  // Opens one page and reads back the host's first call. The time in the address changes with each
  // run, so its 13 digits become `NOW`; a page that was refused gives an undefined address.
  const shown = async (url: string) => {
    await navigationHelper.startAndroidWebView(url);
    const [, address, , cookies] = hostCalls('WebViewAct')[0] ?? [];
    return {address: (address as string | undefined)?.replace(/\d{13}/, 'NOW'), hasToken: String(cookies).startsWith('token=secret;')};
  };

  test.each([
    [' https://m.pelimor.test/a?b=1 ', 'https://m.pelimor.test/a?b=1&t=NOW'],
    ['https://m.pelimor.test/questionBack', 'https://m.pelimor.test/questionBack?t=NOW&phonebrand=Browser'],
    [' https://forms.test/1 ', 'https://forms.test/1'],
    // A nested address keeps its escapes, and a percent sign stays readable.
    ['https://a.test/?to=%2Fb%3Fc%26d&%E5%90%8D=100%25', 'https://a.test/?to=%2Fb%3Fc%26d&名=100%25&t=NOW'],
    ['javascript:alert(1)', undefined],
    ['%6Aavascript:alert(1)', undefined],
    ['data:text/html,x', undefined],
    ['file:///data/x', undefined],
    // A stray percent sign is the address's own.
    ['https://a.test/?off=20%&%E5%90%8D=1', 'https://a.test/?off=20%&%E5%90%8D=1&t=NOW'],
    ['%6Aavascript:alert(1)//%', undefined],
  ])('%s', async (url, address) => {
    // Readable escapes are resolved, but `%2F` or `%25` stay, since resolving them would change
    // what the address means. One stray percent sign leaves the whole address as it was written,
    // apart from the added `t`. The scheme is judged after the escapes, so an escaped first letter
    // doesn't get `javascript:` through, with or without a stray percent sign. The survey's
    // address gets no `t`.
    expect((await shown(url)).address).toBe(address);
  });

  // What counts is the host that a browser would really go to. Text before an `@` is a user name,
  // a backslash ends the host like a slash, and a tab is dropped, which makes the last row a
  // subdomain of `other.test`. Upper case and a port change nothing about whose host it is.
  test.each([
    ['https://m.pelimor.test/a', true],
    ['https://SISTER.test:8443?x', true],
    ['http://localhost/a', true],
    ['https://other.test/pelimor.test', false],
    ['https://notpelimor.test/', false],
    ['https://pelimor.test.other.test/', false],
    ['https://pelimor.test@other.test/', false],
    ['https://pelimor.test:x@my_other.test/', false],
    ['https://other.test\\@pelimor.test/', false],
    ['https://pelimor.test\t.other.test/', false],
  ])('the sign-in goes to the school alone: %s', async (url, hasToken) => {
    signIn();
    const page = await shown(url);
    // Without this line a page that never opened would pass the rows that expect no token.
    expect(page.address).toBeDefined();
    expect(page.hasToken).toBe(hasToken);
  });

  test('where the school is reached safely, nothing is signed in over a plain line', async () => {
    signIn();
    // `beforeEach` doesn't set this field, so the test keeps the old value and puts it back. That
    // happens before the check, and a failed expectation leaves nothing behind for later tests.
    const {BASE_URL} = appConfig;
    Object.assign(appConfig, {BASE_URL: 'https://www.pelimor.test'});
    await goWebview({url: 'http://www.pelimor.test/a'});
    await goWebview({url: 'https://www.pelimor.test/a'});
    Object.assign(appConfig, {BASE_URL});
    // On Android the token is part of the cookie text, the third argument. The calls are in the
    // order of the two pages: plain http without it, https with it.
    expect(hostCalls('WebViewAct').map(([, , , cookies]) => String(cookies).startsWith('token=secret;'))).toEqual([false, true]);
  });

  test('an iPhone gets the token beside the address', async () => {
    phone.reset('ios');
    signIn();
    await goWebview({url: 'https://www.pelimor.test/'});
    await goWebview({url: 'https://other.test/'});
    // Here the token is an argument of its own, the second, and null for a site that isn't the
    // school's.
    expect(hostCalls('WebServer').map(([, , token]) => token)).toEqual(['secret', null]);
  });

  test.each([
    ['pelimor.com.cn', '.pelimor.com.cn'],
    ['', 'www.pelimor.com.cn'],
  ])('an iPhone keeps the sign-in among the school\'s own sites: %j', async (SITE_DOMAIN, cookieDomain) => {
    phone.reset('ios');
    const {BASE_URL} = appConfig;
    Object.assign(appConfig, {BASE_URL: 'https://www.pelimor.com.cn', SITE_DOMAIN});
    await goWebview({url: 'https://www.pelimor.com.cn/'});
    // Only `BASE_URL` needs this; `SITE_DOMAIN` is set anew before each test.
    Object.assign(appConfig, {BASE_URL});
    // The fourth argument is the domain for the cookie: the site's domain with a leading dot where
    // one is configured, otherwise the full host name.
    expect(hostCalls('WebServer')[0]?.[4]).toBe(cookieDomain);
  });

  test('developer builds take the school\'s pages from the chosen server', () => {
    // The development address has to lie in the sister domain, because `onSwitchedServer` looks
    // for it only in addresses of that domain.
    Object.assign(appConfig, {BASE_URL_Product: 'https://www.pelimor.test', BASE_URL_Dev: 'https://dev.sister.test'});
    const urls = ['https://www.pelimor.test/a', 'https://m.pelimor.test/a', 'https://dev.sister.test/a', 'https://www.pelimor.test/m.html', 'https://a.test/'];
    // The chosen server belongs to the sister site. Addresses without `m.` get the whole server in
    // place of their base, the mobile one at `m.pelimor.test` only changes its brand to `sister`,
    // and the last one is not the school's and stays.
    expect(urls.map((url) => onSwitchedServer(url, 'https://new.sister.test'))).toEqual([
      'https://new.sister.test/a',
      'https://m.sister.test/a',
      'https://new.sister.test/a',
      'https://www.pelimor.test/m.html',
      'https://a.test/',
    ]);
  });
});

test.each([
  ['the conversations', true, ['Tim'], 0],
  ['customer service where there are none', false, [], 1],
])('a word for the teacher leads to %s', async (_, hasMessages, tabs, serviceCalls) => {
  // Without a token the second row would end at the sign-in, since `goCustomer` asks for one
  // before it calls the host.
  signIn();
  // Plays the part of the app that knows about conversations: the event carries a function, and
  // the listener answers through it.
  const stop = listen('isShowImIcon', (tell) => tell(hasMessages));
  const asked = heard('goToMainTab');
  askTeacher({pageUrl: '/page/study', pageTitle: '学习'});
  await settle();
  // Otherwise the first row's listener would still answer true in the second row.
  stop.remove();
  expect(asked.map((payload) => (payload as {name: string}).name)).toEqual(tabs);
  expect(hostCalls('AppSet').filter(([operation]) => operation === 'CustomerServerJump')).toHaveLength(serviceCalls);
});

// Each row gives the request, whether the student is a partner's, the screens that open and the
// tab that is chosen. Study for a partner's student becomes QELTAStudy by `partnerTabs`, and
// QELTAUser for anybody else becomes User by `ordinaryTabs`. A callback that is text and not a
// function is passed over.
describe('after the sign-in', () => {
  test.each([
    ['a screen', {routeName: 'Tiku', pageParams: {subjectID: 1}}, false, [['Tiku', {subjectID: 1}]], undefined],
    ['a tab', {routeName: 'User'}, false, [['Tab']], 'User'],
    ['the study tab of a visitor who is a partner\'s student', {routeName: 'Study'}, true, [['Tab']], 'QELTAStudy'],
    ['the partner\'s tab for somebody else', {routeName: 'QELTAUser'}, false, [['Tab']], 'User'],
    ['nothing more', undefined, false, [], undefined],
    ['a room that only the app enters', {routeName: 'LiveWelcome', pageParams: {RoomID: '1'}}, false, [], undefined],
    ['a function that a stranger\'s link made up', {callBack: 'alert(1)' as never}, false, [], undefined],
  ])('%s', async (_, request, isPartner, screens, tab) => {
    const tabs = heard('goToMainTab');
    // `lacksNumber` has to be false for this user, or each row would end at AssociatedMobile.
    await resumeAfterSignIn(request, {...defaultUser(), isQELTA: isPartner});
    expect(opened).toEqual(screens);
    expect(tabs.map((payload) => (payload as {name: string}).name)).toEqual(tab ? [tab] : []);
  });

  test('the web page, customer service or file that was asked for opens', async () => {
    const request = {pageTitle: '首页', pageUrl: '/page/home'};
    // Nobody has signed in yet, so this opens the sign-in, whose params carry the customer service
    // address and the request as `fromPage`. They are fed back below.
    await goCustomer(request);
    signIn();
    await resumeAfterSignIn(opened[0]?.[1] as object);
    await resumeAfterSignIn({routeName: 'Webview', pageParams: {url: 'https://m.pelimor.test/a'}});
    await resumeAfterSignIn({entry: 'downloadCenter'});
    expect(hostCalls('AppSet')).toContainEqual(['CustomerServerJump', {urlTitle: '首页', fromUrl: '/page/home', id: ''}]);
    // Only the page from `pageParams` gets here. The customer service address went to `goCustomer`
    // and was not opened as a web page.
    expect(hostCalls('WebViewAct')).toHaveLength(1);
    // A request without an id and a check code still reaches the host, with 0 and an empty text in
    // their place.
    expect(hostCalls('SourcesDownloadModule')).toEqual([['openSourceFileDownload', {id: 0, checkCode: ''}]]);
  });

  test('the study tab reloads when it asked for that', async () => {
    const reloads = heard('studyRefresh');
    // `refresh` is read from `routeParams` alone; under `pageParams` it would not reload the tab.
    await resumeAfterSignIn({routeName: 'Study', routeParams: {refresh: true}});
    expect(reloads).toHaveLength(1);
  });
});

describe('live lessons', () => {
  const MEDIA = String(LIVE.running);
  // The title is left undefined, so the room takes the one from the school's reply. The student is
  // given, and nobody has to look him up.
  const enter = (platform?: number | string, course?: object) => gLiveByCourseInfo(1, MEDIA, '1001', platform, undefined, 'live', course);

  test('an access token leads to the host\'s player and leaves no record', async () => {
    const school = useSchool();
    school.reply('/appEnterLiveRoom', {accessToken: 'a', title: 'T', liveName: 'L'});
    await enter('2');
    expect(hostCalls('LiveShow')).toEqual([['LiveShow', {accessToken: 'a', title: 'T', type: 'live', liveName: 'L', playbackId: MEDIA}]]);
    // The single request is the one for access: on this road no study record is sent.
    expect(school.sent('')).toHaveLength(1);
  });

  test('the way into a room stays open where the host never tells that the student has left it; a failure is told', async () => {
    useSchool().reply('/appEnterLiveRoom', {accessToken: 'a', title: 'T'});
    // This promise stays open for good. `enter` can only return because the wait for the room is
    // limited by `inTime`.
    phone.answer('LiveShow', 'LiveShow', () => new Promise(() => undefined));
    await enter('2');
    phone.answer('LiveShow', 'LiveShow', () => Promise.reject(new Error('直播间已满')));
    await enter('2');
    expect(hostCalls('AppSet')).toContainEqual(['showToast', '直播间已满', 'top']);
  });

  test('without one the welcome screen opens the room, and the lesson can be continued', async () => {
    const school = useSchool();
    signInAs(school, '1001');
    await enter(0, {courseID: 8, title: '总论', seq: 3});
    // The course has neither `id` nor `number`, so `courseID` 8 serves as both `courseId` and
    // `cacheID`, and `seq` 3 as the lesson's index.
    const course = {courseId: 8, cacheID: 8, courseName: '总论', lessonIndex: 3, mediaId: MEDIA, uid: '1001', fromContinueLearning: false};
    // The platform of 2 comes from the reply. The 0 that was passed in only chose the older
    // service for the access.
    const room = {lessonId: 1, MediaId: MEDIA, RoomID: `room-${MEDIA}`, Title: '交易性金融资产', livePlatform: 2};
    expect(opened).toEqual([['LiveWelcome', expect.objectContaining({...course, ...room})]]);
    // The record is sent without being awaited, so that a failure there can't keep the student out
    // of the room.
    await settle();
    expect(school.asked).toEqual(['GET /new/api/live/getAccessToken', 'POST /api/v1/users/studyCenter/studyRecord/addRecord']);
    const record = school.sent('/addRecord')[0]?.body;
    // The media id went in as text and comes out as a number here and in the jump parameters,
    // while the course information inside them keeps the text.
    expect(record).toMatchObject({resourceID: LIVE.running, studyType: 1});
    expect(JSON.parse(String(record?.jumpParameters))).toEqual({id: LIVE.running, courseInfo: course});
  });

  test('the lesson keeps its media id, also when nobody may write into it', async () => {
    const lesson = {mediaID: 77};
    await goLive(lesson);
    // Writing to a frozen object throws in a module, so `goLive` puts the `mediaId` into a copy.
    // The unfrozen lesson above is changed itself, which the next line relies on.
    await goLive(Object.freeze({mediaID: 78}));
    expect(lesson).toHaveProperty('mediaId', 77);
    expect(opened).toEqual([77, 78].map((id) => ['LiveTransition', {item: {mediaID: id, mediaId: id}}]));
  });
});
