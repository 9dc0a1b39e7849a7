// "我的": its entries and rows, each by day and by night.
import {atNight, box, icon, object, picture, text, thing, tile} from './draw.mjs';
import {blue, green, orange, pink, sky, teal, violet, white} from './palette.mjs';

/**
 * Each key gives two pictures, such as `order` and `orderDark`; the value holds the icon's name
 * and the ground of its tile.
 */
const entries = {
  exchange: ['gift', pink],
  coupon: ['ticket', orange],
  order: ['receipt', blue],
  scan: ['scan', teal],
  feedback: ['chat-circle-dots', violet],
  recent: ['clock-counter-clockwise', blue],
  download: ['download-simple', green],
  setting: ['gear-six', sky],
};
/**
 * Only a name is needed here, since day and night differ just in the one colour of the line.
 */
const rows = {
  rowDownload: 'download-simple',
  rowWallet: 'wallet',
  rowAgreement: 'shield-check',
  rowAddress: 'map-pin',
  rowService: 'headset',
  rowReview: 'thumbs-up',
  rowSetting: 'gear-six',
};

/**
 * Later keys replace earlier ones of the same name, so a key must be new across both lists and the
 * pictures below. `gift` is the wrapped gift; the entry with the gift icon is called `exchange`.
 */
export default {
  folder: 'src/views/User/image',
  pictures: {
    ...Object.fromEntries(
      Object.entries(entries).flatMap(([key, [name, ground]]) => {
        const drawn = tile(name, 40, ground);
        // Two pairs per entry; `flatMap` takes away the outer list, as `fromEntries` wants plain
        // pairs.
        return [[key, drawn], [`${key}Dark`, atNight(drawn)]];
      }),
    ),
    ...Object.fromEntries(
      Object.entries(rows).flatMap(([key, name]) => [[key, icon(name, 24, '#525A69')], [`${key}Dark`, icon(name, 24, '#B4B9C4')]]),
    ),
    invite: object('handshake', 32),
    coin: object('coin', 20),
    gift: object('wrapped-gift', 64),
    banner: picture(345, 67, box(0, 0, 345, 67, 8, ['#5B8DFF', '#8FB2FF'], {angle: 0}), thing('graduation-cap', 274, 10, 48), text(20, 41, 17, white, '每一次练习都算数', {anchor: 'start'}), thing('sparkles', 236, 20, 24)),
  },
};
