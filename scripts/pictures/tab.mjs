// The tab bar: lines while resting, filled in the school's blue when chosen.
import {icon} from './draw.mjs';
import {blue, faint} from './palette.mjs';

const resting = (name) => icon(name, 25, faint);
/**
 * The suffix picks the filled form, so `house` becomes `house-fill`; a name is usable here only if
 * the icon set has that form.
 */
const chosen = (name) => icon(`${name}-fill`, 25, blue);

/**
 * goodLessons and FreeTrial have just the chosen form; the others come in pairs with `Select` on
 * the second key.
 */
export default {
  folder: 'src/image/tab',
  isShared: true,
  pictures: {
    goodLessons: chosen('medal'),
    FreeTrial: chosen('play-circle'),
    home: resting('house'),
    homeSelect: chosen('house'),
    conversation: resting('chat-circle-dots'),
    conversationSelect: chosen('chat-circle-dots'),
    study: resting('book-open'),
    studySelect: chosen('book-open'),
    my: resting('user'),
    mySelect: chosen('user'),
    plan: resting('list-checks'),
    planSelect: chosen('list-checks'),
    sign: resting('calendar-check'),
    signSelect: chosen('calendar-check'),
  },
};
