// Small pieces of SVG that the tables put together. Lengths are points, the origin is the top left corner.
import {createRequire} from 'node:module';

const load = createRequire(import.meta.url);
const lines = load('@iconify-json/ph/icons.json');
const emojis = load('@iconify-json/fluent-emoji/icons.json');

export const picture = (width, height, ...body) => ({width, height, body: body.flat(9).filter(Boolean).join('')});
/** Two pixels to the point in place of three: for tablets, and for what arrives through the net. */
export const doubled = (...all) => ({...picture(...all), density: 2});
/** Moves: each frame shows for `delay` milliseconds. */
export const film = (width, height, frames, delay) => ({width, height, delay, frames: frames.map((frame) => picture(width, height, frame).body)});

const drawn = (set, name) => {
  const {body} = set.icons[name] ?? set.icons[set.aliases?.[name]?.parent] ?? {};
  if (!body) throw new Error(`No picture "${name}" in ${set.prefix}`);
  return body;
};
const placed = (body, box, {x, y, size, turn = 0, flip = false, opacity = 1}) => {
  const middle = `${x + size / 2} ${y + size / 2}`;
  const mirror = flip ? ` translate(${2 * x + size} 0) scale(-1 1)` : '';
  return `<g opacity="${opacity}" transform="rotate(${turn} ${middle})${mirror}"><svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 ${box} ${box}">${body}</svg></g>`;
};

let ids = 0;
/** A fill: one colour, or a gradient of two or more that runs along `angle` (0 to the right, 90 down). */
const painted = (fill, angle, draw) => {
  if (!Array.isArray(fill)) return draw(fill);
  const id = `paint${ids++}`;
  const [dx, dy] = [Math.cos((angle * Math.PI) / 180) / 2, Math.sin((angle * Math.PI) / 180) / 2];
  const stops = fill.map((colour, i) => `<stop offset="${i / (fill.length - 1)}" stop-color="${colour}"/>`);
  return `<linearGradient id="${id}" x1="${0.5 - dx}" y1="${0.5 - dy}" x2="${0.5 + dx}" y2="${0.5 + dy}">${stops.join('')}</linearGradient>${draw(`url(#${id})`)}`;
};
const extra = (attributes) => Object.entries(attributes).map(([name, value]) => ` ${name}="${value}"`).join('');

export const shape = (d, fill, {angle = 45, ...more} = {}) => painted(fill, angle, (paint) => `<path d="${d}" fill="${paint}"${extra(more)}/>`);
export const stroke = (d, colour, width, more = {}) =>
  painted(colour, 45, (paint) => `<path d="${d}" fill="none" stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${extra(more)}/>`);
export const box = (x, y, width, height, radius, fill, {angle = 45, ...more} = {}) =>
  painted(fill, angle, (paint) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${paint}"${extra(more)}/>`);
export const oval = (cx, cy, rx, ry, fill, {angle = 45, ...more} = {}) =>
  painted(fill, angle, (paint) => `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="${paint}"${extra(more)}/>`);
export const disc = (cx, cy, radius, fill, more) => oval(cx, cy, radius, radius, fill, more);
export const text = (x, y, size, colour, words, {bold = true, anchor = 'middle', ...more} = {}) =>
  painted(colour, 90, (paint) =>
    `<text x="${x}" y="${y}" font-family="Noto Sans CJK SC" font-size="${size}" font-weight="${bold ? 700 : 400}" fill="${paint}" text-anchor="${anchor}"${extra(more)}>${words}</text>`);

export const group = (transform, ...body) => `<g transform="${transform}">${body.flat(9).join('')}</g>`;
/** Keeps what lies inside a rounded box. */
export const clipped = (x, y, width, height, radius, ...body) => {
  const id = `clip${ids++}`;
  return `<clipPath id="${id}"><rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}"/></clipPath><g clip-path="url(#${id})">${body.flat(9).join('')}</g>`;
};
/** Casts a soft shadow under what it holds. */
export const lifted = (colour, drop, ...body) => {
  const id = `lift${ids++}`;
  return `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feDropShadow dx="0" dy="${drop}" stdDeviation="${drop}" flood-color="${colour}"/></filter><g filter="url(#${id})">${body.flat(9).join('')}</g>`;
};
/** Takes the glare off what is shown on a dark ground. */
export const dimmed = (...body) => {
  const id = `dim${ids++}`;
  return `<filter id="${id}" color-interpolation-filters="sRGB"><feColorMatrix values="0.92 0 0 0 0 0 0.92 0 0 0 0 0 0.94 0 0 0 0 0 1 0"/></filter><g filter="url(#${id})">${body.flat(9).join('')}</g>`;
};

/** A line icon; its name may end in -bold, -fill or -duotone. */
export const line = (name, x, y, size, colour, more = {}) =>
  painted(colour, 45, (paint) => placed(drawn(lines, name).replaceAll('currentColor', paint), 256, {x, y, size, ...more}));
/** A little coloured thing: a book, a cup, a rocket. */
export const thing = (name, x, y, size, more = {}) => placed(drawn(emojis, name), 32, {x, y, size, ...more});

// Whole pictures that come in many sizes and colours.
export const icon = (name, size, colour, more) => picture(size, size, line(name, 0, 0, size, colour, more));
export const object = (name, size) => picture(size, size, thing(name, 0, 0, size));
/** A white symbol on a coloured tile. */
export const tile = (name, size, ground) => {
  const [inset, glyph] = [size * 0.04, size * 0.6];
  return picture(
    size,
    size,
    box(inset, inset, size - 2 * inset, size - 2 * inset, size * 0.28, ground),
    line(`${name}-fill`, (size - glyph) / 2, (size - glyph) / 2, glyph, '#FFFFFF'),
  );
};
/** The same picture for a dark page. */
export const atNight = ({body, ...size}) => ({...size, body: dimmed(body)});
/** A word on a small tag whose lower left corner points at what it marks. */
export const tag = (width, height, words, ground) =>
  picture(
    width,
    height,
    shape(`M${height / 2} 0H${width - height / 2}a${height / 2} ${height / 2} 0 0 1 0 ${height}H0V${height / 2}A${height / 2} ${height / 2} 0 0 1 ${height / 2} 0Z`, ground, {angle: 0}),
    text(width / 2, height * 0.75, height * 0.66, '#FFFFFF', words),
  );
