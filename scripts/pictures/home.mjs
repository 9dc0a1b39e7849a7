// Home's own pictures: its header, its bars and what stands where the school has sent no picture.
import {box, clipped, disc, film, icon, line, picture, stroke, text, thing} from './draw.mjs';
import {blue, faint, ink, orange, white} from './palette.mjs';
import {owl, spark} from './scenes.mjs';

/**
 * Sizes follow `height` and the owl hangs from the right edge, while the words start at a fixed
 * 28, so a wider banner only opens the gap between them. At 345 by 140 the owl is 89.6 wide and
 * starts at x 224.6; its cap rises a quarter of its size above y 39.2, to 16.8, so it needs the
 * room overhead.
 */
const banner = (width, height) =>
  picture(
    width,
    height,
    box(0, 0, width, height, 0, ['#4C86FF', '#8FB8FF'], {angle: 20}),
    disc(width - 40, 10, height * 0.8, white, {opacity: 0.14}),
    disc(20, height, height * 0.5, white, {opacity: 0.12}),
    text(28, height * 0.5, height * 0.15, white, '上 Pelimor，学会计', {anchor: 'start'}),
    text(28, height * 0.67, height * 0.085, white, '名师直播 · 智能题库 · 全程督学', {anchor: 'start', bold: false}),
    owl(width - height * 0.86, height * 0.28, height * 0.64),
    spark(width - height * 0.98, height * 0.2, height * 0.12, '#FFE9A8'),
  );
/**
 * Passed straight to `map`, which also hands over an index: a second parameter here would receive
 * it.
 */
const call = (turn) => line('megaphone-simple-fill', 1, 1, 16, blue, {turn});

/**
 * In `notice` the megaphone tips 10 one way, then 10 the other, and the closing zeros hold it
 * still.
 */
export default {
  folder: 'src/views/Home/img',
  pictures: {
    message: icon('chat-circle-dots', 28, ink),
    add: icon('plus-circle', 28, ink),
    scan: icon('scan', 18, faint),
    redeem: icon('ticket', 18, faint),
    questions: icon('question', 18, faint),
    banner: banner(345, 140),
    'banner-pad': banner(738, 180),
    notice: film(18, 18, [0, -10, 0, 10, 0, 0, 0, 0].map(call), 180),
    countdown: picture(44, 44, thing('alarm-clock', 2, 2, 40)),
    service: picture(64, 64, disc(32, 33, 28, '#1F4AA833'), disc(32, 31, 28, white), disc(32, 31, 25, ['#E4EDFF', '#A9C6FF']), owl(17, 18, 30), stroke('M15 33a17 17 0 0 1 34 0', orange[1], 3), disc(15, 35, 4, orange), disc(49, 35, 4, orange)),
    bank: picture(345, 132, clipped(0, 0, 345, 132, 12, box(0, 0, 345, 132, 0, blue), disc(320, 10, 84, white, {opacity: 0.14}), disc(30, 140, 60, white, {opacity: 0.1}), thing('books', 234, 34, 84), thing('pencil', 202, 66, 44))),
    'bank-pad': picture(738, 132, clipped(0, 0, 738, 132, 12, box(0, 0, 738, 132, 0, blue), disc(700, 10, 110, white, {opacity: 0.14}), disc(60, 150, 90, white, {opacity: 0.1}), thing('books', 600, 28, 92), thing('pencil', 560, 66, 44))),
  },
};
