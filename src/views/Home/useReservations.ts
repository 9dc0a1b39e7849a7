import {useState} from 'react';

import {useApp} from '../../hooks/useApp';
import type {PublicLiveItem} from '../../services/liveRecords';

/**
 * The lives that the student reserves on a page. Each is known by its own id, so it keeps its mark wherever
 * the list has moved it meanwhile.
 */
export function useReservations() {
  const uid = useApp((app) => app.user.uid);
  const isSignedIn = useApp((app) => app.login);
  const [reserved, setReserved] = useState<readonly string[]>([]);
  const keyOf = ({webcastId, id}: PublicLiveItem) => `${uid} ${webcastId || id}`;
  return {
    marked<Item extends PublicLiveItem>(item: Item): Item {
      // The list may still be the one that was read for the student who has left.
      if (!isSignedIn) return {...item, isSubscribe: 0, reserveStatus: 0};
      return reserved.includes(keyOf(item)) ? {...item, isSubscribe: 1} : item;
    },
    updateData: (item: PublicLiveItem) => setReserved((known) => [...known, keyOf(item)]),
  };
}
