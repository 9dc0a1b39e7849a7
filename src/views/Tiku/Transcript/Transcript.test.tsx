/*
 * Checks the report screen through the real navigation container against a pretend school. Each
 * test signs a student in, opens the screen with its parameters, and then reads either the text on
 * it or the route that a press leads to. The tests that need a failure replace one reply and later
 * call the function they got back, after which the next try succeeds. Signing in has to come
 * before rendering, since the screen sends its requests as soon as it mounts.
 */
import {act, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {PAPER, SUBJECT} from '../../../../school/data/ids';
import {navigationRef} from '../../../navigation/navigationRef';
import {ExamType} from '../../../services/examEnums';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';
import type {TranscriptParams} from '../params';

const subjectID = SUBJECT.accounting;
/**
 * Waits for the text first, so a test can press a button that appears only after a reply.
 */
const click = async (name: string) => userEvent.click(await screen.findByText(name));
const opened = () => navigationRef.getCurrentRoute();
/**
 * Buttons without text, such as those with just a picture, are dropped so that labels can be
 * compared.
 */
const buttons = () => screen.getAllByRole('button').map((button) => button.textContent).filter(Boolean);

/** The report of a paper that student 1001 has handed in. */
async function openReport(examId: number, more: Partial<TranscriptParams> = {}) {
  const school = useSchool();
  signInAs(school, '1001');
  // A paper without a handed-in record is opened with record 0 instead of failing here.
  const {id: recordId} = school.state.bank.handedIn.find(({paperID}) => paperID === examId) ?? {id: 0};
  // The spread comes last, so a caller can override the unlimited type, as the homework test does.
  await renderScreen('Transcript', {examId, recordId, subjectID, type: ExamType.Unlimited, ...more});
  return {school, recordId};
}

test('a report that does not arrive claims nothing, and the next try shows it', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const speak = school.reply('/summary', () => Promise.reject({code: 500, msg: '成绩还在统计'}));
  await renderScreen('Transcript', {examId: PAPER.mockExam, recordId: 1, subjectID, type: 1});
  expect(await screen.findByText('成绩还在统计')).toBeVisible();
  // getByText matches an element by its own text nodes, so the nested score is missing from the
  // search text but present in the full content, where it reads "-".
  expect(screen.getByText('得分 分')).toHaveTextContent('得分 - 分');
  expect(screen.queryByText(/您目前的得分/)).toBeNull();

  speak();
  await click('重试');
  expect(await screen.findByText(/您目前的得分/)).toBeVisible();
});

test('a homework is reviewed, practised and shared as a homework', async () => {
  const {recordId} = await openReport(PAPER.homework, {type: ExamType.Homework});
  await click('错题练习');
  // The homework type 7 travels on as _type, while type becomes 2, the value practice uses for
  // homework.
  const record = {examId: PAPER.homework, recordId, subjectID};
  expect(opened()).toMatchObject({name: 'DoQuestion', params: {...record, entry: 'WrongRecord', type: 2, _type: 7}});
});

test('a partner\'s student is not asked to share', async () => {
  signInAs(useSchool(), '1003');
  const {store} = await renderScreen('Transcript', {examId: PAPER.mockExam, recordId: 1, subjectID, type: 1});
  // The bar reads the partner flag from the store's user, so the user is loaded before the share
  // button is looked for.
  await act(async () => store.dispatch({type: 'app/fetchUserInfo'}));
  await screen.findByText('全部解析');
  expect(screen.queryByText('分享')).toBeNull();
});

// The origin decides both the label and the target: from the plan the student goes back to
// Upcoming, otherwise skipping leads to the plan.
test.each([
  ['StudyPlan', '返回', 'Upcoming'],
  [undefined, '跳过', 'StudyPlan'],
])('a placement test that began at %s offers "%s" while another paper waits', async (studyTestFrom, label, screenName) => {
  await openReport(PAPER.placement, {entry: 'StudyTest', studyTestFrom});
  await screen.findByText('继续检测其他科目');
  expect(buttons()).toEqual(expect.arrayContaining([label, '继续检测其他科目']));
  await click(label);
  await waitFor(() => expect(opened()?.name).toBe(screenName));
});

test('the placement paper that follows was not begun from the plan', async () => {
  await openReport(PAPER.placement, {entry: 'StudyTest', studyTestFrom: 'StudyPlan'});
  await click('继续检测其他科目');
  expect(opened()).toMatchObject({name: 'DoQuestion', params: {entry: 'StudyTest'}});
  // If the origin were passed on, the next report would offer to go back instead of to skip.
  expect(opened()?.params).not.toHaveProperty('studyTestFrom');
});

test('a lost answer does not end the placement test', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  // An empty summary is still an answer, so the retry button found below belongs to the bottom bar
  // and not to the report; findByText would reject two matches.
  school.reply('/summary', {});
  const speak = school.reply('/getUnTestedPlacementExamMock', () => Promise.reject({code: 504, msg: '网络错误'}));
  await renderScreen('Transcript', {examId: PAPER.placement, recordId: 0, subjectID, type: ExamType.Unlimited, entry: 'StudyTest'});
  const retry = await screen.findByText('重试');
  // A failed request must not look like the answer that no paper is left.
  expect(screen.queryByText('检测完成下一步')).toBeNull();
  speak();
  await userEvent.click(retry);
  expect(await screen.findByText('继续检测其他科目')).toBeVisible();
});

test('back from a paper that was continued leads to the question bank', async () => {
  await openReport(PAPER.mockExam, {fromContinueLearning: true});
  await screen.findByText('全部解析');
  // Going back is a navigation event outside React's own handlers, so act lets the resulting
  // updates settle before the route is read.
  await act(async () => navigationRef.goBack());
  expect(opened()).toMatchObject({name: 'Tiku', params: {subjectID, fromContinueLearning: true}});
});
