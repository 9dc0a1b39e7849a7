/** 8 to 20 characters of at least two kinds: digits, Latin letters, others. */
export const passwordTest = (password: string): boolean =>
  /^(?![0-9]+$)(?![a-zA-Z]+$)(?![^0-9a-zA-Z]+$).{8,20}$/.test(password);
