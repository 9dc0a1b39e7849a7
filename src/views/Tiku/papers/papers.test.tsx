/*
 * Runs the list and record pages against a simulated school, from sign-in to the screen that
 * opens. The tests refuse, hold back or cut off the school's answers to check the clearing of
 * records, the purchase check and the refreshing of attempts.
 */
import {act, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {papers} from '../../../../school/bank/catalog';
import {PAPER, SUBJECT} from '../../../../school/data/ids';
import type {AppModelState} from '../../../models/app/state';
import {goBack, navigate} from '../../../navigation';
import {navigationRef} from '../../../navigation/navigationRef';
import {ExamType} from '../../../services/examEnums';
import {renderScreen} from '../../../testing/renderScreen';
import {offline, signInAs, useSchool} from '../../../testing/school';

const click = async (name: string) => userEvent.click(await screen.findByText(name));
const opened = () => navigationRef.getCurrentRoute()?.name;

test('a refused clearing keeps the question and the choice; the next try clears and reloads', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  // Refuses the clearing until `speak` is called.
  const speak = school.reply('/clearQuestionRecord', () => Promise.reject({code: 500, msg: '暂时不能清空'}));
  await renderScreen('ModelTestPaper', {subjectID: SUBJECT.accounting});
  await click('清空');
  const rows = await screen.findAllByRole('checkbox');
  // Row 2 is ticked, then row 1, then row 2 is unticked and ticked again. The choice ends as row
  // 1, row 2, the order that the request at the end must show.
  for (const place of [2, 1, 2, 2]) await userEvent.click(rows[place]!);
  await click('确认清空');
  await click('我要清空');
  expect(await screen.findByText('我要清空')).toBeVisible();
  // The rows lie behind the open question, so the query has to include hidden elements.
  expect(screen.getAllByRole('checkbox', {checked: true, hidden: true})).toHaveLength(2);

  speak();
  // Counted after the refusal, so the two more expected below are the reload alone: one request
  // for each half of the list.
  const lists = school.sent('/examMocks').length;
  await click('我要清空');
  expect(await screen.findByText('清空')).toBeVisible();
  await waitFor(() => expect(school.sent('/examMocks')).toHaveLength(lists + 2));
  // Both tries sent the same ids, so the choice outlived the refusal.
  expect(school.sent('/clearQuestionRecord').map(({body}) => body)).toEqual(Array(2).fill({exam_ids: [PAPER.mock, PAPER.mockPractice]}));
});

test('mock papers open until the school says that the subject is not bought', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  // With this answer held back, the page works with `NOT_KNOWN`.
  const release = school.hold('/access');
  const {store} = await renderScreen('ModelTestPaper', {subjectID: SUBJECT.economicLaw});
  const app = () => (store.getState() as {app: AppModelState}).app;
  await click('2026 年模拟试卷（二）');
  expect(opened()).toBe('Record');
  expect(app().hideFree).toBe(true);
  await act(async () => goBack());
  // The record page closes after the list has come back: the prompt still offers no trial.
  await waitFor(() => expect(screen.queryByText('考试总分')).toBeNull());
  // The list and the record page both held the flag. The closing page lowers the count from 2 to
  // 1, so the flag stays; a plain on and off would have cleared it here.
  expect(app().hideFree).toBe(true);

  await act(async () => release());
  await click('2026 年模拟试卷（二）');
  expect(await screen.findByText('尚未购买')).toBeVisible();
  // The route is still the list, as the prompt lies over it, and the button for a trial is absent.
  expect([opened(), screen.queryByText('立即体验')]).toEqual(['ModelTestPaper', null]);
  await act(async () => navigationRef.goBack());
  // The list was the last holder: the count falls from 1 to 0, and only then is the flag cleared.
  await waitFor(() => expect(app().hideFree).toBe(false));
});

test('a record page shows what a paper asks, keeps its button in a dead spot, and lists an attempt as soon as the student is back', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const attempts = school.state.bank.handedIn;
  const attempt = attempts.find(({paperID}) => paperID === PAPER.mockExam)!;
  const paper = {id: PAPER.mock, entry: 'ExamMock', type: ExamType.ModelPaper, subjectID: SUBJECT.accounting};
  // 150 seconds, to show that half a minute is kept in the 2.5 expected below.
  papers.get(PAPER.mock)!.timer = 150;
  await renderScreen('Record', paper);
  expect(await screen.findByText('暂无答卷记录')).toBeVisible();
  expect((await screen.findByText('考试时间')).parentElement).toHaveTextContent('考试时间2.5分钟');

  // From here on requests fail as they do without a network, until `leaveDeadSpot` is called.
  const leaveDeadSpot = school.reply('', offline);
  // Makes the page refresh as if the student had come back to it; the second request for the
  // records proves that it tried.
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  await waitFor(() => expect(school.sent('/records')).toHaveLength(2));
  await act(async () => leaveDeadSpot());
  // The button depends on the known question count, so it stays only if the failed refresh keeps
  // the earlier data.
  expect(screen.getByText('开始答题')).toBeVisible();

  // Leaves the record page and returns, so that it refreshes and finds the attempt added
  // meanwhile.
  await act(async () => navigate('SelectMode', paper));
  // The values sit just below the next minute: 119 seconds must show as 1 and 14:07:59 as 14:07,
  // both cut and not rounded.
  attempts.push({...attempt, id: 99, paperID: PAPER.mock, createdAt: '2026-03-01 14:07:59', sheet: {...attempt.sheet, state: {...attempt.sheet.state, answerTime: 119}}});
  await act(async () => goBack());
  // Compares the raw text, because a plain text query collapses the three spaces between date and
  // time.
  const time = await screen.findByText((_, element) => element?.textContent === '2026年03月01日   14:07');
  expect(time.parentElement).toHaveTextContent('1考试耗时(分钟)');
  await click('查看成绩单');
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'Transcript', params: {examId: PAPER.mock, recordId: 99, type: 1}});
});
