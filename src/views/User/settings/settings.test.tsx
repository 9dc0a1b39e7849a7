import {fireEvent, screen, waitFor} from '@testing-library/react';

import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';

test('push notices go off and on again by their switch', async () => {
  localStorage.setItem('Agreement', '1');
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('UserSetting');
  const toggle = await screen.findByRole('switch', {name: '开启消息提醒', checked: true});
  fireEvent.click(toggle);
  await waitFor(() => expect(toggle).not.toBeChecked());
  fireEvent.click(toggle);
  await waitFor(() => expect(toggle).toBeChecked());
  expect(school.unknown).toEqual([]);
});
