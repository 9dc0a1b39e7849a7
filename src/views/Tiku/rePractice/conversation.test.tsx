import {screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';

const question = (id: number, name: string) => ({
  id,
  questTypeID: 1,
  content: '',
  answers: [{id: 1, content: `${name}一`, isTrue: 1}, {id: 2, content: `${name}二`, isTrue: 0}],
});

test('the second half of a double tap answers no question that nobody has read', async () => {
  signInAs(useSchool(), '1001');
  const school = globalThis.fetch;
  const report = {question_list: [question(1, '甲'), question(2, '乙')], exercises: {id: 5, status: 0}};
  globalThis.fetch = async (input, init) =>
    String(input).includes('/getHomeworkReportQuestions') ? Response.json({code: 200, result: report}) : school(input, init);
  await renderScreen('WrongQuestionsReRractice', {resourceID: 1});
  await userEvent.click(await screen.findByText('甲一'));
  await expect(userEvent.click(await screen.findByText('乙一'))).rejects.toThrow('pointer-events');
  await waitFor(() => userEvent.click(screen.getByText('乙一')));
  expect(await screen.findAllByText(/^我选/)).toHaveLength(2);
});
