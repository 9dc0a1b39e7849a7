/*
 * Plays the popup chain without drawing it: fake timers move its pauses, `useSchool` answers the
 * requests and `phone` stands for the host. The tests go from the bare queue, over the forms that
 * are due, to whole runs of `PopupChain`. Since no modal exists here, a test clears the state and
 * calls `checkAgainShow` or `release` itself, as the dialogs would. Most runs store the consent
 * first, as no turn is granted without it.
 */
import {phone} from '../../../host/phone';
import {initialState} from '../../../models/app/state';
import type {FormTask} from '../../../services/homeApi';
import {signInAs, useSchool} from '../../../testing/school';
import {dueFormTasks} from './formTasks';
import {HomeDialogQueue, type Turn} from './HomeDialogQueue';
import {PopupChain} from './PopupChain';

const DAY = 86_400_000;
/**
 * The default type 3 passes the filter of `dueFormTasks`; any other is dropped. `push_num` is the
 * number of days until the form may come again, and 0 means every time.
 */
const form = (id: number, push_num: number, form_type = 3): FormTask => ({
  id,
  form_id: id,
  task_type: 1,
  push_num,
  is_close: 1,
  form: {form_type, form_link: {link_type: 0, link_url: '', link_desc: '', cover_url: '', app_original_id: ''}},
});
/**
 * Moves the fake clock and lets promises run in between. With 0 it only lets those finish that
 * need no time.
 */
const settle = (time = 0) => jest.advanceTimersByTimeAsync(time);

beforeEach(() => jest.useFakeTimers({doNotFake: ['performance']}));
afterEach(() => jest.useRealTimers());

test('dialogs take turns, each after the one before has gone, and none before the consent', async () => {
  const turns: Turn[] = [];
  const queue = new HomeDialogQueue((turn) => turns.push(turn));
  queue.ask('singDialog');
  queue.ask('homeDialog');
  await settle(5000);
  expect(turns).toEqual([]);

  localStorage.setItem('Agreement', '1');
  // Both dialogs wait already, and a first grant has ended for lack of consent. Nothing tries
  // again by itself, so the grant is called by hand; its pause of 500 ms explains the 499 below.
  void queue.grant();
  await settle(499);
  expect(turns).toEqual([]);
  await settle(5000);
  expect(turns).toEqual(['singDialog']);
  queue.release('singDialog');
  await settle(500);
  expect(turns).toEqual(['singDialog', 'homeDialog']);
});

// Form 2 is noted on day 100. On day 102.9 two whole days have passed, fewer than 3; on day 103 it
// is due and noted anew, so on day 104 only one has passed. Form 1 has no days to wait, and form 3
// has the wrong type.
test('a form comes again after its days', async () => {
  const school = useSchool(({popups}) => (popups.forms = [form(1, 0), form(2, 3), form(3, 0, 1)]));
  signInAs(school, '1001');
  const due = async (days: number) => (await dueFormTasks(days * DAY)).map(({id}) => id);
  expect([await due(100), await due(102.9), await due(103), await due(104)]).toEqual([[1, 2], [1], [1, 2], [1]]);
});

test.each([
  ['a form comes first', [form(1, 0)], true, {task: expect.objectContaining({id: 1})}],
  ['then the wish for a review', [], true, {isReviewing: true}],
  ['else the host reminds', [], false, {isReviewing: false}],
])('%s', async (_, forms, wantsReview, shown) => {
  localStorage.setItem('Agreement', '1');
  const school = useSchool(({popups}) => Object.assign(popups, {forms, wantsReview}));
  signInAs(school, '1001');
  const chain = new PopupChain(() => ({...initialState, login: true}));
  await chain.checkReview('1001');
  chain.skip();
  // Two that ask at once still fetch once, or the second answer would lose the forms of the first.
  chain.remind();
  // Longer than the queue's pause of 500 ms, so the tail has had its turn.
  await settle(1000);
  expect(chain.state).toMatchObject(shown);
  expect(school.asked.filter((path) => path.endsWith('/task/list'))).toHaveLength(1);
  // The host is called just where neither a form nor a review took the turn. The first row wants a
  // review too, which shows that the form wins.
  expect(phone.calls.filter(({operation}) => operation === 'showFormPush')).toHaveLength(forms.length || wantsReview ? 0 : 1);
});

const picture = (name: string) => ({picture: name, url: ''});

/**
 * Never settles, so the chain can go on only because `inTime` stops waiting for the host.
 */
const silent = () => new Promise(() => undefined);
test.each([
  ['waits while the host asks about the clipboard', 'true', 2, false],
  ['comes where the host fails to say so', () => Promise.reject(new Error('busy')), 2, true],
  ['comes where the host says nothing', silent, 2, true],
  ['of a category that the student has left meanwhile stays away', silent, 3, false],
])('a picture %s', async (_, answer, chosen, comes) => {
  localStorage.setItem('Agreement', '1');
  phone.answer('AppSet', 'isShowPasteboardDialogs', answer);
  const {state} = useSchool(({popups}) => (popups.pictures = {pop: picture('/offer')}));
  const chain = new PopupChain(() => initialState);
  void chain.start(2);
  // Gives the first request time to be answered before the school's pictures are emptied; the
  // chain then hangs on the host's answer alone. In the last row category 3 is chosen during that
  // wait, and the old picture is dropped.
  await settle(100);
  state.popups.pictures = {};
  if (chosen !== 2) void chain.start(chosen);
  await settle(3000);
  expect(chain.state.picture !== undefined).toBe(comes);
});

test('both pictures come before a form, also when another category brings its own meanwhile', async () => {
  localStorage.setItem('Agreement', '1');
  phone.answer('AppSet', 'isShowPasteboardDialogs', 'false');
  const school = useSchool(({popups}) => Object.assign(popups, {forms: [form(1, 0)], pictures: {examReminder: picture('/exam'), pop: picture('/offer')}}));
  signInAs(school, '1001');
  const chain = new PopupChain(() => ({...initialState, login: true}));
  const shown = () => ({picture: chain.state.picture?.picture.replace(/^.*\//, ''), task: chain.state.task?.id});
  const seen = [];
  await chain.start(2);
  chain.skip();
  await settle(1000);
  seen.push(shown());
  // The student closes the first picture, but the turn is still held. The new pictures therefore
  // replace the waiting ones, and the second `ask` for the same turn changes nothing.
  chain.set({picture: undefined});
  await chain.start(3);
  // Each round reports a picture as gone. The first two bring the new pair, exam and offer; the
  // third finds none left and releases the turn, so the form that has waited behind them comes.
  for (let turn = 0; turn < 3; turn++) {
    chain.checkAgainShow();
    await settle(1000);
    seen.push(shown());
    chain.set({picture: undefined});
  }
  expect(seen).toEqual([{picture: 'exam'}, {picture: 'exam'}, {picture: 'offer'}, {task: 1}]);
});
