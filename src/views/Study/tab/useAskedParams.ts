import {useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useReducer, useRef} from 'react';

import {useReturn} from '../../../components/useReturn';
import type {StudyTabParams} from '../tabRoutes';
import type {ClassTab} from './ClassTab';

const PAUSE = 500;
const TRIES = 16;

/** Whoever leads here may ask for the drawer, or for the recorded courses, which stand at the top of all but managed classes. */
export function useAskedParams(tab: ClassTab): void {
  const navigation = useNavigation();
  const {showMenu, toTab} = (useRoute().params ?? {}) as StudyTabParams;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const findCourses = useEffectEvent((tries: number) => {
    clearTimeout(timer.current);
    if (Number(toTab) !== 1) return;
    if (tab.state.manageModule !== 1) {
      tab.reset();
      navigation.setParams({toTab: undefined} as never);
    } else if (tries < TRIES) {
      // Another class may be on its way.
      timer.current = setTimeout(() => findCourses(tries + 1), PAUSE);
    }
  });
  const openMenu = useEffectEvent(() => {
    if (showMenu) tab.openMenu();
  });
  const [visits, countVisit] = useReducer((count: number) => count + 1, 0);
  useReturn(countVisit);
  useEffect(() => {
    openMenu();
    findCourses(1);
    return () => clearTimeout(timer.current);
  }, [showMenu, toTab, visits]);
}
