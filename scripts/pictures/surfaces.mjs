// What texts stand on: cards, coupons, page heads, pictures to share.
import {box, clipped, disc, group, line, picture, shape, stroke, text, thing} from './draw.mjs';
import {blue, red, white} from './palette.mjs';
import {owl, spark} from './scenes.mjs';

/**
 * The pale disc reaches x 306 and y -50, past the card on two sides; the clip cuts it to the
 * rounded corner.
 */
const subject = (ground, name) =>
  picture(260, 100, clipped(0, 0, 260, 100, 10, box(0, 0, 260, 100, 0, ground), disc(236, 20, 70, white, {opacity: 0.35}), thing(name, 176, 22, 66)));

/** A ticket whose stub, `stub` wide, is torn off at two notches. */
const ticket = (width, height, stub, notch, radius) => {
  // These are where the straight edges stop and the corners begin: 331 and 118 for a ticket of 343
  // by 130 with radius 12.
  const [right, bottom] = [width - radius, height - radius];
  // Runs clockwise from the end of the top left corner. Corners use sweep 1 and bulge outwards,
  // notches use sweep 0 and bite inwards. With a stub of 110 and a notch of 8, each bite spans x
  // 102 to 118. The stub less the notch must stay larger than the radius, or the top edge runs
  // backwards.
  return `M${radius} 0H${stub - notch}a${notch} ${notch} 0 0 0 ${2 * notch} 0H${right}a${radius} ${radius} 0 0 1 ${radius} ${radius}V${bottom}a${radius} ${radius} 0 0 1 -${radius} ${radius}H${stub + notch}a${notch} ${notch} 0 0 0 -${2 * notch} 0H${radius}a${radius} ${radius} 0 0 1 -${radius} -${radius}V${radius}a${radius} ${radius} 0 0 1 ${radius} -${radius}Z`;
};
/**
 * The shift and scale bring the ticket to about 1 to 342 by 1 to 129, so its rim isn't cut at the
 * picture's edge. The stub's path is written by hand in those final coordinates, notches included,
 * so a change to the ticket's numbers needs the same change there. The dashes stop at 16 and 114,
 * clear of the notches.
 */
const coupon = (paper, stub, rim) =>
  picture(
    343,
    130,
    shape(ticket(343, 130, 110, 8, 12), paper, {stroke: rim, 'stroke-width': 1, transform: 'translate(1 1) scale(0.994 0.985)'}),
    shape('M13 1H101A8.5 8.5 0 0 0 109 9V121A8.5 8.5 0 0 0 101 129H13A12 12 0 0 1 1 117V13A12 12 0 0 1 13 1Z', stub),
    stroke('M110 16V114', rim, 1, {'stroke-dasharray': '4 4'}),
  );
/**
 * The zigzag outline is drawn for a width of 76 and stretched sideways only: a width of 60 scales
 * x by about 0.79 and keeps the height.
 */
const chip = (width, paper, rim) => picture(width, 20, shape('M4 1H72L75 4L72 7L75 10L72 13L75 16L72 19H4L1 16L4 13L1 10L4 7L1 4Z', paper, {stroke: rim, 'stroke-width': 1, 'stroke-linejoin': 'round', transform: `scale(${width / 76} 1)`}));
/**
 * The lower disc is centred on the bottom edge, so it follows any height. Without a name the last
 * child is undefined, which clipped has to accept.
 */
const panel = (height, colours, name) =>
  picture(343, height, clipped(0, 0, 343, height, 14, box(0, 0, 343, height, 0, colours), disc(320, 0, 70, white, {opacity: 0.2}), disc(20, height, 50, white, {opacity: 0.16}), name && thing(name, 286, 8, 40, {turn: 10})));
/**
 * The box is inset by 1, just enough for the outer half of the 2-wide rim of the chosen state. The
 * corner triangle is clipped with the box's own radius so that it doesn't poke out of the
 * rounding. When not chosen, `false` is passed as a child.
 */
const bank = (isChosen) =>
  picture(
    160,
    84,
    box(1, 1, 158, 82, 12, isChosen ? ['#FFF3D1', '#FFD98A'] : ['#FFFFFF', '#FFF6EC'], {stroke: isChosen ? '#F5812F' : '#FFE0C2', 'stroke-width': isChosen ? 2 : 1}),
    isChosen && [clipped(1, 1, 158, 82, 12, shape('M126 2H158V34Z', '#F5812F')), line('check-bold', 143, 5, 12, white)],
  );
/**
 * The tail points up and its foot lies at 8, one below the box's top at 7, so no gap shows between
 * them.
 */
const bubble = (colour) => picture(135, 36, box(0, 7, 135, 29, 14.5, colour), shape('M100 8L107 0L114 8Z', colour));
/**
 * Rings and words are turned together about the centre, 30 30. The rings have no fill, so what
 * lies beneath shows through.
 */
const stamp = (words, colour) =>
  picture(60, 60, group('rotate(-14 30 30)', disc(30, 30, 27, 'none', {stroke: colour, 'stroke-width': 2}), disc(30, 30, 23, 'none', {stroke: colour, 'stroke-width': 1, 'stroke-dasharray': '2 2'}), text(30, 35, 13.5, colour, words)));
/**
 * Slanted stripes 4 high, one every 15, blue on even and red on odd places. The last starts at x
 * 341 and runs past 343, so 24 of them cover the full width of address_item_bg.
 */
const stripes = Array.from({length: 24}, (_, i) => shape(`M${i * 15 - 4} 110L${i * 15} 106H${i * 15 + 8}L${i * 15 + 4} 110Z`, i % 2 ? '#F58A7A' : '#7FA8FF'));

/**
 * Later children are painted over earlier ones. In pk_bg red fills the whole card, blue covers its
 * left part, and the white band, 186 to 194 at the top and 149 to 157 at the foot, hides their
 * slanted seam. In act_tiku_title `paint-order` puts the 6-wide outline behind the fill, so the
 * letters keep their full weight.
 */
export default {
  folder: 'src/image',
  isShared: true,
  pictures: {
    tiku_bg1: subject(['#DCE9FF', '#B5D0FF'], 'abacus'),
    tiku_bg2: subject(['#FFE9D6', '#FFCFA8'], 'balance-scale'),
    tiku_bg3: subject(['#D6F7EC', '#A6E8D3'], 'bar-chart'),
    tiku_bg4: subject(['#EAE3FF', '#CFC0FF'], 'books'),
    tiku_bg5: subject(['#FFE1E8', '#FFBFCE'], 'bullseye'),
    tiku_bg6: subject(['#FFF3CF', '#FFE09A'], 'light-bulb'),
    tiku_years: picture(44, 44, line('calendar-dots-bold', 11, 11, 22, white)),

    coupon_bg: coupon(['#FFF8F4', '#FFF0EA'], red, '#FFC7B8'),
    coupon_normal: coupon('#FFF9F6', ['#FFE9E1', '#FFD9CC'], '#FFC7B8'),
    coupon_uncheck: coupon('#FAFBFC', ['#EEF1F5', '#E3E7EE'], '#D9DEE7'),
    received: stamp('已领取', '#F5706A'),
    discount_bg: chip(60, '#FFF1EC', '#FF9C85'),
    discount_bg2: chip(76, '#FFF1EC', '#FF9C85'),
    limited_kill_bg: picture(375, 56, box(0, 0, 375, 56, 0, ['#FF4D4F', '#FF8A3D'], {angle: 0}), shape('M230 0H375V56H206Z', '#FFE3C2', {opacity: 0.35}), shape('M214 0H226L202 56H190Z', white, {opacity: 0.2})),

    select_bg: panel(127, ['#6AA0FF', '#3A74FF'], 'sparkles'),
    select_bg2: panel(100, ['#FFFFFF', '#F1F6FF']),
    orgin_bg: panel(110, ['#D5DCE8', '#B9C3D4']),
    origin_2: panel(84, ['#FFFFFF', '#F5F6F9']),
    address_item_bg: picture(343, 110, clipped(0, 0, 343, 110, 10, stripes)),
    bottom_tip: picture(120, 36, box(0, 0, 120, 29, 14.5, '#3D4457'), shape('M53 28L60 36L67 28Z', '#3D4457')),
    update_weekly: bubble('#454C5E'),
    update_weekly_dark: bubble('#5B647A'),

    pk_bg: picture(343, 160, clipped(0, 0, 343, 160, 14, box(0, 0, 343, 160, 0, ['#FF8E7A', '#F5504B']), shape('M0 0H190L153 160H0Z', blue), shape('M186 0H194L157 160H149Z', white)), disc(171.5, 80, 28, white), text(171.5, 90, 26, red, 'VS')),
    act_tiku_bg: picture(
      375,
      812,
      box(0, 0, 375, 812, 0, ['#FF6A4D', '#FF9A5C', '#FFD9A8'], {angle: 90}),
      disc(330, 90, 120, white, {opacity: 0.1}),
      disc(20, 220, 90, white, {opacity: 0.1}),
      thing('wrapped-gift', 300, 96, 60, {turn: 12}),
      thing('party-popper', 12, 116, 54),
      spark(70, 92, 14, '#FFF0B8'),
      spark(280, 200, 18, '#FFF0B8'),
    ),
    act_tiku_title: picture(300, 84, text(150, 42, 38, ['#FFFFFF', '#FFE9A8'], '邀好友 领题库', {stroke: '#D9432B', 'stroke-width': 6, 'paint-order': 'stroke', 'stroke-linejoin': 'round'}), box(62, 56, 176, 24, 12, '#FFFFFF', {opacity: 0.92}), text(150, 73, 14, '#E0502B', '双方各得30天有效期')),
    tiku_on: bank(true),
    tiku_off: bank(false),

    share_bg: picture(315, 420, box(0, 0, 315, 420, 0, ['#5A92FF', '#8FC0FF'], {angle: 90}), disc(280, 40, 90, white, {opacity: 0.14}), disc(20, 210, 70, white, {opacity: 0.12}), owl(205, 214, 92), box(16, 292, 283, 112, 14, white)),
    day_share_bg: picture(110, 26, shape('M0 0H110L106 18a10 10 0 0 1 -10 8H14a10 10 0 0 1 -10 -8Z', ['#FFFFFF', '#E3F4FF'], {angle: 90})),
    plan_finish: picture(
      375,
      445,
      box(0, 0, 375, 445, 0, ['#38B6FF', '#8FDCFF'], {angle: 90}),
      disc(330, 60, 110, white, {opacity: 0.14}),
      disc(16, 190, 80, white, {opacity: 0.14}),
      text(187.5, 78, 30, white, '今日计划已完成'),
      spark(58, 52, 16, '#FFF0B8'),
      spark(304, 84, 20, '#FFF0B8'),
      thing('trophy', 56, 164, 92),
      owl(146, 128, 128),
      thing('party-popper', 254, 172, 80, {flip: true}),
      box(20, 262, 335, 167, 16, white),
      line('quotes-fill', 42, 280, 26, ['#BFE6FF', '#7CCBFF']),
    ),
  },
};
