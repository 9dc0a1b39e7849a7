import {useSyncExternalStore} from 'react';

const KEY = 'gallery';

function subscribe(listener: () => void) {
  window.addEventListener('storage', listener);
  return () => window.removeEventListener('storage', listener);
}

/** The entry that is shown; "" for all. It survives a reload, and the phones beside each other follow it. */
export const useChosenEntry = (): string => useSyncExternalStore(subscribe, () => localStorage.getItem(KEY) ?? '');

export function chooseEntry(name: string) {
  localStorage.setItem(KEY, name);
  // Only the other windows hear of a change by themselves.
  window.dispatchEvent(new Event('storage'));
}
