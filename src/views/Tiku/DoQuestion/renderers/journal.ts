/** A journal entry is kept as one text: rows joined by ";", each made of "direction,account,amount". */
export const emptyJournal = ',,;,,';

export const isWrittenIn = (journal = ''): boolean => /[^,;]/.test(journal);

/** A row that was added and left empty is no part of the entry. */
export const writtenRows = (journal: string): string => journal.split(';').filter(isWrittenIn).join(';');

export enum Column {
  Direction,
  Account,
  Amount,
}

export type JournalRow = [direction: string, account: string, amount: string];

export const readRows = (journal: string): JournalRow[] =>
  journal.split(';').map((row) => {
    const [direction = '', account = '', amount = ''] = row.split(',');
    return [direction, account, amount];
  });

export const writeCell = (journal: string, row: number, column: Column, value: string): string =>
  journal
    .split(';')
    .map((text, place) => {
      if (place !== row) return text;
      const cells = text.split(',');
      const count = Math.max(3, cells.length);
      return Array.from({length: count}, (_, index) => (index === column ? value : (cells[index] ?? ''))).join(',');
    })
    .join(';');

export const addRow = (journal: string): string => `${journal};,,`;

export const removeRow = (journal: string, row: number): string =>
  journal
    .split(';')
    .filter((_, place) => place !== row)
    .join(';');

/** Several points pass: the app does not judge amounts. */
export const isAmount = (text: string): boolean => /^[\d.]*$/.test(text);
