import {getOrientationAsync, lockAsync, Orientation, OrientationLock, unlockAsync} from 'expo-screen-orientation';

import {harmless} from '../harmless';

const lock = (side: OrientationLock) => void lockAsync(side).catch(harmless);

/** How the phone's screen stands. A page that leaves landscape locks to portrait. */
export const orientation = {
  lockToPortrait: () => lock(OrientationLock.PORTRAIT_UP),
  /** Either landscape side, as the student holds the phone. */
  lockToLandscape: () => lock(OrientationLock.LANDSCAPE),
  /** A tablet turns with the student's hands again. */
  release: () => void unlockAsync().catch(harmless),
  /** Keeps the landscape side that the phone is held on now. */
  async lockToSide() {
    const side = await getOrientationAsync().catch(() => Orientation.UNKNOWN);
    if (side === Orientation.LANDSCAPE_LEFT) lock(OrientationLock.LANDSCAPE_LEFT);
    if (side === Orientation.LANDSCAPE_RIGHT) lock(OrientationLock.LANDSCAPE_RIGHT);
  },
};

interface Touch {
  x: number;
  y: number;
  translationX?: number;
  translationY?: number;
}

/** A touch in the directions of the app; a phone reports nothing else. */
export const touchInApp = ({x, translationX = 0, translationY = 0}: Touch) => ({x, translationX, translationY});
