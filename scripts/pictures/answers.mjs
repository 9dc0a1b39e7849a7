// What stands in the answers and the analysis of a question.
import {atNight, box, clipped, disc, icon, line, picture, text, thing} from './draw.mjs';
import {blue, white} from './palette.mjs';
import {spark} from './scenes.mjs';

/**
 * Kept apart because each mark is used twice, as it stands and through `atNight`; a change here
 * reaches both files.
 */
const marks = {right: icon('check-circle-fill', 20, white), wrong: icon('x-circle-fill', 20, white)};

/**
 * Without `isShared` these are drawn into the folder but not listed in ImageRes.ts. In the cover,
 * later pieces lie over earlier ones, and the clip with radius 10 rounds the corners and cuts off
 * the discs that reach past the edge.
 */
export default {
  folder: 'src/views/Tiku/DoQuestion/renderers/image',
  pictures: {
    ...marks,
    rightDark: atNight(marks.right),
    wrongDark: atNight(marks.wrong),
    written: icon('article-fill', 14, white),
    film: icon('video-camera-fill', 14, white),
    cover: picture(
      345,
      150,
      clipped(
        0,
        0,
        345,
        150,
        10,
        box(0, 0, 345, 150, 0, ['#E4EDFF', '#BCD2FF'], {angle: 60}),
        disc(320, 10, 78, white, {opacity: 0.35}),
        disc(18, 146, 60, white, {opacity: 0.3}),
        spark(212, 28, 14, '#FFC84A'),
        spark(320, 96, 10, white),
        thing('woman-teacher', 218, 34, 96),
        thing('abacus', 196, 96, 40, {turn: -10}),
        text(24, 58, 21, '#2B4A8F', '老师讲这道题', {anchor: 'start'}),
        disc(44, 98, 20, blue),
        line('play-fill', 35, 88, 20, white),
      ),
    ),
  },
};
