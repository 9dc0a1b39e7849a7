import {shades} from '../../../components/shades';

/** What the pages about answer cards have in their header. */
export const cardHeader = {bgColor: shades.accent, arrowColor: 'white'} as const;
export const CARD_TITLE = 'Pelimor答题卡';
