import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {phone} from '../../../host/phone';
import {renderScreen} from '../../../testing/renderScreen';
import {renderView} from '../../../testing/renderView';
import {signInAs, useSchool} from '../../../testing/school';
import {pickBirthday, pickOption} from './pickers';

const heard = jest.fn();

/** Student 1001 has answered before. A request on the list doesn't get through. */
async function openForm(lost: string[] = []) {
  const school = useSchool();
  signInAs(school, '1001');
  const answer = globalThis.fetch;
  globalThis.fetch = (input, init) =>
    lost.some((path) => new Request(input).url.includes(path)) ? Promise.reject(new Error('offline')) : answer(input, init);
  await renderScreen('StudyPlanApplication', {status: 2});
  return school.state.enrolments['1001']!;
}
const press = (name: string | RegExp) => userEvent.click(screen.getByRole('button', {name}));
const field = (name: string) => screen.findByDisplayValue<HTMLInputElement>(name);

test('a name that is being typed is kept when the student goes back', async () => {
  const {student} = await openForm();
  fireEvent.change(await field('林小夏'), {target: {value: '林大夏'}});
  act(() => phone.back());
  await waitFor(() => expect(student.name).toBe('林大夏'));
});

test('answers that were lost on a bad line are sent again before the next step', async () => {
  const lost = ['updateStudentInfo'];
  const {student, setting} = await openForm(lost);
  const name = await field('林小夏');
  fireEvent.change(name, {target: {value: '林大夏'}});
  fireEvent.blur(name);
  await waitFor(() => expect(phone.calls).toContainEqual(expect.objectContaining({operation: 'showToast', args: ['网络错误，请检查网络!', undefined]})));
  expect(student.name).toBe('林小夏');

  lost.pop();
  await press('下一步');
  await screen.findByText('初级会计职称');
  expect(student.name).toBe('林大夏');

  // The preview would show, and hand in, what the school has not heard of.
  lost.push('updateStudentInfo');
  await press(/^学习提醒/);
  // By text: a role looks at the styles of all the wheels' rows, which takes seconds.
  await userEvent.click((await screen.findAllByText('08'))[0]!);
  await userEvent.click(screen.getByText('确定'));
  await press('预览');
  expect(screen.queryByRole('button', {name: '提交'})).toBeNull();
  lost.pop();
  await press('预览');
  await screen.findByRole('button', {name: '提交'});
  expect(setting.AlertTime).toBe('08:00');
});

test('a form that could not be read can be asked for again', async () => {
  const lost = ['preparationExamInfo'];
  await openForm(lost);
  const retry = await screen.findByRole('button', {name: '重试'});
  lost.pop();
  await userEvent.click(retry);
  expect(await field('330106199606010028')).toBeEnabled();
});

test.each([
  [() => pickBirthday('1996-05-05', heard), '1996-05-05'],
  [() => pickOption('sex', '女', heard), '女'],
  [() => pickOption('workdayStudyTime', '', heard), '3小时以下'],
])('a wheel opens at the answer, or at the first', async (open, answer) => {
  renderView(null);
  act(open);
  await userEvent.click(await screen.findByText('确定'));
  expect(heard).toHaveBeenLastCalledWith(answer);
});
