/** A cell before it has its place: how far it reaches, and how much text it holds. */
interface TableCell {
  columnSpan: number;
  rowSpan: number;
  /** As wide as its text in one line. */
  textWidth: number;
}
type PlacedCell<Cell> = Cell & {row: number; column: number};

/** Gives each cell its column: those that reach down from above push the others to the right. */
export function placeCells<Cell extends TableCell>(rows: Cell[][]): PlacedCell<Cell>[] {
  const taken = new Set<string>();
  return rows.flatMap((cells, row) => {
    let column = 0;
    return cells.map((cell) => {
      while (taken.has(`${row},${column}`)) column++;
      const rowSpan = Math.min(cell.rowSpan, rows.length - row);
      const placed = {...cell, rowSpan, row, column};
      for (let down = 0; down < rowSpan; down++) {
        for (let right = 0; right < cell.columnSpan; right++) taken.add(`${row + down},${column + right}`);
      }
      return placed;
    });
  });
}

const NARROWEST = 44;
/** Texts break into more lines until the table fits; a table of many columns keeps the last measure and scrolls. */
const widest = [220, 160, 120, 90, 70, 58];

export function columnWidths(cells: PlacedCell<TableCell>[], room: number): number[] {
  const wanted: number[] = [];
  for (const {column, columnSpan, textWidth} of cells) {
    for (let index = column; index < column + columnSpan; index++) {
      wanted[index] = Math.max(wanted[index] ?? NARROWEST, columnSpan === 1 ? textWidth : 0);
    }
  }
  const options = widest.map((most) => wanted.map((width) => Math.min(width, most)));
  const chosen = options.find((widths) => sum(widths) <= room) ?? options.at(-1) ?? [];
  const stretch = Math.max(1, room / sum(chosen));
  return chosen.map((width) => Math.floor(width * stretch));
}

/** A cell that reaches over several rows makes the last of them higher when it needs to. */
export function rowHeights(cells: PlacedCell<TableCell>[], heights: number[]): number[] {
  const rows: number[] = [];
  const inOrder = cells.map((cell, index) => ({...cell, height: heights[index] ?? 0})).sort((a, b) => a.rowSpan - b.rowSpan);
  for (const {row, rowSpan, height} of inOrder) {
    const last = row + rowSpan - 1;
    rows[last] = Math.max(rows[last] ?? 0, height - sum(rows.slice(row, last)));
  }
  return Array.from(rows, (height = 0) => height);
}

export const sum = (lengths: (number | undefined)[]): number => lengths.reduce<number>((total, length = 0) => total + length, 0);
