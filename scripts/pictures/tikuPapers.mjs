// Chapters, papers and their records.
import {icon, line, object, picture, thing} from './draw.mjs';
import {base, white} from './palette.mjs';

/**
 * tikuLists names the same folder, so a key must not appear in both tables. `score`, `time` and
 * `count` are white without a ground and need a coloured one behind them.
 */
export default {
  folder: 'src/views/Tiku/image',
  pictures: {
    unfold: icon('plus-circle-bold', 16, base),
    fold: icon('minus-circle-bold', 16, base),
    continue: picture(38, 38, thing('open-book', 2, 3, 34)),
    paperMock: object('memo', 40),
    paperPast: object('scroll', 40),
    paperSecret: object('bullseye', 40),
    paperHomework: object('books', 40),
    score: icon('medal-fill', 18, white),
    time: icon('clock-fill', 18, white),
    count: picture(18, 18, line('list-checks-bold', 0, 0, 18, white)),
  },
};
