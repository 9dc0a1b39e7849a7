import type {ComponentType} from 'react';

/** The stand-in phone knows its size from the start. */
export const whenMeasured = (load: () => ComponentType): ComponentType => load();
