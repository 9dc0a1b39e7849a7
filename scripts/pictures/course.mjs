// A course: its tabs, its lessons and the player.
import {disc, icon, line, picture} from './draw.mjs';
import {base, blue, faint, green, night, red, white} from './palette.mjs';

/**
 * Gives the outline in grey first and the filled form in blue second; the pairs below are taken
 * apart in that order. The icon set must have both forms, since drawing an unknown name throws.
 */
const tab = (name) => [icon(name, 24, faint), icon(`${name}-fill`, 24, blue)];
const [mulu_normal, mulu_select] = tab('list-bullets');
const [chat_normal, chat_select] = tab('chats-circle');
const [ware_normal, ware_select] = tab('presentation-chart');
const [video_normal, video_select] = tab('play-circle');
/**
 * A symbol of 24 points in a disc of 50 is centred at 13. `shift` moves it to the right: the play
 * triangle starts at 14.5, as its weight lies on its left side.
 */
const button = (name, shift = 0) => picture(50, 50, disc(25, 25, 25, '#000000', {opacity: 0.45}), line(`${name}-fill`, 13 + shift, 13, 24, white));

export const course = {
  folder: 'src/image/course',
  isShared: true,
  pictures: {
    mulu_normal,
    mulu_select,
    chat_normal,
    chat_select,
    ware_normal,
    ware_select,
    already: icon('check-circle-fill', 16, green),
    video_normal,
    video_select,
    video_download: icon('download-simple', 24, faint),
    video_line: icon('git-branch', 24, faint),
    video_lxt: icon('pencil-line', 24, faint),
    video_normal_dark: icon('play-circle', 24, night),
    video_select_dark: icon('play-circle-fill', 24, '#6C9CFB'),
    pdf: icon('file-pdf-fill', 24, red),
    pdf_blue: icon('file-pdf-fill', 24, blue),
    link: icon('link-bold', 20, base),
  },
};

/**
 * Shares one set of names in ImageRes.ts with the other two tables of this file.
 */
export const gestures = {
  folder: 'src/image/video',
  isShared: true,
  pictures: {brightness: icon('sun-fill', 20, white), volume: icon('speaker-high-fill', 20, white)},
};

/**
 * Listed in ImageRes.ts although the files lie beside the component, so the path there leads out
 * of src/image.
 */
export const player = {
  folder: 'src/components/VideoPlayer/image',
  isShared: true,
  pictures: {icon_video_pause: button('pause'), icon_video_play: button('play', 1.5)},
};
