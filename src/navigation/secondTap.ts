import {navigationRef} from './navigationRef';
import {listenToWebPageClosed} from './webPageClosed';

/** So long a slow phone may take until a page of the host covers the screen. */
export const UNTIL_COVERED = 1000;
const none = {page: '', at: 0};
let last = none;
// Who has closed it may open it again at once.
listenToWebPageClosed(() => (last = none));

/** Whether this screen has only just asked for the same page: for a double tap the host would open it twice. */
export function isSecondTap(asked: unknown): boolean {
  const screen = navigationRef.current?.getCurrentRoute()?.key;
  const page = JSON.stringify([screen, asked]);
  const at = Date.now();
  if (screen && page === last.page && Math.abs(at - last.at) < UNTIL_COVERED) return true;
  last = {page, at};
  return false;
}
