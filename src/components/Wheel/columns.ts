/** A row by itself, or with what the next wheel shows beside it: {'浙江省': [{'杭州市': ['西湖区']}]}. */
type WheelRow = string | number | {readonly [name: string]: readonly WheelRow[]};
/** One cascade (a plain list is the shortest), or several wheels that turn independently. */
export type WheelData = readonly WheelRow[] | readonly (readonly WheelRow[])[];

export interface WheelColumn {
  names: string[];
  /** The chosen row. */
  row: number;
}

const isSeparate = (data: WheelData): data is readonly (readonly WheelRow[])[] => Array.isArray(data[0]);
const nameOf = (row: WheelRow) => (typeof row === 'object' ? (Object.keys(row)[0] ?? '') : String(row));
const nextOf = (row?: WheelRow) => (typeof row === 'object' ? (Object.values(row)[0] ?? []) : []);

/** The wheels as they stand when these names are chosen. `places` tells apart rows of one name. */
export function wheelColumns(data: WheelData, chosen: readonly string[], places: readonly number[] = []): WheelColumn[] {
  if (isSeparate(data)) return data.map((rows, index) => columnOf(rows, chosen[index], places[index]));
  const columns: WheelColumn[] = [];
  for (let rows = data; rows.length; ) {
    const column = columnOf(rows, chosen[columns.length], places[columns.length]);
    columns.push(column);
    rows = nextOf(rows[column.row]);
  }
  return columns;
}

function columnOf(rows: readonly WheelRow[], chosen = '', place = 0): WheelColumn {
  const names = rows.map(nameOf);
  const row = names[place] === chosen ? place : names.indexOf(chosen);
  return {names, row: row < 0 ? nearest(names, chosen) : row};
}

/** A shorter month ends the 31st on its last day; any other missing name leads to the top. */
function nearest(names: string[], chosen: string): number {
  const [first = NaN, last = NaN, wanted = NaN] = [names[0], names.at(-1), chosen].map((name) => parseInt(name ?? '', 10));
  return first < last && last < wanted ? names.length - 1 : 0;
}
