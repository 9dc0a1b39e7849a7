const inFrame = () => window.parent !== window;

/** Turns the phone. The frame on a desk turns; a narrow window can't, so there the app turns in it. */
export function turnPhone(isLandscape: boolean) {
  if (inFrame()) window.parent.postMessage({turn: isLandscape}, window.location.origin);
  else document.documentElement.classList.toggle('turned', isLandscape);
}

/** The window is upright and the turned app lies on its side in it. */
export const isOnItsSide = (): boolean =>
  document.documentElement.classList.contains('turned') && window.matchMedia('(orientation: portrait)').matches;
