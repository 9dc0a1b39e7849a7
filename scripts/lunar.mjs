// Writes the lunar years from 1900 to 2100 into src/utils/dates/lunarInfo.ts, as this runtime's own Chinese calendar
// counts them: the engines of the phones know no lunar dates.
import {writeFile} from 'node:fs/promises';

const DAY = 86_400_000;
const calendar = new Intl.DateTimeFormat('en-u-ca-chinese', {timeZone: 'UTC', year: 'numeric', month: 'numeric', day: 'numeric'});
const read = (time) => Object.fromEntries(calendar.formatToParts(time).map(({type, value}) => [type, value]));

/** By year: how many days each of its months has, a leap month as "4bis". */
const years = new Map();
for (let time = Date.UTC(1900, 0, 31); ; time += DAY) {
  const {relatedYear, month} = read(time);
  if (Number(relatedYear) > 2100) break;
  const months = years.get(relatedYear) ?? new Map();
  years.set(relatedYear, months.set(month, (months.get(month) ?? 0) + 1));
}

/** Bit 16 - m: month m has 30 days. The lowest four name the leap month, and bit 16 is its own length. */
const pack = (months) =>
  [...months].reduce((bits, [name, days]) => {
    const month = parseInt(name, 10);
    const isLong = days === 30 ? 1 : 0;
    return bits + (name.endsWith('bis') ? month + (isLong << 16) : isLong << (16 - month));
  }, 0);

const rows = [...years.values()].map((months) => `0x${pack(months).toString(16).padStart(5, '0')}`);
const lines = Array.from({length: Math.ceil(rows.length / 10)}, (_, line) => `  ${rows.slice(line * 10, line * 10 + 10).join(', ')},`);
await writeFile(
  'src/utils/dates/lunarInfo.ts',
  `/*
 * The lunar years from 1900 to 2100, written by \`node scripts/lunar.mjs\`. Bits 15 to 4: months 1 to 12, set for 30
 * days and clear for 29; bits 3 to 0: the leap month, 0 for none; bit 16: the leap month has 30 days.
 */
export const lunarInfo: readonly number[] = [
${lines.join('\n')}
];
`,
);
