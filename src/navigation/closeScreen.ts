import {StackActions, type NavigationState, type PartialState} from '@react-navigation/native';

import {navigationRef} from './navigationRef';

type State = NavigationState | PartialState<NavigationState>;

/** The stack in which a screen lies; a tab lies in none. */
export function stackOf(screen: string | undefined, state: State | undefined = navigationRef.current?.getRootState()): string | undefined {
  if (state?.routes.some(({key}) => key === screen)) return state.type === 'stack' ? state.key : undefined;
  return state?.routes.map((route) => route.state && stackOf(screen, route.state)).find(Boolean);
}

/** Takes a screen out of its stack, also from under what has opened above it. One that has gone is no matter. */
export function closeScreen(screen: string): void {
  const target = stackOf(screen);
  if (target) navigationRef.dispatch({...StackActions.pop(), source: screen, target});
}

/** Takes the screens of these names out of the app's stack. */
export function closeScreens(names: readonly string[]): void {
  const stack = navigationRef.current?.getRootState()?.routes[0]?.state;
  for (const {key = '', name} of stack?.routes ?? []) {
    if (names.includes(name)) closeScreen(key);
  }
}
