// Illustrations: a few things on soft ground, drawn for a light or a dark page.
import {box, dimmed, disc, lifted, line, oval, picture, shape, thing} from './draw.mjs';
import {gold, teal} from './palette.mjs';

const grounds = {day: ['#E8F0FF', '#CFE0FF'], night: ['#323A4C', '#272C38']};
const blob = 'M90 12C128 8 164 34 168 76C172 118 140 146 98 148C52 150 14 130 12 88C10 46 48 16 90 12Z';
const spark = (x, y, size, colour) => line('star-four-fill', x, y, size, colour);

/** Soft ground with a few sparks, 180 by 180. */
export const ground = (isNight) => [
  shape(blob, isNight ? grounds.night : grounds.day, {angle: 90}),
  spark(14, 26, 12, isNight ? '#5B6B94' : '#A9C6FF'),
  spark(154, 20, 16, isNight ? '#8A7440' : '#FFD88A'),
  disc(164, 116, 3, isNight ? '#3E7A6C' : '#8FE3CF'),
  disc(26, 132, 4, isNight ? '#5B6B94' : '#BFD4FF'),
];
export const shadow = (cx, cy, rx, isNight) => oval(cx, cy, rx, rx / 9, isNight ? '#14171E' : '#B9CDF5', {opacity: 0.7});

/** The school's owl in its scholar's cap. */
export const owl = (x, y, size) => [thing('owl', x, y, size), thing('graduation-cap', x + size * 0.19, y - size * 0.25, size * 0.62, {turn: -4})];

/** An empty state: `draw` gets whether it is night. */
export const scene = (draw, isNight = false, size = 180) => {
  const things = draw(isNight);
  const {body} = picture(180, 180, ground(isNight), isNight ? dimmed(things) : things);
  return picture(size, size, `<svg width="${size}" height="${size}" viewBox="0 0 180 180">${body}</svg>`);
};

/** A white card with a soft shadow, to write and draw on. */
export const card = (x, y, width, height, fill = '#FFFFFF', radius = 14) => lifted('#7E9FE055', 6, box(x, y, width, height, radius, fill));
export const bar = (x, y, width, fill = '#DCE6FA', height = 6) => box(x, y, width, height, height / 2, fill);
export const ticked = (x, y, size, fill = teal) => [disc(x + size / 2, y + size / 2, size / 2, fill), line('check-bold', x + size * 0.2, y + size * 0.2, size * 0.6, '#FFFFFF')];
export const stars = (x, y, size, count, of = 5) =>
  Array.from({length: of}, (_, i) => line('star-fill', x + i * size * 1.15, y, size, i < count ? gold : '#DCE3EF'));
export {spark};
