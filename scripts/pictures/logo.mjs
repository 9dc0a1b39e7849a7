// The school's mark, a P that plays, and its name.
import {disc, group, shape, stroke, box} from './draw.mjs';
import {base} from './palette.mjs';

const letters = [
  'M0 80V6H22a22 22 0 0 1 0 44H0',
  'M65 57H109A22.5 22.5 0 1 0 102 73.5',
  'M131 80V6',
  'M153 80V34',
  'M175 80V34M175 55a17 20.5 0 0 1 34 0V80M209 55a17 20.5 0 0 1 34 0V80',
  'M287.5 34.500a22.5 22.5 0 1 0 .01 0Z',
  'M332 80V34M332 58a22 23 0 0 1 19 -23',
].join('');

/** 100 by 100 at scale 1. */
export const mark = (x, y, size, ground, figure = '#FFFFFF') =>
  group(
    `translate(${x} ${y}) scale(${size / 100})`,
    box(0, 0, 100, 100, 26, ground),
    stroke('M33 47V79', figure, 13),
    disc(53, 44, 26.5, figure),
    shape('M47 33.5 a2.5 2.5 0 0 1 3.800 -2.100 L65 41.800 a2.600 2.600 0 0 1 0 4.400 L50.800 56.600 a2.5 2.5 0 0 1 -3.800 -2.100Z', ground),
  );

/** As high as `height`, 4.1 times as wide. */
export const wordmark = (x, y, height, colour, dot = base) =>
  group(`translate(${x} ${y}) scale(${height / 92}) translate(6 0)`, stroke(letters, colour, 12), disc(153, 12, 8, dot));
