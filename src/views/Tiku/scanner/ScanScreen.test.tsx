import {act, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {phone} from '../../../host/phone';
import {goBack, navigate} from '../../../navigation';
import {navigationRef} from '../../../navigation/navigationRef';
import {steerLine} from '../../../testing/line';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';

test('a code whose answer comes late opens nothing over another screen, and the scanner takes the next one', async () => {
  signInAs(useSchool(), '1001');
  const line = steerLine();
  await renderScreen('ScanScreen');
  const opened = () => navigationRef.getCurrentRoute()?.name;
  const courses = () => phone.calls.filter(({operation}) => operation === 'enterRecordLesson');
  await userEvent.type(await screen.findByLabelText('二维码内容'), 'http://localhost/s/c23');

  line.held = '/getRedirectUrl';
  await userEvent.click(screen.getByText('打开'));
  await waitFor(() => expect(line.waiting).toBe(1));
  await act(async () => navigate('ScanScreenHelp'));
  line.held = '';
  await act(async () => line.release());
  expect([opened(), courses()]).toEqual(['ScanScreenHelp', []]);

  await act(async () => goBack());
  await userEvent.click(screen.getByText('打开'));
  await waitFor(() => expect(courses()).toHaveLength(1));
  expect(opened()).not.toBe('ScanScreen');
});
