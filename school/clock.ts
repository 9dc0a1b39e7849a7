const DAY = 86_400_000;

/** Now, or some days ago, in China: "2026-03-01 09:30:00". */
export const timeText = (daysAgo = 0): string =>
  new Date(Date.now() - daysAgo * DAY + DAY / 3).toISOString().slice(0, 19).replace('T', ' ');
