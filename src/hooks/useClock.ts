import {useEffect, useState} from 'react';

/**
 * The time of the device in milliseconds; the view redraws each second. It ends at `until` and with the view.
 * A phone that slept shows the right time at its first tick.
 */
export function useClock(until = Infinity): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => {
      const time = Date.now();
      // Also where the end has come before the first tick: a phone can sleep through all that is between.
      setNow((last) => (last >= until ? last : time));
      if (time >= until) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [until]);
  return now;
}
