import {waitFor} from '@testing-library/react';

import {EXAM, SUBJECT} from '../../../../school/data/ids';
import {outbox} from '../../../shared/study/outbox';
import {signInAs, useSchool} from '../../../testing/school';
import {Storage} from '../../../utils/storage/Storage';
import {storeDispatcher} from '../../../utils/storeDispatcher';
import type {TikuParams} from '../params';
import {TikuHome} from './TikuHome';

const {accounting, law, intermediateAccounting, finance, economicLaw} = SUBJECT;

const app: Record<string, unknown> = {};
storeDispatcher.setTopLevelNavigator(((action: {payload: object}) => Object.assign(app, action.payload)) as never);

/** The page of a subject, once everything is there; `refused` and `held` steer the school's answers by a part of their path. */
async function openHome(params: TikuParams, {refused = '', isWhole = true} = {}) {
  const school = useSchool();
  signInAs(school, '1001');
  const answer = globalThis.fetch;
  const line = {refused, held: '', release: undefined as (() => void) | undefined};
  globalThis.fetch = async (address, init) => {
    const path = String(address);
    if (line.held && path.includes(line.held)) await new Promise<void>((release) => (line.release = release));
    return line.refused && path.includes(line.refused) ? new Response('{"code":500,"msg":""}') : answer(address, init);
  };
  const home = new TikuHome(params);
  const close = home.open('1001');
  const shown = () => home.state.infos[home.state.subjectID];
  await waitFor(() => expect(shown() && (!isWhole || home.state.subjects.length)).toBeTruthy());
  const select = (id: number) => home.selectTiku(home.state.subjects.find((subject) => subject.id === id)!);
  return {home, close, school, line, shown, select};
}

test('the last chosen subject stays, whichever answer comes last', async () => {
  const {home, line, select} = await openHome({subjectID: String(intermediateAccounting)});
  expect(app).toEqual({subjectID: intermediateAccounting, access: 3});

  line.held = `${economicLaw}/statistic`;
  const slow = select(economicLaw);
  expect(app).toEqual({subjectID: economicLaw, access: -1});
  await waitFor(() => expect(line.release).toBeDefined());
  await select(finance);
  line.release?.();
  await slow;
  expect(home.state).toMatchObject({subjectID: finance, access: 3, hasTrialBar: false});
  expect(app).toEqual({subjectID: finance, access: 3});
  await expect(Storage.get('TIKU_SUBJECT')).resolves.toEqual({[EXAM.intermediate]: finance});
});

test('an answer that does not arrive leaves what was known of the subject, and claims nothing of another', async () => {
  const {home, line, shown, select} = await openHome({subjectID: intermediateAccounting});
  const before = shown();
  expect(before?.figures?.practiceInfo.doneQuestion).toBeGreaterThan(0);
  for (const refused of ['statistic', 'access', 'knowledgeWeakness']) {
    line.refused = refused;
    await home.refresh();
    expect(shown()).toEqual(before);
  }
  line.refused = 'statistic';
  await select(economicLaw);
  expect(shown()).toMatchObject({access: 0, figures: undefined});
  expect(shown()?.knowData?.list.length).toBeGreaterThan(0);
  expect(app).toEqual({subjectID: economicLaw, access: 0});
});

test.each([
  ['opened from outside', {}, -1, false],
  ['opened as a free trial', {isFreeTrial: true}, 0, true],
])('a lost check offers nothing to buy that was not offered before: %s', async (_, params, access, hasTrialBar) => {
  const {home, line} = await openHome({subjectID: law, ...params}, {refused: 'access'});
  expect(home.state).toMatchObject({access, hasTrialBar});
  line.refused = '';
  await home.refresh();
  expect(home.state).toMatchObject({access: 3, hasTrialBar: false});
});

test('the free questions of a subject that is not bought are counted', async () => {
  await Storage.set(`TryTheQuestionIDForFree${economicLaw}`, '["1","2"]');
  const {home} = await openHome({subjectID: economicLaw});
  expect(home.state).toMatchObject({access: 0, hasTrialBar: true});
  await waitFor(() => expect(home.state.trials[economicLaw]).toEqual({experienceNumber: 2, freeTrialNumber: expect.any(Number)}));
  expect(home.state.trials[economicLaw]?.freeTrialNumber).toBeGreaterThan(0);
});

test('subjects and years that did not arrive are asked for again on return', async () => {
  const {home, line} = await openHome({subjectID: law}, {refused: '/subjects/5617/subjects', isWhole: false});
  expect(home.state.subjects).toEqual([]);
  line.refused = '';
  await home.refresh();
  await waitFor(() => expect(home.state.subjects.length).toBeGreaterThan(1));
});

test('the figures are asked for after the answer given last', async () => {
  const {home, school} = await openHome({subjectID: law});
  school.asked.length = 0;
  const answer = {entry: 'Chapter', questionID: law * 1000 + 1, subjectID: law, correct: true, answer: '[]', questionMode: -1};
  void outbox.send({uid: '1001', record: answer});
  await home.refresh();
  const place = (part: string) => school.asked.findIndex((request) => request.includes(part));
  expect(place('POST')).toBeGreaterThanOrEqual(0);
  expect(place('POST')).toBeLessThan(place('/statistic'));
});

test.each([
  [{subjectID: accounting}, 31],
  [{subjectID: accounting, classID: 5}, 5],
])('with the params %j the class is %i', async (params, classID) => {
  await Storage.set('1001Study_Product', {id: 31, title: '我的班级'});
  const {school} = await openHome(params);
  expect(school.asked).toContain(`GET /api/v1/subjects/${accounting}/classID/${classID}/getNiceChaptersList`);
});

test('a closed page no longer speaks for the app', async () => {
  const {home, close} = await openHome({subjectID: accounting});
  const refreshed = home.refresh();
  close();
  Object.assign(app, {subjectID: finance, access: 1});
  await refreshed;
  expect(app).toEqual({subjectID: finance, access: 1});
});
