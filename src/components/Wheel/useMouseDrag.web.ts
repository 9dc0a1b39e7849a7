import {useEffect, type RefObject} from 'react';

/** How far a released wheel runs on: its speed over this many milliseconds. */
const RUN_OUT = 180;

/** Lets a mouse turn a wheel as a finger does; the browser scrolls by touch only. */
export function useMouseDrag(scroller: RefObject<unknown>, rowHeight: number): void {
  useEffect(() => {
    const wheel = scroller.current as HTMLElement;
    let last: {y: number; time: number} | undefined;
    let speed = 0;
    let travelled = 0;

    const press = ({pointerType, button, clientY}: PointerEvent) => {
      if (pointerType !== 'mouse' || button !== 0) return;
      last = {y: clientY, time: performance.now()};
      speed = travelled = 0;
    };
    const move = ({clientY, pointerId}: PointerEvent) => {
      if (!last) return;
      const [distance, time] = [last.y - clientY, performance.now()];
      travelled += Math.abs(distance);
      if (travelled > 4 && !wheel.hasPointerCapture(pointerId)) {
        // From here on the row under the mouse gets no click.
        wheel.setPointerCapture(pointerId);
        wheel.style.scrollSnapType = 'none';
      }
      speed = distance / Math.max(1, time - last.time);
      wheel.scrollTop += distance;
      last = {y: clientY, time};
    };
    const release = () => {
      if (last && travelled > 4) {
        const isStill = performance.now() - last.time > 60;
        const row = Math.round((wheel.scrollTop + (isStill ? 0 : speed * RUN_OUT)) / rowHeight);
        // `scrollTo` is the kit's here.
        wheel.scroll({top: row * rowHeight, behavior: 'smooth'});
      }
      last = undefined;
    };
    const rest = () => {
      if (!last) wheel.style.scrollSnapType = '';
    };

    const handlers = {pointerdown: press, pointermove: move, pointerup: release, pointercancel: release, scrollend: rest};
    const entries = Object.entries(handlers) as [string, EventListener][];
    entries.forEach(([name, handler]) => wheel.addEventListener(name, handler));
    return () => entries.forEach(([name, handler]) => wheel.removeEventListener(name, handler));
  }, [scroller, rowHeight]);
}
