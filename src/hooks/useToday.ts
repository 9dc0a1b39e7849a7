import {useEffect, useEffectEvent, useRef, useState, useSyncExternalStore} from 'react';
import {AppState} from 'react-native';

import {addDays, today} from '../utils/dates/calendarDays';

/** The day on the phone's clock. The view redraws when it turns, and when a phone that slept through that is back. */
export const useToday = (): string => useSyncExternalStore(followDays, today);

function followDays(tell: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const follow = () => {
    tell();
    clearTimeout(timer);
    timer = setTimeout(follow, Date.parse(`${addDays(today(), 1)}T00:00:00`) - Date.now());
  };
  follow();
  const returns = AppState.addEventListener('change', follow);
  return () => {
    clearTimeout(timer);
    returns.remove();
  };
}

/** Calls back when the day has turned. */
export function useDayTurn(onTurn: () => unknown): void {
  const now = useToday();
  const last = useRef(now);
  const tell = useEffectEvent(onTurn);
  useEffect(() => {
    if (last.current !== now) void tell();
    last.current = now;
  }, [now]);
}

/** A chosen day, or the month or week it lies in, that begins with today. Where it still stands on today, it goes along when the day turns. */
export function useChoiceFromToday(placeOf: (day: string) => string = (day) => day) {
  const now = placeOf(useToday());
  const [last, setLast] = useState(now);
  const [choice, choose] = useState(now);
  if (now !== last) {
    setLast(now);
    if (choice === last) choose(now);
  }
  return [choice, choose] as const;
}
