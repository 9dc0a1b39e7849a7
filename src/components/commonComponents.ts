import {lazy} from 'react';

/** One import for code outside this app's screens. These name each file, so that a screen loads only what it shows. */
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
