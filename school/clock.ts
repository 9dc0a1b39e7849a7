export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** A moment in China: "2026-03-01 09:30:00". */
export const textOf = (moment: number): string => new Date(moment + 8 * HOUR).toISOString().slice(0, 19).replace('T', ' ');

/** Now, or some days ago. */
export const timeText = (daysAgo = 0): string => textOf(Date.now() - daysAgo * DAY);

/** Half past seven in the evening, some days from now: when most people have time. */
export const evening = (daysAhead: number): number => Date.parse(`${timeText(-daysAhead).slice(0, 10)}T19:30:00+08:00`);
