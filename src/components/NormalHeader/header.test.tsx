/*
 * Tests the page header, the focus events and the header options inside real stack navigators
 * drawn for the web. Pages are opened through the shared navigationRef, and each test then checks
 * what is drawn, which page is open or which callbacks ran. Screen animations are off where pages
 * are pushed.
 */
import {NavigationContainer, StackActions, useNavigation} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen} from '@testing-library/react';
import {StatusBar, Text} from 'react-native';

import useHeaderOptions from '../../hooks/useHeaderOptions';
import {phone} from '../../host/phone';
import {navigationRef} from '../../navigation/navigationRef';
import {renderView} from '../../testing/renderView';
import NavigationEvents from '../NavigationEvents';
import NormalHeader, {type NormalHeaderProps} from './index';

const Stack = createStackNavigator();

/** Opens pages above a first one; the last has the header. */
function openHeader(props: NormalHeaderProps, {isDarkMode = false, pages = ['First', 'Second', 'Third']} = {}) {
  // The given props come after the title, so a case could replace it.
  const view = renderView(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        <Stack.Screen name="First">{() => <Text>第一页</Text>}</Stack.Screen>
        <Stack.Screen name="Second">{() => <Text>第二页</Text>}</Stack.Screen>
        <Stack.Screen name="Third">{() => <NormalHeader title="标题" {...props} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    {isDarkMode},
  );
  // The stack already starts on First, so only the later names are pushed. Each push has its own
  // act, which lets one page render before the next is opened.
  pages.slice(1).forEach((name) => act(() => navigationRef.dispatch(StackActions.push(name))));
  return view;
}
const openPage = () => navigationRef.getCurrentRoute()?.name;

// A case without a bar expects no call at all for the status bar: needDark false hands null to
// useStatusBar, unless the background is black.
test.each<[string, NormalHeaderProps, boolean, {title: string; ground: string; bar?: string}]>([
  ['blue by default', {}, false, {title: '#fff', ground: '#3A74FF', bar: 'dark-content'}],
  ['a white header has a dark title', {bgColor: '#fff'}, false, {title: '#333', ground: '#fff', bar: 'dark-content'}],
  ['night colours win over any background', {bgColor: '#fff'}, true, {title: '#D1D1D1', ground: '#323232', bar: 'light-content'}],
  ['its own night colour', {darkBgColor: '#1F1F1F'}, true, {title: '#D1D1D1', ground: '#1F1F1F', bar: 'light-content'}],
  ['a header that stays as by day', {bgColor: 'white', needDark: false}, true, {title: '#333', ground: '#fff'}],
  ['black asks for light signs at any time', {bgColor: 'black', needDark: false}, false, {title: '#fff', ground: '#000', bar: 'light-content'}],
])('%s', (_, props, isDarkMode, {title, ground, bar}) => {
  // A repeated spyOn can return the same spy, so calls of earlier cases are cleared first.
  const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle').mockClear();
  openHeader(props, {isDarkMode});

  const heading = screen.getByRole('heading', {name: '标题'});
  expect(heading).toHaveStyle({color: title});
  // Three steps up from the title: the middle box, the row, then the outer view that carries the
  // background.
  expect(heading.parentElement!.parentElement!.parentElement).toHaveStyle({backgroundColor: ground});
  expect(setBarStyle.mock.calls.map(([style]) => style)).toEqual(bar ? [bar] : []);

  // Web pages leave the signs of the status bar in their own colour.
  act(() => phone.emit('webViewGoBackEvent'));
  // The event makes the header set its style once more, so the same value is expected twice; a
  // header that leaves the bar alone still sets nothing.
  expect(setBarStyle.mock.calls.map(([style]) => style)).toEqual(bar ? [bar, bar] : []);
});

test('back leads one page back and then tells; with isBackTop it leads to the first page and tells nothing', () => {
  const seen: (string | undefined)[] = [];
  // Notes the page that is open at the moment of the call, which shows whether the callback runs
  // before or after going back.
  const hookLeftFunction = () => seen.push(openPage());

  // The arrow is hidden here, yet the button must still be found by its label and work.
  const {unmount} = openHeader({hookLeftFunction, showArrow: false});
  fireEvent.click(screen.getByRole('button', {name: '返回'}));
  expect(seen).toEqual(['Second']);
  unmount();

  // Starts on Third again: one press must drop both Third and Second, where a plain step back
  // would stop at Second.
  openHeader({hookLeftFunction, isBackTop: true});
  fireEvent.click(screen.getByRole('button', {name: '返回'}));
  expect(openPage()).toBe('First');
  // The single entry is from the first half; with isBackTop the header returns before it reaches
  // the callback.
  expect(seen).toEqual(['Second']);
});

test('NavigationEvents tells of each return to its screen, not of the first showing', () => {
  const seen: string[] = [];
  function Watched() {
    return <NavigationEvents navigation={useNavigation()} onDidFocus={() => seen.push('focus')} onDidBlur={() => seen.push('blur')} />;
  }
  renderView(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{animation: 'none'}}>
        <Stack.Screen name="Watched" component={Watched} />
        <Stack.Screen name="Above">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(seen).toEqual([]);
  // Two rounds show that the listeners outlast the first return. Watched stays in the stack below
  // Above, so each round gives one blur and then one focus.
  [1, 2].forEach(() => {
    act(() => navigationRef.dispatch(StackActions.push('Above')));
    act(() => navigationRef.goBack());
  });
  expect(seen).toEqual(['blur', 'focus', 'blur', 'focus']);
});

test("the navigator's own header appears with the screen's options, and shared styles stay as they were", () => {
  // Freezing reaches only one level, so headerStyle is frozen by itself. A write to either object
  // would throw in strict code and fail the test.
  const options = Object.freeze({title: '我的订单', headerStyle: Object.freeze({backgroundColor: '#FF6334'})});
  function Orders() {
    useHeaderOptions(options);
    return null;
  }
  renderView(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="Orders" component={Orders} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByRole('heading', {name: '我的订单'})).toBeVisible();
  // The navigator hides headers by default, so true here must come from the screen's own options.
  expect(navigationRef.getCurrentOptions()).toMatchObject({headerShown: true});
});
