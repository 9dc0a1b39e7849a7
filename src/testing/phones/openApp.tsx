
import AsyncStorage from '@react-native-async-storage/async-storage';
import {act, render, screen, waitFor} from '@testing-library/react-native';
import {format} from 'node:util';
import {AppRegistry, DeviceEventEmitter, type ComponentProvider} from 'react-native';

import type {RouteName} from '../../views/routeParams';
import {useSchool} from '../school';

interface Start {
  /** The uid of a student who signed in earlier. */
  student?: string;
  /** The component that the host asks for. */
  name?: string;
}

/**
 * The libraries' own timers know nothing of the tests, one library names what only browsers need, and views that the
 * build remembers are drawn anew here. Screens that choose something answer through a function among their params.
 */
const noise = /not wrapped in act|Dependencies should only be used on the web|in short periods of time|Non-serializable values/;

const said: string[] = [];
for (const level of ['error', 'warn'] as const) {
  jest.spyOn(console, level).mockImplementation((...parts: unknown[]) => {
    const text = format(...parts);
    if (!noise.test(text)) said.push(text);
  });
}

/** The errors and warnings since it was asked last. A test that leaves any fails. */
export const complaints = (): string[] => said.splice(0);
afterEach(() => expect(complaints()).toEqual([]));

const components = new Map<string, ComponentProvider>();
jest.spyOn(AppRegistry, 'registerComponent').mockImplementation((name, component) => {
  components.set(name, component);
  return name;
});

/** What the app gives a host that asks for its component. */
export const component = (name = 'plmApp') => components.get(name)!();

/** Runs the phone edition from its entry, as a host app does. Within one file it stays the same run. */
export async function openApp({student, name}: Start = {}) {
  const school = useSchool();
  if (student) {
    school.state.tokens.kept = student;
    await AsyncStorage.multiSet([['X-TOKEN', 'kept'], ['isLoadWelcome', '1'], ['Agreement', '1']]);
  }
  await import('../../../index');
  const Application = component(name);
  await render(<Application />);
  return school;
}

/** Opens a screen as another one does, and waits until it has loaded. Answers which ones showed meanwhile. */
export async function open(name: string, params?: object) {
  const {fromHere} = await import('../../navigation/fromHere');
  const {navigationRef} = await import('../../navigation/navigationRef');
  const shown: unknown[] = [];
  const stop = navigationRef.addListener('state', () => shown.push(navigationRef.getCurrentRoute()?.name));
  await act(async () => fromHere().navigate(name as RouteName, params as never));
  await waitFor(() => expect(screen.queryAllByLabelText('加载中').length).toBe(0));
  stop();
  return shown;
}

export const pressBackKey = () => DeviceEventEmitter.emit('hardwareBackPress');
