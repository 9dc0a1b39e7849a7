export function isEmpty(value: unknown): boolean {
  if (!value) return true;
  if (typeof value === 'string') return /^[ \t\r\n]*$/.test(value);
  return typeof value === 'object' && ((value as {length?: unknown}).length === 0 || Object.keys(value).length === 0);
}

export const getUserName = ({nickname, username}: {nickname?: string; username?: string}): string | undefined =>
  isEmpty(nickname) ? username : nickname;

/** Hides the middle of a phone number. */
export const simplePhoneNum = <Value>(mobile: Value): Value | string =>
  typeof mobile === 'string' ? mobile.replace(/^(\d{3})\d{4}(?=\d)/, '$1****') : mobile;

/**
 * A mobile number as contacts and keyboards fill it in, with spaces, the country's code and invisible marks of direction,
 * becomes the bare number. Other texts stay as they were typed.
 */
export const plainPhoneNum = (text: string): string =>
  text.replace(/[\s\u200B-\u200F\u202A-\u202E-]/g, '').replace(/^(\+|00)?86(?=1\d{10}$)/, '');

export function sizeFormat(bytes?: number): string {
  if (!bytes) return '0B';
  const size = bytes / 1024;
  return size > 1024 ? `${(size / 1024).toFixed(1)}MB` : `${Math.round(size)}KB`;
}
