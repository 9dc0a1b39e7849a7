import {screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {PAPER} from '../../../../school/data/ids';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';

test('the second half of a double tap answers no question that nobody has read', async () => {
  signInAs(useSchool(), '1001');
  await renderScreen('WrongQuestionsReRractice', {resourceID: PAPER.homework});
  await userEvent.click(await screen.findByText('红字更正法'));
  await expect(userEvent.click(await screen.findByText('错误'))).rejects.toThrow('pointer-events');
  await waitFor(() => userEvent.click(screen.getByText('错误')));
  expect(await screen.findAllByText(/^我选/)).toHaveLength(2);
});
