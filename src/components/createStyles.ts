import {StyleSheet, type ImageStyle, type TextStyle, type ViewStyle} from 'react-native';

import {useDarkMode} from '../hooks/useDarkMode';

type Sheet<Names> = {[Name in keyof Names]: ViewStyle | TextStyle | ImageStyle};

class Shade {
  constructor(
    readonly day: string,
    readonly night: string,
  ) {}
}

/** A colour by day and by night, for `createStyles`. */
export const shade = (day: string, night: string): string => new Shade(day, night) as unknown as string;

const resolve = (value: unknown, isDark: boolean) => (value instanceof Shade ? (isDark ? value.night : value.day) : value);

const resolveAll = (style: object, isDark: boolean): object =>
  Object.fromEntries(Object.entries(style).map(([key, value]) => [key, resolve(value, isDark)]));

/**
 * The styles at the foot of a file. Returns the hook that gives them for the mode the app is in:
 * `const useStyles = createStyles({page: {backgroundColor: shades.page}})`.
 */
export function createStyles<Names extends Sheet<Names>>(sheet: Names & Sheet<Names>): () => Names {
  const made: {day?: Names; night?: Names} = {};
  const make = (isDark: boolean) =>
    StyleSheet.create(
      Object.fromEntries(Object.entries(sheet).map(([name, style]) => [name, resolveAll(style as object, isDark)])) as Names,
    );
  return function useStyles() {
    const isDark = useDarkMode();
    return isDark ? (made.night ??= make(true)) : (made.day ??= make(false));
  };
}

/** The colour that a `shade` has now, for what takes a colour outside its style: `useShade(shades.text)`. */
export const useShade = (colour: string): string => resolve(colour, useDarkMode()) as string;
