// Illustrations: empty states, dialogs and the pages that explain something.
import {atNight, box, clipped, disc, doubled, group, picture, stroke, text, thing} from './draw.mjs';
import {mark, wordmark} from './logo.mjs';
import {base, blue, faint, ink, teal, white} from './palette.mjs';
import {qr} from './qr.mjs';
import {bar, card, owl, scene, shadow, spark, ticked} from './scenes.mjs';

/**
 * Kept as a constant because the day entry and the `atNight` entry share it: a change here reaches
 * both.
 */
const nothing = scene(180, shadow(92, 140, 56), thing('open-file-folder', 38, 42, 100), thing('magnifying-glass-tilted-left', 98, 84, 58));
/**
 * Places are on the 180 by 180 ground of `scene`, whatever size is asked for. Later things lie
 * over earlier ones, so the shadow comes first and the books cover the edge of the bags.
 */
const notBought = scene(180, shadow(92, 142, 58), thing('shopping-bags', 30, 38, 100), thing('books', 94, 76, 62));
/**
 * The owl's cap starts a quarter of its size higher than the owl: at y 56.5 for 74 and 70.
 */
const noRecord = scene(180, shadow(92, 142, 56), thing('clipboard', 32, 36, 96), owl(94, 74, 70));
const noStudy = scene(180, shadow(92, 142, 58), thing('open-book', 36, 58, 92), thing('hot-beverage', 104, 80, 56), thing('zzz', 112, 26, 34));
/**
 * Stands under two day names, `studyPlan_empty` and `study_plan_empty`, and one night name, so all
 * three change together.
 */
const noPlan = scene(180, shadow(92, 142, 56), thing('spiral-calendar', 34, 38, 96), thing('seedling', 104, 82, 60));

/** A phone whose camera reads a code. */
const scanner = (x, y, size) =>
  group(
    `translate(${x} ${y}) scale(${size / 100})`,
    card(24, 0, 52, 98, '#24335C', 9),
    box(27, 4, 46, 90, 6, ['#F4F8FF', '#DCE8FF'], {angle: 90}),
    qr(36, 30, 28),
    stroke('M32 34V26H40M60 26H68V34M68 54V62H60M40 62H32V54', base, 2.5),
    box(30, 43, 40, 2, 1, teal),
    box(36, 76, 28, 8, 4, blue),
  );
/**
 * Drawn on a field of 100 by 100 and then scaled; `more` is in those same units, not in those of
 * the picture. The sheet itself begins 14 units in, which is why `paper02` can place it at x -6:
 * -6 + 14 * 0.92 leaves it about 6.9 inside the frame.
 */
const paper = (x, y, size, ...more) =>
  group(
    `translate(${x} ${y}) scale(${size / 100})`,
    card(14, 2, 72, 94, white, 8),
    box(24, 12, 30, 7, 3.5, blue),
    [28, 40, 52].map((top, i) => bar(24, top, [52, 42, 48][i], '#D3E0F8', 5)),
    more,
  );
/**
 * Three rows of four bubbles for the free lower part of `paper`, below its last bar, which ends at
 * 57. The remainder fills exactly one bubble in each row: column 1, then 3, then 1, counted from
 * 0. The last row reaches down to 89.6, still on the sheet, which ends at 96; a fourth row would
 * run over its foot.
 */
const answers = [0, 1, 2].map((row) => [0, 1, 2, 3].map((column) => disc(30 + column * 13, 66 + row * 10, 3.6, (row * 2 + column) % 4 === 1 ? base : '#DCE6FA')));

/** The plan to sign, for a dialog that brings its own ground. */
const plan = [
  text(187.5, 78, 28, '#17408F', '你的专属学习计划'),
  text(187.5, 110, 15, '#4A6FB5', '签署协议，开启备考之路', {bold: false}),
  card(66, 146, 243, 330, white, 20),
  clipped(66, 146, 243, 330, 20, box(66, 146, 243, 64, 0, blue)),
  text(187.5, 185, 19, white, '学习计划协议'),
  [232, 256, 280, 304].map((y, i) => [ticked(86, y, 14), bar(110, y + 4, [150, 172, 132, 164][i], '#D3E0F8')]),
  stroke('M88 344H288', '#DCE6FA', 1.5, {'stroke-dasharray': '4 6'}),
  text(92, 376, 13, '#7A818D', '学员签名', {anchor: 'start', bold: false}),
  stroke('M96 426c14 -30 26 -34 26 -20s-18 26 -8 26s18 -24 26 -24s-6 20 4 20s14 -16 22 -16s0 14 10 14s22 -6 34 -10', base, 3),
  stroke('M88 446H226', '#C5D5F5', 1.5),
  thing('pencil', 224, 316, 104),
  thing('calendar', 20, 408, 92),
  owl(262, 428, 96),
  spark(34, 150, 22, white),
  spark(322, 122, 16, white),
  spark(336, 300, 12, white),
];

/** The head of the page that explains scanning; the finger is drawn on the same frame and lies over it. */
const scanning = [
  text(30, 104, 30, white, '扫一扫', {anchor: 'start'}),
  text(30, 142, 24, '#BFD6FF', '学得更快', {anchor: 'start'}),
  text(30, 172, 13, '#DCE8FF', '试卷和教辅都能扫', {anchor: 'start', bold: false}),
  paper(168, 92, 120, answers),
  scanner(236, 56, 156),
  spark(150, 52, 16, '#FFE08A'),
  spark(346, 44, 12, white),
];
/**
 * Lies over the foot of the phone in `scanning`, where the blue bar runs from about y 175 to 187.
 * It is a picture of its own, so the two must keep the same frame and, for the tablet, the same
 * shift and scale; moving one alone takes the finger off the bar.
 */
const pointing = thing('backhand-index-pointing-up', 284, 176, 72, {turn: -18});
/**
 * Takes the real frame instead of being scaled with the content: on the tablet the scaled scene is
 * only 600 of the 768 wide, and the ground has to fill the sides too.
 */
const glow = (width, height) => [box(0, 0, width, height, 0, ['#3D7EFF', '#0D54E6'], {angle: 90}), disc(width * 0.84, height * 0.3, height * 0.6, white, {opacity: 0.08}), disc(width * 0.1, height, height * 0.4, white, {opacity: 0.06})];

/**
 * `qr` leaves out the light margin, so the white square supplies it: 3 + 50 + 3 = 56. One drawing
 * serves all three names.
 */
const code = picture(56, 56, box(0, 0, 56, 56, 2, white), qr(3, 3, 50));
/**
 * Shared by both starting pictures, so that their grounds stay alike.
 */
const splash = [box(0, 0, 375, 812, 0, ['#FFFFFF', '#EAF1FF'], {angle: 90})];

/**
 * Several places come from centring: a mark of 100 in 375 starts at 137.5, and the 375 of
 * `scanning` times 1.6 is 600, which leaves 84 on either side of 768. The tablet's plan runs past
 * the foot of its frame, as 90 + 667 * 1.5 is about 1090 of 1024, but its lowest thing, the owl,
 * ends at 876. In `loadingBg` the opacity sits on the surrounding group, so the mark fades as one
 * piece and its overlapping parts do not show through each other.
 */
export default {
  folder: 'src/image',
  isShared: true,
  pictures: {
    // Nothing here yet
    empty: scene(180, shadow(92, 142, 56), thing('package', 40, 40, 102), thing('sparkles', 112, 18, 40)),
    new_empty: nothing,
    new_dark_empty: atNight(nothing),
    plm_empty: notBought,
    plm_dark_empty: atNight(notBought),
    sorry: noRecord,
    sorry_dark: atNight(noRecord),
    study_empty_img: noStudy,
    study_empty_img_dark: atNight(noStudy),
    studyPlan_empty: noPlan,
    study_plan_empty: noPlan,
    dark_study_plan_empty: atNight(noPlan),
    no_address: scene(180, shadow(92, 142, 56), thing('open-mailbox-with-lowered-flag', 38, 34, 104), thing('envelope', 108, 20, 44, {turn: 12})),

    // Dialogs
    overdue: scene(120, shadow(90, 146, 50), thing('hourglass-done', 42, 32, 108), thing('locked', 104, 92, 54)),
    laba: scene(120, shadow(92, 146, 50), thing('megaphone', 30, 28, 116, {turn: 6})),
    upPlm: scene(180, shadow(92, 146, 44), thing('rocket', 38, 22, 112), thing('cloud', 24, 96, 56), thing('cloud', 104, 104, 48)),
    signStudyPlanBg: picture(375, 667, plan),
    pad_signStudyPlanBg: doubled(768, 1024, group('translate(102 90) scale(1.5)', plan)),

    // Starting
    plmkatong: picture(160, 160, shadow(80, 152, 44), owl(14, 26, 132)),
    launch_screen: picture(375, 812, splash, owl(97, 250, 180), text(187.5, 486, 20, '#4A6FB5', '会计考试，一起上岸'), mark(101, 716, 40, [base, '#17B59A']), wordmark(151, 722, 28, ink, '#17B59A')),
    launchimg: picture(375, 812, splash, mark(137.5, 290, 100, [base, '#17B59A']), wordmark(109, 424, 38, ink, '#17B59A'), text(187.5, 504, 15, faint, '会计考试，一起上岸', {bold: false})),
    loadingBg: picture(343, 160, box(0, 0, 343, 160, 10, '#8E97A8', {opacity: 0.14}), group('translate(146.5 55)', '<g opacity="0.25">', mark(0, 0, 50, '#8E97A8'), '</g>')),

    // Paper, code, answer card
    paper01: picture(108, 108, paper(4, 4, 98, answers), thing('pencil', 62, 48, 46)),
    paper02: picture(108, 108, paper(-6, 8, 92), scanner(22, 2, 104)),
    paper03: picture(108, 108, paper(4, 4, 98, answers), ticked(70, 66, 32)),
    scanScreenHelpTopImage: picture(375, 280, glow(375, 280), scanning),
    scanScreenHelpTopImageFinger: picture(375, 280, pointing),
    scanScreenHelpTopImageiPad: doubled(768, 440, glow(768, 440), group('translate(84 8) scale(1.6)', scanning)),
    scanScreenHelpTopImageFingeriPad: doubled(768, 440, group('translate(84 8) scale(1.6)', pointing)),

    // Codes to share
    plan_code_day_finish: code,
    plan_code_day_model: code,
    plan_code_day_item: code,
  },
};
