import {lazy} from 'react';

/**
 * The shared views by one import: the app offers it, and no screen of today takes it. A screen names the file of each view
 * that it shows, and so loads no others.
 */
export {Boundary} from './Boundary';
export {Button} from './Button';
export {default as DashLine} from './DashLine';
export {default as Flex1View} from './Flex1View';
export {default as HeaderTitle} from './HeaderTitle';
export {default as Icon} from './Icon';
export {LoadState} from './LoadState';
export {default as Mask} from './Mask';
export {default as NavigationEvents} from './NavigationEvents';
export {default as NormalHeader} from './NormalHeader';
export {default as TikuSelectDialog} from './TikuSelectDialog';
export {default as TikuTypeNew} from './TikuTypeNew';
export {default as Touchable} from './Touchable';

/** The player loads when it is first drawn. */
export const VideoPlayer = lazy(() => import('./VideoPlayer/VideoPlayer'));
