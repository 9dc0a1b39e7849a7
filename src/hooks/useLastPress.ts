import {useEffect, useRef} from 'react';

/** Presses in quick succession count as one: the handler runs `delay` milliseconds after the last. */
export function useLastPress<Args extends unknown[]>(handler: (...args: Args) => unknown, delay: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (...args: Args) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => void handler(...args), delay);
  };
}
