/*
 * Checks where `Loading` lies and whether it hides what is under it, then follows what the two
 * request wrappers do to the app state. The wrappers take no store as an argument, so the second
 * test connects one before it calls them.
 */
import {render, screen} from '@testing-library/react';

import {appModel} from '../../models/app';
import type {AppModelState} from '../../models/app/state';
import {buildStore} from '../../models/storeBuilder';
import {useSchool} from '../../testing/school';
import {storeDispatcher} from '../../utils/storeDispatcher';
import Loading from './index';
import {loadingWrap, retryWrap} from './requestWraps';

test.each([
  ['the whole screen, and lets it show through', {isVisible: true}, {top: '0px', paddingBottom: '0px'}, false],
  ['what lies below the top bar', {isVisible: true, height: 100, offset: 60}, {top: '100px', paddingBottom: '60px'}, true],
])('the overlay covers %s', (_, props, place, isOpaque) => {
  useSchool();
  const Page = buildStore({models: [appModel]}).start(<Loading {...props} />);
  render(<Page />);
  const layer = screen.getByRole('progressbar');
  expect(layer).toHaveStyle(place);
  // `height` above 0 adds the paper ground, white by day; at 0 the layer has no colour of its own.
  expect(getComputedStyle(layer).backgroundColor === 'rgb(255, 255, 255)').toBe(isOpaque);
});

test('a covered request shows the overlay until it ends, also by a failure; a method to try again is kept for later', async () => {
  jest.useFakeTimers();
  useSchool();
  const store = buildStore({models: [appModel]}).getStore();
  storeDispatcher.setTopLevelNavigator(store.dispatch as never);
  const app = () => (store.getState() as {app: AppModelState}).app;
  let end = () => undefined as void;
  // Stays pending until `end` is called, which by then holds this promise's reject, so the overlay
  // can be seen while the request runs.
  const request = jest.fn((_: number) => new Promise((_resolve, reject) => (end = () => reject(new Error()))));
  loadingWrap()(request)(7);
  // Moves no time, but lets waiting promise callbacks run.
  await jest.advanceTimersByTimeAsync(0);
  expect([app().loading, request.mock.calls]).toEqual([true, [[7]]]);
  end();
  await jest.advanceTimersByTimeAsync(0);
  expect(app().loading).toBe(false);

  const load = jest.fn();
  expect(retryWrap(5)(load)).toBe(load);
  // After the pause the method has only been handed over; it runs with 5 once `retryFunction` is
  // called.
  await jest.advanceTimersByTimeAsync(2000);
  expect(load).not.toHaveBeenCalled();
  app().retryFunction();
  expect(load).toHaveBeenCalledWith(5);
  jest.useRealTimers();
});
