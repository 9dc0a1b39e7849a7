/*
 * Tests the wheels at two levels: `wheelColumns` alone as a table of choices, then the picker
 * opened over a real screen and worked by clicks and scrolling. The screen tests follow a choice
 * from the wheel through the refilled columns to `onConfirm`.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {REST} from '../../hooks/useRest';
import {renderScreen} from '../../testing/renderScreen';
import {useSchool} from '../../testing/school';
import {wheelColumns, type WheelData} from './columns';
import {hasOpenWheelPicker, openWheelPicker} from './index';

const years: WheelData = [{2024: [{'1月': ['1日', '31日']}, {'2月': ['1日', '29日']}]}, {2023: [{'2月': ['1日', '28日']}]}];

// In the row for another year, 2023 has no 1月, so its only month stands; there 1 < 28 < 31 leads
// to the last day.
test.each([
  ['a plain list', ['男', '女'], ['女'], ['女']],
  ['a name that is not there', ['男', '女'], ['未选择'], ['男']],
  ['wheels of their own', [['上午', '下午'], ['00', '01']], ['下午', '01'], ['下午', '01']],
  ['a cascade', years, ['2024', '2月', '29日'], ['2024', '2月', '29日']],
  ['a shorter month', years, ['2024', '2月', '31日'], ['2024', '2月', '29日']],
  ['another year', years, ['2023', '1月', '31日'], ['2023', '2月', '28日']],
  ['a year that is too late', years, ['2030'], ['2024', '1月', '1日']],
  ['nothing to choose from', [], ['x'], []],
] as [string, WheelData, string[], string[]][])('%s', (_, data, chosen, shown) => {
  expect(wheelColumns(data, chosen).map(({names, row}) => names[row])).toEqual(shown);
});

const standing = () => screen.getAllByRole('radio', {checked: true}).map(({textContent}) => textContent);

test('turning one wheel refills the next; a wheel that still runs is waited for', async () => {
  useSchool();
  await renderScreen('AddressManger');
  const onConfirm = jest.fn();
  act(() => openWheelPicker({title: '日期', data: years, selected: [2024, '1月', '31日'], onConfirm}));
  // Ignored, because the date picker is still open.
  act(() => openWheelPicker({title: '性别', data: ['男'], onConfirm}));
  expect(screen.queryByText('性别')).toBeNull();

  await userEvent.click(screen.getByRole('radio', {name: '2月'}));
  expect(standing()).toEqual(['2024', '2月', '29日']);

  const [yearWheel] = screen.getAllByRole('radiogroup');
  // One row is 40 high by default, so this is row 1, 2023.
  yearWheel!.scrollTop = 40;
  fireEvent.scroll(yearWheel!);
  // A busy phone comes to the tap before it comes to the wheel that has stopped.
  const busyUntil = Date.now() + 2 * REST;
  // Blocks the thread, so no overdue timer runs before the click. `confirm` then finds a wheel
  // still running and tries again later.
  while (Date.now() < busyUntil);
  fireEvent.click(screen.getByRole('button', {name: '确定'}));
  // The 29日 chosen in 2024 becomes 28日, row 1 of the refilled wheel.
  await waitFor(() => expect(onConfirm).toHaveBeenCalledWith(['2023', '2月', '28日'], [1, 0, 1]));
  expect(hasOpenWheelPicker()).toBe(false);
  // The picker counts as closed at once, but its sheet may take longer to go.
  await waitFor(() => expect(screen.queryByText('日期')).toBeNull());
});

test('a name that stands twice keeps the place where the wheel stopped', async () => {
  useSchool();
  await renderScreen('AddressManger');
  const onConfirm = jest.fn();
  act(() => openWheelPicker({data: ['现金', '存货', '现金'], onConfirm}));
  // By name alone the first row would be found; the stored place 2 keeps the third.
  await userEvent.click(screen.getAllByRole('radio', {name: '现金'})[1]!);
  expect(screen.getAllByRole('radio').map((row) => row.ariaChecked)).toEqual(['false', 'false', 'true']);
  await userEvent.click(screen.getByRole('button', {name: '确定'}));
  await waitFor(() => expect(onConfirm).toHaveBeenCalledWith(['现金'], [2]));
});
