/*
 * Checks the card that FinishShare draws for a day, and the permission needed to keep it on the
 * phone. The card tests open a day through the ref and get its words from the mock school. The
 * permission test sets the platform, the API level and the system's answer on the fake phone, then
 * reads the native calls it has recorded.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {createRef} from 'react';

import {queryClient} from '../../../hooks/queryClient';
import {phone} from '../../../host/phone';
import {renderView} from '../../../testing/renderView';
import {useSchool} from '../../../testing/school';
import {FinishShare, type FinishShareHandle} from './FinishShare';
import {requestStoragePermission} from './requestStoragePermission';

// Each capture is rejected, so sharing has to go on without a picture of the card.
jest.mock('html2canvas-pro', () => ({html2canvas: () => Promise.reject(new Error('Too large'))}));

const callsOf = (module: string) => phone.calls.filter((call) => call.module === module);

/** Draws the card; what it returns opens that of a day. */
function drawCard() {
  const card = createRef<FinishShareHandle>();
  renderView(
    <QueryClientProvider client={queryClient}>
      <FinishShare ref={card} />
    </QueryClientProvider>,
  );
  return (day: string) => act(() => card.current?.postData(day));
}

test('a card that could not be captured is shared as the picture of the app', async () => {
  useSchool();
  drawCard()('2024-03-05');
  expect(await screen.findByText('3月5日')).toBeVisible();
  fireEvent.click(screen.getByRole('button', {name: '微信好友'}));
  await waitFor(() => expect(callsOf('WeChat').at(-1)).toMatchObject({operation: 'shareToSession', args: [{type: 'imageResource', imageUrl: 'data:,'}]}));
});

test('a card has the words of its own day, also when those of another day come later', async () => {
  const school = useSchool();
  school.reply('getStudyPlanDayCalendarInfo', ({day}: {day: string}) => ({encourageText: `${day} 做得好`}));
  const openDay = drawCard();
  const release = school.hold('getStudyPlanDayCalendarInfo');
  openDay('2024-03-05');
  await waitFor(() => expect(school.sent('getStudyPlanDayCalendarInfo')).toHaveLength(1));
  // Later requests are answered at once again, while the first stays held until release. So the
  // words of 5 March arrive after those of 6 March and must not replace them.
  school.holdNoMore();
  openDay('2024-03-06');
  expect(await screen.findByText('2024-03-06 做得好')).toBeVisible();
  await act(async () => release());
  expect(screen.getByText('2024-03-06 做得好')).toBeVisible();
});

// The system's answer counts on the older Android only: at level 28 a denial refuses the card, at
// level 34 and on iOS it changes nothing.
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
  // Only a refusal leads to the offer to open the settings.
  if (isKept) return;
  fireEvent.click(screen.getByRole('button', {name: '去设置'}));
  await waitFor(() => expect(callsOf('DownloadApk')).toMatchObject([{operation: 'startAppSettings'}]));
});
