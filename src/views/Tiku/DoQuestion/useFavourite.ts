import {useEffect, useState} from 'react';

import {tikuApi} from '../../../services/tikuApi';
import {harmless} from '../../../utils/harmless';
import {useStore} from '../../../utils/Store';
import {Toast} from '../../../utils/Toast';
import {useSession} from './engine/useSession';

const isFavourite = async (id: number) => Boolean(await tikuApi.checkUserCollectedQuestion({id}));

/** Whether a question is among the student's favourites, and the way in and out. */
export function useFavourite(id: number) {
  const session = useSession();
  const known = useStore(session, ({favourites}) => favourites[id]);
  const [isBusy, setBusy] = useState(false);

  // The tools come and go as the page scrolls; the session knows the answer from the first time.
  useEffect(() => {
    if (known !== undefined) return;
    const learn = (isCollected: boolean) => session.state.favourites[id] ?? session.keepFavourite(id, isCollected);
    isFavourite(id).then(learn, harmless);
  }, [id, known, session]);

  const toggleCollect = async () => {
    if (isBusy) return;
    setBusy(true);
    try {
      if (known) await tikuApi.cancleCollectQuestion({id});
      // As long as it isn't known, a tap means that the student wants to keep the question, which he may have done before.
      else if (known === false || !(await isFavourite(id))) await tikuApi.collectQuestion({id});
      session.keepFavourite(id, !known);
    } catch (failure) {
      Toast.showError(failure);
    }
    setBusy(false);
  };
  return {isCollected: Boolean(known), toggleCollect: () => void toggleCollect()};
}
