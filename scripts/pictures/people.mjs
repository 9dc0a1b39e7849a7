// Who the student is, and whom the student writes to.
import {disc, icon, line, picture, shape, thing, tile} from './draw.mjs';
import {blue, faint, green, grey, ink, night, orange, sky, teal, violet, white} from './palette.mjs';
import {scene, shadow} from './scenes.mjs';

/** A bust on a coloured disc. */
export const avatar = (size, ground) =>
  picture(
    size,
    size,
    `<svg width="${size}" height="${size}" viewBox="0 0 100 100">`,
    disc(50, 50, 50, ground, {angle: 90}),
    disc(50, 40, 17, white),
    shape('M20 90C20 70 33 62 50 62C67 62 80 70 80 90C72 96.5 61 100 50 100C39 100 28 96.5 20 90Z', white),
    '</svg>',
  );

/**
 * Exported by name, like `tim`, because each set has a folder of its own. The tiles differ in icon
 * and ground alone, so a new one needs only a line here.
 */
export const userinfo = {
  folder: 'src/image/userinfo',
  isShared: true,
  pictures: {
    student_status: tile('student', 28, blue),
    work_icon: tile('briefcase', 28, orange),
    shield: tile('shield-check', 28, green),
    locked: tile('lock-key', 28, grey),
    file: tile('folder-simple-user', 28, violet),
  },
};

/**
 * Bare line icons come twice, in a colour for light pages and one for dark pages; tiles and discs
 * bring their own ground and come once. `person_default` and `class_default` are equally large:
 * the avatar's disc of radius 50 on a field of 100 shrinks to 22 in 44. The group icon is centred
 * on its disc, 8 + 28 / 2 = 22.
 */
export const tim = {
  folder: 'src/image/tim',
  isShared: true,
  pictures: {
    read_all: icon('checks', 32, ink),
    txl: icon('address-book', 32, ink),
    read_all_dark: icon('checks', 32, night),
    txl_dark: icon('address-book', 32, night),
    student_Qes: tile('chat-circle-dots', 42, blue),
    teacher_Todo: tile('list-checks', 42, orange),
    contact_person: tile('user', 42, teal),
    class_default: picture(44, 44, disc(22, 22, 22, sky, {angle: 90}), line('users-three-fill', 8, 8, 28, white)),
    person_default: avatar(44, ['#A9C8FF', '#6C9CFB']),
    no_conversation: scene(155, shadow(90, 142, 52), thing('envelope', 40, 48, 96), thing('speech-balloon', 92, 24, 62)),
    icon_shielded: icon('bell-slash', 20, faint),
    icon_shielded_dark: icon('bell-slash', 20, '#7A7A7A'),
  },
};
