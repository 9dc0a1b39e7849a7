/** Whether version a is newer than b. */
export function compareVersion(a: string | number, b: string | number): boolean {
  if (!a || !b) return false;
  const [left, right] = [a, b].map((version) => String(version).split('.')) as [string[], string[]];
  for (let index = 0; index < Math.min(left.length, right.length); index++) {
    // Compared as numbers, so 10 beats 9.
    const difference = parseInt(left[index] ?? '', 10) - parseInt(right[index] ?? '', 10);
    // A part without a number gives NaN, which differs from 0 yet is not above it: 1.x against 1.0
    // is false.
    if (difference !== 0) return difference > 0;
  }
  return left.length > right.length;
}
