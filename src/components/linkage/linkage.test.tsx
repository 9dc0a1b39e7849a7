/*
 * Drives the filter bar through a caller that keeps the columns in state, then compares the header
 * texts with the choices reported to `updateData`. `openFilter` mounts that caller, and `choose`
 * opens one list and taps an option in it.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react';
import {useState} from 'react';

import {renderView} from '../../testing/renderView';
import Linkage, {type LinkageColumn} from './index';

const years = [2026, 2025, 2024].map((value) => ({name: `${value}年`, value}));
const subjects = ['经济法', '财务管理'].map((name, index) => ({name, value: index + 1}));
/**
 * Serves as the initial state in both tests, so `Linkage` has to copy the columns before it sets a
 * value; the first test checks this at its end.
 */
const columns: LinkageColumn[] = [{value: 2026, list: years}, {value: 1, list: subjects}];

function openFilter(placeholderTextArr: string[]) {
  const updateData = jest.fn();
  function List() {
    const [dataList, setDataList] = useState(columns);
    return (
      <Linkage
        dataList={dataList}
        placeholderTextArr={placeholderTextArr}
        updateData={(changed, chosen) => {
          updateData(chosen);
          setDataList(changed);
        }}
      />
    );
  }
  renderView(<List />);
  return updateData;
}
const headers = () => screen.getAllByRole('button').map(({textContent}) => textContent).slice(0, 2);
async function choose(header: string, option: string) {
  fireEvent.click(screen.getByRole('button', {name: header}));
  // The list opens only after the bar has been measured, which takes a promise, so the option has
  // to be waited for.
  fireEvent.click(await screen.findByRole('radio', {name: option}));
}

test('placeholders show at first and whenever the first option of any column was chosen last', async () => {
  const updateData = openFilter(['', '科目']);
  expect(headers()).toEqual(['2026年', '科目']);

  await choose('科目', '财务管理');
  expect(updateData).toHaveBeenLastCalledWith({index: 1, value: 2});
  expect(headers()).toEqual(['2026年', '财务管理']);

  // This option is at position 0, so the second header falls back to its placeholder, though its
  // column still holds 2.
  await choose('2026年', '2026年');
  expect(updateData).toHaveBeenLastCalledWith({index: 0, value: 2026});
  expect(headers()).toEqual(['2026年', '科目']);
  expect(columns.map(({value}) => value)).toEqual([2026, 1]);
});

test('placeholders that do not match the columns never show; closing the list changes nothing', async () => {
  // Three placeholders for two columns fail the length check in `findTitle`, so option names show
  // even before a choice.
  const updateData = openFilter(['', '科目', '班级']);
  expect(headers()).toEqual(['2026年', '经济法']);

  // A second tap on the open header closes the list, and so does the dimmed area under it.
  for (const close of ['2026年', '关闭筛选']) {
    fireEvent.click(screen.getByRole('button', {name: '2026年'}));
    await screen.findByRole('radio', {name: '2025年'});
    fireEvent.click(screen.getByRole('button', {name: close}));
    await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
  }
  expect(updateData).not.toHaveBeenCalled();
});
