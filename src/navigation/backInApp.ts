import {AppState} from 'react-native';

import {emit, listen} from '../utils/events';
import {listenToWebPageClosed} from './webPageClosed';

/** A page of the host covers the app. Android itself tells when it has gone, an iPhone's host only by ending the call that opened it. */
export function tellWhenClosed(call: unknown): void {
  const tell = () => emit('hostPageClosed');
  if (call instanceof Promise) call.then(tell, tell);
}

/** Two signs within this time tell of the same return. */
const ONE_RETURN = 1000;

/** Calls back when the student is back from another app, or from a page, a player or a room of the host. */
export function listenToBackInApp(onBack: () => void): () => void {
  let last = {sign: '', at: 0};
  const tell = (sign: string) => {
    const at = Date.now();
    if (sign !== last.sign && Math.abs(at - last.at) < ONE_RETURN) return;
    last = {sign, at};
    onBack();
  };
  const signs = [
    AppState.addEventListener('change', (state) => state === 'active' && tell('app')),
    listenToWebPageClosed(() => tell('web page')),
    listen('hostPageClosed', () => tell('player')),
  ];
  return () => signs.forEach((sign) => sign.remove());
}
