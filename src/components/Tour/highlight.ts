import type {LayoutRectangle} from 'react-native';

import type {TourZone} from './startTour';

/** The look that all tours share. */
export const getCommonConfig = () => ({backdropColor: 'rgba(0,0,0,.7)', borderRadius: 10, animationDuration: 350});

export interface Highlight extends LayoutRectangle {
  radius: number;
}

/** The part of the screen that stays bright round a control. */
export function highlightOf(box: LayoutRectangle, {maskOffset = 0, isCircle}: Pick<TourZone, 'maskOffset' | 'isCircle'>): Highlight {
  const side = Math.max(box.width, box.height);
  const width = (isCircle ? side : box.width) + maskOffset;
  const height = (isCircle ? side : box.height) + maskOffset;
  return {
    x: box.x + (box.width - width) / 2,
    y: box.y + (box.height - height) / 2,
    width,
    height,
    radius: isCircle ? width / 2 : getCommonConfig().borderRadius,
  };
}
