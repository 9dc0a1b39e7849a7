import {View} from 'react-native';

import {overlays} from './overlays';

/** So long after the first tap of a double tap, in milliseconds, and so far from it, in points, the second may come. */
const PAUSE = 400;
const SLIP = 40;

export interface Tap {
  pageX: number;
  pageY: number;
  /** When it came. */
  at: number;
}

/**
 * Takes the second tap where the first has just closed a dialog: it would press what lies below. The rest of the page
 * can be tapped at once, and all of it when the back key or a late answer has closed the dialog.
 */
export function takeSecondTap({pageX, pageY, at}: Tap): void {
  if (Math.abs(Date.now() - at) > PAUSE) return;
  const id = overlays.newId();
  const place = {position: 'absolute', left: pageX - SLIP, top: pageY - SLIP, width: 2 * SLIP, height: 2 * SLIP} as const;
  // Android would leave out a view that draws nothing.
  overlays.put(id, <View collapsable={false} style={place} />);
  setTimeout(() => overlays.remove(id), PAUSE);
}
