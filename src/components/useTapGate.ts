import {useRef} from 'react';

/** Lets one tap through in so many milliseconds: a list that opens slowly is tapped again. */
export function useTapGate<Args extends unknown[]>(onTap: (...args: Args) => unknown, pause: number) {
  const last = useRef(-Infinity);
  return (...args: Args) => {
    const now = Date.now();
    if (now - last.current <= pause) return;
    last.current = now;
    void onTap(...args);
  };
}
