import {turnPhone, isOnItsSide} from '../../host/phone/turn';

export const orientation = {
  lockToPortrait: () => turnPhone(false),
  lockToLandscape: () => turnPhone(true),
  release: () => turnPhone(false),
  lockToSide: async () => undefined,
};

interface Touch {
  x: number;
  y: number;
  translationX?: number;
  translationY?: number;
}

/** The browser reports touches as they go over the window, also where the app lies on its side in it. */
export const touchInApp = ({x, y, translationX = 0, translationY = 0}: Touch) =>
  isOnItsSide() ? {x: y, translationX: translationY, translationY: -translationX} : {x, translationX, translationY};
