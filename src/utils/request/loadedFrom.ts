import {NativeModules} from 'react-native';

interface SourceCode {
  getConstants?: () => {scriptURL?: string | null};
}

/** Where the bundle came from, when a server sent it: without settings the school answers there too. */
export function loadedFrom(): string {
  const script = (NativeModules.SourceCode as SourceCode | undefined)?.getConstants?.().scriptURL;
  return /^https?:\/\/[^/]+/.exec(script ?? '')?.[0] ?? '';
}
