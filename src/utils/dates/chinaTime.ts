const AHEAD = 8 * 3_600_000;

/** A moment as clocks in China show it, "YYYY-MM-DD HH:mm:ss", wherever the phone is. */
export const chinaTime = (milliseconds = Date.now()): string =>
  new Date(milliseconds + AHEAD).toISOString().slice(0, 19).replace('T', ' ');

/** A text of the school by the clocks in China; one without a zone is theirs already. */
export const inChina = (text: string): string =>
  /(Z|[+-]\d\d:?\d\d)$/i.test(text.slice(10)) ? chinaTime(Date.parse(text)) : text.replace('T', ' ');
