import {waitFor} from '@testing-library/react';

import {EXAM, SUBJECT} from '../../../../school/data/ids';
import {signInAs, useSchool} from '../../../testing/school';
import {Storage} from '../../../utils/storage/Storage';
import {storeDispatcher} from '../../../utils/storeDispatcher';
import type {TikuParams} from '../params';
import {TikuHome} from './TikuHome';

const {accounting, law, intermediateAccounting, finance, economicLaw} = SUBJECT;

const app: Record<string, unknown> = {};
storeDispatcher.setTopLevelNavigator(((action: {payload: object}) => Object.assign(app, action.payload)) as never);

/** The page of a subject, once everything is there; `refused` and `held` steer the school's answers by a part of their path. */
async function openHome(params: TikuParams, {refused = ''} = {}) {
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
  await waitFor(() => expect(shown() && home.state.subjects.length).toBeTruthy());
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

test('without the student\'s figures a subject keeps its own, never those of another', async () => {
  const {home, line, shown, select} = await openHome({subjectID: intermediateAccounting});
  const before = shown();
  expect(before?.practiceInfo.doneQuestion).toBeGreaterThan(0);
  line.refused = 'statistic';
  await home.refresh();
  expect(shown()).toEqual(before);
  line.refused = 'access';
  await home.refresh();
  expect(shown()).toEqual(before);
  line.refused = 'statistic';

  await select(economicLaw);
  expect(shown()).toMatchObject({access: 0, practiceInfo: {doneQuestion: 0}, practiceChapterRecord: {lastPracticeName: ''}});
  expect(shown()?.knowData.list.length).toBeGreaterThan(0);
  expect(app).toEqual({subjectID: economicLaw, access: 0});
});

test('a failed check counts as not bought, and the free questions are counted', async () => {
  await Storage.set(`TryTheQuestionIDForFree${law}`, '["1","2"]');
  const {home} = await openHome({subjectID: law}, {refused: 'access'});
  expect(home.state).toMatchObject({access: 0, hasTrialBar: true});
  await waitFor(() => expect(home.state.trials[law]).toEqual({experienceNumber: 2, freeTrialNumber: expect.any(Number)}));
  expect(home.state.trials[law]?.freeTrialNumber).toBeGreaterThan(0);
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
