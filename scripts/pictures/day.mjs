// Daily practice: exams, grades from the first step to the summit, and the pictures to share them with.
import {box, clipped, disc, doubled, group, icon, line, oval, picture, shape, stroke, text, thing} from './draw.mjs';
import {blue, gold, green, orange, red, sky, teal, violet, white} from './palette.mjs';
import {owl, spark} from './scenes.mjs';

/**
 * The disc at the upper right reaches past the tile, and the clip with radius 18 cuts it to the
 * rounded corner. The name is drawn after the clip, over everything.
 */
const exam = (name, ground) => picture(64, 64, clipped(2, 2, 60, 60, 18, box(2, 2, 60, 60, 0, ground), disc(56, 8, 26, white, {opacity: 0.14})), text(32, 39, 20, white, name));

/** From modest to festive. `rim` and `heart` colour the badge, `page` the picture to share. */
const grades = [
  {name: '起步就是胜利', emblem: 'seedling', rim: ['#C9D5E8', '#93A5C4'], heart: ['#F3F7FD', '#D5E0F0'], page: ['#B5C6E6', '#8299C6']},
  {name: '每天多会一点', emblem: 'potted-plant', rim: ['#A9DDC0', '#5DB98A'], heart: ['#F0FBF5', '#CFF0DD'], page: ['#8ED8B2', '#43AE7E']},
  {name: '越学越有方向', emblem: 'compass', rim: ['#9CCBFF', '#4A90F0'], heart: ['#EEF6FF', '#CCE3FF'], page: ['#8AC6FF', '#3F8BEF']},
  {name: '渐入佳境', emblem: 'light-bulb', rim: ['#8FA8FF', '#4C66F0'], heart: ['#F0F3FF', '#D0D9FF'], page: ['#A9BDFF', '#5F7DF5']},
  {name: '实力派学员', emblem: 'rocket', rim: ['#BFA2FF', '#7D52F0'], heart: ['#F6F0FF', '#DFCFFF'], page: ['#B79CFF', '#7450EB']},
  {name: '学霸驾到', emblem: 'trophy', rim: ['#FFC98A', '#F5812F'], heart: ['#FFF7EC', '#FFE3BD'], page: ['#FFB36B', '#F5702F']},
  {name: '登顶王者', emblem: 'crown', rim: ['#FFE08A', '#F5A214'], heart: ['#FFFBEA', '#FFEBA8'], page: ['#FF7A5C', '#D92B4B']},
];

/**
 * The leaf begins at 0, 0 and points to the right, so that turning it swings it round its stem and
 * moving it sets the stem on the branch.
 */
const leaf = 'M0 0C5 -6.5 17 -7 25 -1C18 6 6 6 0 0Z';
/** The right half of a laurel wreath round (100, 82). */
const branch = (colour) => [
  stroke('M152 134A74 74 0 0 0 142 21', colour, 2.5),
  [40, 22, 4, -14, -32].flatMap((angle) => {
    // A point on the circle of radius 74 that the branch follows. As y grows downwards, 40 degrees
    // lies low on the right, at about 156.7, 129.6, and -32 lies high.
    const [x, y] = [100 + 74 * Math.cos((angle * Math.PI) / 180), 82 + 74 * Math.sin((angle * Math.PI) / 180)];
    // Along the branch the direction is `angle` - 90; the two leaves lean 32 degrees to either
    // side of it, which gives -58 and -122.
    return [-58, -122].map((turn) => group(`translate(${x} ${y}) rotate(${angle + turn}) scale(0.85)`, shape(leaf, colour)));
  }),
];
/**
 * Takes the first `count` pieces of the list, so their order decides what a smaller count shows;
 * the four colours go round by index.
 */
const confetti = (count) =>
  [[20, 24, 20], [182, 26, -30], [48, 10, 50], [154, 9, 10], [10, 112, -20], [190, 116, 40], [8, 66, 70], [193, 72, 0]]
    .slice(0, count)
    .map(([x, y, turn], i) => group(`rotate(${turn} ${x} ${y})`, box(x - 4, y - 2.5, 9, 5, 1.5, [red, sky, gold, green][i % 4])));

/** A grade's badge on 200 by 180. */
const badge = (grade) => {
  // Grades count from 1, the list from 0.
  const {emblem, rim, heart} = grades[grade - 1];
  // The order is the order of painting: confetti, laurel and ribbon lie behind the discs, the
  // banner and its stars in front. Each grade keeps what the lower ones have and may add to it:
  // the laurel from 3, the ribbon from 5, four pieces of confetti at 6 and eight at 7. The left
  // half of the laurel is the right one mirrored about x = 100.
  return [
    grade >= 6 && confetti(grade === 7 ? 8 : 4),
    grade >= 3 && [branch(rim), group('translate(200 0) scale(-1 1)', branch(rim))],
    grade >= 5 && shape('M52 112L30 168L52 160L62 176L88 128ZM148 112L170 168L148 160L138 176L112 128Z', grade === 5 ? violet : red),
    disc(100, 82, 60, rim),
    disc(100, 82, 52, white, {opacity: 0.55}),
    disc(100, 82, 48, heart),
    thing(emblem, 64, 46, 72),
    shape('M34 132C78 146 122 146 166 132L160 162C120 174 80 174 40 162Z', rim, {angle: 90}),
    Array.from({length: grade}, (_, i) => {
      // Counts from the middle of the row: -1, 0, 1 for three stars, -0.5 and 0.5 for two. The
      // square of it lifts the outer stars along the curve of the banner. With seven stars the
      // outermost has offset 3 and stands at 141.6, the middle one at 147.
      const offset = i - (grade - 1) / 2;
      return line('star-fill', 100 + offset * 15.5 - 7, 147 - offset * offset * 0.6, 14, white);
    }),
  ];
};
/**
 * At the usual three pixels to the point this is 600 by 540 pixels.
 */
const rank = (grade) => picture(200, 180, badge(grade));
/**
 * Half as large again in points but with two pixels to each, so it comes to the same 600 by 540
 * pixels as `rank`.
 */
const padRank = (grade) => doubled(300, 270, group('scale(1.5)', badge(grade)));

/**
 * Twelve rays, 30 degrees apart, fill the circle; each is the same triangle turned about the
 * middle at 150, 150.
 */
const rays = Array.from({length: 12}, (_, i) => group(`rotate(${i * 30} 150 150)`, shape('M150 150L132 4H168Z', '#FFFFFF', {opacity: 0.5})));
/**
 * A clip of 296 with a radius of 148 is a circle. The last disc covers the inner ends of the rays,
 * so it must stay behind them in the list.
 */
const halo = [disc(150, 150, 148, '#9DBFFF', {opacity: 0.25}), clipped(2, 2, 296, 296, 148, rays), disc(150, 150, 104, '#BFD6FF', {opacity: 0.6})];

/**
 * The badge of 200 points grows by 1.1 to 220, and 47 on the left all but centres it on 315. The
 * rays behind it grow clearer with the grade, from an opacity of 0.062 at 1 to 0.134 at 7. The
 * white oval reaches from 354 to far below the lower edge at 420, so only its top shows, as a
 * curved ground for the last line of text.
 */
const share = (grade) => {
  const {name, page} = grades[grade - 1];
  return doubled(
    315,
    420,
    box(0, 0, 315, 420, 0, page, {angle: 90}),
    group('translate(157.5 176) scale(1.5)', Array.from({length: 12}, (_, i) => group(`rotate(${i * 30})`, shape('M0 0L-16 -240H16Z', white, {opacity: 0.05 + grade * 0.012})))),
    grade >= 5 && [spark(28, 46, 20, '#FFE9A8'), spark(262, 70, 26, '#FFE9A8'), spark(250, 292, 16, white)],
    group('translate(47 66) scale(1.1)', badge(grade)),
    grade >= 6 && [thing('party-popper', 8, 250, 62), thing('party-popper', 245, 250, 62, {flip: true})],
    text(157.5, 316, 30, white, name),
    oval(157.5, 440, 240, 86, white, {opacity: 0.94}),
    text(157.5, 392, 14, '#5C667D', '每日一练 · 天天进步', {bold: false}),
  );
};

/**
 * Gives an object from the prefix and the grade to its picture, 'grade_star1' to 'grade_star7' for
 * instance. A grade added to the list thus gets its file in all three series by itself, though
 * `badge` has its conditions written for seven.
 */
const each = (prefix, draw) => Object.fromEntries(grades.map((_, i) => [`${prefix}${i + 1}`, draw(i + 1)]));

/**
 * The spread entries come last, so a picture above with the same key as one of them would be
 * replaced without notice.
 */
export default {
  folder: 'src/image/day',
  isShared: true,
  pictures: {
    day_cj: exam('初级', sky),
    day_zj: exam('中级', blue),
    day_gk: exam('高级', violet),
    day_zk: exam('注会', orange),
    day_sws: exam('税务', teal),
    day_button: picture(300, 50, box(0, 0, 300, 50, 25, ['#FFB35C', '#FF6334'], {angle: 0}), box(6, 4, 288, 18, 12, white, {opacity: 0.18})),
    day_bg: picture(375, 300, box(0, 0, 375, 300, 0, ['#5A92FF', '#A9C8FF', '#F6F9FE'], {angle: 90}), disc(320, 30, 100, white, {opacity: 0.12}), disc(24, 150, 70, white, {opacity: 0.12}), owl(266, 96, 84), thing('spiral-calendar', 20, 70, 64, {turn: -10})),
    already_ok: picture(60, 60, group('rotate(-14 30 30)', disc(30, 30, 27, 'none', {stroke: '#27B96A', 'stroke-width': 2}), disc(30, 30, 23, 'none', {stroke: '#27B96A', 'stroke-width': 1, 'stroke-dasharray': '2 2'}), text(30, 35, 13.5, '#27B96A', '已完成'))),
    grade_bg: picture(375, 320, box(0, 0, 375, 320, 0, ['#CFE0FF', '#F6F9FE'], {angle: 90}), disc(187.5, 130, 150, white, {opacity: 0.35}), disc(187.5, 130, 110, white, {opacity: 0.4})),
    grade_get: picture(160, 36, shape('M0 6H22V36L11 30L0 36ZM160 6H138V36L149 30L160 36Z', '#E0781F'), box(12, 0, 136, 30, 6, ['#FFD978', '#FFA62E'], {angle: 90}), text(80, 21, 15, '#7A3E08', '获得称号')),
    grade_line: picture(120, 12, stroke('M6 6H44M76 6H114', '#A9C1F0', 1.5), shape('M60 0L66 6L60 12L54 6Z', blue), disc(48, 6, 1.5, '#A9C1F0'), disc(72, 6, 1.5, '#A9C1F0')),
    aperture: picture(300, 300, halo),
    pad_aperture: doubled(450, 450, group('scale(1.5)', halo)),
    pk: picture(30, 30, disc(15, 15, 14, white), disc(15, 15, 12.5, orange), text(15, 19.5, 12, white, 'PK')),
    lock: icon('lock-simple-fill', 20, '#97A2B6'),
    xie: icon('pencil-simple-line-fill', 20, blue),
    ...each('grade_star', rank),
    ...each('pad_grade_star', padRank),
    ...each('day_share', share),
  },
};
