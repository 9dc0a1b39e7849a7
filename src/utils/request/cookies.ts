/** The web pages' cookies are the host's affair; these keep the places where it will be told. */
export const CookieSet = (_name: 'token' | 'app_version', _value: string | null): void => undefined;
export const clearCookies = (): void => undefined;
