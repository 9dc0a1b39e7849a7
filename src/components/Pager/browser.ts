// What a browser needs and a phone does not; the twin says why.
export const holdSwipes = undefined;
export const swallowClick = (): void => undefined;

export function seen(_isSeen: boolean): object {
  'worklet';
  return {};
}
