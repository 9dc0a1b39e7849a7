import {useRef, useState} from 'react';

import {useReturn} from './useReturn';

/**
 * Lets one tap through in so many milliseconds: a list that opens slowly is tapped again.
 * Who comes back from another screen may tap at once. With `isClosedAtFirst` the tap that opened the screen counts as well.
 */
export function useTapGate<Args extends unknown[]>(onTap: (...args: Args) => unknown, pause: number, isClosedAtFirst = false) {
  const [created] = useState(Date.now);
  const last = useRef(isClosedAtFirst ? created : -Infinity);
  useReturn(() => {
    last.current = -Infinity;
  });
  return (...args: Args) => {
    const now = Date.now();
    // A phone may set its clock back meanwhile: that must not close the gate for hours.
    if (now >= last.current && now - last.current <= pause) return;
    last.current = now;
    void onTap(...args);
  };
}
