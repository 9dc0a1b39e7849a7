// What stands in the discussion under a question.
import {disc, icon, picture} from './draw.mjs';
import {blue, faint} from './palette.mjs';
import {owl} from './scenes.mjs';

/**
 * Not marked `isShared`, so the files are written to this folder while ImageRes.ts knows nothing
 * of them.
 */
export default {
  folder: 'src/views/Tiku/DoQuestion/discussion/image',
  pictures: {
    assistant: picture(48, 48, disc(24, 24, 24, ['#E4EDFF', '#A9C6FF']), owl(9, 13, 30)),
    reply: icon('chat-circle-dots', 20, faint),
    similar: icon('chats-circle-fill', 20, blue),
  },
};
