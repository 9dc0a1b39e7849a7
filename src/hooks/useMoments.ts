import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {AppState} from 'react-native';

import {useToday} from './useToday';

/** A timer can't wait for weeks: at least once an hour the clock is looked at. */
const LONGEST = 3_600_000;

/** The time of the device in milliseconds; the view redraws when one of these moments comes, and not between them. */
export function useMoments(moments: readonly number[]): number {
  const [now, setNow] = useState(Date.now);
  const all = moments.join();
  useEffect(() => {
    const ahead = all.split(',').map(Number);
    let timer: ReturnType<typeof setTimeout>;
    const follow = () => {
      clearTimeout(timer);
      const time = Date.now();
      setNow((last) => (ahead.some((moment) => last < moment && moment <= time) ? time : last));
      const next = Math.min(...ahead.filter((moment) => moment > time));
      if (next < Infinity) timer = setTimeout(follow, Math.min(next - time, LONGEST));
    };
    follow();
    // While a phone sleeps its timers may stand still.
    const returns = AppState.addEventListener('change', follow);
    return () => {
      clearTimeout(timer);
      returns.remove();
    };
  }, [all]);
  return now;
}

/** The same for a count of the days that are left. Most turn at midnight; `daysLeft` goes by Greenwich, and turns at 8 o'clock in China. */
export function useDayCount(): number {
  const day = useToday();
  return useMoments([Date.parse(`${day}T00:00:00`), Date.parse(day)]);
}

/** Calls back at each of these moments: the school may say something else from then on. */
export function useTurns(moments: readonly number[], onTurn: () => unknown): void {
  const turn = useMoments(moments);
  const last = useRef(turn);
  const tell = useEffectEvent(onTurn);
  useEffect(() => {
    if (last.current !== turn) tell();
    last.current = turn;
  }, [turn]);
}
