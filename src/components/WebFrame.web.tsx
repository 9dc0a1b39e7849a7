/**
 * Frames http(s) pages under an opaque origin; other addresses render nothing.
 */
export const WebFrame = ({url}: {url: string}) =>
  /^https?:\/\//i.test(url) ? <iframe title="网页" src={url} sandbox="allow-scripts allow-popups allow-forms" style={{flex: 1, border: 0}} /> : null;
