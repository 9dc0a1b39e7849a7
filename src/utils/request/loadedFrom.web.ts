/**
 * Takes the page's own origin, scheme, host and any non-default port, without path or trailing
 * slash.
 */
export const loadedFrom = (): string => window.location.origin;
