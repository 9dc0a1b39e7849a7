import {useEffect, useState} from 'react';

/**
 * The time of the device in milliseconds; the view redraws each second. It ends at `until` and with the view.
 * A phone that slept shows the right time at its first tick.
 */
export function useClock(until = Infinity): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (Date.now() >= until) return;
    const timer = setInterval(() => {
      const time = Date.now();
      setNow(time);
      if (time >= until) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [until]);
  return now;
}
