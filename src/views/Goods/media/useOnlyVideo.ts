import {useEffect} from 'react';

import {emit} from '../../../utils/events';

/** While a large film is open the small players of the pages below stand still. */
export function useOnlyVideo(isOpen = true) {
  useEffect(() => {
    if (!isOpen) return;
    emit('removeVideo', true);
    return () => emit('removeVideo', false);
  }, [isOpen]);
}
