/*
 * Plays signing in, signing out and restarting against a simulated school and phone, with the real
 * model in a real store. A case prepares the school's answers, dispatches actions as a screen
 * would, and then compares three places that have to agree: the shared state, the phone's storage
 * and the calls that the host received. Several cases hold back an answer, change the student and
 * then let the answer go, so the order of their lines is the very thing they test. `settle` gives
 * requests that nobody awaits the time to finish.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import {phone} from '../../host/phone';
import {presentStudent} from '../../services/presentStudent';
import {userApi} from '../../services/userApi';
import {busy, offline, signInAs, useSchool} from '../../testing/school';
import {listen} from '../../utils/events';
import {NETWORK_FAILURE} from '../../utils/request/fetchRequest';
import {storeDispatcher} from '../../utils/storeDispatcher';
import {buildStore} from '../storeBuilder';
import type {AppAction, AppDispatch} from './actions';
import {appModel} from './index';
import type {AppModelState} from './state';

/**
 * By default nothing runs when the store opens, and a case sees only its own requests. With the
 * model's own subscriptions the store starts as the app does: it recalls the stored student and
 * asks the school.
 */
function openStore(subscriptions: object = {}) {
  const store = buildStore({models: [{...appModel, subscriptions: {...subscriptions}}]}).getStore();
  return {dispatch: store.dispatch as unknown as AppDispatch, app: () => (store.getState() as {app: AppModelState}).app};
}
/**
 * Reads the storage itself, so it also shows when a value is held in memory only.
 */
const stored = (key: string) => localStorage.getItem(key);
/**
 * Long enough for the simulated answers, yet far below the three seconds after which `learn` asks
 * again: what has arrived by then didn't come from a timed repeat.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 50));

describe('signing in', () => {
  const mobile = '13800000001';
  // The last column is the mobile number in the state after the wait. It is empty for the ways
  // whose sender has to fetch the record himself, and filled where the sign-in brings it along.
  test.each<[way: string, AppAction, known: string]>([
    ['a password', {type: 'app/accountLogin', payload: {username: mobile, password: 'pelimor123'}}, ''],
    ['an SMS code', {type: 'app/mobileLogin', payload: {mobile, code: '1234'}}, ''],
    ['WeChat', {type: 'app/wechatLogin', payload: {code: 'c', appid: 'a'}}, ''],
    ['one key', {type: 'app/flashLogin', payload: {token: 'host'}}, mobile],
    ['a new password', {type: 'app/codeResetPassword', payload: {mobile, code: '1234', newPassword: 'new-secret1'}}, mobile],
  ])('%s stores the token for phone and app; the student follows where the sender does not ask for it', async (_, action, known) => {
    useSchool();
    const {dispatch, app} = openStore();
    await dispatch(action);
    expect(app().login).toBe(true);
    expect(stored('X-TOKEN')).toMatch(/^token-1001-/);
    expect(phone.calls).toContainEqual({module: 'AppSet', operation: 'saveToken', args: [stored('X-TOKEN')]});
    // The sign-in's promise resolves before the record has come, so the flag can be checked at
    // once but the student only after a pause.
    await settle();
    expect(app().user.mobile).toBe(known);
  });

  test('a wrong password is told once and changes nothing', async () => {
    useSchool();
    const {dispatch, app} = openStore();
    const signIn = dispatch({type: 'app/accountLogin', payload: {username: mobile, password: 'wrong'}});
    await expect(signIn).rejects.toEqual({code: 400});
    // The expected list has exactly one entry, so a second toast for the same failure would break
    // the test.
    expect(phone.calls.filter(({operation}) => operation === 'showToast')).toMatchObject([{args: ['账号或密码错误', undefined]}]);
    expect(app().login).toBe(false);
    expect(stored('X-TOKEN')).toBeNull();
  });

  test.each([['no token', {}], ['nothing', null]])('an answer with %s signs nobody in, and the student reads of the network', async (_, answer) => {
    // The path is a part that the three addresses share, so one reply serves all the ways below.
    useSchool().reply('/login/', answer);
    const {dispatch, app} = openStore();
    for (const action of [
      {type: 'app/mobileLogin', payload: {mobile, code: '1234'}},
      {type: 'app/codeResetPassword', payload: {mobile, code: '1234', newPassword: 'new-secret1'}},
      {type: 'app/wechatLogin', payload: {code: 'c', appid: 'a'}},
    ] as const) {
      await expect(dispatch(action)).rejects.toEqual(NETWORK_FAILURE);
    }
    expect([app().login, stored('X-TOKEN')]).toEqual([false, null]);
  });

  test('over a partner\'s student nobody is served as one; who changes his own password stays himself', async () => {
    const school = useSchool();
    const {dispatch, app} = openStore();
    signInAs(school, '1003');
    await dispatch({type: 'app/fetchUserInfo'});
    // From here on the record can't be read. What the state shows after each sign-in is therefore
    // what the sign-in itself kept or cleared, not a fresh record that hides it.
    school.reply('/users/info', busy);
    // The number is that of the student who is signed in, so his record and his partner's code
    // have to stay. The next sign-in uses another number, and both have to go.
    await dispatch({type: 'app/codeResetPassword', payload: {mobile: '13800000003', code: '1234', newPassword: 'new-secret1'}});
    expect([stored('QELTAOEM'), app().user]).toMatchObject(['morvi', {uid: '1003', mobile: '13800000003'}]);

    await dispatch({type: 'app/mobileLogin', payload: {mobile, code: '1234'}});
    expect([stored('QELTAOEM'), app().user]).toMatchObject(['', {uid: '', isQELTA: false}]);
  });

  test('over another student leaves neither his conversations with their badge nor the subject that he looked at', async () => {
    const school = useSchool();
    const {dispatch, app} = openStore();
    signInAs(school, '1002');
    await dispatch({type: 'app/fetchUserInfo'});
    // Fills all that belongs to the earlier student by hand, so that the values expected below
    // can't simply be the initial ones.
    dispatch({type: 'app/setImIcon', payload: true});
    dispatch({type: 'app/setConversationList', payload: [{type: 'C2C', userID: 5, timestamp: 1, unreadCount: 3, showName: '', lastMessageStr: ''}]});
    dispatch({type: 'app/setUnreadNum', payload: 3});
    dispatch({type: 'app/MODIFYSUBJECTID', payload: {subjectID: 9}});
    dispatch({type: 'app/MODIFY_ACCESS', payload: {access: 0}});
    const badge = jest.fn();
    // Listens only from here, so that the badge event can come from nothing but the change of
    // student.
    const listener = listen('conversationUnreadNum', badge);
    await dispatch({type: 'app/accountLogin', payload: {username: mobile, password: 'pelimor123'}});
    listener.remove();
    // The tab stays: his own list is on its way there.
    expect(app()).toMatchObject({hasImIcon: true, conversationList: [], unreadNum: 0, subjectID: -1, access: -1});
    expect(badge).toHaveBeenLastCalledWith({num: 0});
  });

  test('a visitor takes the token of the host, and binding a phone keeps the token', async () => {
    const school = useSchool();
    const {dispatch, app} = openStore();
    // Makes the token known to the school as that of student 1002; otherwise the record couldn't
    // be read with it.
    school.state.tokens['from-host'] = '1002';
    await dispatch({type: 'app/visitorLogin', payload: {token: 'from-host'}});
    await dispatch({type: 'app/bindMobile', payload: {mobile: '13900000000', code: '1234'}});
    expect(stored('X-TOKEN')).toBe('from-host');
    // The visitor already brings a token, so the app must not ask the school for a tourist's.
    expect(school.asked).not.toContain('POST /api/v1/login/touristLogin');
    await settle();
    expect(app()).toMatchObject({login: true, user: {uid: '1002', mobile: '13900000000'}});
  });

  test('on a full phone holds until the app closes, and the exam categories come, too', async () => {
    const school = useSchool();
    const {dispatch, app} = openStore();
    // The stand-in phone would write there, too.
    phone.answer('AppSet', 'saveToken', undefined);
    // Every write to the browser's storage fails from here on, as it does when the quota is used
    // up.
    const setItem = jest.spyOn(window.Storage.prototype, 'setItem').mockImplementation(() => {
      throw new DOMException('full', 'QuotaExceededError');
    });
    await dispatch({type: 'app/mobileLogin', payload: {mobile, code: '1234'}});
    await dispatch({type: 'app/fetchUserInfo'});
    await dispatch({type: 'app/getCategory'});
    expect(app()).toMatchObject({login: true, user: {uid: '1001'}, category: school.state.categories});
    // Nothing was stored, and still the student is known: the sign-in is held in memory.
    expect([stored('X-TOKEN'), await presentStudent()]).toEqual([null, '1001']);

    // Signs out while writing still fails, for the copy in memory has to go, too. Storage works
    // again before the check, so an empty answer isn't owed to the failure.
    await dispatch({type: 'app/logout'});
    setItem.mockRestore();
    expect([app().login, await presentStudent()]).toEqual([false, '']);
  });

  test('is the new student\'s own on a phone that is too full even to delete who was there', async () => {
    const school = useSchool();
    signInAs(school, '1002');
    const {dispatch} = openStore();
    phone.answer('AppSet', 'saveToken', undefined);
    const full = () => Promise.reject(new Error('full'));
    // Here deleting fails as well, so the data of student 1002 stay on the phone through the whole
    // case. Nobody may be taken for him after the sign-out, and the next student must win over
    // what is still stored.
    const changes = (['setItem', 'removeItem'] as const).map((name) => jest.spyOn(AsyncStorage, name).mockImplementation(full));
    await dispatch({type: 'app/logout'});
    const between = await presentStudent();
    await dispatch({type: 'app/mobileLogin', payload: {mobile, code: '1234'}});
    expect([between, await presentStudent()]).toEqual(['', '1001']);
    changes.forEach((change) => change.mockRestore());
    // With storage working again this removes the sign-in that was kept in memory, which the next
    // cases would otherwise inherit.
    await dispatch({type: 'app/logout'});
  });

  test('at the start the school decides whether a stored sign-in still holds', async () => {
    const school = useSchool();
    const {dispatch, app} = openStore();
    signInAs(school, '1001');
    await dispatch({type: 'app/checkLogin'});
    expect(app().login).toBe(true);
    // The school forgets all tokens while the phone keeps its own, so the stored token alone must
    // not count as a sign-in.
    school.state.tokens = {};
    await dispatch({type: 'app/checkLogin'});
    expect(app().login).toBe(false);
    localStorage.removeItem('X-TOKEN');
    // An empty answer to somebody without a token must be read as not signed in, and not fail.
    school.reply('/login/isLogin', null);
    await dispatch({type: 'app/checkLogin'});
    expect(app().login).toBe(false);
  });
});

describe('where a student signs in', () => {
  const byHand = '{"locationType":"manual","districtId":7}';
  // The columns are the answer about the permission, the position that the phone finds, the last
  // stored report and the report to expect. A district chosen by hand is used again only without
  // the permission; an earlier position never is, and the report falls back to "ip". In the first
  // row the coordinates arrive as text and leave as numbers.
  test.each([
    ['the position', '0', '{"lng":"121.47","lat":"31.23"}', null, '{"visitType":"login","locationType":"geo","lng":121.47,"lat":31.23}'],
    ['no position', '0', undefined, byHand, '{"visitType":"login","locationType":"ip"}'],
    ['no permission, a district chosen by hand', '1', undefined, byHand, '{"visitType":"login","locationType":"manual","districtId":7}'],
    ['no permission, an earlier position', '1', undefined, '{"locationType":"geo","lng":1,"lat":2}', '{"visitType":"login","locationType":"ip"}'],
    ['no permission, nothing stored', '1', undefined, null, '{"visitType":"login","locationType":"ip"}'],
  ])('%s', async (_, permission, position, last, report) => {
    phone.answer('PermissionsRequestTool', 'getLocationPermission', permission);
    phone.answer('AMapLocation', 'startLocation', position);
    if (last) localStorage.setItem('SAVE_LOCATION_INFO', last);
    // A lost report is no matter.
    const school = useSchool();
    school.reply('', offline);
    await openStore().dispatch({type: 'app/submitLocationInfo'});
    expect(school.sent('').map(({body}) => body)).toEqual([JSON.parse(report)]);
    // Compared as text, so the order of the keys counts, too. The report is stored although
    // sending it has failed.
    expect(stored('SAVE_LOCATION_INFO')).toBe(report);
  });
});

describe('signing out', () => {
  async function signedIn() {
    const school = useSchool();
    const store = openStore();
    signInAs(school, '1001');
    await store.dispatch({type: 'app/checkLogin'});
    await store.dispatch({type: 'app/fetchUserInfo'});
    await settle();
    return {school, ...store};
  }

  test('leaves nothing of the student, also when the school has already forgotten the sign-in', async () => {
    const {school, dispatch, app} = await signedIn();
    const overdue = jest.fn();
    const listener = listen('TokenOverdue', overdue);
    // The school now refuses the token with which the app signs out. The student wanted to leave
    // anyway, so the app must not announce an expired sign-in.
    school.state.tokens = {};
    await dispatch({type: 'app/logout'});
    listener.remove();

    expect(app()).toMatchObject({login: false, hasImIcon: false, signInfo: [], user: {uid: '', nickname: ''}});
    // The first three keys are deleted, while the partner's code and the messaging flag are
    // overwritten with values of their own.
    expect(['X-TOKEN', 'uid', 'USER_INFO', 'QELTAOEM', 'HAS_IM'].map(stored)).toEqual([null, null, null, '', '0']);
    expect(phone.calls.map(({operation}) => operation)).toEqual(expect.arrayContaining(['removeToken', 'removeUid', 'removeUserInfo']));
    expect(overdue).not.toHaveBeenCalled();
  });

  test('happens once, however many ask for it', async () => {
    const {school, dispatch} = await signedIn();
    // The three start together, before any has finished, so the later ones must join the first
    // instead of sending their own request.
    await Promise.all([dispatch({type: 'app/logout'}), dispatch({type: 'app/logout'}), dispatch({type: 'app/logout'})]);
    expect(school.asked.filter((path) => path.endsWith('/mLogout'))).toHaveLength(1);
  });

  test('spares somebody who signs in while it is under way', async () => {
    const {school, dispatch, app} = await signedIn();
    const release = school.hold('/mLogout');
    const signOut = dispatch({type: 'app/logout'});
    // Lets the request to sign out get to the school before the other student arrives; without the
    // pause the case might not have the two overlap.
    await settle();
    signInAs(school, '1003');
    await dispatch({type: 'app/fetchUserInfo'});
    // Only now does the old sign-out go on. It must notice that the sign-in has changed and leave
    // the new token, flag and record alone.
    release();
    await signOut;
    expect(stored('X-TOKEN')).toBe('token-1003');
    expect(app()).toMatchObject({login: true, user: {uid: '1003', isQELTA: true}});
  });
});

describe('an answer that comes too late', () => {
  test('to a visitor\'s start says nothing about the student who has signed in meanwhile', async () => {
    const school = useSchool();
    // Holds back every answer, so all the questions of the start are still open when the student
    // signs in.
    const release = school.hold('');
    const {dispatch, app} = openStore(appModel.subscriptions);
    await settle();
    // New requests are answered from here on, while those already held wait for `release`.
    school.holdNoMore();
    signInAs(school, '1001');
    await dispatch({type: 'app/checkLogin'});
    await dispatch({type: 'app/fetchUserInfo'});
    release();
    await settle();
    expect(app()).toMatchObject({login: true, user: {uid: '1001'}, category: school.state.categories});
    // The categories are for everybody: the visitor's late answer is dropped, and `learn` asks
    // once more for the sign-in that holds now. That makes two requests.
    expect(school.sent('/distribute/examType')).toHaveLength(2);
  });

  test('never greets a student with the name of the one before', async () => {
    const school = useSchool();
    const {dispatch, app} = openStore();
    signInAs(school, '1001');
    await dispatch({type: 'app/fetchUserInfo'});
    const release = school.hold('/users/info');
    const late = dispatch({type: 'app/fetchUserInfo'});
    // The request has to be on its way with the first student's token before the second one signs
    // in.
    await settle();

    // The new student's own record can't be read yet.
    school.holdNoMore();
    school.reply('/users/info', offline);
    await dispatch({type: 'app/visitorLogin', payload: {token: 'token-1002'}});
    release();
    await settle();
    // A late answer isn't an error: `learn` sees that the sign-in no longer holds and resolves
    // with nothing.
    await expect(late).resolves.toBeUndefined();
    expect(app()).toMatchObject({login: true, user: {uid: '', nickname: ''}});
    expect(stored('uid')).toBeNull();
  });
});

describe('a student with a valid sign-in', () => {
  /** Starts the app again. */
  async function restart() {
    const store = openStore(appModel.subscriptions);
    await settle();
    return store;
  }

  test.each([
    ['is signed in and known while the server fails', busy, {login: true, user: {uid: '1003', isQELTA: true}}],
    ['is so without a network', offline, {login: true, user: {uid: '1003'}}],
    ['has to sign in again once the school refuses the token', () => Promise.reject({code: 401, msg: ''}), {login: false}],
  ])('%s', async (_, answer, expected) => {
    const school = useSchool();
    signInAs(school, '1003');
    // The first start, with the school answering, stores the student's record. The second can then
    // recall him from the phone when every request fails.
    await restart();
    school.reply('', answer);
    const {app} = await restart();
    expect(app()).toMatchObject(expected);
  });

  test('is looked up again after three seconds, or known as soon as a screen has read his record', async () => {
    const school = useSchool();
    signInAs(school, '1001');
    // `reply` returns the function that takes the answer back, so calling `speak` makes the school
    // work normally again.
    const speak = school.reply('/users/info', busy);
    const {dispatch, app} = await restart();
    speak();
    // A little more than the first pause of three seconds in `learn`; the repeat needs the rest to
    // be answered.
    await new Promise((resolve) => setTimeout(resolve, 3200));
    expect(app().user.uid).toBe('1001');

    const speakAgain = school.reply('/users/info', busy);
    await dispatch({type: 'app/visitorLogin', payload: {token: signInAs(school, '1002')}});
    await settle();
    speakAgain();
    // Connects the code outside the views with this store; through it the record that `userApi`
    // reads reaches the state.
    storeDispatcher.setTopLevelNavigator(dispatch);
    await userApi.getUserInfo();
    // Much shorter than the pause before a repeat, so the record must come from the screen's own
    // reading.
    await settle();
    expect(app().user.uid).toBe('1002');
  });

  test('is looked up when the network is back', async () => {
    const school = useSchool();
    signInAs(school, '1001');
    const reconnect = school.reply('', offline);
    phone.emit('connection', 'none');
    const {app} = await restart();
    // The stored token is enough for the flag. There is no stored record to recall, so the student
    // himself is still unknown.
    expect(app()).toMatchObject({login: true, user: {uid: ''}, category: []});

    reconnect();
    // The news of a connection makes `learn` ask at once for all that waits, without the rest of
    // its pause.
    phone.emit('connection', 'cellular');
    await settle();
    expect(app()).toMatchObject({login: true, user: {uid: '1001'}, category: school.state.categories});
  });
});
