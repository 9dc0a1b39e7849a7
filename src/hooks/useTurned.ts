import {useEffect, useEffectEvent, useRef} from 'react';
import {useWindowDimensions} from 'react-native';

import {isPad} from '../utils/device/deviceUtils';

/** Calls back when a tablet has been turned. A keyboard changes the height of a browser's window alone. */
export function useTurned(onTurned: () => unknown): void {
  const {width} = useWindowDimensions();
  const last = useRef(width);
  const tell = useEffectEvent(onTurned);
  useEffect(() => {
    if (isPad && last.current !== width) tell();
    last.current = width;
  }, [width]);
}
