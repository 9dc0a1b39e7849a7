export const toNormal = (value: number): string => String(value).padStart(2, '0');

/** "MM:SS"; the minutes go on beyond an hour. */
export function minutesAndSeconds(seconds: number | string): string {
  const whole = Math.trunc(Number(seconds)) || 0;
  return `${toNormal(Math.floor(whole / 60))}:${toNormal(whole % 60)}`;
}

/** A stretch of time in whole days, hours, minutes and seconds. */
export function splitDuration(milliseconds: number) {
  const seconds = Math.floor(milliseconds / 1000);
  return {
    days: Math.floor(seconds / 86400),
    hours: Math.floor(seconds / 3600) % 24,
    minutes: Math.floor(seconds / 60) % 60,
    seconds: seconds % 60,
  };
}

/** How long somebody watched, as the weekly report tells it. */
export function watchTime(wholeSeconds: number): string {
  const {days, hours: rest, minutes, seconds} = splitDuration(wholeSeconds * 1000);
  const hours = days * 24 + rest;
  if (!hours && !minutes) return '未观看';
  if (hours) return `${hours}小时${minutes ? `${minutes}分` : ''}`;
  return `${minutes}:${seconds || ''}`;
}
