/** The host shows the app itself. */
export const runInPage = (_name: string): void => undefined;
