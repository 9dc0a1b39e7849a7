import {useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {useReturn} from '../../../components/useReturn';
import type {StudyTabParams} from '../tabRoutes';
import type {ClassTab} from './ClassTab';

/** Whoever leads here may ask for the drawer, or for the recorded courses, which stand at the top. */
export function useAskedParams(tab: ClassTab): void {
  const navigation = useNavigation();
  const {showMenu, toTab} = (useRoute().params ?? {}) as StudyTabParams;
  const answer = () => {
    if (showMenu) tab.openMenu();
    if (Number(toTab) !== 1 || tab.state.manageModule === 1) return;
    tab.reset();
    navigation.setParams({toTab: undefined} as never);
  };
  const answerNow = useEffectEvent(answer);
  useEffect(() => answerNow(), [showMenu, toTab]);
  useReturn(answer);
}
