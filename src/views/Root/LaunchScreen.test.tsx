/*
 * Runs the launch screen in a real navigator with fake timers and checks which route is open after
 * a given time. `launch` sets how late the advert comes and returns a function that reads the
 * routes; `wait` moves the clock. The two screens that can follow are empty, since the route names
 * alone matter.
 */
import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';

import {store} from '../../appStore';
import {appApi, type LaunchAdvert} from '../../services/appApi';
import {Storage} from '../../utils/storage/Storage';
import {advertAhead} from './ahead';
import LaunchScreen from './LaunchScreen';

const Stack = createStackNavigator();
const Next = () => null;
const advert: LaunchAdvert = {id: 0, picture: 'https://pelimor.test/advert.png'};

/** Starts the app with an advert that arrives after `delay`; tells what is open. */
async function launch(delay: number, answer: LaunchAdvert | undefined) {
  // The timer is created when the advert is asked for, so the fake clock has to be in place before
  // the screen mounts.
  jest.spyOn(appApi, 'getAdvertising').mockImplementation(() => new Promise((resolve) => setTimeout(() => resolve(answer), delay)));
  const root = createNavigationContainerRef();
  render(
    <Provider store={store as never}>
      <NavigationContainer ref={root}>
        <Stack.Navigator>
          <Stack.Screen name="LaunchScreen" component={LaunchScreen} />
          <Stack.Screen name="AppNavigator" component={Next} />
          <Stack.Screen name="Welcome" component={Next} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Reads the state on each call, so one launch can be looked at several times.
  return () => root.getRootState()?.routes.map(({name}) => name);
}
/**
 * The async variant also lets promises settle between timers. `startApp` needs that, for it awaits
 * the storage before it changes the route.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

// The app itself has asked for an advert as it loaded.
beforeAll(() => advertAhead().catch(() => undefined));

// The stored '1' marks the guide as seen, which leads to `AppNavigator` unless a test makes the
// read fail.
beforeEach(() => {
  jest.useFakeTimers();
  localStorage.setItem('isLoadWelcome', '1');
});
afterEach(() => jest.useRealTimers());

// At 7900 one second has been counted off, so 3 shows. At 8100 the limit of 8000 has passed and
// the app is open, though the countdown alone would have lasted beyond 10000.
test('the app starts after eight seconds, however late the advert comes', async () => {
  const open = await launch(6500, advert);
  await wait(6600);
  expect(screen.getByText('跳过')).toHaveTextContent('4 跳过');
  await wait(1300);
  expect(screen.getByText('跳过')).toHaveTextContent('3 跳过');
  expect(open()).toEqual(['LaunchScreen']);
  await wait(200);
  expect(open()).toEqual(['AppNavigator']);
});

// Only 20 ms pass, far less than the limit of 8000, so it must be the answer itself that opened
// the app.
test('without an advert the app starts at once', async () => {
  const open = await launch(10, {picture: ''});
  await wait(20);
  expect(open()).toEqual(['AppNavigator']);
});

test('the guide takes the launch screen\'s place when nobody can tell whether it was seen', async () => {
  // The failed read becomes null in `startApp`, which isn't '1', so the guide opens. The single
  // route in the result also shows that the launch screen was replaced and not covered.
  jest.spyOn(Storage, 'getStorageValue').mockImplementation((key) => (key === 'isLoadWelcome' ? Promise.reject('读取失败') : Promise.resolve(null)));
  const open = await launch(10, undefined);
  await wait(20);
  expect(open()).toEqual(['Welcome']);
});
