// The four pages of the first start. The app draws its own buttons and page marks over the empty foot.
import {box, clipped, disc, line, picture, shape, text, thing} from './draw.mjs';
import {base, blue, faint, gold, ink, orange, sky, teal, white} from './palette.mjs';
import {bar, card, owl, spark, stars, ticked} from './scenes.mjs';

/**
 * The pale blob behind the things on each page. It ends near y 368, which keeps it clear of the
 * title at 444.
 */
const wide = 'M188 34C268 20 348 74 352 170C356 270 296 356 196 362C92 368 26 316 22 214C18 112 96 50 188 34Z';
/**
 * The things arrive as one list, which may hold further lists, and are painted over the blob in
 * the order given; later arguments cover earlier ones. Nothing is drawn below the second line of
 * text at 478, so the rest of the 640 stays white.
 */
const page = (title, line2, ...things) =>
  picture(
    375,
    640,
    box(0, 0, 375, 640, 0, white),
    shape(wide, ['#F0F5FF', '#D8E6FF'], {angle: 90}),
    spark(34, 62, 20, '#FFD88A'),
    spark(326, 60, 14, '#A9C6FF'),
    disc(346, 306, 6, '#BFD4FF'),
    disc(26, 300, 4, '#8FE3CF'),
    things,
    text(187.5, 444, 27, ink, title),
    text(187.5, 478, 15, '#7A818D', line2, {bold: false}),
  );

/**
 * Everything in the row hangs on `y`, with the middle at y + 17. For B at 204 the disc is centred
 * at 221, the letter's baseline is 225.5 and the tick spans 213 to 229. Rows are 34 high and set
 * 40 apart, which leaves a gap of 6.
 */
const answer = (y, letter, width, isRight) => [
  box(98, y, 180, 34, 10, isRight ? '#E3F9F0' : '#F4F7FD'),
  disc(117, y + 17, 10, isRight ? teal : '#DCE6FA'),
  text(117, y + 21.5, 12, isRight ? white : faint, letter),
  bar(136, y + 14, width, isRight ? '#7FDCC5' : '#D3DEF3'),
  isRight && line('check-bold', 252, y + 9, 16, teal),
];
/**
 * ticked is placed by its corner and disc by its centre, hence 88 against 98 and 178 against 188
 * for the same spot. Column 4 in row 1 is centred at 218, 220. A finished day wins over today.
 */
const day = (column, row, isDone, isToday) =>
  isDone ? ticked(88 + column * 30, 178 + row * 32, 20, blue) : disc(98 + column * 30, 188 + row * 32, 10, isToday ? orange : '#EEF3FC');

/**
 * In welcome03 the first week is done, the second is done for four days with the fifth as today,
 * and the third is still to come; the weekday names use the same step of 30 as the day columns.
 * Progress is a short bar over a long one with the same start. In welcome01 the played part is 116
 * long from x 90, so the knob belongs at 206 and must move with it.
 */
export default {
  folder: 'src/image/welcome',
  isShared: true,
  pictures: {
    welcome01: page(
      '名师好课 随时随地学',
      '直播互动，录播回看，学习不设限',
      card(50, 104, 275, 188, blue, 20),
      box(62, 116, 251, 140, 12, ['#DCEBFF', '#B9D4FF']),
      thing('woman-teacher-light', 126, 105, 160),
      box(72, 126, 62, 22, 11, orange),
      disc(84, 137, 3.5, white),
      text(109, 141.5, 12, white, '直播中'),
      line('play-fill', 64, 264, 18, white),
      bar(90, 270.5, 200, '#FFFFFF66', 5),
      bar(90, 270.5, 116, white, 5),
      disc(206, 273, 6, white),
      thing('books', 22, 246, 92),
      thing('headphone', 272, 238, 84, {turn: 10}),
      thing('speech-balloon', 276, 70, 72),
      text(312, 112, 17, base, '懂了'),
    ),
    welcome02: page(
      '智能题库 越练越准',
      '章节练习、真题、模拟卷，错题自动归集',
      card(80, 76, 216, 262, white, 20),
      box(98, 96, 52, 20, 10, blue),
      text(124, 110.5, 11, white, '单选题'),
      bar(98, 128, 178, '#C9D6EE', 7),
      bar(98, 144, 126, '#DCE6FA', 7),
      answer(164, 'A', 84),
      answer(204, 'B', 104, true),
      answer(244, 'C', 70),
      answer(284, 'D', 92),
      thing('pencil', 262, 232, 104, {turn: 6}),
      thing('bullseye', 22, 96, 92),
      thing('hundred-points', 262, 58, 76, {turn: 8}),
      thing('light-bulb', 24, 252, 76, {turn: -14}),
    ),
    welcome03: page(
      '专属计划 每天进步一点',
      '按考试日期安排每日任务，完成即打卡',
      card(66, 92, 244, 232, white, 20),
      clipped(66, 92, 244, 232, 20, box(66, 92, 244, 52, 0, blue)),
      text(188, 125, 17, white, '我的学习计划'),
      ['一', '二', '三', '四', '五', '六', '日'].map((name, i) => text(98 + i * 30, 166, 11, faint, name, {bold: false})),
      [0, 1, 2, 3, 4, 5, 6].map((i) => [day(i, 0, true), day(i, 1, i < 4, i === 4), day(i, 2)]),
      bar(88, 290, 200, '#E6EEFC', 10),
      bar(88, 290, 128, gold, 10),
      thing('alarm-clock', 24, 64, 92, {turn: -8}),
      thing('chart-increasing', 264, 252, 88),
      thing('seedling', 28, 262, 80),
      thing('fire', 288, 70, 56, {turn: 8}),
    ),
    welcome04: page(
      '一路同行 成功上岸',
      '从第一课到拿证，Pelimor陪你走完每一步',
      box(58, 284, 260, 52, 16, ['#C3DAFF', '#A6C6FF'], {angle: 90}),
      box(104, 236, 168, 60, 16, sky, {angle: 90}),
      stars(136, 256, 18, 5),
      owl(110, 92, 156),
      thing('trophy', 26, 192, 96),
      thing('party-popper', 262, 196, 92, {flip: true}),
      thing('1st-place-medal', 288, 92, 62, {turn: 10}),
      thing('sparkles', 36, 98, 58),
    ),
  },
};
