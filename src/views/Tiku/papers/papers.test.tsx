import {act, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {PAPER, SUBJECT} from '../../../../school/data/ids';
import type {AppModelState} from '../../../models/app/state';
import {goBack, navigate} from '../../../navigation';
import {navigationRef} from '../../../navigation/navigationRef';
import {ExamType} from '../../../services/examEnums';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';

const click = async (name: string) => userEvent.click(await screen.findByText(name));
const opened = () => navigationRef.getCurrentRoute()?.name;

/** Puts the test's own answer in place of the school's. */
function answer(path: string, reply: () => Response | Promise<Response>) {
  const school = globalThis.fetch;
  globalThis.fetch = (input, init) => (String(input).endsWith(path) ? Promise.resolve(reply()) : school(input, init));
}

test('a refused clearing keeps the question and the choice; the next try clears and reloads', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  let isRefused = true;
  const sent: unknown[] = [];
  const asked = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    if (!String(input).includes('clearQuestionRecord')) return asked(input, init);
    sent.push(JSON.parse(String(init?.body)));
    return isRefused ? Response.json({code: 500, msg: '暂时不能清空'}) : asked(input, init);
  };
  await renderScreen('ModelTestPaper', {subjectID: SUBJECT.accounting});
  await click('清空');
  const rows = await screen.findAllByRole('checkbox');
  for (const place of [2, 1, 2, 2]) await userEvent.click(rows[place]!);
  await click('确认清空');
  await click('我要清空');
  expect(await screen.findByText('我要清空')).toBeVisible();
  expect(screen.getAllByRole('checkbox', {checked: true, hidden: true})).toHaveLength(2);

  isRefused = false;
  const before = school.asked.length;
  await click('我要清空');
  expect(await screen.findByText('清空')).toBeVisible();
  await waitFor(() => expect(school.asked.slice(before).filter((request) => request.endsWith('/examMocks'))).toHaveLength(2));
  expect(sent).toEqual(Array(2).fill({exam_ids: [PAPER.mock, PAPER.mockPractice]}));
});

test('mock papers open until the school says that the subject is not bought', async () => {
  signInAs(useSchool(), '1001');
  let tell = (_: Response) => {};
  answer('/access', () => new Promise((resolve) => (tell = resolve)));
  const {store} = await renderScreen('ModelTestPaper', {subjectID: SUBJECT.economicLaw});
  const app = () => (store.getState() as {app: AppModelState}).app;
  await click('2026 年模拟试卷（二）');
  expect(opened()).toBe('Record');
  expect(app().hideFree).toBe(true);
  await act(async () => goBack());
  // The record page closes after the list has come back: the prompt still offers no trial.
  await waitFor(() => expect(screen.queryByText('考试总分')).toBeNull());
  expect(app().hideFree).toBe(true);

  const notBought = () => Response.json({code: 200, result: 0});
  await act(async () => tell(notBought()));
  answer('/access', notBought);
  await click('2026 年模拟试卷（二）');
  expect(await screen.findByText('尚未购买')).toBeVisible();
  expect([opened(), screen.queryByText('立即体验')]).toEqual(['ModelTestPaper', null]);
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(app().hideFree).toBe(false));
});

test('a record page shows what a paper asks and lists an attempt as soon as the student is back', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const attempts = school.state.bank.handedIn;
  const attempt = attempts.find(({paperID}) => paperID === PAPER.mockExam)!;
  const paper = {id: PAPER.mock, entry: 'ExamMock', type: ExamType.ModelPaper, subjectID: SUBJECT.accounting};
  answer(`/examMock/${PAPER.mock}`, () => Response.json({code: 200, result: {name: '练手卷', totalScore: 50, totalQuestion: 20, timer: 150, hitUserNum: 8}}));
  await renderScreen('Record', paper);
  expect(await screen.findByText('暂无答卷记录')).toBeVisible();
  expect((await screen.findByText('考试时间')).parentElement).toHaveTextContent('考试时间2.5分钟');

  await act(async () => navigate('SelectMode', paper));
  attempts.push({...attempt, id: 99, paperID: PAPER.mock, createdAt: '2026-03-01 14:07:59', sheet: {...attempt.sheet, state: {...attempt.sheet.state, answerTime: 119}}});
  await act(async () => goBack());
  const time = await screen.findByText((_, element) => element?.textContent === '2026年03月01日   14:07');
  expect(time.parentElement).toHaveTextContent('1考试耗时(分钟)');
  await click('查看成绩单');
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'Transcript', params: {examId: PAPER.mock, recordId: 99, type: 1}});
});
