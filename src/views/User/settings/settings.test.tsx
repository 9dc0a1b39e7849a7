/*
 * Tests the settings from the tap to the request, with the simulated school holding an answer
 * where slowness matters.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';

import {navigationRef} from '../../../navigation/navigationRef';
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
  // Forgets what the first screen asked, so that the check for openPush sees the new start alone.
  school.asked.length = 0;
  await renderScreen('Home');
  // Waits for a request that the start makes; without it the absence of openPush could just mean
  // that nothing had been sent yet.
  await waitFor(() => expect(school.asked).toContain('GET /api/v1/live/public/freeLive'));
  expect(school.asked).not.toContain('POST /api/v1/app/device/openPush');
  expect(school.unknown).toEqual([]);
});

// Each row names the screen, the path to hold, the taps in their order and the text while it
// works. 注销 takes two taps, and the second text is looked for only after the first was tapped.
test.each([
  ['UserSetting', '/login/mLogout', ['安全退出'], '正在退出…'],
  ['Logout', '/users/info/delete', ['已清楚风险，申请注销', '我要注销'], '正在注销…'],
] as const)('on a slow line %s says that it works, and nothing looks as if it stopped it', async (name, path, taps, text) => {
  localStorage.setItem('Agreement', '1');
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen(name);
  const release = school.hold(path);
  for (const tap of taps) fireEvent.click(await screen.findByText(tap));
  expect(await screen.findByText(text)).toBeVisible();
  expect(screen.queryByText('点错了')).toBeNull();
  await act(async () => release());
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('User'));
});
