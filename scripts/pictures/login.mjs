// The sign-in's own pictures: the ways to sign in on soft discs that suit a light page and a dark one.
import {disc, icon, line, picture} from './draw.mjs';
import {base, blue, green, orange, teal, violet} from './palette.mjs';

const way = (glyph, colours) => picture(39, 39, disc(19.5, 19.5, 19.5, colours[1], {opacity: 0.14}), line(glyph, 9, 9, 21, colours));

export default {
  folder: 'src/views/Login/image',
  pictures: {
    login_one_key: way('device-mobile-fill', blue),
    login_wechat: way('chats-circle-fill', green),
    login_user: way('user-fill', violet),
    login_message: way('chat-text-fill', teal),
    'visitor-login': way('sunglasses-fill', orange),
    checked: icon('check-square-fill', 20, base),
    waring: icon('warning-circle-fill', 35, orange),
  },
};
