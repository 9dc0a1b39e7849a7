/*
 * Checks the homework list at three levels: getMonthData as a plain function, the ClassHomework
 * screen against the simulated school, and the HomeworkKinds menu alone. The screen tests sign in
 * before they render, since the page sends its requests as soon as it opens.
 */
import {act, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {EXAM, SUBJECT} from '../../../../school/data/ids';
import {goBack, navigate} from '../../../navigation';
import {navigationRef} from '../../../navigation/navigationRef';
import {HomeworkType} from '../../../services/examEnums';
import type {HomeworkListItem} from '../../../services/tikuRecords';
import {renderScreen} from '../../../testing/renderScreen';
import {renderView} from '../../../testing/renderView';
import {signInAs, useSchool} from '../../../testing/school';
import {HomeworkKinds} from './HomeworkKinds';
import {getMonthData} from './months';

const homework = (id: number, createdAt: string, orderID: number): HomeworkListItem => ({id, name: '', examType: 7, createdAt, orderID});

test('homework stands by year and month, the latest first, and in the teacher\'s order', () => {
  // January gets ids 2 and 3 in that order, with `orderID` 5 and 2, so sorting has to turn them
  // round. Id 3 lies exactly on midnight of New Year, where a shift of the time zone would move it
  // into 2023.
  const rows = [homework(1, '2023-12-31 20:00:00', 1), homework(2, '2024-01-05 08:00:00', 5), homework(3, '2024-01-01 00:00:00', 2), homework(4, '2024-02-01', 9)];
  const shown = getMonthData(rows).map(({title, data}) => [title, data.map(({month, group}) => [month, group.map(({id}) => id)])]);
  expect(shown).toEqual([[2024, [[2, [4]], [1, [3, 2]]]], [2023, [[12, [1]]]]]);
});

test('the list is that of the newest choice, and its papers go on under the chosen subject', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  // The first subject answers after the second.
  const release = school.hold(`/${SUBJECT.accounting}/homeWorks`);
  // The number 1 stands for what a link may carry; the cast gets it past the parameter's type.
  await renderScreen('ClassHomework', {subjectID: SUBJECT.accounting, examID: EXAM.junior, canSelected: 1 as never});
  // The button's name is the menu title from useSubjectChoice, the year followed by the short
  // name. Pressing it unfolds the subjects.
  await userEvent.click(await screen.findByRole('button', {name: '2026会计实务'}));
  // What a link opens meanwhile isn't covered by the list.
  await act(async () => navigate('NoteBook', {subjectID: SUBJECT.accounting}));
  // The menu was left open, so its options must be gone while another page lies on top and back
  // after goBack.
  expect(screen.queryByRole('radio', {name: '经济法基础'})).toBeNull();
  await act(async () => goBack());
  await userEvent.click(await screen.findByRole('radio', {name: '经济法基础'}));
  const months = () => screen.queryAllByText(/月 班级作业$/);
  await waitFor(() => expect(months().length).toBeGreaterThan(0));
  // The held answer for accounting arrives only now, when the months of law are already shown. It
  // must not replace them.
  await act(async () => release());

  await userEvent.click(months()[0]!);
  await userEvent.click((await screen.findAllByRole('button', {name: /^打开/}))[0]!);
  // The route has to name law, although the screen was opened with accounting.
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({entry: 'ClassHomework', type: 7, subjectID: SUBJECT.law});
});

test('the subjects to choose from begin with the one that the student comes from', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('ClassHomework', {subjectID: SUBJECT.law, examID: EXAM.junior, canSelected: true});
  expect(await screen.findByRole('button', {name: /^2026经济法/})).toBeVisible();
  // The set merges repeated requests, so their number is left open. What counts is that no other
  // subject's homework was asked for.
  expect(new Set(school.sent('/homeWorks').map(({path}) => path))).toEqual(new Set([`GET /api/v1/subjects/${SUBJECT.law}/homeWorks`]));
});

test('the menu of kinds tells the chosen one', async () => {
  const onChange = jest.fn();
  renderView(<HomeworkKinds kind={HomeworkType.All} onChange={onChange} />);
  await userEvent.click(screen.getByRole('button', {name: '全部'}));
  await userEvent.click(await screen.findByRole('radio', {name: '个性化作业'}));
  // Only the value arrives: HomeworkKinds drops the first argument that Linkage passes.
  expect(onChange).toHaveBeenCalledWith(HomeworkType.Personalized);
});
