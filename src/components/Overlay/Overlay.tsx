import {NavigationContext, NavigationRouteContext} from '@react-navigation/native';
import {useContext, useLayoutEffect, useState, type ReactNode} from 'react';

import {overlays} from './overlays';

interface Props {
  /** It covers the app: nothing below can be reached meanwhile. */
  isModal?: boolean;
  children: ReactNode;
}

/** Draws its children above the whole app while it is mounted. They keep the screen's navigation. */
export function Overlay({isModal, children}: Props) {
  const [id] = useState(overlays.newId);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);

  useLayoutEffect(() =>
    overlays.put(
      id,
      <NavigationContext.Provider value={navigation}>
        <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
      </NavigationContext.Provider>,
      isModal,
    ),
  );
  useLayoutEffect(() => () => overlays.remove(id), [id]);
  return null;
}
