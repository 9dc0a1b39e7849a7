import {lazy, useState, type ComponentType} from 'react';

import type {RouteEntry} from '../../navigation/routes';
import {harmless} from '../../utils/harmless';
import {routerConfig} from '../routerConfig';

type Load = RouteEntry['screen'];

const loaded = new Map<Load, ComponentType>();

async function load(screen: Load) {
  const found = await screen();
  loaded.set(screen, found.default);
  return found;
}

/**
 * A screen whose code loads when it first opens. Code that has loaded ahead draws at once: `lazy` alone would show its
 * fallback first, and React keeps that up for 300 ms.
 */
export function lazyScreen(screen: Load): ComponentType {
  const Late = lazy(() => load(screen));
  return function LazyScreen() {
    const [Screen] = useState(() => loaded.get(screen) ?? Late);
    return <Screen />;
  };
}

/** Loads the code of the screens that a screen leads to. What fails now is tried again when it opens. */
export function loadAhead({leadsTo = []}: Pick<RouteEntry, 'leadsTo'>) {
  for (const name of leadsTo) {
    const screen = routerConfig[name]?.screen;
    if (screen && !loaded.has(screen)) load(screen).catch(harmless);
  }
}
