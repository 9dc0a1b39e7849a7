/** How far its speed carries a swipe on, in milliseconds. */
const GLIDE = 500;

/**
 * Where a swipe leads that has `moved` so many pages and ends at `speed` pages a millisecond:
 * 1 the next page, -1 the one before, 0 back to the same.
 */
export function turnOf(moved: number, speed: number): -1 | 0 | 1 {
  'worklet';
  const reached = moved + speed * GLIDE;
  return reached > 0.5 ? 1 : reached < -0.5 ? -1 : 0;
}
