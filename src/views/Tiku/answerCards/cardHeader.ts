/** What the pages about answer cards have in their header. */
export const cardHeader = {bgColor: '#3D7EFF', arrowColor: 'white'} as const;
export const CARD_TITLE = 'Pelimor答题卡';
