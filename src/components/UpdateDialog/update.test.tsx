/*
 * Renders the dialog against a school whose version the tests set, and reads the result from the
 * screen, from localStorage and from the calls that phone records. The first test covers the
 * buttons for each platform, the second the checks on mounting and through the ref, the last
 * downloadApk alone with its permission.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react';
import {createRef} from 'react';

import type {SchoolState} from '../../../school/state';
import {phone} from '../../host/phone';
import {renderView} from '../../testing/renderView';
import {useSchool} from '../../testing/school';
import {downloadApk} from './downloadApk';
import UpdateDialogModal, {type UpdateDialogHandle} from './UpdateDialogModal';

const downloadURL = 'https://example.com/app.apk';
/**
 * As text 3.10.0 would sort before 3.5.0, which a later test expects to be no update. Both
 * expectations hold only if the parts are compared as numbers.
 */
const newer = (mustInstall: boolean) => (state: SchoolState) =>
  void Object.assign(state.version, {versionCode: '3.10.0', updateDescription: '更快的题库', downloadURL, mustInstall});
const callsOf = (module: string) => phone.calls.filter((call) => call.module === module).map(({operation, args}) => [operation, ...args]);
const buttons = () => within(screen.getByRole('dialog')).getAllByRole('button').map((button) => button.textContent);

test.each([
  ['android', false, ['稍后', '本地更新', '浏览器更新'], '本地更新', 'DownloadApk', ['downloading', downloadURL, 'pelimor.apk']],
  ['android', true, ['本地更新', '浏览器更新'], '浏览器更新', 'DownloadApk', ['startDownloadWebView', downloadURL]],
  ['ios', false, ['稍后', 'AppStore更新'], 'AppStore更新', 'Upgrade', ['openAPPStore', '']],
  ['ios', true, ['AppStore更新'], 'AppStore更新', 'Upgrade', ['openAPPStore', '']],
] as const)('on %s, forced: %s', async (platform, isForced, offered, chosen, module, call) => {
  phone.reset(platform);
  useSchool(newer(isForced));
  renderView(<UpdateDialogModal isNeedShow />);
  expect(await screen.findByText('更快的题库')).toBeVisible();
  expect(buttons()).toEqual(offered);
  // The back key leaves the dialog standing in all four rows, forced or not.
  act(phone.back);
  expect(screen.getByRole('dialog')).toBeVisible();

  fireEvent.click(screen.getByRole('button', {name: chosen}));
  // The host is called only after the dialog has hidden, hence the wait.
  await waitFor(() => expect(callsOf(module)).toEqual([call]));
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('the settings check without showing, and on demand show an update that was put off', async () => {
  const school = useSchool(newer(false));
  const dialog = createRef<UpdateDialogHandle>();
  renderView(<UpdateDialogModal ref={dialog} isNeedShow={false} />);
  // The stored answer proves that the check is over. Without this wait the missing dialog could
  // just mean that it was too early.
  await waitFor(() => expect(localStorage.getItem('haveUpdate')).toBe('{"haveUpdate":true}'));
  expect(screen.queryByRole('dialog')).toBeNull();

  const checkAndPutOff = async () => {
    await act(async () => expect(await dialog.current?.checkUpdate()).toBe(true));
    fireEvent.click(screen.getByRole('button', {name: '稍后'}));
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  };
  await checkAndPutOff();
  // The second round shows that putting an update off does not silence the next check.
  await checkAndPutOff();

  school.state.version.versionCode = '3.5.0';
  await act(async () => expect(await dialog.current?.checkUpdate()).toBe(false));
  expect(localStorage.getItem('haveUpdate')).toBe('{"haveUpdate":false}');
});

// The permission counts from API 23 to 28. On 22 and 29 the download starts unasked although the
// answer would be a refusal; on 28 the answer decides.
test.each([
  [22, 'denied', false, true],
  [28, 'granted', true, true],
  [28, 'denied', true, false],
  [29, 'denied', false, true],
] as const)('Android API %i, permission %s', async (level, answer, isAsked, isDownloaded) => {
  phone.apiLevel = level;
  phone.answer('PermissionsAndroid', 'request', answer);
  renderView(null);
  await act(() => downloadApk(downloadURL));

  expect(callsOf('PermissionsAndroid')).toHaveLength(isAsked ? 1 : 0);
  expect(callsOf('DownloadApk')).toHaveLength(isDownloaded ? 1 : 0);
  if (isDownloaded) return;
  fireEvent.click(screen.getByRole('button', {name: '去设置'}));
  // The list holds nothing but the way to the settings, so the refused download was not started on
  // the side.
  await waitFor(() => expect(callsOf('DownloadApk')).toEqual([['startAppSettings']]));
});
