import {appConfig} from './appConfig';

/** The host of a plain address. One with a user name or odd signs has none: phones read those each in its own way. */
export const hostOf = (url: string): string | undefined =>
  /^https?:\/\/([a-z\d.-]+)(?::\d+)?(?=[/?#]|$)/i.exec(url)?.[1]?.toLowerCase();

const isUnder = (host: string, domain: string) => Boolean(domain) && (host === domain || host.endsWith(`.${domain}`));

const isSafe = (url: string) => /^https:/i.test(url);

/**
 * Whether the school itself answers at an address. Nobody else may get the sign-in token, nor say that it has expired:
 * where the school is reached safely, whoever listens on a plain line is somebody else.
 */
export function isSchools(url: string): boolean {
  const {BASE_URL, BASE_URL_Dev, BASE_URL_Product, SITE_DOMAIN, SISTER_SITE_DOMAIN} = appConfig;
  const host = hostOf(url);
  if (!host || (isSafe(BASE_URL) && !isSafe(url))) return false;
  // The last two are what the settings page of a developer build switches between.
  const isRoot = [BASE_URL, BASE_URL_Dev, BASE_URL_Product].some((root) => hostOf(root) === host);
  return isRoot || isUnder(host, SITE_DOMAIN) || isUnder(host, SISTER_SITE_DOMAIN);
}
