// The sample pictures of the local school. They arrive through the net, at two pixels to the point.
import {box, clipped, disc, doubled, group, icon, line, picture, shape, text, thing} from './draw.mjs';
import {mark} from './logo.mjs';
import {base, blue, gold, orange, pink, sky, teal, violet, white} from './palette.mjs';
import {card, owl, spark, stars} from './scenes.mjs';

/**
 * In order: title, promise, ground, object, teacher and, if it is not the usual one, the kind. A
 * space in the title breaks it into two lines; a second space would lose what follows it.
 */
const courses = {
  'course-basics': ['初级会计 实务', '零基础入门', blue, 'abacus', 'woman-teacher-light'],
  'course-law': ['经济法 基础', '案例带你记法条', violet, 'balance-scale', 'woman-judge-light'],
  'course-finance': ['财务管理', '公式会用才算会', teal, 'chart-increasing', 'man-technologist-light'],
  'course-intermediate': ['中级会计 实务', '难点画成一张图', orange, 'magnifying-glass-tilted-left', 'man-office-worker-light'],
  'course-training': ['真账实训', '一整年的账做一遍', sky, 'receipt', 'woman-office-worker-medium', '实训课'],
  'course-books': ['教材讲义', '每章配视频', teal, 'books', 'man-teacher-medium', '图书'],
  'course-sprint': ['考前冲刺', '最后三十天提分班', pink, 'rocket', 'woman-office-worker-light'],
};
/** Players and live pages lay buttons over the top and the middle and a line over the foot: what is to be read stands between. */
const cover = ([title, promise, ground, object, teacher, kind = '系统课']) => {
  // A title without a space leaves `rest` empty, not undefined, so its length can be taken below.
  const [name, rest = ''] = title.split(' ');
  // The badge follows the second line, reckoned at 26 for each character, the size of the type,
  // plus a gap of 6: two characters give 20 + 52 + 6 = 78. With no second line it moves to the
  // left edge at 20. The sum fits full-width characters; narrower letters would leave a wider gap.
  // Four characters would push the badge's end to 182, into the teacher's place at 180.
  const kindAt = 20 + 26 * rest.length + (rest ? 6 : 0);
  // The teacher reaches to 70 + 136 = 206, past the foot at 200, so the figure is cut off by the
  // edge and does not float. The badge takes its lettering from `ground[1]`, so the ground must be
  // a pair of colours and not a single string.
  return doubled(
    320,
    200,
    box(0, 0, 320, 200, 0, ground),
    disc(250, 104, 92, white, {opacity: 0.16}),
    disc(30, 210, 70, white, {opacity: 0.1}),
    thing(teacher, 180, 70, 136),
    thing(object, 274, 74, 40, {turn: 10}),
    text(20, 95, 26, white, name, {anchor: 'start'}),
    text(20, 125, 26, white, rest, {anchor: 'start'}),
    box(kindAt, 106, 52, 20, 10, white, {opacity: 0.95}),
    text(kindAt + 26, 120, 11, ground[1], kind),
    text(20, 148, 13, white, promise, {anchor: 'start', bold: false, opacity: 0.92}),
  );
};

/**
 * Used twice, for the portrait and for the `-card` picture, so that a teacher keeps the same face
 * and ground in both.
 */
const teachers = {
  'teacher-1': ['woman-teacher-light', ['#DCE9FF', '#A9C8FF']],
  'teacher-2': ['man-office-worker-light', ['#FFE9D6', '#FFC79A']],
  'teacher-3': ['woman-judge-light', ['#EAE3FF', '#C9B8FF']],
  'teacher-4': ['man-technologist-light', ['#D6F7EC', '#9BE3CC']],
  'teacher-5': ['woman-office-worker-medium', ['#FFE1E8', '#FFB9CA']],
  'teacher-6': ['man-teacher-medium', ['#FFF3CF', '#FFDC8C']],
};
/**
 * As on the covers, the figure runs over the foot, to 171 of 160.
 */
const portrait = ([teacher, ground]) => doubled(160, 160, box(0, 0, 160, 160, 0, ground, {angle: 90}), thing(teacher, 8, 26, 145));
/** The card of a recommended teacher. */
const introduction = ([teacher, ground]) =>
  doubled(210, 120, box(0, 0, 210, 120, 0, ground, {angle: 90}), disc(150, 60, 70, white, {opacity: 0.4}), thing(teacher, 92, 11.5, 117), stars(16, 84, 11, 5), text(16, 48, 19, '#2B2B2B', '名师', {anchor: 'start'}), text(16, 70, 12, '#5C667D', '一起上岸', {anchor: 'start', bold: false}));
/**
 * Turns a list into pictures: `draw` gets the value alone, never the key, and `ending` keeps a
 * second set from replacing the first, as `teacher-1` and `teacher-1-card`.
 */
const named = (list, draw, ending = '') => Object.fromEntries(Object.entries(list).map(([name, what]) => [name + ending, draw(what)]));

/** An advert at the start; the app draws its own strip with the logo below. */
const advert = (ground, title, promise, ...things) =>
  doubled(
    375,
    712,
    box(0, 0, 375, 712, 0, ground, {angle: 90}),
    disc(330, 110, 150, white, {opacity: 0.1}),
    disc(10, 470, 130, white, {opacity: 0.1}),
    text(187.5, 168, 42, white, title),
    text(187.5, 208, 17, white, promise, {bold: false, opacity: 0.95}),
    things,
  );
/**
 * Centred on the advert's width of 375, since 97 + 181 / 2 = 187.5. It goes last among the things,
 * so that nothing covers it.
 */
const invitation = (words, colour) => [card(97, 606, 181, 48, white, 24), text(187.5, 637, 18, colour, words)];

/** Once for phones, and wider for tablets. */
const onBoth = (name, [width, padWidth], draw, ...what) => ({[name]: draw(width, ...what), [`${name}-pad`]: draw(padWidth, ...what)});
/** A picture of Home: 170 high, or half of that. */
const tile = (width, height, ground, title, promise, object) => {
  // Two layouts, chosen by height. At 167 by 170 the object is 86 wide and starts at 66, 74, under
  // the words; at 167 by 80 it is 46 wide and starts at 108, 28, beside them. In the low one the
  // words therefore have to end before the object.
  const [size, right, low] = height > 100 ? [86, 15, 10] : [46, 13, 6];
  // The words keep their place at every size; only the object and the disc move with the right
  // edge and the foot.
  return doubled(width, height, box(0, 0, width, height, 0, ground), disc(width - 17, height, 70, white, {opacity: 0.16}), text(14, 32, 17, white, title, {anchor: 'start'}), text(14, 52, 11, white, promise, {anchor: 'start', bold: false}), thing(object, width - size - right, height - size - low, size));
};
/** A picture that Home shows over itself. */
const invite = (ground, title, promise, words, colour, ...things) =>
  doubled(300, 400, clipped(0, 0, 300, 400, 18, box(0, 0, 300, 400, 0, ground, {angle: 90}), disc(270, 60, 110, white, {opacity: 0.14}), disc(10, 300, 90, white, {opacity: 0.1})), text(150, 76, 30, white, title), text(150, 106, 14, white, promise, {bold: false}), things, box(60, 326, 180, 44, 22, white), text(150, 354, 17, colour, words));
/**
 * Adds `-fill` itself, so names are given without it. The icon is centred: 14 + 27 / 2 = 27.5.
 */
const way = (name, ground) => doubled(55, 55, disc(27.5, 27.5, 27.5, ground), line(`${name}-fill`, 14, 14, 27, white));
/**
 * The height is fixed at 140, so `onBoth` passes it only a width before the ground. The object
 * stays 9 from the right edge at either width: it starts at 254 of 345 and at 483 of 574.
 */
const offer = (width, ground, title, promise, object) =>
  doubled(width, 140, clipped(0, 0, width, 140, 0, box(0, 0, width, 140, 0, ground), disc(width - 45, 25, 90, white, {opacity: 0.14}), text(20, 61, 26, white, title, {anchor: 'start'}), text(20, 89, 14, white, promise, {anchor: 'start', bold: false}), thing(object, width - 91, 37, 82)));
/**
 * Too small for words: the object stands in the middle, 13 + 52 / 2 = 39 of 78.
 */
const news = (ground, object) => doubled(111, 78, box(0, 0, 111, 78, 0, ground), disc(96, 8, 40, white, {opacity: 0.3}), thing(object, 30, 13, 52));
/**
 * The object is centred over the height, 11 + 46 / 2 = 34, and the words share the left side.
 */
const activity = (ground, title, words, name) =>
  doubled(345, 68, box(0, 0, 345, 68, 0, ground), disc(310, 10, 56, white, {opacity: 0.14}), text(18, 32, 18, white, title, {anchor: 'start'}), text(18, 52, 11, white, words, {anchor: 'start', bold: false}), thing(name, 278, 11, 46));

/**
 * `onBoth` puts the width first and passes the rest on unchanged: `tile-bank` calls `tile(167, 80,
 * ...)` and `tile(364, 80, ...)` and stores the second as `tile-bank-pad`. What follows the
 * function's name must therefore match its parameters after the width. Keys across all the spreads
 * have to differ, since a later one replaces an earlier one.
 */
export const samples = {
  folder: 'school/static/pictures',
  pictures: {
    ...named(courses, cover),
    ...named(teachers, portrait),
    ...named(teachers, introduction, '-card'),
    'advert-sprint': advert(
      ['#2F67F5', '#6AA0FF'],
      '考前冲刺营',
      '名师直播 · 每日一练 · 三次模考',
      thing('bullseye', 72, 270, 230),
      thing('alarm-clock', 28, 452, 100, {turn: -10}),
      thing('hundred-points', 250, 252, 92, {turn: 8}),
      thing('pencil', 256, 440, 96),
      invitation('立即预约', base),
    ),
    'advert-books': advert(
      ['#12A67E', '#7BE0C4'],
      '新书到 扫码学',
      '每一章都配视频课，扫一扫就能听',
      thing('books', 66, 264, 240),
      thing('headphone', 26, 470, 96, {turn: -8}),
      thing('mobile-phone', 270, 448, 84, {turn: 8}),
      spark(300, 262, 30, '#FFE9A8'),
      spark(52, 286, 20, white),
      invitation('去看看', '#12906E'),
    ),
    ...onBoth('tile-plan', [167, 364], tile, 170, orange, '学习计划', '每天学什么，一看就知道', 'spiral-calendar'),
    ...onBoth('tile-bank', [167, 364], tile, 80, blue, '智能题库', '错题自动收集', 'open-book'),
    ...onBoth('tile-live', [167, 364], tile, 80, teal, '今晚直播', '名师在线答疑', 'studio-microphone'),
    'pop-sprint': invite(pink, '考前冲刺营', '最后三十天，跟着名师提分', '立即报名', '#D93B6B', thing('rocket', 78, 146, 144)),
    'pop-reminder': invite(blue, '准考证可以打印了', '考前一周，别忘了这三件事', '查看提醒', base, thing('admission-tickets', 72, 140, 156)),
    'form-cover': doubled(345, 140, box(0, 0, 345, 140, 0, ['#DCE9FF', '#A9C8FF']), text(24, 62, 22, '#1E3F86', '错过的课，帮你补上', {anchor: 'start'}), text(24, 90, 13, '#3E5A94', '填一下方便的时间，老师来安排', {anchor: 'start', bold: false}), thing('calendar', 244, 30, 80)),
    'way-plan': way('list-checks', teal),
    'way-papers': way('exam', violet),
    'way-books': way('books', orange),
    'way-notes': way('notebook', sky),
    'news-exam': news(['#DCE9FF', '#B5D0FF'], 'classical-building'),
    'news-law': news(['#FFE9D6', '#FFCFA8'], 'balance-scale'),
    'news-study': news(['#D6F7EC', '#A6E8D3'], 'open-book'),
    ...onBoth('banner1', [345, 574], offer, blue, '每日一练 打卡有礼', '连续七天，送章节精讲', 'wrapped-gift'),
    ...onBoth('banner2', [345, 574], offer, orange, '模考大赛 开始报名', '全真环境，提前见识考场', 'trophy'),
    'activity-share': activity(violet, '题库送好友 互得30天', '邀请好友，一起备考', 'open-book'),
    'activity-gift': activity(orange, '新人专属礼包', '7 天题库体验，等你来拿', 'wrapped-gift'),
  },
};

const festive = ['#FF7A5C', '#D92B2B'];
/**
 * One colour for lettering, whereas the palette's `gold`, used for the star in `chosen`, is a
 * pair.
 */
const goldInk = '#FFE3A3';
/**
 * The red box lies 2 inside the golden one, and its corners are rounder by 2 less, 12 against 14,
 * so the golden rim stays equally wide around them.
 */
const menuItem = (name) =>
  picture(48, 48, box(2, 2, 44, 44, 14, ['#FFE3A3', '#F5B03C']), box(4, 4, 40, 40, 12, festive), line(`${name}-fill`, 11, 11, 26, ['#FFF3D1', '#FFCF6B']));
const resting = (name) => icon(name, 25, '#A56A54');
/**
 * Takes the same name as `resting` but the filled form. The star ends at 16 + 9 = 25, just inside
 * the frame.
 */
const chosen = (name) => picture(25, 25, line(`${name}-fill`, 0, 0, 25, ['#FF6B4D', '#D92B2B']), spark(16, 0, 9, gold));
/**
 * Hung 8 above the upper edge, so their tops are cut off. The right one starts at `width - 70`,
 * which is 56 for itself and the same 14 of margin as on the left.
 */
const lanterns = (width) => [thing('red-paper-lantern', 14, -8, 56), thing('red-paper-lantern', width - 70, -8, 56)];

/**
 * The tab icons come in pairs, the plain key and one with `-select`. In `strip` the ground is
 * stretched to 1.4 times its height, 64 to 89.6, which also draws out its corners and disc; the
 * envelope, the words and the button stand outside that group to keep their shape.
 */
export const festival = {
  folder: 'school/static/festival',
  pictures: {
    home: resting('house'),
    'home-select': chosen('house'),
    messages: resting('chat-circle-dots'),
    'messages-select': chosen('chat-circle-dots'),
    study: resting('book-open'),
    'study-select': chosen('book-open'),
    my: resting('user'),
    'my-select': chosen('user'),
    'menu-lessons': menuItem('medal'),
    'menu-practice': menuItem('calendar-check'),
    'menu-questions': menuItem('chats-circle'),
    'menu-news': menuItem('newspaper'),
    'menu-contest': menuItem('trophy'),
    header: doubled(375, 100, box(0, 0, 375, 100, 0, ['#C9252B', '#E8473C'], {angle: 90}), lanterns(375)),
    banner: doubled(375, 180, box(0, 0, 375, 180, 0, ['#E8473C', '#FF8E6B', '#FFF1E6'], {angle: 90}), disc(340, 30, 80, white, {opacity: 0.1}), disc(30, 90, 60, white, {opacity: 0.1})),
    strip: doubled(375, 120, group('translate(12 14) scale(1 1.4)', clipped(0, 0, 351, 64, 12, box(0, 0, 351, 64, 0, festive, {angle: 0}), disc(320, 0, 60, goldInk, {opacity: 0.2}))), thing('red-envelope', 28, 30, 58), text(104, 56, 22, goldInk, '新春开学季', {anchor: 'start'}), text(104, 80, 13, white, '全科课程 8 折起', {anchor: 'start', bold: false}), box(266, 44, 80, 30, 15, ['#FFF3D1', '#FFCF6B'], {angle: 90}), text(306, 64, 14, '#B3261E', '去看看')),
    corner: picture(76, 20, shape('M8 0H76L68 20H0V8A8 8 0 0 1 8 0Z', festive, {angle: 0}), text(36, 14.5, 11.5, goldInk, '新春特惠')),
    advert: advert(
      ['#C9252B', '#F2594B'],
      '新春开学季',
      '全科课程 8 折起 · 送全套讲义',
      thing('red-paper-lantern', 8, -10, 110),
      thing('red-paper-lantern', 262, -10, 110),
      owl(92, 290, 200),
      thing('red-envelope', 40, 430, 96, {turn: -12}),
      thing('firecracker', 258, 420, 96),
      thing('fireworks', 286, 262, 58, {turn: 8}),
      spark(44, 270, 26, goldInk),
      spark(72, 330, 14, goldInk),
      invitation('开工大吉', '#D92B2B'),
    ),
  },
};

/**
 * The mark takes 80 of 100 with 10 left on every side, and the white box keeps the picture from
 * being transparent there.
 */
export const thumbnail = {
  folder: 'school/static',
  pictures: {'share-thumb': doubled(100, 100, box(0, 0, 100, 100, 0, white), mark(10, 10, 80, [base, '#17B59A']))},
};
