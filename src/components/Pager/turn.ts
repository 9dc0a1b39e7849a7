/** How far ahead a swipe is carried by its speed, in seconds. */
const GLIDE = 0.25;

/**
 * Where a swipe leads that ends `moved` pages from where it began, at `speed` pages a second:
 * 1 the next page, -1 the last one, 0 back to the same.
 */
export function turnOf(moved: number, speed: number): -1 | 0 | 1 {
  'worklet';
  const reached = moved + speed * GLIDE;
  return reached > 0.5 ? 1 : reached < -0.5 ? -1 : 0;
}
