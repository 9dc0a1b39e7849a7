import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, type ComponentRef} from 'react';
import {Dimensions} from 'react-native';
import type Animated from 'react-native-reanimated';

import {isCovered, overlays} from '../../../components/Overlay/overlays';
import {stopTour} from '../../../components/Tour/startTour';
import {useApp} from '../../../hooks/useApp';
import {useBackInApp} from '../../../hooks/useFresh';
import {useReturn} from '../../../hooks/useReturn';
import {isPad} from '../../../utils/device/deviceUtils';
import {useAppEvent} from '../../../utils/events';
import {useStore} from '../../../utils/Store';
import type {StudyTab} from './StudyTab';
import type {StudyTour} from './StudyTour';

/** A tablet that turns shows the first section anew. */
const TURN = 500;

/** Keeps a tab fresh while it is there. Returns the `ref` of its page, which goes back to the top after a choice. */
export function useStudyTab(tab: StudyTab, tour?: StudyTour) {
  const page = useRef<ComponentRef<typeof Animated.ScrollView>>(null);
  const categories = useApp((app) => app.category);
  const hasPlan = useApp((app) => app.studyPlanStatus !== 0);
  /** Notices of the class and the offer to buy a subject come before the tour. */
  const isAsked = useStore(overlays, isCovered);
  const navigation = useNavigation();
  const tops = useStore(tab, (state) => state.tops);
  const arrivals = useStore(tab, (state) => state.arrivals);

  useEffect(() => tab.knowCategories(categories), [tab, categories]);
  useEffect(() => tab.open(), [tab]);
  useReturn(tab.refresh, {onLeave: stopTour});
  useBackInApp(tab.reread);
  useAppEvent('studyRefresh', tab.refresh);
  useAppEvent('Login', () => tab.select());

  useEffect(() => {
    if (tops) page.current?.scrollTo({y: 0, animated: false});
  }, [tops]);

  const showTour = useEffectEvent(() => void tour?.startTourGuide(hasPlan, () => navigation.isFocused() && !isCovered()));
  useEffect(() => {
    if (arrivals && !isAsked) showTour();
  }, [arrivals, isAsked]);
  useEffect(() => stopTour, []);
  useAppEvent('StudyBootstrapClickToEnd', () => tour?.end());

  const showTourAnew = useEffectEvent(() => void tour?.startAnew(hasPlan));
  useEffect(() => {
    if (!isPad) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const turns = Dimensions.addEventListener('change', () => {
      showTourAnew();
      clearTimeout(timer);
      timer = setTimeout(tab.reset, TURN);
    });
    return () => {
      clearTimeout(timer);
      turns.remove();
    };
  }, [tab]);
  return page;
}
