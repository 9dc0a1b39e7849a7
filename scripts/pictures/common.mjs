// What many screens share.
import {box, clipped, disc, group, icon, lifted, line, oval, picture, shape, stroke, tablet, text, thing} from './draw.mjs';
import {mark, wordmark} from './logo.mjs';
import {base, blue, gold, ink, orange, red, teal, white} from './palette.mjs';
import {bar, card, owl, scene, shadow, spark, ticked} from './scenes.mjs';

/** A bust on a coloured disc. */
const person = (size, ground, figure = white) =>
  picture(
    100,
    100,
    disc(50, 50, 50, ground, {angle: 90}),
    disc(50, 40, 17, figure),
    shape('M20 90C20 70 33 62 50 62C67 62 80 70 80 90C72 96.5 61 100 50 100C39 100 28 96.5 20 90Z', figure),
  ).body.replace(/^/, `<svg width="${size}" height="${size}" viewBox="0 0 100 100">`) + '</svg>';
/**
 * `person` gives a finished SVG element and not a picture, so it is wrapped here to get the width
 * and height that the renderer needs. The first colour is the ground, the second the figure, which
 * stays white when left out.
 */
const avatar = (size, ...colours) => picture(size, size, person(size, ...colours));

/** The plan to sign, on the dialog's own colour. */
const plan = [
  text(187.5, 78, 28, '#17408F', '你的专属学习计划'),
  text(187.5, 110, 15, '#4A6FB5', '签署协议，开启备考之路', {bold: false}),
  card(66, 146, 243, 330, white, 20),
  clipped(66, 146, 243, 330, 20, box(66, 146, 243, 64, 0, blue)),
  text(187.5, 185, 19, white, '学习计划协议'),
  [232, 256, 280, 304].map((y, i) => [ticked(86, y, 14), bar(110, y + 4, [150, 172, 132, 164][i], '#D3E0F8')]),
  stroke('M88 344H288', '#DCE6FA', 1.5, {'stroke-dasharray': '4 6'}),
  text(92, 376, 13, '#7A818D', '学员签名', {anchor: 'start', bold: false}),
  stroke('M96 426c14 -30 26 -34 26 -20s-18 26 -8 26s18 -24 26 -24s-6 20 4 20s14 -16 22 -16s0 14 10 14s22 -6 34 -10', '#3A74FF', 3),
  stroke('M88 446H226', '#C5D5F5', 1.5),
  thing('pencil', 224, 316, 104),
  thing('calendar', 20, 408, 92),
  owl(262, 428, 96),
  spark(34, 150, 22, white),
  spark(322, 122, 16, white),
  spark(336, 300, 12, white),
];

/**
 * The keys become names in ImageRes.ts, so renaming one changes what the app can ask for. `plan`
 * is made once and put into two pictures; the ids inside it repeat, which does no harm because
 * each picture is rendered as an SVG of its own. It is laid out on 375 points with its middle at
 * 187.5. For the tablet it grows by 1.5 to 562.5 points, and the shift of 102 leaves nearly equal
 * margins on a width of 768.
 */
export default {
  folder: 'src/image',
  isShared: true,
  pictures: {
    logo_green: picture(172, 40, mark(0, 0, 40, [base, '#17B59A']), wordmark(50, 6, 28, ink, '#17B59A')),
    back: icon('caret-left-bold', 23, white),
    icon_user: avatar(60, ['#A9C8FF', '#6C9CFB']),
    new_empty: scene((isNight) => [shadow(92, 140, 56, isNight), thing('open-file-folder', 38, 42, 100), thing('magnifying-glass-tilted-left', 98, 84, 58)]),
    new_dark_empty: scene((isNight) => [shadow(92, 140, 56, isNight), thing('open-file-folder', 38, 42, 100), thing('magnifying-glass-tilted-left', 98, 84, 58)], true),
    overdue: scene(() => [shadow(90, 146, 50), thing('hourglass-done', 42, 32, 108), thing('locked', 104, 92, 54)], false, 120),
    signStudyPlanBg: picture(375, 667, plan),
    pad_signStudyPlanBg: tablet(768, 1024, group('translate(102 90) scale(1.5)', plan)),
  },
};
