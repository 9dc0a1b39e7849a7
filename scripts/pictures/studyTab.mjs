// The study tab: its menu, who a category belongs to, and the way to its other form.
import {atNight, box, disc, line, picture, text, tile} from './draw.mjs';
import {blue, gold, green, grey, orange, pink, red, sky, teal, violet, white} from './palette.mjs';

const menu = {
  app_optimize_sign: tile('signature', 54, orange),
  app_optimize_plan: tile('calendar-check', 54, blue),
  app_optimize_recently_learned: tile('clock-counter-clockwise', 54, sky),
  app_optimize_materials: tile('files', 54, gold),
  app_optimize_offline_course: tile('download-simple', 54, green),
  app_optimize_learning_report: tile('chart-line-up', 54, violet),
  app_optimize_class_QA: tile('chats-circle', 54, teal),
  app_optimize_class_work: tile('notebook', 54, pink),
  makeup_schedule_icon: tile('calendar-plus', 54, red),
};
/**
 * The sign fills x 6 to 18, so the words are centred 7 right of the middle: at 33.5 for a width of
 * 53. The ground is 18 high and leaves 3 clear above and below.
 */
const badge = (width, words, ground, ink, sign) =>
  picture(width, 24, box(0, 3, width, 18, 9, ground, {angle: 0}), line(sign, 6, 6, 12, ink), text(width / 2 + 7, 16.2, 11, ink, words));
const badges = {
  free: badge(53, '免费', ['#DDF6E9', '#C4EFD9'], '#0E7A4A', 'gift-fill'),
  vip: badge(63, 'VIP', ['#3E3A52', '#1F1C2E'], '#FFD98C', 'crown-simple-fill'),
  bought: badge(53, '已购', ['#E3EDFF', '#CFDFFF'], '#1F57D6', 'seal-check-fill'),
};
/**
 * The white disc is 2 wider in radius than the coloured one, which leaves a white rim round the
 * button.
 */
const form = (ground, words) => picture(54, 54, disc(27, 27, 26, white), disc(27, 27, 24, ground), line('arrows-clockwise-bold', 17, 9, 20, white), text(27, 41, 11, white, words));
/**
 * Each entry turns into two pairs, so `free` gives `free` and `free_dark`. flatMap removes one
 * level of nesting, which leaves the flat list of pairs that fromEntries needs.
 */
const withNight = (pictures) => Object.fromEntries(Object.entries(pictures).flatMap(([name, day]) => [[name, day], [`${name}_dark`, atNight(day)]]));

/**
 * The two forms stay outside withNight and so have no `_dark` twin.
 */
export default {
  folder: 'src/views/Study/tab/image',
  pictures: {...withNight(menu), ...withNight(badges), new_study: form(blue, '新版'), old_study: form(grey, '旧版')},
};
