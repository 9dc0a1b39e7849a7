import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator, TransitionPresets, type StackNavigationOptions} from '@react-navigation/stack';
import type {ComponentType} from 'react';

import {ScreenBoundary} from '../../components/ScreenBoundary';
import {emit} from '../../utils/events';
import {isIOS} from '../../utils/deviceUtils';
import {isReadyRef, navigationRef} from '../../utils/navigation/navigationRef';
import type {RouteEntry} from '../../utils/routes';
import {routerConfig} from '../routerConfig';
import LaunchScreen from './LaunchScreen';
import Tab from './Tab';
import UnbuiltScreen from './UnbuiltScreen';

const RootStack = createStackNavigator();
const MainStack = createStackNavigator();

function optionsOf({title, gestureEnabled = true}: RouteEntry) {
  return ({route}: {route: {params?: object}}): StackNavigationOptions => ({
    title: (route.params as {name?: string} | undefined)?.name || title,
    gestureEnabled,
    ...TransitionPresets.SlideFromRightIOS,
  });
}

/** The tabs, and above them every screen that can be opened by name. */
function AppNavigator() {
  return (
    <MainStack.Navigator screenOptions={{headerShown: false}} screenLayout={({children}) => <ScreenBoundary>{children}</ScreenBoundary>}>
      <MainStack.Screen name="Tab" component={Tab} />
      {Object.entries(routerConfig).map(([name, entry]) => (
        <MainStack.Screen
          key={name}
          name={name}
          component={(entry.screen ?? UnbuiltScreen) as ComponentType}
          options={optionsOf(entry)}
        />
      ))}
    </MainStack.Navigator>
  );
}

function onReady() {
  isReadyRef.current = true;
  if (isIOS()) emit('notifyColdStartJump');
}

export default function RootNavigator() {
  return (
    <NavigationContainer ref={navigationRef} onReady={onReady} navigationInChildEnabled documentTitle={{enabled: false}}>
      <RootStack.Navigator initialRouteName="LaunchScreen" screenOptions={{headerShown: false}}>
        <RootStack.Screen name="AppNavigator" component={AppNavigator} />
        <RootStack.Screen name="LaunchScreen" component={LaunchScreen} />
      </RootStack.Navigator>
    </NavigationContainer>
  );
}
