import {createContext} from 'react';

/** Whether another dialog lies over the layer that is drawn here. */
export const Covered = createContext(false);
