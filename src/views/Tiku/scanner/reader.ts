/** Phones have their own reader for codes, and always a camera. */
export const prepareReader = (): Promise<unknown> => Promise.resolve();
export const canTypeCode: boolean = false;
