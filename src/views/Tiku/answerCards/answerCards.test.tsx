/*
 * Runs the two answer card screens against a simulated school and reads the results from the page
 * or from the calls recorded by the phone host. The cases cover a refused access check, a check
 * that ends after the student has moved on, the filter menus, and the difference between having no
 * card and failing to load the list.
 */
import {act, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {phone} from '../../../host/phone';
import {navigate} from '../../../navigation';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';

test.each([
  [41002, '没有权限', true],
  [504, '网络错误，请检查网络!', false],
  [500, '系统繁忙', false],
])('a check refused with %i: %s', async (code, msg, isOffered) => {
  const school = useSchool();
  signInAs(school, '1001');
  school.reply('/access', () => Promise.reject({code, msg}));
  await renderScreen('TiKuQuestionBank');
  await userEvent.click((await screen.findAllByText('练习错题'))[0]!);
  // Code 41002 alone leads to the upgrade offer; the other codes must show the server's own
  // message as a toast.
  if (isOffered) expect(await screen.findByText('您需要升级为智能题库')).toBeVisible();
  else await waitFor(() => expect(phone.calls).toContainEqual(expect.objectContaining({operation: 'showToast', args: [msg, undefined]})));
  // Counting, and not just looking, also proves that the offer is absent after a toast and isn't
  // shown twice after a 41002.
  expect(screen.queryAllByText('您需要升级为智能题库')).toHaveLength(isOffered ? 1 : 0);
});

test('who has gone on to another screen is not led away from it by a check that ends late', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('TiKuQuestionBank');
  // Held before the click, so that the check is still pending when the screen changes.
  const release = school.hold('/access');
  await userEvent.click((await screen.findAllByText('练习错题'))[0]!);
  await waitFor(() => expect(school.sent('/access')).toHaveLength(1));
  await act(async () => navigate('QuestionBankTip'));
  await act(async () => release());
  // The released check must not have reached the web view module, since its screen was left in the
  // meantime.
  expect(phone.calls.filter(({module}) => module === 'WebViewAct')).toEqual([]);
});

test('a filter without a match can be taken back; each category keeps its own subject', async () => {
  signInAs(useSchool(), '1001');
  await renderScreen('TiKuQuestionBankAnswerSheet');
  const choose = async (menu: string, entry: string) => {
    await userEvent.click(await screen.findByRole('button', {name: menu}));
    await userEvent.click(await screen.findByRole('radio', {name: entry}));
  };
  await choose('全部(科目)', '经济法基础');
  expect(await screen.findByText('没有符合条件的答题卡')).toBeVisible();
  await choose('全部(品类)', '初级会计职称');
  // The chosen subject is stored under the key -1 of all categories, so the category picked now
  // has no entry and falls back to all subjects. Going back further down finds the stored choice
  // again.
  expect(await screen.findByRole('button', {name: '全部(科目)'})).toBeVisible();
  expect((await screen.findAllByText('答题记录')).length).toBeGreaterThan(0);
  await choose('初级会计职称', '全部(品类)');
  expect(await screen.findByRole('button', {name: '经济法基础'})).toBeVisible();
});

test('who has no card reads how to get one, but not when the list could not be loaded', async () => {
  const school = useSchool();
  signInAs(school, '1002');
  const speak = school.reply('/paper/list', () => Promise.reject({code: 500, msg: '维护中'}));
  await renderScreen('TiKuQuestionBank');
  expect(await screen.findByText('重试')).toBeVisible();
  // Ends the refusal, so that the retry gets the real, empty list and the tip may appear.
  speak();
  await userEvent.click(screen.getByText('重试'));
  expect(await screen.findByText('打开Pelimor纸质试卷')).toBeVisible();
});
