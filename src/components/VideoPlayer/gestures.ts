/** A finger that moved no further has tapped. */
export const TAP_REACH = 6;

interface Pan {
  /** Where the finger went down, from the left edge. */
  startX: number;
  /** The way since then along the pan's axis: to the right, or downwards. */
  distance: number;
  isHorizontal: boolean;
}

const hundredths = (part: number, whole: number): number => Math.floor((100 * part) / whole) / 100;

/**
 * What a pan over the picture asks for, as a part of the picture's width or height: a jump to the side,
 * or upwards more brightness (left half) or volume (right half). Nothing while it may still be a tap.
 */
export function readPan({startX, distance, isHorizontal}: Pan, picture: {width: number; height: number}) {
  if (Math.abs(distance) <= TAP_REACH) return undefined;
  if (isHorizontal) return {kind: 'seek', value: hundredths(distance, picture.width)} as const;
  return {kind: startX <= picture.width / 2 ? 'left' : 'right', value: -hundredths(distance, picture.height)} as const;
}

/** A swipe across the whole picture. */
const SECONDS_ACROSS = 600;
export const secondsOf = (part: number): number => Math.round(SECONDS_ACROSS * part);
/** Where the player lands after a jump, in seconds. */
export const timeFastForward = (offset: number, now: number, end: number): number =>
  Math.max(0, Math.min(end, Math.floor(offset) + now));
/** A shorter jump is a slip of the finger. */
export const SHORTEST_JUMP = 10;

export const levelAfter = (level: number, change: number): number => Math.min(1, Math.max(0, level + change));
