import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useApp, useAppDispatch, useStateNow} from '../../../hooks/useApp';
import {useHostEvent} from '../../../hooks/useHostEvent';
import {useInFront} from '../../../hooks/useInFront';
import {ImShow} from '../../../host/ImShow';
import type {UserStatus} from '../../../models/app/types';
import {imUserApi} from '../../../services/imApi';
import {harmless} from '../../../utils/harmless';

/** Follows what teachers are busy with: the student's own teachers at each visit, and for a teacher himself all the time. */
export function useWorkStatus() {
  const dispatch = useAppDispatch();
  const stateNow = useStateNow();
  const isFocused = useInFront();
  const uid = useApp((app) => app.user.uid);
  const profile = useApp((app) => app.imUserInfo);
  const isTeacher = profile !== '' && profile.IsTeacher;
  const hasConversations = useApp((app) => app.conversationList.length > 0);
  const isOpen = useRef(false);
  const isPolling = useRef(false);

  const followOwn = useEffectEvent(async () => {
    // The question of the last visit may still wait for its answer: then it goes on from there.
    if (isPolling.current) return;
    isPolling.current = true;
    try {
      while (isOpen.current) {
        const {imUserInfo: known} = stateNow().app;
        if (known === '') return;
        const {userStatus} = await imUserApi.getUserStatusByUserID({userID: uid, userStatusID: String(known.userStatus?.id ?? 0)});
        if (isOpen.current && userStatus && userStatus.id !== (known.userStatus?.id ?? 0)) {
          dispatch({type: 'app/setImUserInfo', payload: {...known, userStatus}});
        }
      }
    } catch {
      // The next visit begins anew.
    } finally {
      isPolling.current = false;
    }
  });

  /** The school may have given him another role since. */
  const refreshProfile = useEffectEvent(async () => {
    const payload = await imUserApi.getUserInfo();
    if (isOpen.current && payload) dispatch({type: 'app/setImUserInfo', payload});
  });

  const refreshPartners = useEffectEvent(async () => {
    const asked = stateNow()
      .app.conversationList.filter(({userID}) => userID)
      .map(({userID, userStatus}) => ({userID: Number(userID), userStatusID: userStatus?.id ?? 0}));
    if (!asked.length) return;
    const {list = []} = await imUserApi.getUserStatusListByUserIDs({userStatusList: asked});
    if (!isOpen.current || !list.length) return;
    dispatch({type: 'app/setUserStatusList', payload: list});
    const known = new Map(asked.map(({userID, userStatusID}) => [userID, userStatusID]));
    const isNew = ({userID, id}: UserStatus) => known.has(Number(userID)) && known.get(Number(userID)) !== id;
    const changed = new Map(list.filter(isNew).map((status) => [Number(status.userID), status]));
    if (!changed.size) return;
    const {conversationList} = stateNow().app;
    dispatch({
      type: 'app/setConversationList',
      payload: conversationList.map((entry) => {
        const userStatus = entry.userID && changed.get(Number(entry.userID));
        return userStatus ? {...entry, userStatus} : entry;
      }),
    });
  });

  useEffect(() => {
    isOpen.current = isFocused;
    return () => void (isOpen.current = false);
  }, [isFocused]);
  // The list may come after the visit has begun.
  useEffect(() => {
    if (isFocused && hasConversations) refreshPartners().catch(harmless);
  }, [isFocused, hasConversations]);
  useEffect(() => {
    if (!isFocused || !isTeacher || !uid) return;
    refreshProfile().catch(harmless);
    void followOwn();
  }, [isFocused, isTeacher, uid]);
}

/** A head master's status as the header shows it: while he chooses another one, the last stays. */
export function useOwnStatus(): {status: UserStatus | undefined; choose: () => void} {
  const profile = useApp((app) => app.imUserInfo);
  const newest = profile === '' ? undefined : profile.userStatus;
  const [kept, setKept] = useState<{status: UserStatus | undefined}>();
  useHostEvent('ImShow', 'returnFromWorkState', () => setKept(undefined));
  const choose = () => {
    setKept({status: newest});
    void ImShow.settingWorkState?.();
  };
  return {status: kept ? kept.status : newest, choose};
}
