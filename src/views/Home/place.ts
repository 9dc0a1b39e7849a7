import {createContext, use} from 'react';

import type {ExamCategory} from '../../models/app/types';

/** Where in Home a view stands. */
interface HomePlace {
  /** The exam category: null until the kept one has been read, 0 for all exams. */
  examtype: number | null;
  categories: ExamCategory[];
  /** Lets one tap of all that share it through in two seconds: what they open comes slowly. */
  debouncePress: (act: () => unknown) => void;
}

export const HomePlaceContext = createContext<HomePlace>({examtype: null, categories: [], debouncePress: (act) => void act()});
export const useHomePlace = (): HomePlace => use(HomePlaceContext);
