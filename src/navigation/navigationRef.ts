import {CommonActions, createNavigationContainerRef, StackActions, type ParamListBase} from '@react-navigation/native';

import {opensEveryScreen} from '../host/links';
import {soundAnswer} from '../utils/request/soundAnswer';
import type {RouteName, RouteParams} from '../views/routeParams';
import {DoQuestion, LiveWelcome, signInPages, Tab} from './routeNames';
import {soundParams} from './soundParams';

export const navigationRef = createNavigationContainerRef<ParamListBase>();
export const isReadyRef = {current: false};

type Argument<Name extends RouteName> = undefined extends RouteParams[Name] ? [params?: RouteParams[Name]] : [params: RouteParams[Name]];

/** Opens a screen, or returns to it when it is open already. Before the container is ready nothing happens. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: Argument<Name>): void {
  // The welcome of a live leads into its room only as it opens.
  open(name, params, name !== LiveWelcome && !liesUnderPaper(name));
}

/** Whoever has left a paper for a notice comes back to it: the way on from there doesn't lead past it. */
function liesUnderPaper(name: string): boolean {
  const below = navigationRef.current?.getRootState()?.routes[0]?.state?.routes.slice(0, -1).map((route) => route.name) ?? [];
  return below.lastIndexOf(name) < below.lastIndexOf(DoQuestion);
}

/** The start of the app: opened from outside it would begin a second run over the first one. */
const startScreens = ['AppNavigator', 'LaunchScreen', 'Welcome'];
/** They act by themselves: who leaves the first is signed out, the second sends a code as it opens, the third enters a live room. */
const ownScreens = ['AssociatedMobile', 'ForgetPassword', 'LiveWelcome'];

/** Only one of each may be open. A paper that is open twice would be handed in without the answers of the other. */
const soleScreens = [Tab, DoQuestion, ...signInPages];

/**
 * Opens a screen whose name comes from outside, above all that is open: whoever follows a notice in the middle of something
 * goes back to that. A name that nobody registered, or that is the app's own affair, opens nothing.
 */
export function navigateByName(name: string, params?: unknown): void {
  if (startScreens.includes(name) || (ownScreens.includes(name) && !opensEveryScreen())) return;
  const given = soundParams(params);
  // Links and notices may write a number as a text. A sign-in page also carries what the host is to open afterwards, and that
  // goes back to the host as it came.
  open(name, signInPages.includes(name) ? given : soundAnswer(given), soleScreens.includes(name));
}

function open(name: string, params: object | undefined, pop: boolean) {
  if (isReadyRef.current && navigationRef.current) navigationRef.dispatch(CommonActions.navigate(name, params, {pop}));
}

export function goBack(): void {
  if (navigationRef.current?.canGoBack()) navigationRef.goBack();
}

/** Opens one more of a screen that may be open further below; `navigate` would go back to that one. */
export function push<Name extends RouteName>(name: Name, ...[params]: Argument<Name>): void {
  if (isReadyRef.current) navigationRef.dispatch(StackActions.push(name, params as object | undefined));
}

/** Takes the place of the screen that is open. */
export function replace<Name extends RouteName>(name: Name, ...[params]: Argument<Name>): void {
  if (isReadyRef.current) navigationRef.dispatch(StackActions.replace(name, params as object | undefined));
}
