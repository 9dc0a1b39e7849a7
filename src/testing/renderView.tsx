import {render} from '@testing-library/react';
import type {ReactElement} from 'react';

import {OverlayHost} from '../components/Overlay/OverlayHost';
import {appModel} from '../models/app';
import type {AppDispatch} from '../models/app/actions';
import type {AppModelState} from '../models/app/state';
import {buildStore} from '../models/storeBuilder';

/** Draws one view with a store of its own and the place for dialogs, without the navigator and the start-up requests. */
export function renderView(view: ReactElement, state?: Partial<AppModelState>) {
  const application = buildStore({models: [{...appModel, state: {...appModel.state, ...state}, subscriptions: {}}]});
  const Application = application.start(<OverlayHost>{view}</OverlayHost>);
  const store = application.getStore();
  return {
    ...render(<Application />),
    dispatch: store.dispatch as unknown as AppDispatch,
    app: () => (store.getState() as {app: AppModelState}).app,
  };
}
