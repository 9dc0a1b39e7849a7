import {fireEvent, screen, waitFor} from '@testing-library/react';

import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';

test('push notices go off and on again by their switch, and stay off at the next start', async () => {
  localStorage.setItem('Agreement', '1');
  const school = useSchool();
  signInAs(school, '1001');
  const {unmount} = await renderScreen('UserSetting');
  const toggle = await screen.findByRole('switch', {name: '开启消息提醒', checked: true});
  fireEvent.click(toggle);
  await waitFor(() => expect(toggle).not.toBeChecked());
  fireEvent.click(toggle);
  await waitFor(() => expect(toggle).toBeChecked());
  fireEvent.click(toggle);
  await waitFor(() => expect(toggle).not.toBeChecked());
  unmount();
  school.asked.length = 0;
  await renderScreen('Home');
  await waitFor(() => expect(school.asked).toContain('GET /api/v1/live/public/freeLive'));
  expect(school.asked).not.toContain('POST /api/v1/app/device/openPush');
  expect(school.unknown).toEqual([]);
});
