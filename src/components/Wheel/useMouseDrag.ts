/** Phones have fingers. */
export const useMouseDrag = (_scroller: unknown, _rowHeight: number): void => undefined;
