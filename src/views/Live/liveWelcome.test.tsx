import {act, screen, waitFor} from '@testing-library/react';

import {phone} from '../../host/phone';
import {navigate, navigationRef} from '../../navigation/navigationRef';
import {renderScreen} from '../../testing/renderScreen';
import {signInAs, useSchool} from '../../testing/school';

test('who opens a notice while the room is open does not come back to its welcome', async () => {
  signInAs(useSchool(), '1001');
  let leaveRoom = () => undefined as void;
  phone.answer('LiveShow', 'LiveCCShow', () => new Promise<void>((resolve) => (leaveRoom = resolve)));
  await renderScreen('LiveWelcome', {Title: '坏账准备'});
  expect(await screen.findByText('即将进入')).toBeVisible();
  await waitFor(() => expect(phone.calls.at(-1)).toMatchObject({operation: 'LiveCCShow'}));

  await act(async () => navigate('MyReserve'));
  await act(async () => leaveRoom());
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));
});
