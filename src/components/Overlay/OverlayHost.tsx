import {Fragment, useSyncExternalStore} from 'react';

import {overlays} from './overlays';

/** Draws the dialogs, sheets and toasts. It stands once, after the navigator. */
export function OverlayHost() {
  return useSyncExternalStore(overlays.subscribe, overlays.current, overlays.current).map(({id, node}) => (
    <Fragment key={id}>{node}</Fragment>
  ));
}
