import {useContext, useEffect, useEffectEvent} from 'react';
import {AppState} from 'react-native';

import {useApp, useAppDispatch} from '../../../hooks/useApp';
import {HiddenScreen} from '../../../hooks/useInFront';
import {useReturn} from '../../../hooks/useReturn';
import {UMUserCustomActionCollection} from '../../../host/services';
import {practiceRecord} from '../../../services/continueLearning';
import {emit} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {Storage} from '../../../utils/storage/Storage';
import {useStore} from '../../../utils/Store';
import {useWayBack} from '../useWayBack';
import type {Session} from './engine/Session';
import {load} from './engine/start';
import {clearCalculator} from './tools/CalculatorMemory';
import {useOtherDevice} from './useOtherDevice';

/** "0": the app went to the background in the middle of a practice, and the next start reopens the last one on record. */
const IN_PRACTICE = 'continueLearning';
const AUTO_NEXT = 'IS_AUTO_ANALYSIS';

/** By then the offer to buy has faded, or what it leads to has opened. */
const FADED = 300;

/** How many answering screens are open: one can open in the place of another, or above it. */
let openLists = 0;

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

  const loadMissing = () => void (session.state.isLoading || session.state.questions.length || load(session));
  useReturn(() => (isSignedIn ? loadMissing() : emit('TokenOverdue')));
  // The host's own sign-in page lies above the whole app, so no screen notices when it closes: the new sign-in itself loads
  // the questions.
  const isServed = !useContext(HiddenScreen) && isSignedIn;
  const onServed = useEffectEvent(loadMissing);
  useEffect(() => {
    if (isServed) onServed();
  }, [isServed]);

  // Without its questions the screen is of no use: it closes when the student has closed the offer to buy them.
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
    // Of a list without a record the school would reopen what came before it.
    const states = practiceRecord(params) && AppState.addEventListener('change', (state) => keep(IN_PRACTICE, state === 'active' ? '1' : '0'));
    openLists += 1;
    return () => {
      states?.remove();
      openLists -= 1;
      if (!openLists) dispatch({type: 'app/canCancelLoginDialog', payload: {value: true}});
    };
  }, [dispatch, params]);
}

async function readAutoNext(session: Session) {
  const stored = await Storage.getStorageValue(AUTO_NEXT).catch(() => '0');
  if (stored) return session.set({isAutoNext: stored !== '0'});
  void UMUserCustomActionCollection.tikuQuicklySwitchQuestions?.('{\n        isDev:false,\n        isOpen:false\n        }');
}
