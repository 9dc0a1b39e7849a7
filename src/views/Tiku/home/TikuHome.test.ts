/*
 * Drives the `TikuHome` store without rendering, against the test school that answers its
 * requests. `openHome` builds a store, opens it and waits for the first answers; the tests then
 * select, refresh or close while answers are refused, held back or late. What the store tells the
 * rest of the app is collected in `app` and compared with the store's own state. The calls run
 * without being awaited in several places, because the order in which answers arrive is the thing
 * under test.
 */
import {waitFor} from '@testing-library/react';

import {EXAM, SUBJECT} from '../../../../school/data/ids';
import {outbox} from '../../../shared/study/outbox';
import {offline, signInAs, useSchool, type TestSchool} from '../../../testing/school';
import {Storage} from '../../../utils/storage/Storage';
import {storeDispatcher} from '../../../utils/storeDispatcher';
import type {TikuParams} from '../params';
import {TikuHome} from './TikuHome';

const {accounting, law, intermediateAccounting, finance, economicLaw} = SUBJECT;

const app: Record<string, unknown> = {};
// Merges the payload of each dispatched action into `app`. The subject and the access come in
// separate actions, so the merged object shows both. It is not emptied between tests; each opening
// with a subject overwrites both keys.
storeDispatcher.setTopLevelNavigator(((action: {payload: object}) => Object.assign(app, action.payload)) as never);

let school: TestSchool;
beforeEach(() => {
  school = useSchool();
  signInAs(school, '1001');
});
/**
 * Gives back a function that lifts the refusal again, which the tests call `speak`.
 */
const refuse = (part: string) => school.reply(part, () => Promise.reject({code: 500, msg: ''}));

/** The page of a subject, once everything is there. */
async function openHome(params: TikuParams, {isWhole = true} = {}) {
  const home = new TikuHome(params);
  const close = home.open('1001');
  const shown = () => home.state.infos[home.state.subjectID];
  // `isWhole` is switched off where the list of subjects is refused, because waiting for a list
  // that cannot come would time out.
  await waitFor(() => expect(shown() && (!isWhole || home.state.subjects.length)).toBeTruthy());
  // Looks the subject up in the loaded list, so it works only once `subjects` has arrived and
  // contains the id.
  const select = (id: number) => home.selectTiku(home.state.subjects.find((subject) => subject.id === id)!);
  return {home, close, shown, select};
}

test('the last chosen subject stays, whichever answer comes last', async () => {
  // The id goes in as a string on purpose: the store turns it into a number, as the next line
  // confirms.
  const {home, select} = await openHome({subjectID: String(intermediateAccounting)});
  expect(app).toEqual({subjectID: intermediateAccounting, access: 3});

  const release = school.hold(`${economicLaw}/statistic`);
  const slow = select(economicLaw);
  // Nothing has been told of this subject yet, so -1 is announced at once, before any answer.
  expect(app).toEqual({subjectID: economicLaw, access: -1});
  // The held request must really be under way before the next choice; otherwise there would be no
  // late answer to ignore.
  await waitFor(() => expect(school.sent(`${economicLaw}/statistic`)).toHaveLength(1));
  await select(finance);
  // Opening was load 1, the slow subject load 2 and this one load 3. The released answer belongs
  // to load 2, no longer matches the counter and is dropped.
  release();
  await slow;
  expect(home.state).toMatchObject({subjectID: finance, access: 3, hasTrialBar: false});
  expect(app).toEqual({subjectID: finance, access: 3});
  await expect(Storage.get('TIKU_SUBJECT')).resolves.toEqual({[EXAM.intermediate]: finance});
});

test('an answer that does not arrive leaves what was known of the subject, and claims nothing of another', async () => {
  const {home, shown, select} = await openHome({subjectID: intermediateAccounting});
  const before = shown();
  expect(before?.figures?.practiceInfo.doneQuestion).toBeGreaterThan(0);
  // One request is refused per round, and the whole info must equal the earlier one: the refused
  // part comes from what was known, the others from new answers.
  for (const refused of ['statistic', 'access', 'knowledgeWeakness']) {
    const speak = refuse(refused);
    await home.refresh();
    expect(shown()).toEqual(before);
    speak();
  }
  // This subject has no earlier info to fall back on, so its figures stay undefined, while the
  // other parts arrive as usual.
  refuse('statistic');
  await select(economicLaw);
  expect(shown()).toMatchObject({access: 0, figures: undefined});
  expect(shown()?.knowData?.list.length).toBeGreaterThan(0);
  expect(app).toEqual({subjectID: economicLaw, access: 0});
});

// When the check is lost, the access the page was opened with stays: -1 without a trial bar, or 0
// with one. The next answered check replaces either with 3 and removes the bar.
test.each([
  ['opened from outside', {}, -1, false],
  ['opened as a free trial', {isFreeTrial: true}, 0, true],
])('a lost check offers nothing to buy that was not offered before: %s', async (_, params, access, hasTrialBar) => {
  const speak = refuse('access');
  const {home} = await openHome({subjectID: law, ...params});
  expect(home.state).toMatchObject({access, hasTrialBar});
  speak();
  await home.refresh();
  expect(home.state).toMatchObject({access: 3, hasTrialBar: false});
});

test('the free questions of a subject that is not bought are counted, and a lost answer takes nothing back', async () => {
  await Storage.set(`TryTheQuestionIDForFree${economicLaw}`, '["1","2"]');
  const {home} = await openHome({subjectID: economicLaw});
  expect(home.state).toMatchObject({access: 0, hasTrialBar: true});
  // Both counts are filled in by separate calls that may end after the info is there, hence the
  // wait.
  await waitFor(() => expect(home.state.trials[economicLaw]).toEqual({experienceNumber: 2, freeTrialNumber: expect.any(Number)}));
  expect(home.state.trials[economicLaw]?.freeTrialNumber).toBeGreaterThan(0);
  const counted = home.state.trials[economicLaw];
  school.reply('', offline);
  await home.refresh();
  expect(home.state.trials[economicLaw]).toEqual(counted);
});

test('subjects and years that did not arrive are asked for again on return', async () => {
  const speak = refuse(`/subjects/${EXAM.junior}/subjects`);
  const {home} = await openHome({subjectID: law}, {isWhole: false});
  expect(home.state.subjects).toEqual([]);
  speak();
  // The list does not contain the shown subject, which makes `refresh` look for the exam again. It
  // does not await that search, so the test has to wait for the result.
  await home.refresh();
  await waitFor(() => expect(home.state.subjects.length).toBeGreaterThan(1));
});

test('the figures are asked for after the answer given last', async () => {
  const {home} = await openHome({subjectID: law});
  // Emptied so that the positions compared below belong to this refresh alone.
  school.asked.length = 0;
  const answer = {entry: 'Chapter', questionID: law * 1000 + 1, subjectID: law, correct: true, answer: '[]', questionMode: -1};
  // Not awaited, so that the refresh itself has to hold the figures back until the answer is sent.
  void outbox.send({uid: '1001', record: answer});
  await home.refresh();
  const place = (part: string) => school.asked.findIndex((request) => request.includes(part));
  // `findIndex` gives -1 for a missing request, and -1 would pass the comparison below; this line
  // rules that out.
  expect(place('POST')).toBeGreaterThanOrEqual(0);
  expect(place('POST')).toBeLessThan(place('/statistic'));
});

// A class given in the params wins. The stored product's id, 31, is used only when none is given.
test.each([
  [{subjectID: accounting}, 31],
  [{subjectID: accounting, classID: 5}, 5],
])('with the params %j the class is %i', async (params, classID) => {
  await Storage.set('1001Study_Product', {id: 31, title: '我的班级'});
  await openHome(params);
  expect(school.asked).toContain(`GET /api/v1/subjects/${accounting}/classID/${classID}/getNiceChaptersList`);
});

test('a closed page no longer speaks for the app', async () => {
  const {home, close} = await openHome({subjectID: accounting});
  // The refresh has started but has no answers yet when the page closes. Values written to `app`
  // afterwards must survive, because `refresh` stops before telling the app anything.
  const refreshed = home.refresh();
  close();
  Object.assign(app, {subjectID: finance, access: 1});
  await refreshed;
  expect(app).toEqual({subjectID: finance, access: 1});
});
