// Small symbols of many screens: lines for what can be tapped, tiles for what opens an area, tags for states.
import {atNight, box, clipped, disc, icon, line, object, picture, shape, stroke, tag, text, thing, tile} from './draw.mjs';
import {mark, wordmark} from './logo.mjs';
import {base, blue, faint, gold, green, grey, ink, night, orange, pink, red, sky, teal, violet, white} from './palette.mjs';
import {avatar} from './people.mjs';

/**
 * The sign takes 0.54 of the size with 0.23 left on each side, which adds up to 1 and keeps it
 * centred: at 50 it is 27 wide and starts at 11.5. The ground may be see-through, as for `again`
 * and `next`, whose colour carries its own alpha. White is the default for the sign, so a pale
 * ground needs a colour passed as well, as question_bank_pencil does.
 */
const onDisc = (name, size, ground, colour = white) => picture(size, size, disc(size / 2, size / 2, size / 2, ground), line(name, size * 0.23, size * 0.23, size * 0.54, colour));
/**
 * The radius of 11 leaves a margin of 1 round the disc. The words' baseline is at 16.8, below the
 * middle at 12, so that the digit looks centred; a different text size needs a different baseline.
 */
const number = (words, ground) => picture(24, 24, disc(12, 12, 11, ground), text(12, 16.8, 13.5, white, words));
/**
 * Built once because several names below use the same tile: kind.book is both book1 and
 * book_light, and book_dark is made from it by atNight. A new sign or colour here therefore
 * reaches all of these together, while `exam` and `file` each feed a single picture.
 */
const kind = {book: tile('pencil-simple-line', 24, sky), video: tile('play-circle', 24, violet), live: tile('broadcast', 24, pink), exam: tile('exam', 24, gold), file: tile('file-text', 24, teal)};
/**
 * Any extra child moves the words 6 to the right, to make room for a sign at the left end. The
 * live tag is 46 wide, so its words are centred at 29 instead of 23, clear of the bars drawn
 * between x 5.5 and 10.5. The shift is the same for one extra or several, and the extras bring
 * their own positions. The width isn't measured from the words, so longer words need a larger
 * number from the caller.
 */
const pill = (width, words, ground, ...more) => picture(width, 16, box(0, 0, width, 16, 4, ground, {angle: 0}), more, text(width / 2 + (more.length ? 6 : 0), 11.7, 10, white, words));
/**
 * The words are anchored at their start rather than their middle: at 30 when a sign is given,
 * which leaves 6 after a sign 24 wide, or at 0 when there is none. The width must be chosen by
 * hand to hold the words.
 */
const label = (width, words, ink, ...more) => picture(width, 28, more, text(more.length ? 30 : 0, 21, 20, ink, words, {anchor: 'start'}));
/**
 * The crown ends at x 13.5, so the letters are centred at 23 instead of 17, the middle of the
 * pill.
 */
const vip = picture(34, 16, box(0, 0, 34, 16, 8, ['#3E3A52', '#1F1C2E'], {angle: 0}), line('crown-simple-fill', 3.5, 3, 10, '#FFD98C'), text(23, 11.6, 9.5, ['#FFE9BE', '#F5B95A'], 'VIP'));

/**
 * Keys such as `line` don't hide the imported functions, because property names aren't variables;
 * line(...) still draws inside this object. Signs in plain white, such as `back`, `download` and
 * `share_white`, have no ground of their own and vanish on a white page. Some night versions go
 * through atNight, while others, such as ask_dark and daySignature_dark, are drawn again in
 * another colour and must be changed by hand with their day twin. The same holds for wechat and
 * wechat_1, which are two separate calls. liveTeacher is clipped with radius 30 on a side of 60,
 * which makes it a circle.
 */
export default {
  folder: 'src/image',
  isShared: true,
  pictures: {
    // The school
    logo: picture(60, 60, mark(0, 0, 60, [base, '#17B59A'])),
    logo_green: picture(172, 40, mark(0, 0, 40, [base, '#17B59A']), wordmark(50, 6, 28, ink, '#17B59A')),
    liveLogo: picture(120, 28, mark(0, 0, 28, orange), wordmark(36, 5, 18, white, '#FFB077')),
    user_pelimor_white: picture(100, 24, mark(0, 0, 24, [base, '#17B59A']), wordmark(31, 4, 16, ink, '#17B59A')),
    user_pelimor_black: picture(100, 24, mark(0, 0, 24, [base, '#17B59A']), wordmark(31, 4, 16, night, '#17B59A')),
    plm_star: picture(24, 24, line('star-fill', 0, 0, 24, gold), line('play-fill', 8.4, 8.2, 8, white)),

    // Home's menu and other ways into an area
    xiTongclass: onDisc('medal-fill', 50, orange),
    wenda: onDisc('chats-circle-fill', 50, teal),
    mryl: onDisc('calendar-check-fill', 50, blue),
    kaoshizixun: onDisc('newspaper-fill', 50, violet),
    mockTest: onDisc('trophy-fill', 50, gold),
    OnlineConsultation: tile('headset', 44, sky),
    tiku_write: tile('pencil-line', 44, blue),
    collect_information: tile('clipboard-text', 44, green),
    question_bank_title_image: tile('books', 24, blue),
    question_bank_title_image_dark: atNight(tile('books', 24, blue)),
    question_bank_pencil: onDisc('pencil-simple-line-fill', 37, '#E3EDFF', base),
    question_bank_pencil_dark: onDisc('pencil-simple-line-fill', 37, '#2F3A52', '#8FB4FF'),

    // Kinds of lessons and tasks
    book1: kind.book,
    video2: kind.video,
    live_icon: kind.live,
    exam_icon: kind.exam,
    file_icon: kind.file,
    write2: tile('note-pencil', 24, blue),
    book_light: kind.book,
    book_dark: atNight(kind.book),
    video_light: kind.video,
    video_dark: atNight(kind.video),
    live_light: kind.live,
    live_dark: atNight(kind.live),
    pdf_icon: icon('file-pdf-fill', 14, red),
    book: icon('book-open', 18, base),
    paint: icon('pencil-simple-line', 18, base),

    // Arrows
    back: icon('caret-left-bold', 23, white),
    arrow_right: icon('caret-right-bold', 12, base),
    arrow_right2: icon('caret-right-bold', 12, faint),
    arrow_right3: icon('caret-right-bold', 12, white),
    app_optimize_right_arrow: icon('caret-right', 16, faint),
    selective_answer_mode_right_arrow: icon('caret-right-bold', 20, '#0E2D63'),
    arrow_down: icon('caret-double-down-bold', 28, blue),
    arrow_down_2: icon('caret-down-bold', 12, faint),
    arrow_up: picture(30, 60, shape('M15 0L30 18H20L17 60H13L10 18H0Z', ['#5A92FF', '#A9C8FF'], {angle: 90})),
    caretDown: icon('caret-down-fill', 14, faint),
    downIcon: icon('caret-down-fill', 12, base),
    showIcon: icon('eye', 20, faint),
    catalogOff: icon('caret-circle-right', 20, faint),
    catalogOn: icon('caret-circle-down-fill', 20, blue),
    line: picture(1, 14, box(0, 0, 1, 14, 0, '#D1D6E0')),

    // Ticks and crosses
    check: icon('check-bold', 12, green),
    check_circle_f64a20: icon('check-circle-fill', 16, '#F64A20'),
    study_check: icon('check-square-fill', 16, blue),
    ok_normal: icon('circle', 20, '#C3CBD9'),
    ok_select: icon('check-circle-fill', 20, blue),
    close_circle: icon('x-circle', 24, faint),
    close_circle_d8d8d8: icon('x-circle', 42, '#D8D8D8'),
    circle_close_black: icon('x-circle', 27, ink),
    plus: icon('plus-bold', 24, faint),

    // Download
    download: icon('download-simple', 24, white),
    download_black: icon('download-simple', 24, ink),
    download_ware: icon('file-arrow-down', 24, faint),
    download_video: picture(24, 24, line('monitor', 0, 0, 24, faint), line('arrow-down-bold', 7.2, 5.5, 9.6, faint)),
    download_icon: icon('download-simple', 24, base),
    download_normal: icon('arrow-circle-down', 24, faint),
    download_ing: icon('spinner-gap-bold', 24, blue),
    download_select: icon('check-circle-fill', 24, blue),
    download_yun: icon('cloud-arrow-down', 24, base),
    yun: icon('cloud-fill', 24, sky),
    local_file: icon('folder-open', 24, base),

    // Opinions
    like_normal: icon('thumbs-up', 20, faint),
    like_select: icon('thumbs-up-fill', 20, blue),
    dislike_normal: icon('thumbs-down', 20, faint),
    dislike_select: icon('thumbs-down-fill', 20, blue),
    zan: icon('thumbs-up-fill', 24, orange),
    surprised: object('astonished-face', 60),

    // The player
    again: onDisc('arrow-counter-clockwise-bold', 42, '#FFFFFF2E'),
    again2: icon('arrow-counter-clockwise-bold', 12, faint),
    next: onDisc('skip-forward-fill', 42, '#FFFFFF2E'),
    subtitle_on: icon('subtitles-fill', 24, white),
    subtitle_off: icon('subtitles-slash', 24, white),
    share_white: icon('share-fat', 24, white),

    // Sharing
    wechat: onDisc('chats-circle-fill', 45, green),
    wechat_circle: onDisc('users-three-fill', 45, sky),
    wechat_1: onDisc('chats-circle-fill', 45, green),
    wechat_circle_1: onDisc('users-three-fill', 45, sky),
    local: onDisc('download-simple-bold', 45, orange),

    // People
    icon_user: avatar(60, ['#A9C8FF', '#6C9CFB']),
    default_avatar: avatar(60, ['#8FE3CF', '#3CC2A4']),
    user_default: avatar(20, ['#A9C8FF', '#6C9CFB']),
    user_default2: avatar(20, ['#FFC79A', '#FF9658']),
    user_gift: picture(60, 60, disc(30, 30, 30, ['#FFE9D6', '#FFC79A'], {angle: 90}), thing('wrapped-gift', 12, 11, 36)),
    liveTeacher: picture(60, 60, clipped(0, 0, 60, 60, 30, box(0, 0, 60, 60, 0, ['#DCE9FF', '#A9C8FF'], {angle: 90}), thing('woman-office-worker-light', 3, 9, 54))),

    // Lines of text and their signs
    riLi: icon('calendar-dots', 24, base),
    fenLie: icon('columns', 24, faint),
    learned_icon: icon('chart-pie-slice-fill', 14, base),
    watch_duration: icon('clock-fill', 16, '#FEBA1F'),
    listener: icon('headphones', 20, faint),
    shopping: icon('shopping-cart-simple', 24, faint),
    alock: icon('lock-simple-fill', 16, grey),
    ask: icon('question', 24, ink),
    ask_dark: icon('question', 24, night),
    feiji: icon('paper-plane-tilt-fill', 24, blue),
    laba_yellow: icon('megaphone-simple-fill', 20, gold),
    daySignature: icon('quotes-fill', 24, blue),
    daySignature_dark: icon('quotes-fill', 24, '#8FB4FF'),
    newClass: icon('sparkle-fill', 14, orange),

    // Tags
    new: tag(30, 14, 'NEW', red),
    studyVipIcon: vip,
    Important_notice: pill(54, '重要通知', red),
    app_optimize_live_streaming: pill(46, '直播中', orange, stroke('M5.5 10V7M8 11V5M10.5 10V7', white, 1.3)),
    app_optimize_not_started: pill(36, '未开始', grey),
    limited_kill: picture(84, 24, line('lightning-fill', 0, 3, 18, ['#FFF3B0', '#FFD23F']), text(50, 18, 16, white, '限时秒杀')),
    circleNumberOne: number('1', blue),
    circleNumberTwo: number('2', blue),
    circleNumberThree: number('3', blue),
    circleNumberOneBrown: number('1', ['#FFB35C', '#FF8C28']),
    circleNumberTwoBrown: number('2', ['#FFB35C', '#FF8C28']),
    circleNumberThreeBrown: number('3', ['#FFB35C', '#FF8C28']),
    answerSheet: label(170, 'Pelimor答题卡', '#0E2D63', line('exam-fill', 0, 2, 24, blue)),
    teachingAuxiliaryClasses: label(170, 'Pelimor教辅课', '#5D302C', line('book-open-text-fill', 0, 2, 24, ['#FFB35C', '#FF8C28'])),
    noExamPapersYet: tag(80, 18, '还没有试卷', blue),
    noCoursesYet: tag(80, 18, '还没有课程', ['#FFB35C', '#FF8C28']),
  },
};
