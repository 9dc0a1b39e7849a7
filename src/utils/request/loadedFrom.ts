import {NativeModules} from 'react-native';

/** Where the bundle came from, when a server sent it: without settings the school answers there too. */
export function loadedFrom(): string {
  const script = (NativeModules.SourceCode as {scriptURL?: string} | undefined)?.scriptURL;
  return /^https?:\/\/[^/]+/.exec(script ?? '')?.[0] ?? '';
}
