import {listen} from '../events';
import {Store} from '../Store';

/** Whether the student is told that the sign-in has expired. */
export const tokenOverdue = new Store({isShown: false});

// From the moment this file loads: the start's own requests can be refused before anything is drawn.
listen('TokenOverdue', () => tokenOverdue.set({isShown: true}));
listen('getTokenOverdue', (answer) => answer(tokenOverdue.state.isShown));
