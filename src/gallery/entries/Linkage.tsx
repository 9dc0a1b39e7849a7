/*
 * Shows the linked pickers twice over the same columns, so a choice in one also changes the other.
 */
import {useState} from 'react';

import Linkage from '../../components/linkage';
import {State} from '../State';

/**
 * Counts down from 2026 at index 0 to 2017 at index 9. The starting values 2026 and 1 below are
 * both in their lists.
 */
const years = Array.from({length: 10}, (_, index) => ({name: `${2026 - index}年`, value: 2026 - index}));
const subjects = ['财务管理', '经济法', '中级会计实务'].map((name, index) => ({name, value: index + 1}));

export default function LinkageEntry() {
  const [columns, setColumns] = useState([
    {value: 2026, list: years},
    {value: 1, list: subjects},
  ]);
  return (
    <>
      <State name="未选择时显示占位文字">
        <Linkage dataList={columns} updateData={setColumns} placeholderTextArr={['', '科目']} />
      </State>
      <State name="靠左">
        <Linkage dataList={columns} updateData={setColumns} align="left" />
      </State>
    </>
  );
}
