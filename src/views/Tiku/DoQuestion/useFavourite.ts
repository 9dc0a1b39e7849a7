import {useState} from 'react';

import {useRequest} from '../../../components/useRequest';
import {tikuApi} from '../../../services/tikuApi';
import {Toast} from '../../../utils/Toast';

/** Whether a question is among the student's favourites, and the way in and out. */
export function useFavourite(id: number) {
  const {data} = useRequest(() => tikuApi.checkUserCollectedQuestion({id}), [id], {quiet: true});
  const [chosen, setChosen] = useState<boolean>();
  const [isBusy, setBusy] = useState(false);
  const isCollected = chosen ?? Boolean(data);

  const toggleCollect = async () => {
    if (isBusy) return;
    setBusy(true);
    try {
      await (isCollected ? tikuApi.cancleCollectQuestion({id}) : tikuApi.collectQuestion({id}));
      setChosen(!isCollected);
    } catch (failure) {
      Toast.showError(failure);
    }
    setBusy(false);
  };
  return {isCollected, toggleCollect: () => void toggleCollect()};
}
