// Illustrations: a few things on soft ground, drawn for a light or a dark page.
import {box, disc, lifted, line, oval, picture, shape, thing} from './draw.mjs';
import {gold, teal} from './palette.mjs';

const blob = 'M90 12C128 8 164 34 168 76C172 118 140 146 98 148C52 150 14 130 12 88C10 46 48 16 90 12Z';
export const spark = (x, y, size, colour) => line('star-four-fill', x, y, size, colour);

/** What lies behind an illustration lets the page through, so that it suits light and dark pages. */
const ground = [
  shape(blob, ['#9DBFFF', '#6C9CFB'], {angle: 90, opacity: 0.28}),
  spark(14, 26, 12, '#8FB4FF'),
  spark(154, 20, 16, '#FFCE6B'),
  disc(164, 116, 3, '#5FD3BC'),
  disc(26, 132, 4, '#9DBFFF'),
];
export const shadow = (cx, cy, rx) => oval(cx, cy, rx, rx / 9, '#2F55A8', {opacity: 0.22});

/** The school's owl in its scholar's cap. */
export const owl = (x, y, size) => [thing('owl', x, y, size), thing('graduation-cap', x + size * 0.19, y - size * 0.25, size * 0.62, {turn: -4})];

/** An illustration of things on soft ground, laid out on 180 by 180. */
export const scene = (size, ...things) => picture(size, size, `<svg width="${size}" height="${size}" viewBox="0 0 180 180">`, ground, things, '</svg>');

/** A white card with a soft shadow, to write and draw on. */
export const card = (x, y, width, height, fill = '#FFFFFF', radius = 14) => lifted('#7E9FE055', 6, box(x, y, width, height, radius, fill));
export const bar = (x, y, width, fill = '#DCE6FA', height = 6) => box(x, y, width, height, height / 2, fill);
export const ticked = (x, y, size, fill = teal) => [disc(x + size / 2, y + size / 2, size / 2, fill), line('check-bold', x + size * 0.2, y + size * 0.2, size * 0.6, '#FFFFFF')];
export const stars = (x, y, size, count, of = 5) =>
  Array.from({length: of}, (_, i) => line('star-fill', x + i * size * 1.15, y, size, i < count ? gold : '#DCE3EF'));
