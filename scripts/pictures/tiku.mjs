// The question bank's home.
import {atNight, box, disc, icon, picture, shape, tag, thing, tile} from './draw.mjs';
import {base, blue, gold, orange, pink, red, teal, violet, white} from './palette.mjs';

/**
 * Both discs share the colour `drop` and differ in opacity, so one argument tunes the whole
 * backdrop. The night version passes its own colours here before it goes through atNight.
 */
const top = (colours, drop) =>
  picture(375, 220, box(0, 0, 375, 220, 0, colours, {angle: 90}), disc(330, 20, 110, drop, {opacity: 0.35}), disc(30, 120, 70, drop, {opacity: 0.25}), thing('abacus', 292, 40, 60, {turn: 12, opacity: 0.9}));
/**
 * Fills the half above the diagonal, so the right angle sits at the top right.
 */
const corner = (colour) => picture(10, 10, shape('M0 0H10V10Z', colour));

const menu = {
  chapter: tile('book-open-text', 44, blue),
  modelTest: tile('exam', 44, orange),
  knowledge: tile('lightbulb-filament', 44, gold),
  easyWrong: tile('warning', 44, red),
  errorBook: tile('x-square', 44, pink),
  bookmark: tile('star', 44, violet),
  noteBook: tile('notebook', 44, teal),
};
const flags = {flag1: tag(38, 14, '必练', red), flag2: tag(42, 14, '全仿真', violet)};
/**
 * Here the suffix is `Dark`, without an underscore: `chapter` gives `chapter` and `chapterDark`.
 */
const withNight = (pictures) => Object.entries(pictures).reduce((all, [name, day]) => ({...all, [name]: day, [`${name}Dark`]: atNight(day)}), {});

/**
 * The pinning corner stays outside withNight: its night twin has a colour of its own and ends in
 * `_dark`.
 */
export default {
  folder: 'src/views/Tiku/new',
  isShared: true,
  pictures: {
    tiKuBg: top(['#BFD6FF', '#F6F9FE'], white),
    tiKuBgDark: atNight(top(['#2C3A5C', '#1F1F1F'], '#4A5F92')),
    ...withNight(flags),
    ...withNight(menu),
    session_pinning_indication: corner('#6C9CFB'),
    session_pinning_indication_dark: corner('#4F75C2'),
    tiKuChange: icon('arrows-left-right-bold', 16, base),
    keepOn: icon('play-circle-fill', 20, blue),
  },
};
