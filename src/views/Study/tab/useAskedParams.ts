import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useReducer} from 'react';

import {useParams} from '../../../hooks/useParams';
import {useReturn} from '../../../hooks/useReturn';
import type {ClassTab} from './ClassTab';

const PAUSE = 500;
const TRIES = 16;

/** Whoever leads here may ask for the drawer, or for the recorded courses, which stand at the top of all but managed classes. */
export function useAskedParams(tab: ClassTab): void {
  const navigation = useNavigation();
  const {showMenu, toTab} = useParams<'Study'>();
  const [visits, countVisit] = useReducer((count: number) => count + 1, 0);
  useReturn(countVisit);

  const openMenu = useEffectEvent(() => {
    if (showMenu) tab.openMenu();
  });
  /** True: nothing is left to do. */
  const findCourses = useEffectEvent(() => {
    if (Number(toTab) !== 1) return true;
    if (tab.state.manageModule === 1) return false;
    tab.goToTop();
    navigation.setParams({toTab: undefined} as never);
    return true;
  });
  useEffect(() => {
    openMenu();
    if (findCourses()) return;
    // Another class may be on its way.
    let tries = 1;
    const timer = setInterval(() => {
      if (findCourses() || ++tries >= TRIES) clearInterval(timer);
    }, PAUSE);
    return () => clearInterval(timer);
  }, [showMenu, toTab, visits]);
}
