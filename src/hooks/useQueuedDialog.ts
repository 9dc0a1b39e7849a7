import {useEffect, useEffectEvent, useRef, useState} from 'react';

import type {DialogName} from '../models/app/types';
import {useApp, useAppDispatch, useStateNow} from './useApp';

/**
 * A dialog that takes part in the queue. `ask` wants to show and waits for its turn, `hide` closes it, and `release`
 * gives its place to the next: as `onModalHide` of its sheet, or by itself when it unmounts.
 */
export function useQueuedDialog(name: DialogName) {
  const dispatch = useAppDispatch();
  const stateNow = useStateNow();
  const isGranted = useApp((app) => app.showDialogObj[name] === true);
  const [wants, setWants] = useState(false);
  const hasPlace = useRef(false);

  const tellQueue = (isShow: boolean) => {
    if (hasPlace.current === isShow) return;
    hasPlace.current = isShow;
    void dispatch({type: 'app/checkDialog', payload: {name, isShow}});
  };
  const release = () => tellQueue(false);

  const start = useEffectEvent(() => {
    // The same screen may be open further below, with its dialog.
    if (!stateNow().app.nowShowDialogListName.includes(name)) void dispatch({type: 'app/setDialogName', payload: {[name]: false}});
  });
  const end = useEffectEvent(release);
  useEffect(() => {
    // A flag left over from an earlier dialog of this name would show this one before its turn.
    start();
    return () => end();
  }, []);

  return {
    visible: wants && isGranted,
    ask() {
      setWants(true);
      tellQueue(true);
    },
    hide() {
      setWants(false);
      // A dialog that never showed won't tell that it has gone.
      if (!isGranted) release();
    },
    release,
  };
}
