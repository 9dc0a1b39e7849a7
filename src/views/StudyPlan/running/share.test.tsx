import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {createRef} from 'react';

import {phone} from '../../../host/phone';
import {renderView} from '../../../testing/renderView';
import {useSchool} from '../../../testing/school';
import {FinishShare, type FinishShareHandle} from './FinishShare';
import {requestStoragePermission} from './requestStoragePermission';

jest.mock('html2canvas-pro', () => ({html2canvas: () => Promise.reject(new Error('Too large'))}));

const callsOf = (module: string) => phone.calls.filter((call) => call.module === module);

test('a card that could not be captured is shared as the picture of the app', async () => {
  useSchool();
  const card = createRef<FinishShareHandle>();
  renderView(<FinishShare ref={card} />);
  act(() => card.current?.postData('2024-03-05'));
  expect(await screen.findByText('3月5日')).toBeVisible();
  fireEvent.click(screen.getByRole('button', {name: '微信好友'}));
  await waitFor(() => expect(callsOf('WeChat').at(-1)).toMatchObject({operation: 'shareToSession', args: [{type: 'imageResource', imageUrl: 'data:,'}]}));
});

test.each([
  ['android', 28, 'denied', false],
  ['android', 28, 'granted', true],
  ['android', 34, 'denied', true],
  ['ios', 0, 'denied', true],
] as const)('on %s %i, where the storage is %s, a card is kept: %s', async (platform, level, answer, isKept) => {
  phone.reset(platform);
  phone.apiLevel = level;
  phone.answer('PermissionsAndroid', 'request', answer);
  renderView(null);
  await act(async () => expect(await requestStoragePermission()).toBe(isKept));
  if (isKept) return;
  fireEvent.click(screen.getByRole('button', {name: '去设置'}));
  await waitFor(() => expect(callsOf('DownloadApk')).toMatchObject([{operation: 'startAppSettings'}]));
});
