/*
 * Drives the rendered share components against a simulated phone and school, and checks three
 * things: the toasts shown, the order of the calls and what the school has stored. `watch`
 * collects the calls in one list, which makes the order across WeChat, the host and the lesson
 * service comparable.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {createRef} from 'react';

import {phone} from '../../host/phone';
import {lessonApi} from '../../services/lessonApi';
import {renderView} from '../../testing/renderView';
import {useSchool} from '../../testing/school';
import {ShareDialog, SocialShare, type ShareDialogRef} from './index';

// Puts the real `lessonApi.shareCreate` back, so one test's spy doesn't wrap the next one's.
afterEach(() => jest.restoreAllMocks());

/** What the phone and the school are asked, in order. */
function watch() {
  const steps: string[] = [];
  phone.answer('WeChat', 'isWXAppInstalled', true);
  phone.answer('AppSet', 'setWXEntryTypeChange', () => steps.push('prepare'));
  for (const operation of ['shareToSession', 'shareToTimeline']) {
    // Throwing after the step is noted plays a share that the user breaks off, which leads to the
    // refusal toast.
    phone.answer('WeChat', operation, () => {
      steps.push(operation);
      throw new Error('cancelled');
    });
  }
  // Taken before the spy replaces it: the mock calls through to this function, and looking it up
  // on `lessonApi` later would make it call itself.
  const {shareCreate} = lessonApi;
  jest.spyOn(lessonApi, 'shareCreate').mockImplementation((...card) => {
    steps.push('record');
    return shareCreate(...card);
  });
  return steps;
}
const toasts = () => phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => args[0]);
const tap = (name: string) => fireEvent.click(screen.getByRole('button', {name}));

// The two targets differ on purpose in this table: a friend share is recorded before the host is
// prepared, a timeline share after it. Their refusal texts differ too.
test.each([
  ['微信好友', ['record', 'prepare', 'shareToSession'], '提示：分享取消'],
  ['朋友圈', ['prepare', 'record', 'shareToTimeline'], '提示：取消分享'],
])('%s: the card is recorded and sent, and a refusal is told', async (target, order, refusal) => {
  const school = useSchool();
  const steps = watch();
  renderView(<SocialShare webpageUrl="https://pelimor.example/1" hiddenUrl />);
  expect(screen.queryByText('复制链接')).toBeNull();

  tap(target);
  await waitFor(() => expect(toasts()).toEqual([refusal]));
  expect(steps).toEqual(order);
  // The last step in `order` is the WeChat operation itself, so this finds the card it received,
  // with the default title filled in.
  expect(phone.calls.find(({operation}) => operation === order.at(-1))?.args[0]).toMatchObject({title: 'Pelimor免费功课课了。速来', webpageUrl: 'https://pelimor.example/1'});
  // Recording isn't awaited by the share, so the school's entry may arrive after the toast.
  await waitFor(() => expect(school.state.shares).toEqual([{url: 'https://pelimor.example/1', port: 'Pelimor免费功课课了。速来'}]));
});

test('without WeChat nothing is recorded', async () => {
  const steps = watch();
  // Replaces the answer that `watch` has just set, so it must come after it.
  phone.answer('WeChat', 'isWXAppInstalled', false);
  renderView(<SocialShare title="模拟考试" />);
  tap('微信好友');
  await waitFor(() => expect(toasts()).toEqual(['提示：尚未安装微信应用,请安装后再试']));
  // An empty list also shows that the host was not prepared.
  expect(steps).toEqual([]);
});

test.each([
  [true, '提示：成功复制到剪贴板'],
  [false, '提示：复制失败，请检查剪贴板权限'],
])('copying closes the sheet and tells what the clipboard said (accepted: %s)', async (isAccepted, message) => {
  const writeText = jest.fn(() => (isAccepted ? Promise.resolve() : Promise.reject(new Error('denied'))));
  Object.defineProperty(navigator, 'clipboard', {configurable: true, value: {writeText}});
  const dialog = createRef<ShareDialogRef>();
  renderView(<ShareDialog ref={dialog} webPageUrl="https://pelimor.example/1" />);
  act(() => dialog.current!.showOrDismiss(true));

  tap('复制链接');
  await waitFor(() => expect(toasts()).toEqual([message]));
  expect(writeText).toHaveBeenCalledWith('https://pelimor.example/1');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});
