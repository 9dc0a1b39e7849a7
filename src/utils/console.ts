const silent = (_value?: unknown) => undefined;

/** The app's log: no build writes a line, so no token or answer can end up in one. */
export const console = {warn: silent, log: silent, info: silent, error: silent, debug: silent};
