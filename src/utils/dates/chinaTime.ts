const AHEAD = 8 * 3_600_000;

/** A moment as clocks in China show it, "YYYY-MM-DD HH:mm:ss", wherever the phone is. */
export const chinaTime = (milliseconds = Date.now()): string =>
  new Date(milliseconds + AHEAD).toISOString().slice(0, 19).replace('T', ' ');
