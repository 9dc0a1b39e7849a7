import {useEffect, useRef, useState} from 'react';

import type {DialogName} from '../models/app/types';
import {storeDispatcher} from '../utils/storeDispatcher';
import {useApp} from './useApp';

const send: typeof storeDispatcher.dispatch = (action) => storeDispatcher.dispatch(action).catch(() => undefined as never);

/**
 * A dialog that takes part in the queue. `ask` wants to show and waits for its turn, `hide` closes it, and its place
 * is given back when `onModalHide` of its sheet tells that it has gone, or when it unmounts.
 */
export function useQueuedDialog(name: DialogName) {
  const isGranted = useApp((app) => app.showDialogObj[name] === true);
  const [wants, setWants] = useState(false);
  const hasPlace = useRef(false);

  const release = () => {
    if (!hasPlace.current) return;
    hasPlace.current = false;
    void send({type: 'app/checkDialog', payload: {name, isShow: false}});
  };
  useEffect(() => release, []); // eslint-disable-line react-hooks/exhaustive-deps -- gives the place back once, at the end

  return {
    visible: wants && isGranted,
    ask() {
      setWants(true);
      if (hasPlace.current) return;
      hasPlace.current = true;
      void send({type: 'app/checkDialog', payload: {name, isShow: true}});
    },
    hide() {
      setWants(false);
      // Nothing will tell that a dialog has gone which never came.
      if (!isGranted) release();
    },
    release,
  };
}
