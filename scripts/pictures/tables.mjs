/*
 * Gathers the picture tables into one object, so that a caller can reach them all through a single
 * import. Loading it runs the imported modules, which build their pictures at that moment.
 */
import answers from './answers.mjs';
import components from './components.mjs';
import {course, gestures, player} from './course.mjs';
import day from './day.mjs';
import illustrations from './illustrations.mjs';
import loading from './loading.mjs';
import login from './login.mjs';
import {tim, userinfo} from './people.mjs';
import questions from './questions.mjs';
import {festival, samples, thumbnail} from './school.mjs';
import surfaces from './surfaces.mjs';
import symbols from './symbols.mjs';
import tab from './tab.mjs';
import tiku from './tiku.mjs';
import tikuLists from './tikuLists.mjs';
import tikuPapers from './tikuPapers.mjs';
import welcome from './welcome.mjs';

/**
 * The keys are the import names, so renaming an import also renames its table for callers.
 */
export default {answers, tab, welcome, tiku, tikuLists, tikuPapers, course, gestures, player, day, userinfo, tim, symbols, illustrations, surfaces, components, loading, login, samples, festival, thumbnail, questions};
