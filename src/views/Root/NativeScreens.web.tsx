/** A browser has none. */
export {Fragment as NativeScreens} from 'react';
