const NONE = '0001-01-01';
const isNone = (time?: string | null): boolean => !time || time.startsWith(NONE);

/** The date of the school's text; "" for none. */
export const dayOf = (time?: string | null): string => (isNone(time) ? '' : time!.slice(0, 10));
export const monthOf = (time?: string | null): string => dayOf(time).slice(0, 7);
