import {shades} from '../../../components/shades';

/** The plan book and its letter lie in blue covers. */
export const blueHeader = {bgColor: shades.accent, textColor: 'white', arrowColor: 'white'};
