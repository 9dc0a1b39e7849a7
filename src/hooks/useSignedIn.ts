import {useEffect, useEffectEvent, useRef} from 'react';

import {useApp} from './useApp';

/**
 * Calls back when a student has signed in while the component stood there, once the app knows who he is: from now on
 * the school tells what it told no visitor.
 */
export function useSignedIn(onSignedIn: () => unknown): void {
  const uid = useApp(({login, user}) => (login ? user.uid : ''));
  const last = useRef(uid);
  const tell = useEffectEvent(onSignedIn);
  useEffect(() => {
    if (uid && uid !== last.current) tell();
    last.current = uid;
  }, [uid]);
}
