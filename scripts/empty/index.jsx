/*
 * Draws one titled tab inside the store, the query client, the navigation container and a stack,
 * then runs it in the page's root element. Nothing is fetched and no state ever changes, so a
 * start costs little more than loading and mounting these libraries.
 */
import 'expo';

import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {configureStore, createReducer} from '@reduxjs/toolkit';
import {QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {AppRegistry, Text} from 'react-native';
import {Provider} from 'react-redux';

// One tab on the libraries that the app itself starts with: what no start can be faster than.
const Tabs = createBottomTabNavigator();
const Stack = createStackNavigator();
/**
 * The callback adds no case, so the state stays the empty object whatever is dispatched.
 */
const store = configureStore({reducer: {app: createReducer({}, () => undefined)}});
const queryClient = new QueryClient();

const Home = () => <Text>Pelimor</Text>;
const Main = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Home" component={Home} options={{title: '首页'}} />
  </Tabs.Navigator>
);
const Empty = () => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          <Stack.Screen name="Main" component={Main} />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>
  </Provider>
);

AppRegistry.registerComponent('empty', () => Empty);
// The name must equal the registered one. The bench stops its clock once this tab is in the page.
AppRegistry.runApplication('empty', {rootTag: document.getElementById('root'), initialProps: {}});
