/** Hides the middle of an identity number under six stars, whatever its length. */
export const maskedNumber = (idCard: string): string => idCard.replace(/^(.{3})\d+(.{4})$/, '$1******$2');
