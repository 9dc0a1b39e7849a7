/*
 * Renders the dialog for a class that has run out and checks its wording and its button.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react';

import {renderView} from '../../../testing/renderView';
import {CourseExpiredDialog} from './CourseExpiredDialog';

test('a class that has run out is named, and customer service is one tap away', async () => {
  const contact = jest.fn();
  const model = {id: 3, teacher_id: 2001, exam_name: '初级会计', class_name: '通关班'};
  renderView(<CourseExpiredDialog model={model} dismiss={() => undefined} contactCustomerService={contact} />);
  // The pattern finds the outer text by its own words; the content then includes the nested name.
  expect(await screen.findByText(/同学，您的/)).toHaveTextContent('同学，您的初级会计通关班课程已到期');
  fireEvent.click(screen.getByRole('button', {name: '联系客服'}));
  await waitFor(() => expect(contact).toHaveBeenCalledTimes(1));
  expect(screen.getByRole('dialog', {name: '课程已过期'})).toBeVisible();
});
