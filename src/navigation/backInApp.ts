import {AppState} from 'react-native';

import {isIOS} from '../utils/device/deviceUtils';
import {emit, listen} from '../utils/events';
import {UNTIL_COVERED} from './secondTap';
import {listenToWebPageClosed} from './webPageClosed';

const tellClosed = () => emit('hostPageClosed');

/** So long a page of the host may take to load. */
const UNTIL_LOADED = 10_000;

/** When a page of the host was opened over an iPhone's app, as long as nobody has told that it has gone. */
let openedAt: number | undefined;

/**
 * A page of the host covers the app. Android itself tells when it has gone. An iPhone's host tells it at most by ending the
 * call that opened the page; where that has ended at once, the first touch on the app tells.
 */
export function tellWhenClosed(call: unknown): void {
  const at = Date.now();
  if (isIOS()) openedAt = at;
  const onEnd = () => {
    if (!isIOS()) return tellClosed();
    // An impatient touch may have come before the page did.
    openedAt ??= at;
    tellReturn();
    // It may have waited only for the page to load: then the first touch still has to tell.
    if (Math.abs(Date.now() - at) < UNTIL_LOADED) openedAt = Date.now();
  };
  if (call instanceof Promise) call.then(onEnd, onEnd);
}

/**
 * The call has ended, or the student touches the app: he has it before him again. Right after the opening it is only a call
 * that doesn't wait for him, or the second tap on what has opened the page.
 */
export function tellReturn(): void {
  if (openedAt === undefined || Math.abs(Date.now() - openedAt) < UNTIL_COVERED) return;
  openedAt = undefined;
  tellClosed();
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
