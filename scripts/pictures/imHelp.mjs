// What can be done among the messages, for the first visit.
import {thing} from './draw.mjs';
import {scene, shadow} from './scenes.mjs';

export default {
  folder: 'src/views/User/messaging',
  pictures: {
    help_1: scene(300, shadow(90, 146, 60), thing('speech-balloon', 26, 34, 104), thing('pushpin', 98, 20, 58)),
    help_2: scene(300, shadow(90, 146, 60), thing('envelope-with-arrow', 28, 44, 100), thing('check-mark-button', 104, 30, 50)),
  },
};
