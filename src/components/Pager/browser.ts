/** A phone needs neither; the browser's twin says why. */
export const swallowClick = (): void => undefined;

export function seen(_isSeen: boolean): object {
  'worklet';
  return {};
}
