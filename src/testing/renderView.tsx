import {render} from '@testing-library/react';
import type {ReactElement} from 'react';
import {Provider} from 'react-redux';

import {OverlayHost} from '../components/Overlay/OverlayHost';
import {appModel} from '../models/app';
import type {AppDispatch} from '../models/app/actions';
import type {AppModelState} from '../models/app/state';
import {buildStore} from '../models/storeBuilder';

/** Draws one view with a store of its own and the place for dialogs, without the navigator and the start-up requests. */
export function renderView(view: ReactElement | null, state?: Partial<AppModelState>) {
  const store = buildStore({models: [{...appModel, state: {...appModel.state, ...state}, subscriptions: {}}]}).getStore();
  const inApp = (shown: ReactElement | null) => (
    <Provider store={store}>
      <OverlayHost>{shown}</OverlayHost>
    </Provider>
  );
  const page = render(inApp(view));
  return {
    ...page,
    /** The same view with other props. */
    show: (changed: ReactElement) => page.rerender(inApp(changed)),
    dispatch: store.dispatch as unknown as AppDispatch,
    app: () => (store.getState() as {app: AppModelState}).app,
  };
}
