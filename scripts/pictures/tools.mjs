// The bars and panels around a question.
import {atNight, icon, thing} from './draw.mjs';
import {base, gold} from './palette.mjs';
import {scene, shadow} from './scenes.mjs';

/**
 * Keys name the pictures, values name the icons; one new entry here yields both a day and a night
 * picture.
 */
const lines = {
  card: 'list-checks',
  calculator: 'calculator',
  show: 'eye',
  hide: 'eye-slash',
  redo: 'arrow-counter-clockwise',
  collect: 'star',
  share: 'share-fat',
  note: 'note-pencil',
  more: 'dots-three-circle',
  remove: 'trash-simple',
  backspace: 'backspace',
  negative: 'plus-minus',
  down: 'caret-down',
};
/**
 * Night is the same icon in a lighter grey, without atNight: `card` gives `card` and `cardDark`.
 */
const drawn = Object.entries(lines).flatMap(([key, name]) => [
  [key, icon(name, 26, '#525A69')],
  [`${key}Dark`, icon(name, 26, '#B4B9C4')],
]);
const done = scene(120, shadow(90, 148, 54), thing('trophy', 38, 30, 108), thing('party-popper', 108, 84, 56));
const undone = scene(120, shadow(90, 148, 58), thing('memo', 34, 34, 106), thing('pencil', 100, 74, 62));

/**
 * `collected` and `handIn` have one colour for day and night. They follow the spread, so a key of
 * the same name in `lines` would be overridden.
 */
export default {
  folder: 'src/views/Tiku/DoQuestion/tools/image',
  pictures: {
    ...Object.fromEntries(drawn),
    collected: icon('star-fill', 26, gold),
    handIn: icon('paper-plane-tilt-fill', 26, base),
    done,
    doneDark: atNight(done),
    undone,
    undoneDark: atNight(undone),
  },
};
