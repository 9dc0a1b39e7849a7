/** A browser tells nothing of the phone's keyboard, and scrolls to the field by itself. */
export {Fragment as KeyboardRoom} from 'react';
