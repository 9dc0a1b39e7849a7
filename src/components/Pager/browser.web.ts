import type {ComponentRef} from 'react';
import type {View} from 'react-native';

function scrollsSideways(element: Element | null, pager: Element): boolean {
  if (!element || element === pager) return false;
  const canScroll = element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX);
  return canScroll || scrollsSideways(element.parentElement, pager);
}

/** Keeps the browser from taking a finger's swipe for a scroll. What scrolls sideways in a page still does. */
export function holdSwipes(view: ComponentRef<typeof View> | null) {
  const pager = view as unknown as HTMLElement | null;
  if (!pager) return;
  let first: Touch | undefined;
  let isSwipe: boolean | undefined;

  pager.addEventListener('touchstart', ({touches}) => {
    first = touches[0];
    isSwipe = undefined;
  });
  pager.addEventListener('touchmove', (event) => {
    const touch = event.touches[0];
    if (!first || !touch) return;
    const isLevel = Math.abs(touch.clientX - first.clientX) > Math.abs(touch.clientY - first.clientY);
    isSwipe ??= isLevel && !scrollsSideways(event.target as Element, pager);
    if (isSwipe && event.cancelable) event.preventDefault();
  });
}

function stop(click: Event) {
  click.stopPropagation();
  click.preventDefault();
}

/** A mouse that is let go after a drag also clicks what lies under it. */
export function swallowClick(): void {
  window.addEventListener('click', stop, {capture: true, once: true});
  setTimeout(() => window.removeEventListener('click', stop, {capture: true}));
}

/** Keeps the keyboard's focus out of the pages that stand ready at the sides. */
export const seen = (isSeen: boolean): object => ({visibility: isSeen ? 'inherit' : 'hidden'});
