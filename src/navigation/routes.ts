import type {ComponentType} from 'react';

import type {RouteName} from '../views/routeParams';

export interface RouteEntry {
  /** The header's title when the params carry no `name`. */
  title?: string;
  /** `() => import('./Screen')` */
  screen: () => Promise<{default: ComponentType}>;
  /** Where students go from here most. The code of these screens loads while they look at this one. */
  leadsTo?: readonly RouteName[];
  /** The header follows dark mode. */
  needDark?: boolean;
  /** false: a swipe does not leave the screen. */
  gestureEnabled?: boolean;
}

/** An area's table: a new screen costs one line. */
export type Routes<Params> = Record<keyof Params, RouteEntry>;
