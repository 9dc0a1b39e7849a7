export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** A moment as the clock on this machine's wall shows it: "2026-03-01 09:30:00". The app beside the school reads it by the same clock. */
export const textOf = (moment: number): string => new Date(moment).toLocaleString('sv-SE');

/** Now, or some days ago. */
export const timeText = (daysAgo = 0): string => textOf(Date.now() - daysAgo * DAY);

/** Half past seven in the evening, some days from now: when most people have time. */
export const evening = (daysAhead: number): number => Date.parse(`${timeText(-daysAhead).slice(0, 10)}T19:30:00`);
