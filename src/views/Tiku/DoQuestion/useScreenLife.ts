import {useEffect, useEffectEvent} from 'react';
import {AppState} from 'react-native';

import {useApp, useAppDispatch} from '../../../hooks/useApp';
import {useReturn} from '../../../hooks/useReturn';
import {UMUserCustomActionCollection} from '../../../host/services';
import {navigationRef} from '../../../navigation/navigationRef';
import {emit} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {Storage} from '../../../utils/storage/Storage';
import {useStore} from '../../../utils/Store';
import {useWayBack} from '../useWayBack';
import type {Session} from './engine/Session';
import {load} from './engine/start';
import {clearCalculator} from './tools/CalculatorMemory';
import {useOtherDevice} from './useOtherDevice';

/** "0": the app went to the background in the middle of a practice, and reopens it at its next start. */
const IN_PRACTICE = 'continueLearning';
const AUTO_NEXT = 'IS_AUTO_ANALYSIS';

/** By then the offer to buy has faded, or what it leads to has opened. */
const FADED = 300;

const keep = (key: string, text: string) => void Storage.setStorageValue(key, text).catch(harmless);

/** How the answering screen gets on with the rest of the app while it is open. */
export function useScreenLife(session: Session): void {
  const dispatch = useAppDispatch();
  const isSignedIn = useApp((app) => app.login);
  const {params, subjectID} = session;
  useOtherDevice(session);

  useWayBack({
    isReopened: params.fromContinueLearning,
    subjectID,
    mayLeave() {
      // The result takes this screen's place.
      if (session.state.isHandingIn && !session.isOver) return false;
      if (session.offerCheckIn(session.here.goBack)) return false;
      session.leave();
      return true;
    },
  });

  useReturn(() => {
    if (!isSignedIn) emit('TokenOverdue');
    else if (!session.state.isLoading && !session.state.questions.length) void load(session);
  });

  // Who closes the offer has nothing to do on a page without questions.
  const isForSale = useStore(session, (state) => state.isForSale);
  const isOffered = useApp((app) => app.isShowUpdateTikuDialog);
  useEffect(() => {
    if (!isForSale || isOffered) return undefined;
    const timer = setTimeout(session.here.goBack, FADED);
    return () => clearTimeout(timer);
  }, [isForSale, isOffered, session]);

  const onOpen = useEffectEvent(() => {
    if (params.fromContinueLearning) dispatch({type: 'app/MODIFYSUBJECTID', payload: {subjectID}});
    clearCalculator();
    void readAutoNext(session);
  });
  useEffect(() => {
    onOpen();
    // The answers need the sign-in: its dialog can't be put away here.
    dispatch({type: 'app/canCancelLoginDialog', payload: {value: false}});
    const states = AppState.addEventListener('change', (state) => keep(IN_PRACTICE, state === 'active' ? '1' : '0'));
    return () => {
      states.remove();
      // A list that opened in this one's place has said the same already.
      if (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name !== 'DoQuestion') dispatch({type: 'app/canCancelLoginDialog', payload: {value: true}});
    };
  }, [dispatch]);
}

async function readAutoNext(session: Session) {
  const stored = await Storage.getStorageValue(AUTO_NEXT).catch(() => '0');
  if (stored) return session.set({isAutoNext: stored !== '0'});
  void UMUserCustomActionCollection.tikuQuicklySwitchQuestions?.('{\n        isDev:false,\n        isOpen:false\n        }');
}
