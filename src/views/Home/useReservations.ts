import {useState} from 'react';

import {useApp} from '../../hooks/useApp';
import type {PublicLiveItem} from '../../services/liveRecords';

/**
 * The lives that the student reserves on a page. Each is known by its own id, so it keeps its mark wherever
 * the list has moved it meanwhile.
 */
export function useReservations() {
  const uid = useApp((app) => app.user.uid);
  const [reserved, setReserved] = useState<readonly string[]>([]);
  const keyOf = ({webcastId, id}: PublicLiveItem) => `${uid} ${webcastId || id}`;
  return {
    marked: <Item extends PublicLiveItem>(item: Item): Item => (reserved.includes(keyOf(item)) ? {...item, isSubscribe: 1} : item),
    updateData: (item: PublicLiveItem) => setReserved((known) => [...known, keyOf(item)]),
  };
}
