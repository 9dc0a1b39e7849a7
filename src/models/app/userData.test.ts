/*
 * Runs the app model's data effects in a real store, with `useSchool` in place of the server and
 * `phone` in place of the host. Each test opens its own store, dispatches actions as a screen
 * would, and awaits them. It then compares the state, and where it matters `localStorage`, the
 * events sent or the calls recorded by `phone`. The later part covers the dialog queue, step by
 * step.
 */
import {phone} from '../../host/phone';
import {offline, signInAs, useSchool} from '../../testing/school';
import {getDarkMode} from '../../utils/device/darkMode';
import {listen} from '../../utils/events';
import {buildStore} from '../storeBuilder';
import type {AppDispatch} from './actions';
import {appModel} from './index';
import type {AppModelState} from './state';
import type {DialogName} from './types';

/**
 * Subscriptions are replaced by an empty object because `buildStore` would run them at once. `app`
 * is a function so that each call reads the current state; a value taken once would stay the state
 * of that moment.
 */
function openStore() {
  const store = buildStore({models: [{...appModel, subscriptions: {}}]}).getStore();
  return {dispatch: store.dispatch as unknown as AppDispatch, app: () => (store.getState() as {app: AppModelState}).app};
}

// The listener takes its snapshot inside the event, so the test checks order and not only the
// outcome. If "Login" were sent before `SET_USER_INFO`, the nickname would still be the empty
// default.
test('"Login" comes when the student can be read from the store, the phone and the storage', async () => {
  signInAs(useSchool(), '1003');
  const {dispatch, app} = openStore();
  const seen: unknown[] = [];
  const listener = listen('Login', (uid) => seen.push([uid, app().user.nickname, app().user.isQELTA, localStorage.getItem('QELTAOEM')]));
  await expect(dispatch({type: 'app/fetchUserInfo'})).resolves.toMatchObject({uid: '1003', isQELTA: true});
  listener.remove();
  expect(seen).toEqual([['1003', '沈佳宁', true, 'morvi']]);
  expect(phone.calls).toContainEqual({module: 'AppSet', operation: 'saveOEM', args: ['morvi']});
});

// The second load fails, and the assertions then expect the first answer in both the state and the
// storage: a failed reload must overwrite neither.
test('the exam categories are kept as text and stay when a reload fails', async () => {
  const school = useSchool();
  const {dispatch, app} = openStore();
  await dispatch({type: 'app/getCategory'});
  school.reply('', offline);
  await dispatch({type: 'app/getCategory'});
  expect(app().category).toEqual(school.state.categories);
  expect(JSON.parse(localStorage.getItem('CATEGORY_LIST') ?? '')).toEqual(school.state.categories);
});

describe('the study plan', () => {
  const article = {id: 12, title: '同意书'};
  const contract = {templateID: 3, classroomID: 4};
  // The columns are the title, the school's plan, its contracts, the expected part of the state,
  // and how often `clickSkipImmediately` is heard. In the third row `studyPlanStatus` stays at its
  // initial 0 although the school said 10, because a waiting contract ends the effect before the
  // plan is stored.
  test.each([
    ['nothing to agree to: Home may go on', {status: 10, appendStatus: 1}, [], {studyPlanStatus: 10, studyPlanAppendStatus: 1, unAgreedArticleList: [], signInfo: []}, 1],
    ['agreements first', {status: 1, appendStatus: 0, unAgreedArticleList: [article]}, [], {studyPlanStatus: 1, unAgreedArticleList: [article]}, 0],
    ['contracts first: the plan stays as it was', {status: 10, appendStatus: 1}, [contract], {studyPlanStatus: 0, signInfo: [contract]}, 0],
  ])('%s', async (_, studyPlan, contracts, expected, notices) => {
    signInAs(useSchool((state) => Object.assign(state, {studyPlan, contracts})), '1001');
    // Faked before the dispatch, so that the effect's 300 ms timer is held back. The three
    // exceptions stay real, since promises and the simulated answers may need them to settle while
    // the clock stands still.
    jest.useFakeTimers({doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick']});
    const goOn = jest.fn();
    const listener = listen('clickSkipImmediately', goOn);
    const {dispatch, app} = openStore();
    await expect(dispatch({type: 'app/hasStudyPlan'})).resolves.toBe(contracts.length > 0 ? false : undefined);
    // The effect has finished, yet the notice must still be waiting; only the 300 ms that follow
    // release it.
    expect(goOn).not.toHaveBeenCalled();
    jest.advanceTimersByTime(300);
    jest.useRealTimers();
    listener.remove();
    expect(goOn).toHaveBeenCalledTimes(notices);
    expect(app()).toMatchObject(expected);
  });

  // Nobody signs in here. The null answer leaves the plan of 10 and 1 alone; calling `empty` takes
  // that answer back, and the refusal that follows resets both numbers to 0.
  test('is forgotten when the school refuses it, but not when its answer is empty', async () => {
    const empty = useSchool().reply('/getStudyPlanStatus', null);
    const {dispatch, app} = openStore();
    await dispatch({type: 'app/SET_STUDY_PLAN_STATUS', payload: {studyPlanStatus: 10, studyPlanAppendStatus: 1}});
    await dispatch({type: 'app/hasStudyPlan'});
    expect(app()).toMatchObject({studyPlanStatus: 10, studyPlanAppendStatus: 1});
    empty();
    await dispatch({type: 'app/hasStudyPlan'});
    expect(app()).toMatchObject({studyPlanStatus: 0, studyPlanAppendStatus: 0, signInfo: []});
  });
});

// The phone answers in text, so this covers the conversion too: "2" must reach `setDarkModelType`
// as a number and "true" must become a boolean.
test('the theme that the phone keeps holds from the start', async () => {
  phone.answer('AppSet', 'getDarkModeType', '2');
  phone.answer('AppSet', 'getDarkMode', 'true');
  const {dispatch, app} = openStore();
  await dispatch({type: 'app/initDark'});
  expect(phone.calls).toContainEqual({module: 'AppSet', operation: 'setDarkModelType', args: [2]});
  expect([getDarkMode(), app().isDarkMode, app().isAutoChangeDarkMode]).toEqual([true, true, false]);
});

test.each([[null, false], ['0', false], ['1', true]])('the stored study tab %s', async (stored, isOldStudy) => {
  // The text "0" is truthy, so it really is stored; only the null case leaves the key missing.
  if (stored) localStorage.setItem('isOldStudy', stored);
  const {dispatch, app} = openStore();
  await dispatch({type: 'app/checkOldStudyStatus'});
  expect(app().isOldStudy).toBe(isOldStudy);
});

// For "+a +b -a -b" the flags read a, a, ab, a. While a shows, b's flag stays false; it turns true
// once a has closed, and a's own flag is then still true. A true flag therefore does not prove
// that the dialog is open.
describe('one dialog at a time', () => {
  const names: Record<string, DialogName> = {a: 'agreementDialog', b: 'updateDialog', c: 'clockInDialog'};
  // "+a": a asks to show; "-a": a has closed. After each step, whose flag is true.
  test.each([
    ['one alone', '+a -a', ['a', '']],
    ['the second waits for the first', '+a +b -a -b', ['a', 'a', 'ab', 'a']],
    ['who asks again while another shows does not cover it', '+a +b -a +a -b', ['a', 'a', 'ab', 'b', 'ab']],
    ['asking twice is asking once', '+a +a +b -a', ['a', 'a', 'a', 'ab']],
    ['closing without having asked', '+a -b', ['a', 'a']],
    ['three in order', '+a +b +c -b -a', ['a', 'a', 'a', 'a', 'ac']],
  ])('%s', async (_, steps, granted) => {
    const {dispatch, app} = openStore();
    const seen = [];
    // Destructuring splits a step such as "+a" into its two characters. Each step is awaited
    // before the next, as the result depends on their order.
    for (const [sign, letter = ''] of steps.split(' ')) {
      await dispatch({type: 'app/checkDialog', payload: {name: names[letter] ?? 'clockInDialog', isShow: sign === '+'}});
      // Letters come out in the order of `names`, so "ab" says nothing about who was granted
      // first.
      seen.push(Object.keys(names).filter((key) => app().showDialogObj[names[key] ?? 'clockInDialog']).join(''));
    }
    expect(seen).toEqual(granted);
  });
});
