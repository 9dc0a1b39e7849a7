import type {ComponentRef} from 'react';
import type {LayoutRectangle, View} from 'react-native';

/**
 * Where a view stands in the app; undefined when it isn't there. (`measureInWindow` leaves out the status bar on those
 * Android phones whose app lies under it without React Native's own switch.)
 */
export const measureBox = (view: ComponentRef<typeof View> | null) =>
  new Promise<LayoutRectangle | undefined>((resolve) => {
    if (!view) return resolve(undefined);
    view.measure((_x, _y, width, height, x, y) => resolve(width && height ? {x, y, width, height} : undefined));
  });
