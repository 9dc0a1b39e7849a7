import type {ComponentRef} from 'react';
import type {LayoutRectangle, View} from 'react-native';

/** Where a view stands on the screen; undefined when it isn't there. */
export const measureBox = (view: ComponentRef<typeof View> | null) =>
  new Promise<LayoutRectangle | undefined>((resolve) => {
    if (!view) return resolve(undefined);
    view.measure((_x, _y, width, height, x, y) => resolve(width && height ? {x, y, width, height} : undefined));
  });
