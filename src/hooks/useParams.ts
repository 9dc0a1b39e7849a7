import {useRoute} from '@react-navigation/native';

import type {RouteName, RouteParams} from '../views/routeParams';

/** What the screen was opened with. A link or a notice may leave out any of it. */
export const useParams = <Name extends RouteName>(): Partial<NonNullable<RouteParams[Name]>> => useRoute().params ?? {};
