import {useState} from 'react';

import {useApp} from '../../hooks/useApp';
import type {PublicLiveItem} from '../../services/liveRecords';
import {useAppEvent} from '../../utils/events';

/**
 * The lives of a page's list that the student reserves there, or on the live's own page above it. Each is known by its
 * own id, so it keeps its mark wherever the list has moved it meanwhile.
 */
export function useReservations() {
  const uid = useApp((app) => app.user.uid);
  const isSignedIn = useApp((app) => app.login);
  const [reserved, setReserved] = useState<readonly string[]>([]);
  const keyOf = ({webcastId, id}: Pick<PublicLiveItem, 'webcastId' | 'id'>) => `${uid} ${webcastId || id}`;
  const updateData = (item: Parameters<typeof keyOf>[0]) => setReserved((known) => [...known, keyOf(item)]);
  useAppEvent('liveReserved', ({mediaId}) => updateData({id: mediaId}));
  return {
    marked<Item extends PublicLiveItem>(item: Item): Item {
      // After a sign-out the list still tells what the student before had reserved.
      if (!isSignedIn) return {...item, isSubscribe: 0, reserveStatus: 0};
      return reserved.includes(keyOf(item)) ? {...item, isSubscribe: 1} : item;
    },
    updateData,
  };
}
