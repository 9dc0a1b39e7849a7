// What moves while the student waits: the beads of an abacus, sliding to and fro. A GIF, because phones play
// it without further modules; it has no half-transparent pixels, so nothing here casts a shadow.
import {box, disc, film, oval} from './draw.mjs';

const beads = [
  ['#FF6B8B', '#E8365F'],
  ['#FFC24D', '#F59A1B'],
  ['#3CCFA4', '#12A67E'],
  ['#5A92FF', '#2F67F5'],
];
const radius = 9.5;
const home = 32;
const way = 153 - 2 * home - (beads.length - 1) * 2 * radius;
const frames = 29;

const eased = (t) => (t <= 0 ? 0 : t >= 1 ? 1 : t * t * (3 - 2 * t));
/** How far bead `i` has gone at `time` (0 to 2): to the right until 1, back until 2. */
const gone = (i, time) => {
  const order = time < 1 ? beads.length - 1 - i : i;
  const part = eased(((time % 1) - order * 0.15) / 0.45);
  return time < 1 ? part : 1 - part;
};

const frame = (time) => [
  box(16, 31.5, 121, 3, 1.5, '#AEBBD3'),
  box(15, 21, 4, 24, 2, '#7C93C4'),
  box(134, 21, 4, 24, 2, '#7C93C4'),
  beads.map(([light, dark], i) => {
    const x = home + i * 2 * radius + way * gone(i, time);
    return [oval(x, 33, radius - 0.5, 13, dark), oval(x - 0.8, 31.5, radius - 2, 10.5, light), disc(x - 3, 26.5, 2, '#FFFFFF')];
  }),
];

export default {
  folder: 'src/components/loading',
  pictures: {
    // It comes while a slow line has the most to do.
    loading: {...film(153, 66, Array.from({length: frames}, (_, i) => frame((2 * i) / frames)), 60), density: 2},
  },
};
