// Figures that stand in the sample questions, drawn as a teacher draws them on the board.
import {box, doubled, stroke, text} from './draw.mjs';
import {white} from './palette.mjs';

const ink = '#2B2B2B';
const quiet = '#7A818D';
/**
 * A single colour, unlike the pair called `blue` in the palette; it marks what the student has to
 * find.
 */
const blue = '#3A74FF';
const left = {anchor: 'start', bold: false};
const right = {anchor: 'end', bold: false};
const middle = {bold: false};

/**
 * Payables stand on the credit side, so the open figure is 30 000 + 50 000 - 45 000 = 35 000.
 * Change one amount and the answer changes with it.
 */
const account = doubled(
  300,
  170,
  box(0, 0, 300, 170, 10, white),
  text(150, 28, 15, ink, '应付账款'),
  text(24, 28, 13, quiet, '借方', left),
  text(276, 28, 13, quiet, '贷方', right),
  stroke('M20 42H280M150 42V152', ink, 1.5),
  text(276, 66, 13, ink, '期初余额 30 000', right),
  text(24, 94, 13, ink, '本期发生额 45 000', left),
  text(276, 94, 13, ink, '本期发生额 50 000', right),
  stroke('M20 110H280', quiet, 1),
  text(276, 136, 14, blue, '期末余额 ？', right),
);

const years = [1, 2, 3, 4, 5];
/**
 * Year 0 falls on 30 and year 5 on 270, which leaves 30 free at both ends of 300. A sixth year
 * would fall on 318, outside the frame.
 */
const placeOf = (year) => 30 + year * 48;
/**
 * Payments point up from the line and P points down at year 0. The first payment stands at year 1,
 * so each falls at a year's end.
 */
const annuity = doubled(
  300,
  130,
  box(0, 0, 300, 130, 10, white),
  stroke(`M${placeOf(0)} 70H${placeOf(5)}`, ink, 1.5),
  stroke(`M${placeOf(0)} 70V104M${placeOf(0) - 4} 99L${placeOf(0)} 105L${placeOf(0) + 4} 99`, blue, 1.5),
  text(placeOf(0) + 10, 108, 14, blue, 'P = ？', left),
  years.map((year) => [
    text(placeOf(year), 88, 12, quiet, String(year), middle),
    stroke(`M${placeOf(year)} 70V38M${placeOf(year) - 4} 43L${placeOf(year)} 37L${placeOf(year) + 4} 43`, ink, 1.5),
    text(placeOf(year), 28, 11, ink, '10 000', middle),
  ]),
);

export default {folder: 'school/static/questions', pictures: {account, annuity}};
