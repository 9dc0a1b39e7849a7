/*
 * Lets a bookkeeping entry be filled in as a table while the whole table is kept as one text.
 * readRows turns that text into rows for JournalTable, and each edit makes a new text through
 * writeCell, addRow or removeRow. A written cell is reported to handleAnswer, whereas an added row
 * alone changes only the text held here.
 */
import {useEffect} from 'react';

import {hideWheelPicker, openWheelPicker} from '../../../../components/Wheel';
import type {RendererProps} from '../renderer';
import {fenluList} from './fenluList';
import {addRow, Column, emptyJournal, readRows, removeRow, writeCell} from './journal';
import {JournalTable} from './JournalTable';
import {Skeleton} from './Skeleton';
import {useAnswerText} from './useAnswerText';

/**
 * Keyed by column, so that choose can serve both kinds of cell.
 */
const pickers = {
  [Column.Direction]: {title: '借贷', data: ['借', '贷']},
  [Column.Account]: {title: '科目', data: fenluList, rowHeight: 40},
};

/** A bookkeeping entry, written as a table. */
export default function Journalizing({handleAnswer, ...props}: RendererProps) {
  const {question, isDetail = false} = props;
  const {id, answers = []} = question;
  const [journal, setJournal] = useAnswerText(question, emptyJournal);
  // A picker belongs to the table that it was opened for.
  useEffect(() => hideWheelPicker, [question.answers, id]);

  // The first field alone carries the journal; further fields pass through unchanged. Without
  // fields the reported list is empty.
  const report = (next: string) => {
    setJournal(next);
    handleAnswer?.(id, answers.map((field, place) => (place === 0 ? {...field, value: next} : field)));
  };
  const write = (row: number, column: Column, value: string) => report(writeCell(journal, row, column, value));
  // Where nothing was written yet, there is no answer to change.
  const remove = (row: number) => (answers[0]?.value ? report : setJournal)(removeRow(journal, row));
  const choose = (row: number, column: Column.Direction | Column.Account) =>
    openWheelPicker({
      ...pickers[column],
      confirmText: '确认',
      cancelText: '取消',
      // A confirmation without a value counts as ''.
      onConfirm: ([chosen = '']) => write(row, column, chosen),
    });

  return (
    <Skeleton {...props}>
      <JournalTable
        rows={readRows(journal)}
        isReadOnly={isDetail}
        onChoose={choose}
        onAmount={(row, amount) => write(row, Column.Amount, amount)}
        onAdd={() => setJournal(addRow(journal))}
        onDelete={remove}
      />
    </Skeleton>
  );
}
