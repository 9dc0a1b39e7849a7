// The question bank's lists, and the entries of its home.
import {atNight, box, clipped, disc, doubled, icon, line, object, picture, tag, text, thing} from './draw.mjs';
import {base, gold, orange, teal, white} from './palette.mjs';
import {scene, shadow, spark} from './scenes.mjs';

/**
 * The caret's box is centred at 17.5, half a unit right of the disc's centre at 17. Day and night
 * differ in the two colours alone, so both come from here without atNight.
 */
const go = (ground, colour) => picture(34, 34, disc(17, 17, 11, ground), line('caret-right-bold', 11.5, 11, 12, colour));
/**
 * Full and empty stars share one filled shape, so swapping them never shifts the layout.
 */
const star = (colour) => icon('star-fill', 14, colour);
/**
 * Kept as a constant because the table uses it twice, as it is and through atNight. The shadow
 * comes first so that the things are painted over it, and the pencil last so that it lies on the
 * notebook.
 */
const noQuestions = scene(120, shadow(92, 142, 58), thing('notebook', 30, 36, 100), thing('pencil', 96, 66, 64));

const noMistakes = scene(160, shadow(90, 144, 52), thing('trophy', 36, 30, 108), thing('sparkles', 116, 22, 36));
const noFavourites = scene(160, shadow(90, 144, 52), thing('bookmark', 34, 34, 104), thing('star', 98, 84, 52));

/** The head of a category's mock-exam contest. */
const contest = (name, emblem, width = 375, height = 210) => [
  disc(width * 0.86, height * 0.2, height * 0.5, white, {opacity: 0.12}),
  disc(width * 0.06, height * 0.9, height * 0.34, white, {opacity: 0.1}),
  spark(width * 0.5, 34, 16, '#FFE9A8'),
  text(28, height * 0.4, 34, white, '模考大赛', {anchor: 'start'}),
  text(28, height * 0.56, 15, '#FFE9A8', `${name} · 考前先赛一场`, {anchor: 'start'}),
  thing(emblem, width - 150, height * 0.24, 92),
  thing('trophy', width - 84, height * 0.42, 62),
];

/**
 * The pale disc runs past the top and right edges and is cut by the card's rounded clip. The thing
 * spans x 118 to 158, which leaves 10 to the right edge and the left part free.
 */
const entry = (ground, name) =>
  picture(168, 82, clipped(0, 0, 168, 82, 9, box(0, 0, 168, 82, 0, ground), disc(146, 8, 46, white, {opacity: 0.28}), thing(name, 118, 32, 40)));
/**
 * Repeats the layout of entry with dark grounds and a much fainter disc, 0.06 instead of 0.28. A
 * change of size or position has to be made in both, or the card jumps between day and night.
 */
const entryAtNight = (ground, name) =>
  atNight(picture(168, 82, clipped(0, 0, 168, 82, 9, box(0, 0, 168, 82, 0, ground), disc(146, 8, 46, white, {opacity: 0.06}), thing(name, 118, 32, 40))));

/**
 * contest returns a list of children, not a picture, and places them by the width and height it is
 * given. The size passed to doubled must therefore match: contest2Pad hands 768 and 300 to both,
 * while the others rely on the defaults of 375 and 210. The trophy is measured from the right
 * edge, so it starts at 291 on the narrow head and at 684 on the wide one. In icon_scan_bg the
 * colour is the same at both ends of the gradient and just its alpha rises, so the trail fades out
 * instead of changing hue.
 */
export default {
  folder: 'src/views/Tiku/image',
  pictures: {
    done: icon('check-circle-fill', 16, teal),
    go: go('#EEF3FF', base),
    goDark: go('#454B5A', '#B7C8F5'),
    star: star(gold),
    starEmpty: star('#E1E6EF'),
    starEmptyDark: star('#5A5A5A'),
    noQuestions,
    noQuestionsDark: atNight(noQuestions),

    noMistakes,
    noMistakesDark: atNight(noMistakes),
    noFavourites,
    noFavouritesDark: atNight(noFavourites),
    mistakes: picture(54, 54, thing('closed-book', 3, 2, 48), thing('cross-mark', 28, 28, 22)),
    favourites: picture(54, 54, thing('green-book', 3, 2, 48), thing('star', 26, 26, 26)),

    checkIn: object('spiral-calendar', 30),
    alarm: object('alarm-clock', 30),
    hot: object('fire', 18),
    band1: object('woman-student', 46),
    band2: object('man-student', 46),
    band3: object('student', 46),

    smart_bg: picture(300, 120, box(0, 0, 300, 120, 0, ['#3D7EFF', '#8FB8FF']), disc(262, 14, 60, white, {opacity: 0.14}), thing('books', 64, 26, 76), thing('rocket', 158, 22, 76)),
    icon_scan_bg: picture(345, 30, box(0, 0, 345, 28, 0, ['#3D7EFF00', '#3D7EFF99'], {angle: 90}), box(0, 27, 345, 2, 1, '#7FB0FF')),

    evaluated: scene(130, shadow(90, 146, 50), thing('clapping-hands', 34, 36, 104), thing('glowing-star', 106, 18, 44)),

    contest2: doubled(375, 210, contest('初级会计', 'abacus')),
    contest2Pad: doubled(768, 300, contest('初级会计', 'abacus', 768, 300)),
    contest3: doubled(375, 210, contest('中级会计', 'balance-scale')),
    contest4: doubled(375, 210, contest('注册会计师', 'bar-chart')),
    contest5: doubled(375, 210, contest('管理会计', 'light-bulb')),
    contest6: doubled(375, 210, contest('税务师', 'classical-building')),
    contest7: doubled(375, 210, contest('会计实操', 'ledger')),
    mnks: object('memo', 26),
    zbjj: object('movie-camera', 26),
    teacher: object('woman-teacher', 40),
    tip: object('light-bulb', 18),

    last: tag(38, 15, '上次练', orange),
    finger: object('backhand-index-pointing-up', 46),
    past: entry(['#E3EDFF', '#BAD2FF'], 'scroll'),
    pastDark: entryAtNight(['#33435F', '#2A3650'], 'scroll'),
    homework: entry(['#FFEEDD', '#FFD3AE'], 'memo'),
    homeworkDark: entryAtNight(['#56463A', '#46382F'], 'memo'),
    secret: entry(['#FFE5EB', '#FFC4D2'], 'bullseye'),
    secretDark: entryAtNight(['#563C46', '#47313A'], 'bullseye'),
    curated: entry(['#DDF8EF', '#AEEAD7'], 'bookmark-tabs'),
    curatedDark: entryAtNight(['#2F4D46', '#28403A'], 'bookmark-tabs'),
    custom: entry(['#EEE8FF', '#D3C6FF'], 'card-index-dividers'),
    customDark: entryAtNight(['#443D60', '#393350'], 'card-index-dividers'),
  },
};
