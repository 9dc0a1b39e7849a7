import components from './components.mjs';
import {course, gestures, player} from './course.mjs';
import day from './day.mjs';
import illustrations from './illustrations.mjs';
import loading from './loading.mjs';
import {tim, userinfo} from './people.mjs';
import questions from './questions.mjs';
import {festival, samples, thumbnail} from './school.mjs';
import surfaces from './surfaces.mjs';
import symbols from './symbols.mjs';
import tab from './tab.mjs';
import tiku from './tiku.mjs';
import welcome from './welcome.mjs';

export default {tab, welcome, tiku, course, gestures, player, day, userinfo, tim, symbols, illustrations, surfaces, components, loading, samples, festival, thumbnail, questions};
