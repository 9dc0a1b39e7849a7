// Chapters, papers and their records.
import {atNight, icon, line, object, picture, thing} from './draw.mjs';
import {base, white} from './palette.mjs';
import {scene, shadow, ticked} from './scenes.mjs';

const practise = scene(110, shadow(88, 146, 62), thing('open-book', 26, 52, 104), thing('light-bulb', 98, 18, 62, {turn: 12}));
const sit = scene(110, shadow(88, 146, 62), thing('clipboard', 28, 34, 112), thing('stopwatch', 100, 84, 60), ticked(24, 30, 30));

export default {
  folder: 'src/views/Tiku/image',
  pictures: {
    unfold: icon('plus-circle-bold', 16, base),
    fold: icon('minus-circle-bold', 16, base),
    continue: picture(38, 38, thing('open-book', 2, 3, 34)),
    practise,
    practiseDark: atNight(practise),
    sit,
    sitDark: atNight(sit),
    paperMock: object('memo', 40),
    paperPast: object('scroll', 40),
    paperSecret: object('bullseye', 40),
    paperHomework: object('books', 40),
    score: icon('medal-fill', 18, white),
    time: icon('clock-fill', 18, white),
    count: picture(18, 18, line('list-checks-bold', 0, 0, 18, white)),
  },
};
