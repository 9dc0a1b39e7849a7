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
export const seen = (isSeen: boolean): object => ({visibility: isSeen ? 'visible' : 'hidden'});
