/*
 * Opens the practice screen as a signed-in student and goes through it by text, role and label, as
 * a user would find things. The first test guards the short pause after an answer, the second the
 * rendering of rich content in each part of a question.
 */
import {screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {PAPER} from '../../../../school/data/ids';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';

test('the second half of a double tap answers no question that nobody has read', async () => {
  signInAs(useSchool(), '1001');
  await renderScreen('WrongQuestionsReRractice', {resourceID: PAPER.homework});
  await userEvent.click(await screen.findByText('红字更正法'));
  // The next question is in the page at once, but the list takes no pointer events until it has
  // settled. `userEvent` throws on such an element, and that refusal is what is expected here.
  await expect(userEvent.click(await screen.findByText('错误'))).rejects.toThrow('pointer-events');
  // Tries the same tap again until the pause of 700 ms is over, which fits within the default
  // second of `waitFor`.
  await waitFor(() => userEvent.click(screen.getByText('错误')));
  // One reply for each tap that was let through; a third would mean that the early tap had
  // counted.
  expect(await screen.findAllByText(/^我选/)).toHaveLength(2);
});

test('a question shows its tables and pictures, in its options and its analysis, too', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const table = '<table><tr><th>项目</th><th>金额</th></tr><tr><td>原材料</td><td>30000</td></tr></table>';
  const picture = (name: string) => `<p><img src="https://pelimor.test/${name}.png" alt="${name}"></p>`;
  // Two options are pictures and one is plain text with escaped signs, so both ways of drawing an
  // option are used.
  const answers = [{id: 1, content: picture('丁字账一'), isTrue: 1}, {id: 2, content: picture('丁字账二'), isTrue: 0}, {id: 3, content: '<p>期末 &lt; 期初</p>', isTrue: 0}];
  const asked = {id: 7, questTypeID: 1, content: `<p>根据下表选择账户。</p>${table}`, answers, describe: {content: picture('登记过程'), videoID: 0}};
  school.reply('/getHomeworkReportQuestions', {question_list: [asked], exercises: {id: 1, status: 0, answer_map: {}, question_list: []}});
  await renderScreen('WrongQuestionsReRractice', {resourceID: 5});
  expect(await screen.findByText('原材料')).toBeVisible();
  expect(screen.getByText('30000')).toBeVisible();
  expect(screen.getByRole('radio', {name: /期末 < 期初/})).toBeVisible();
  // A picture has no text, so the option is found by the `alt` that becomes part of its name. It
  // stands first, hence the reply 我选A.
  await userEvent.click(await screen.findByRole('radio', {name: /丁字账一/}));
  expect(await screen.findByText('我选A')).toBeVisible();
  expect(await screen.findByLabelText('登记过程')).toBeVisible();
});
