/*
 * Runs the whole scanner screen in a browser-like page and checks what happens when the student
 * leaves it for a moment. One test goes to the help page while a code is being looked up, the
 * other returns with the camera newly allowed. Codes are typed, which takes the same path as the
 * camera.
 */
import {act, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {phone} from '../../../host/phone';
import {goBack, navigate} from '../../../navigation';
import {navigationRef} from '../../../navigation/navigationRef';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';

test('a code whose answer comes late opens nothing over another screen, and the scanner takes the next one', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('ScanScreen');
  const opened = () => navigationRef.getCurrentRoute()?.name;
  const courses = () => phone.calls.filter(({operation}) => operation === 'enterRecordLesson');
  await userEvent.type(await screen.findByLabelText('二维码内容'), 'http://localhost/s/c23');

  // Holds the answer back until `release` is called, so the help page can open in between.
  const release = school.hold('/getRedirectUrl');
  await userEvent.click(screen.getByText('打开'));
  await waitFor(() => expect(school.sent('/getRedirectUrl')).toHaveLength(1));
  await act(async () => navigate('ScanScreenHelp'));
  await act(async () => release());
  expect([opened(), courses()]).toEqual(['ScanScreenHelp', []]);

  await act(async () => goBack());
  // The text still stands in the field. The click works only if the late answer has freed the
  // scanner again.
  await userEvent.click(screen.getByText('打开'));
  await waitFor(() => expect(courses()).toHaveLength(1));
  expect(opened()).not.toBe('ScanScreen');
});

test('who has allowed the camera in the phone\'s settings need not open the scanner anew', async () => {
  useSchool();
  const query = jest.spyOn(navigator.permissions, 'query').mockResolvedValue({state: 'denied'} as PermissionStatus);
  await renderScreen('ScanScreen');
  const note = () => screen.queryByText('没有摄像头权限，无法扫码');
  await waitFor(() => expect(note()).toBeVisible());
  query.mockResolvedValue({state: 'granted'} as PermissionStatus);
  // Stands for coming back from the phone's settings.
  await act(async () => document.dispatchEvent(new Event('visibilitychange')));
  await waitFor(() => expect(note()).toBeNull());
  query.mockRestore();
});
