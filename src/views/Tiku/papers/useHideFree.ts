import {useEffect} from 'react';

import {harmless} from '../../../utils/harmless';
import {storeDispatcher} from '../../../utils/storeDispatcher';

let holders = 0;

function hold(change: 1 | -1) {
  const wasHidden = holders > 0;
  holders += change;
  const value = holders > 0;
  if (value !== wasHidden) storeDispatcher.dispatch({type: 'app/hideFree', payload: {value}}).catch(harmless);
}

/** The purchase prompt offers no trial while any screen that uses this is open. */
export function useHideFree(): void {
  useEffect(() => {
    hold(1);
    return () => hold(-1);
  }, []);
}
