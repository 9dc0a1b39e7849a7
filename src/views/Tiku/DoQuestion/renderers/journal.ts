/** A journal entry is kept as one text: rows joined by ";", each made of "direction,account,amount". */
export const emptyJournal = ',,;,,';

export const isWrittenIn = (journal = ''): boolean => /[^,;]/.test(journal);

const figure = (cell: string) => {
  const text = cell.trim();
  return text && !Number.isNaN(Number(text)) ? String(Number(text)) : text;
};

/** What an entry books, whatever the order of its rows: "100.00" is 100, and a row that was left empty is no part of it. */
export const bookedBy = (journal: string): string =>
  journal
    .split(';')
    .map((row) => row.split(',').map(figure).join(','))
    .filter(isWrittenIn)
    .sort()
    .join(';');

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
