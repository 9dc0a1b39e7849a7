/*
 * Drives the application's screen against a simulated school and checks both what shows and what
 * the school has kept or been sent. `reply` replaces the answer to an operation and `hold` keeps
 * it back, each until the function it returns is called. The order of edits, sign-ins and that
 * call is therefore the point of most steps. The last cases open the wheels alone, without the
 * form.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {phone} from '../../../host/phone';
import {renderScreen} from '../../../testing/renderScreen';
import {renderView} from '../../../testing/renderView';
import {offline, signInAs, useSchool} from '../../../testing/school';
import {pickBirthday, pickOption} from './pickers';

/**
 * Shared by the wheel cases, which look at the last call only.
 */
const heard = jest.fn();

/** Student 1001 has answered before. */
function prepare() {
  const school = useSchool();
  signInAs(school, '1001');
  return {school, ...school.state.enrolments['1001']!};
}
const openForm = () => renderScreen('StudyPlanApplication', {status: 2});
const press = (name: string | RegExp) => userEvent.click(screen.getByRole('button', {name}));
/**
 * Finds a field by its present text, so after an edit the next look-up has to use the new text.
 */
const field = (name: string) => screen.findByDisplayValue<HTMLInputElement>(name);

test('a name that is being typed is kept when the student goes back', async () => {
  const {student} = prepare();
  await openForm();
  // No blur is fired; the name is sent by the clean-up of `useParticulars` as the form closes.
  fireEvent.change(await field('林小夏'), {target: {value: '林大夏'}});
  act(() => phone.back());
  await waitFor(() => expect(student.name).toBe('林大夏'));
});

test('answers that were lost on a bad line are sent again before the next step', async () => {
  const {school, student, setting} = prepare();
  const reconnect = school.reply('updateStudentInfo', offline);
  await openForm();
  const name = await field('林小夏');
  fireEvent.change(name, {target: {value: '林大夏'}});
  fireEvent.blur(name);
  await waitFor(() => expect(phone.calls).toContainEqual(expect.objectContaining({operation: 'showToast', args: ['网络错误，请检查网络!', undefined]})));
  // The failed save has left the school's copy alone, though the field shows the new name.
  expect(student.name).toBe('林小夏');

  // The hours of the next step are those of the subjects that the school knows.
  await press('下一步');
  // The button changes its name with the page, so the pattern fits both.
  const button = () => screen.getByRole('button', {name: /^(下一步|预览)$/});
  // Waits for the attempt to end; before that, the missing exam below would prove nothing.
  await waitFor(() => expect(button()).toHaveAttribute('aria-busy', 'false'));
  expect(screen.queryByText('初级会计职称')).toBeNull();

  reconnect();
  // This press sends the lost name first and then goes on, since the school now keeps it.
  await press('下一步');
  await screen.findByText('初级会计职称');
  expect(student.name).toBe('林大夏');

  // The preview would show, and hand in, what the school has not heard of.
  const reconnectAgain = school.reply('updateStudentInfo', offline);
  // The time is chosen while saves fail, so it shows on the form and is unknown to the school.
  await press(/^学习提醒/);
  // By text: a role looks at the styles of all the wheels' rows, which takes seconds.
  await userEvent.click((await screen.findAllByText('08'))[0]!);
  await userEvent.click(screen.getByText('确定'));
  await press('预览');
  // 提交 belongs to the preview, so its absence shows that the step was held back.
  expect(screen.queryByRole('button', {name: '提交'})).toBeNull();
  reconnectAgain();
  // The next answer brings what the school holds, and that has no such time yet.
  Object.assign(setting.StudyHour![0]!, {monday: 5});
  await press(/^报班后/);
  // A service that is kept makes the form read the setting again, which brings Monday's 5 hours.
  await userEvent.click(await screen.findByText('督学服务'));
  await screen.findByText('周一·5小时');
  // The setting just read lacks this time; it still shows because the unsent answer lies over it.
  expect(screen.getByText('08:00')).toBeVisible();
  // Chosen on another device.
  const other = {...setting.StudyHour![0]!, exam_id: 3, examName: '中级会计职称', monday: 0, wednesday: 0, saturday: 0};
  setting.StudyHour!.push(other);
  // The press has to bring in the exam that the form didn't know, and stop there because it has no
  // hours.
  await press('预览');
  await screen.findByText('中级会计职称');
  expect(screen.queryByRole('button', {name: '提交'})).toBeNull();
  setting.StudyHour!.pop();
  // Another choice of service makes the form read again, and the exam that was removed disappears.
  await press(/^报班后/);
  await userEvent.click(await screen.findByText('答疑时效'));
  await waitFor(() => expect(screen.queryByText('中级会计职称')).toBeNull());
  await press('预览');
  await screen.findByRole('button', {name: '提交'});
  // The time that was lost earlier has reached the school by the time the preview opens.
  expect(setting.AlertTime).toBe('08:00');
});

test('who refuses an agreement that has to come first sees what the school holds, and that alone is handed in', async () => {
  const {school} = prepare();
  school.state.studyPlan.unAgreedArticleList = [{id: 12, classroomID: 31}];
  await openForm();
  const name = await field('林小夏');
  fireEvent.change(name, {target: {value: '林大夏'}});
  fireEvent.blur(name);
  // Makes sure that the save has gone out before the next step is tried.
  await waitFor(() => expect(school.sent('updateStudentInfo')).toHaveLength(1));
  await press('下一步');
  // The agreements open 1500 ms after the refusal, so the wait is stretched to 5000.
  const refuse = await screen.findByText('残忍拒绝', undefined, {timeout: 5000});
  // No setting has been asked for, so the refused answer kept the form on its first page.
  expect(school.sent('getUserStudySetting')).toEqual([]);
  await userEvent.click(refuse);
  // The typed name was taken off the form, and the school's shows again.
  expect(await field('林小夏')).toBeVisible();
});

test.each([
  ['another one signs in', '1002', []],
  ['he signs in again', '1001', ['330106199606010036', '林大夏']],
])('what waits on a slow line when %s goes out under no name but its student\'s', async (_, uid, sent) => {
  const {school} = prepare();
  const {store} = await openForm();
  await act(async () => store.dispatch({type: 'app/fetchUserInfo'}));
  // The first save hangs from here on, so the next one queues behind it.
  const release = school.hold('updateStudentInfo');
  const write = async (from: string, to: string) => fireEvent.change(await field(from), {target: {value: to}});
  await write('林小夏', '林中夏');
  fireEvent.blur(await field('林中夏'));
  await waitFor(() => expect(school.sent('updateStudentInfo')).toHaveLength(1));
  await write('330106199606010028', '330106199606010036');
  fireEvent.blur(await field('330106199606010036'));
  // Still in the field.
  await write('林中夏', '林大夏');

  await act(async () => store.dispatch({type: 'app/logout'}));
  school.state.tokens.next = uid;
  await act(async () => store.dispatch({type: 'app/visitorLogin', payload: {token: 'next'}}));
  await waitFor(() => expect(store.getState()).toMatchObject({app: {user: {uid}}}));
  // The queue moves on only now, with the new sign-in in place; the waiting number must not go out
  // as another student's.
  await act(async () => release());
  // Only the same student finds his unsent name still in the field and can send it by leaving it.
  if (uid === '1001') fireEvent.blur(await field('林大夏'));
  // Leaves time for a wrong save to show up; an empty list read at once would prove little.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  // The first save went out under the earlier token and drops out here, which leaves the number
  // and then the name for student 1001.
  const underNext = school.sent('updateStudentInfo').filter(({token}) => token === 'next');
  expect(underNext.map(({body}) => body[String(body.key)])).toEqual(sent);
});

test('a form that could not be read can be asked for again', async () => {
  const reconnect = prepare().school.reply('preparationExamInfo', offline);
  await openForm();
  const retry = await screen.findByRole('button', {name: '重试'});
  reconnect();
  await userEvent.click(retry);
  // The field is locked until the application has been read, so being enabled shows that the retry
  // worked.
  expect(await field('330106199606010028')).toBeEnabled();
});

test.each([
  [() => pickBirthday('1996-05-05', heard), '1996-05-05'],
  [() => pickOption('sex', '女', heard), '女'],
  [() => pickOption('workdayStudyTime', '', heard), '3小时以下'],
])('a wheel opens at the answer, or at the first', async (open, answer) => {
  renderView(null);
  act(open);
  // Confirms without turning a wheel, so the answer heard is the row it opened at; "" matches no
  // row and gives the first, 3小时以下.
  await userEvent.click(await screen.findByText('确定'));
  expect(heard).toHaveBeenLastCalledWith(answer);
});
