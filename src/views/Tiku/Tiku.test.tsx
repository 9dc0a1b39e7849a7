/*
 * Opens the question bank's home as different students and follows their taps to the page, dialog
 * or toast they lead to. openTiku signs the student in and waits for the loaded page, press taps
 * by visible text, and openPage reads the route from the navigation itself. The last table renders
 * the trial bar alone.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react';

import {CATEGORY, SUBJECT} from '../../../school/data/ids';
import {phone} from '../../host/phone';
import {navigationRef} from '../../navigation/navigationRef';
import {renderScreen} from '../../testing/renderScreen';
import {renderView} from '../../testing/renderView';
import {signInAs, useSchool} from '../../testing/school';
import {emit} from '../../utils/events';
import {FreeTrialBar} from './components/FreeTrialBar';
import type {TikuParams} from './params';

/**
 * The sign-in has to come before the rendering, as the page asks the school at once. The wait for
 * 真题卷 keeps the tests from tapping too early.
 */
async function openTiku(student: string, params: TikuParams) {
  const school = useSchool();
  signInAs(school, student);
  const page = await renderScreen('Tiku', params);
  await screen.findByText('真题卷');
  return {...page, school};
}
/**
 * The async act lets the promises set off by the tap settle before the next check.
 */
const press = (name: string) => act(async () => void fireEvent.click(screen.getByText(name)));
const openPage = () => {
  const {name, params} = navigationRef.getCurrentRoute()!;
  return {name, params};
};

test('members have the papers of their class; the top-secret ones open before the exam', async () => {
  await openTiku('1001', {subjectID: SUBJECT.law});
  await press('班级押题卷');
  // The locked papers only explain themselves in a toast; the page stays.
  expect(openPage().name).toBe('Tiku');
  expect(phone.calls).toContainEqual(expect.objectContaining({operation: 'showToast', args: ['提示：考前开放，以通知为准', undefined]}));
  await press('真题卷');
  expect(openPage()).toEqual({name: 'PastExamPaper', params: {subjectID: SUBJECT.law, type: 2}});
});

test('who is no member is led to the shop', async () => {
  await openTiku('1003', {subjectID: SUBJECT.accounting});
  await press('班级作业');
  expect(within(screen.getByRole('dialog')).getByText('暂未解锁')).toBeVisible();
  await press('前去开通');
  expect(openPage()).toEqual({name: 'GoodList', params: {examId: CATEGORY.junior}});
});

test('a subject that is not bought offers its purchase in place of a knowledge point', async () => {
  const {store} = await openTiku('1001', {subjectID: SUBJECT.economicLaw, categoryID: CATEGORY.intermediate});
  fireEvent.click(screen.getAllByLabelText('5星')[0]!);
  expect(await screen.findByText('尚未购买')).toBeVisible();
  expect(store.getState()).toMatchObject({app: {categoryIDFromStudy: CATEGORY.intermediate}});
  act(phone.back);
});

test('who came to go on with a practice goes back to the study tab', async () => {
  await openTiku('1001', {subjectID: SUBJECT.accounting, fromContinueLearning: true});
  await act(async () => void fireEvent.click(screen.getByRole('button', {name: '返回'})));
  await waitFor(() => expect(openPage().name).toBe('Study'));
  // The first root route holds just one route, so no question bank is left lying in it.
  expect(navigationRef.getRootState()?.routes[0]?.state?.routes).toHaveLength(1);
});

test('another exam category, a way back from another app and one with another subject load the page again', async () => {
  const {school} = await openTiku('1001', {subjectID: SUBJECT.accounting});
  // The school's list of requests only grows, so each reason to reload must raise the count by
  // exactly one: 1, 2, 3.
  const loads = (id: number) => school.asked.filter((path) => path.endsWith(`${id}/statistic`)).length;
  expect(loads(SUBJECT.accounting)).toBe(1);
  await act(async () => emit('changeCategory'));
  expect(loads(SUBJECT.accounting)).toBe(2);
  // In the browser this event stands for the app's return from the background.
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  expect(loads(SUBJECT.accounting)).toBe(3);
  // The params change on the open page, which has to follow without being mounted anew.
  await act(async () => navigationRef.setParams({subjectID: SUBJECT.finance}));
  expect(await screen.findByRole('tab', {name: '财务管理', selected: true})).toBeVisible();
});

// A subject without free questions says so even when 5 are answered, and 25 of 20 counts as
// finished.
test.each([
  [5, 0, '该科目暂无免费体验题目'],
  [0, 20, '您已完成的体验题目数量：0/20'],
  [25, 20, '您已完成所有体验题目!'],
])('%i of %i free questions answered', (experienceNumber, freeTrialNumber, text) => {
  renderView(<FreeTrialBar {...{experienceNumber, freeTrialNumber}} clickBuyNow={jest.fn()} />);
  expect(screen.getByText(text)).toBeVisible();
});
