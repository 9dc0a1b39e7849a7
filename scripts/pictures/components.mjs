// The own pictures of the shared components, each beside its component.
import {atNight, box, clipped, disc, icon, line, object, picture, shape, text, thing} from './draw.mjs';
import {blue, faint, gold, green, ink, orange, sky, teal, violet, white} from './palette.mjs';
import {scene, shadow, spark, ticked} from './scenes.mjs';

/**
 * A symbol of 24 points in a circle of 45 leaves 10.5 on each side.
 */
const round = (glyph, ground) => picture(45, 45, disc(22.5, 22.5, 22.5, ground), line(glyph, 10.5, 10.5, 24, white));
/**
 * The clip with radius 12 rounds the card and cuts the two pale discs, which reach over its edges.
 * The coloured thing stands outside the clip and has to fit by itself: 88 + 62 = 150 of 158
 * across, 46 + 62 = 108 of 114 down.
 */
const subject = (ground, name) =>
  picture(
    158,
    114,
    clipped(0, 0, 158, 114, 12, box(0, 0, 158, 114, 0, ground), disc(150, 8, 54, white, {opacity: 0.12}), disc(20, 122, 40, white, {opacity: 0.1})),
    thing(name, 88, 46, 62),
  );

/**
 * A constant because the table takes it twice, once plain and once through `atNight`, which dims
 * the same drawing; the light and the dark file thus cannot drift apart.
 */
const practise = scene(110, shadow(88, 146, 62), thing('open-book', 26, 52, 104), thing('light-bulb', 98, 18, 62, {turn: 12}));
/**
 * Used twice in the same way, as 'image/sit' and 'image/sitDark'.
 */
const sit = scene(110, shadow(88, 146, 62), thing('clipboard', 28, 34, 112), thing('stopwatch', 100, 84, 60), ticked(24, 30, 30));

/**
 * Each key is a path below src/components without its ending: 'goods/coupon' is written to
 * src/components/goods/coupon.png. Moving a component's folder therefore means changing its keys
 * here, or the next run makes the old folder again.
 */
const pictures = {
  'NormalHeader/dark-back': icon('caret-left-bold', 23, white),
  'NormalHeader/normal-back': icon('caret-left-bold', 23, ink),

  'NoNetwork/network_error_tip': picture(
    300,
    200,
    shape('M150 18C222 8 272 44 274 98C276 150 222 178 146 178C72 178 24 148 26 98C28 52 84 26 150 18Z', ['#9DBFFF', '#6C9CFB'], {angle: 90, opacity: 0.3}),
    spark(34, 34, 18, '#FFD88A'),
    spark(258, 40, 14, '#A9C6FF'),
    shadow(150, 166, 84),
    thing('satellite-antenna', 98, 50, 112),
    thing('cloud', 32, 56, 70),
    thing('cloud', 200, 88, 58),
    thing('electric-plug', 204, 28, 58, {turn: 130}),
  ),
  'catchErrorByType/crash': picture(130, 95, shadow(65, 86, 42), thing('robot', 30, 6, 76), thing('wrench', 86, 44, 40, {turn: 10}), spark(10, 18, 14, '#FFC84A'), spark(110, 8, 10, '#8FB4FF')),

  'SocialShare/wechat': round('chats-circle-fill', green),
  'SocialShare/timeline': round('users-three-fill', sky),
  'SocialShare/link': round('link-bold', orange),
  'SocialShare/wechat-white': icon('chats-circle', 45, white),
  'SocialShare/timeline-white': icon('users-three', 45, white),
  'SocialShare/link-white': icon('link', 45, white),

  'VideoPlayer/image/lock_orientation': icon('lock-simple-fill', 28, white),
  'VideoPlayer/image/unlock_orientation': icon('lock-simple-open-fill', 28, white),
  'VideoPlayer/image/full_screen': icon('corners-out-bold', 24, white),
  'VideoPlayer/image/lxt': picture(50, 50, box(0, 0, 50, 50, 12, blue), line('exam-fill', 9, 9, 32, white)),
  'VideoPlayer/image/evaluation': picture(56, 56, disc(28, 28, 28, '#000000', {opacity: 0.45}), line('star-fill', 17, 9, 22, gold), text(28, 44, 11, white, '评价')),

  'image/vipFlag': picture(40, 16, shape('M0 0H40V16H10A10 10 0 0 1 0 6Z', ['#3E3A52', '#1F1C2E'], {angle: 0}), text(21, 11.8, 10, ['#FFE9BE', '#F5B95A'], 'VIP')),
  'image/joinVip': picture(75, 15, box(0, 0, 75, 15, 7.5, ['#FCEBC9', '#F7D08F'], {angle: 0}), text(34, 11, 9.5, '#7A4A12', '开通会员解锁'), line('caret-right-bold', 64.5, 4, 7, '#7A4A12')),
  'image/login_mobile_img': icon('device-mobile', 20, faint),
  'image/step_icon': object('light-bulb', 20),
  'image/practise': practise,
  'image/practiseDark': atNight(practise),
  'image/sit': sit,
  'image/sitDark': atNight(sit),

  'goods/coupon': picture(34, 28, box(1, 5, 32, 18, 4, ['#FF8A5C', '#F2503B'], {angle: 0}), disc(1, 14, 3, white), disc(33, 14, 3, white), text(17, 18, 11, white, '券')),
  'goods/spike': picture(46, 28, box(0, 5, 46, 18, 9, ['#FF5F4A', '#D9281F'], {angle: 0}), line('lightning-fill', 4, 8, 12, '#FFE08A'), text(29, 18, 10.5, white, '秒杀')),

  'HomeComponent/star': icon('star-fill', 14, gold),
  'HomeComponent/subject1': subject(blue, 'abacus'),
  'HomeComponent/subject2': subject(orange, 'balance-scale'),
  'HomeComponent/subject3': subject(teal, 'bar-chart'),
  'HomeComponent/subject4': subject(violet, 'books'),
};

/**
 * These stay out of ImageRes.ts, for want of `isShared`; keys with slashes could not stand there
 * as unquoted names anyway. The table `player` in course.mjs writes into VideoPlayer/image as
 * well, so a name used in both would let one picture overwrite the other.
 */
export default {folder: 'src/components', pictures};
