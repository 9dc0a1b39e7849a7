const NONE = '0001-01-01';
const isNone = (time?: string | null): boolean => !time || time.startsWith(NONE);

/** The date of the school's text; "" for none. */
export const dayOf = (time?: string | null): string => (isNone(time) ? '' : time!.slice(0, 10));
export const monthOf = (time?: string | null): string => dayOf(time).slice(0, 7);

/** "1990-03-05" as the wheels name it: 1990, 3月, 5日. */
export const wheelNames = (date: string): string[] =>
  date ? date.split('-').map((part, index) => `${Number(part)}${['', '月', '日'][index] ?? ''}`) : [];

export const dateOfWheels = (names: string[]): string => names.map((name) => String(parseInt(name, 10)).padStart(2, '0')).join('-');
