import {StackActions} from '@react-navigation/native';

import type {RouteName, RouteParams} from '../views/routeParams';
import {stackOf} from './closeScreen';
import {goWebview} from './goWebview';
import {goBack, navigate, navigationRef, push} from './navigationRef';
import {goMainTabWithName} from './tabs';

/**
 * Taken before a request, it is the way on after it: while the school answers, a link, a notice or the student himself
 * may lead to another screen, and there nothing closes or opens. A screen that goes on after a dialog or a pause gives
 * its own route's key.
 */
export function fromHere(asked = navigationRef.current?.getCurrentRoute()?.key) {
  const isHere = () => navigationRef.current?.getCurrentRoute()?.key === asked;
  const onlyHere =
    <Args extends unknown[], Result>(go: (...args: Args) => Result) =>
    (...args: Args): Result | undefined =>
      isHere() ? go(...args) : undefined;
  return {
    /** Whether the student still looks at the screen that asked. */
    isHere,
    goBack: onlyHere(goBack),
    navigate: onlyHere(navigate) as typeof navigate,
    push: onlyHere(push) as typeof push,
    goMainTabWithName: onlyHere(goMainTabWithName),
    goWebview: onlyHere(goWebview),
    /** Puts another screen in the place of the one that asked, also beneath what has opened above it. Above a tab it opens. */
    replace<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
      const target = stackOf(asked);
      if (target) navigationRef.dispatch({...StackActions.replace(name, params as object | undefined), source: asked, target});
      else if (isHere()) (push as (name: RouteName, params?: object) => void)(name, params as object | undefined);
    },
  };
}
