import {NavigationContext, NavigationRouteContext} from '@react-navigation/native';
import {useContext, useEffect, useLayoutEffect, useState, type ReactNode} from 'react';

import {overlays} from './overlays';

/** Draws its children above the whole app while it is mounted. They keep the screen's navigation. */
export function Overlay({children}: {children: ReactNode}) {
  const [id] = useState(overlays.newId);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);

  useLayoutEffect(() =>
    overlays.put(
      id,
      <NavigationContext.Provider value={navigation}>
        <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
      </NavigationContext.Provider>,
    ),
  );
  useEffect(() => () => overlays.remove(id), [id]);
  return null;
}
