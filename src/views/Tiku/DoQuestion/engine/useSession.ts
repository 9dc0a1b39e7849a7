import {useRoute} from '@react-navigation/native';
import {createContext, useContext, useEffect, useState} from 'react';

import {useApp} from '../../../../hooks/useApp';
import {fromHere} from '../../../../navigation/fromHere';
import {outbox} from '../../../../shared/study/outbox';
import type {DoQuestionParams} from '../../params';
import {Session} from './Session';
import {start} from './start';

export const SessionContext = createContext<Session | undefined>(undefined);

/** The opening of the answering screen that a part belongs to. */
export function useSession(): Session {
  const session = useContext(SessionContext);
  if (!session) throw new Error('This part belongs into the answering screen.');
  return session;
}

/** Opens what the params name, for as long as the screen stays. */
export function useNewSession(params: DoQuestionParams): Session {
  const current = useApp((app) => app.subjectID);
  const isQELTA = useApp((app) => app.user.isQELTA);
  const {key} = useRoute();
  // 0 stands for no subject: homework can belong to a class alone.
  const [session] = useState(() => new Session(params, Number(params.subjectID) || current, outbox, isQELTA, fromHere(key)));

  useEffect(() => {
    void start(session);
    return session.leave;
  }, [session]);
  const uid = useApp((app) => app.user.uid);
  useEffect(() => {
    if (uid) session.giveTo(uid);
  }, [session, uid]);
  return session;
}
