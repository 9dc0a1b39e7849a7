// The question bank's lists, and the entries of its home.
import {atNight, box, clipped, disc, icon, line, object, picture, tag, thing} from './draw.mjs';
import {base, gold, orange, teal, white} from './palette.mjs';
import {scene, shadow} from './scenes.mjs';

const go = (ground, colour) => picture(34, 34, disc(17, 17, 11, ground), line('caret-right-bold', 11.5, 11, 12, colour));
const star = (colour) => icon('star-fill', 14, colour);
const noQuestions = scene(120, shadow(92, 142, 58), thing('notebook', 30, 36, 100), thing('pencil', 96, 66, 64));

const entry = (ground, name) =>
  picture(168, 82, clipped(0, 0, 168, 82, 9, box(0, 0, 168, 82, 0, ground), disc(146, 8, 46, white, {opacity: 0.28}), thing(name, 118, 32, 40)));
const entryAtNight = (ground, name) =>
  atNight(picture(168, 82, clipped(0, 0, 168, 82, 9, box(0, 0, 168, 82, 0, ground), disc(146, 8, 46, white, {opacity: 0.06}), thing(name, 118, 32, 40))));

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
