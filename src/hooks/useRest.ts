import {useEffect, useLayoutEffect, useRef} from 'react';

/** So long without a movement, and what is scrolled stands still. */
export const REST = 120;

/**
 * Tells where a scroller has come to rest; call what it returns with every movement. The view may have been drawn anew
 * since the last one, so the callback of the newest drawing counts.
 */
export function useRest(onRest: (offset: number) => void): (offset: number) => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const newest = useRef(onRest);
  useLayoutEffect(() => {
    newest.current = onRest;
  }, [onRest]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (offset) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => newest.current(offset), REST);
  };
}
