import {DarkTheme, DefaultTheme, NavigationContainer} from '@react-navigation/native';
import {createStackNavigator, type StackNavigationOptions} from '@react-navigation/stack';
import {lazy, useEffect, type ReactElement} from 'react';

import {ScreenBoundary} from '../../components/ScreenBoundary';
import {StudentPage} from '../../components/StudentScreen';
import {useBackKey} from '../../hooks/useBackKey';
import {useDarkMode} from '../../hooks/useDarkMode';
import {isReadyRef, navigationRef} from '../../navigation/navigationRef';
import {signInPages} from '../../navigation/routeNames';
import type {RouteEntry} from '../../navigation/routes';
import {isIOS} from '../../utils/device/deviceUtils';
import {emit} from '../../utils/events';
import {routerConfig} from '../routerConfig';
import {cardStyle, headerLook, screenOptions} from './headerOptions';
import LaunchScreen from './LaunchScreen';
import {lazyScreen, loadAhead} from './lazyScreen';
import Tab from './Tab';

const screens = Object.entries(routerConfig).map(([name, entry]) => ({name, entry, component: lazyScreen(entry.screen)}));
const RootStack = createStackNavigator();
const MainStack = createStackNavigator();
const Welcome = lazy(() => import('./Welcome'));

const day = {...DefaultTheme, colors: {...DefaultTheme.colors, background: '#fff'}};
const night = {...DarkTheme, colors: {...DarkTheme.colors, background: '#1F1F1F'}};

/** A link can open any screen by its name alone. */
const noParams = {};

const inBoundary = ({children}: {children: ReactElement}) => <ScreenBoundary>{children}</ScreenBoundary>;

/**
 * These stay open when another student signs in: the sign-in pages, for he does it there; `TiKuShare`, which has a button
 * for signing out and in; and the tabs, each of which begins anew by itself.
 */
const sharedScreens = new Set(['Tab', 'TiKuShare', ...signInPages]);
const ofStudent = ({children, route}: {children: ReactElement; route: {name: string}}) =>
  sharedScreens.has(route.name) ? inBoundary({children}) : <StudentPage>{children}</StudentPage>;

function optionsOf({title, needDark = false, gestureEnabled = true}: RouteEntry, isDark: boolean) {
  return ({route}: {route: {params?: object}}): StackNavigationOptions => ({
    title: (route.params as {name?: string} | undefined)?.name || title,
    gestureEnabled,
    headerShown: false,
    ...headerLook(needDark && isDark),
  });
}

/** The tabs, and above them every screen that can be opened by name. */
function AppNavigator() {
  const isDark = useDarkMode();
  // From now on a link or a notice finds its screen.
  useEffect(() => emit('routerOnReady'), []);
  return (
    <MainStack.Navigator screenOptions={screenOptions} screenLayout={ofStudent}>
      <MainStack.Screen name="Tab" component={Tab} />
      {screens.map(({name, entry, component}) => (
        <MainStack.Screen
          key={name}
          name={name}
          component={component}
          initialParams={noParams}
          options={optionsOf(entry, isDark)}
          listeners={{transitionEnd: ({data}) => (data.closing ? undefined : loadAhead(entry))}}
        />
      ))}
    </MainStack.Navigator>
  );
}

function onReady() {
  isReadyRef.current = true;
  if (isIOS()) emit('notifyColdStartJump');
}

/** The back key closes the screen on top. */
function goBackInStack(): boolean {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

export default function RootNavigator() {
  const isDark = useDarkMode();
  // The navigation library does this on phones alone.
  useBackKey(goBackInStack);
  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={onReady}
      theme={isDark ? night : day}
      navigationInChildEnabled
      documentTitle={{enabled: false}}
    >
      <RootStack.Navigator initialRouteName="LaunchScreen" screenOptions={{cardStyle, headerShown: false}} screenLayout={inBoundary}>
        <RootStack.Screen name="AppNavigator" component={AppNavigator} />
        <RootStack.Screen name="LaunchScreen" component={LaunchScreen} />
        <RootStack.Screen name="Welcome" component={Welcome} />
      </RootStack.Navigator>
    </NavigationContainer>
  );
}
