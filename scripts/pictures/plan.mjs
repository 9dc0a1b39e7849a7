// The study plan: its dialogs, the start page, the guide, the weekly report and the evaluation.
import {atNight, box, disc, line, object, picture, thing, tile} from './draw.mjs';
import {blue, gold, green, orange, pink, sky, violet, white} from './palette.mjs';
import {card, owl, scene, shadow, ticked} from './scenes.mjs';

/**
 * Gives the guide pictures the same size and shadow. The shadow goes before the things, or it
 * would be painted over their feet. `things` is passed on as one list, and `guide3` adds lists
 * within it.
 */
const guide = (...things) => scene(200, shadow(92, 146, 56), things);
/**
 * One drawing for day and night; the umbrella comes second, so it stands in front of the calendar
 * from x 92 on.
 */
const week = scene(180, shadow(92, 142, 56), thing('spiral-calendar', 30, 44, 92), thing('beach-with-umbrella', 92, 72, 74));

/**
 * The scenes come in sizes from 120 to 220, yet their places are all on 180 by 180, so a size can
 * change without moving anything. In `guide3` the bar begins 5 below its tick: 5 + 8 / 2 and 18 /
 * 2 both give 9, which puts them on one middle line. Star and pencil in `evaluate` are centred on
 * 28 likewise, 15 + 13 and 20 + 8.
 */
export default {
  folder: 'src/views/StudyPlan/image',
  pictures: {
    notice: scene(120, shadow(92, 146, 50), thing('loudspeaker', 38, 28, 108)),
    thumb: scene(120, shadow(92, 146, 50), thing('thumbs-up', 40, 28, 104)),
    surprised: scene(120, shadow(92, 146, 46), thing('astonished-face', 42, 32, 100)),

    teacher: scene(220, shadow(92, 146, 56), owl(42, 34, 96), thing('spiral-notepad', 104, 82, 58)),
    plan: scene(220, shadow(92, 146, 56), thing('spiral-calendar', 30, 40, 98), thing('bullseye', 100, 78, 64)),
    weekEmpty: week,
    weekEmptyDark: atNight(week),

    guide1: guide(thing('spiral-calendar', 32, 36, 104), thing('backhand-index-pointing-up', 106, 92, 52)),
    guide2: guide(thing('calendar', 28, 34, 80), thing('spiral-calendar', 78, 60, 84)),
    guide3: guide(card(40, 34, 104, 104, white), [48, 78, 108].map((y) => [ticked(52, y, 18), box(78, y + 5, 54, 8, 4, '#D3E0F8')])),
    guide4: guide(thing('woman-teacher', 24, 40, 84), thing('man-teacher', 84, 48, 84)),
    guide5: guide(thing('hourglass-done', 38, 34, 100), thing('memo', 100, 80, 60)),
    guide6: guide(thing('bar-chart', 36, 36, 108)),
    guide7: guide(thing('rocket', 38, 26, 112)),

    evaluate: picture(56, 56, disc(28, 28, 27, gold), line('star-fill', 15, 8, 26, white), line('pencil-simple-line-fill', 20, 32, 16, white)),
    veryGood: object('grinning-face-with-smiling-eyes', 24),
    common: object('neutral-face', 24),
    poor: object('disappointed-face', 24),

    run: tile('fire', 36, orange),
    live: tile('broadcast', 36, pink),
    video: tile('play-circle', 36, violet),
    homework: tile('notebook', 36, blue),
    practice: tile('pencil-simple-line', 36, sky),
    paper: tile('exam', 36, green),
    report: picture(160, 110, thing('bar-chart', 60, 18, 74), thing('trophy', 16, 40, 58)),
  },
};
/**
 * A set apart because it goes to another folder. The disc fills the frame to its edges, and the
 * tick is centred on it: 2.5 + 9 / 2 = 7.
 */
export const calendars = {
  folder: 'src/components/calendars',
  pictures: {done: picture(14, 14, disc(7, 7, 7, white, {opacity: 0.95}), line('check-bold', 2.5, 2.5, 9, '#1F9D5C'))},
};
