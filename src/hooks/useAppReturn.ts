import {useEffect, useEffectEvent} from 'react';
import {AppState} from 'react-native';

/** Calls back each time the student returns to the app: from another one, or from a page of the phone such as its settings. */
export function useAppReturn(onReturn: () => unknown): void {
  const handle = useEffectEvent(onReturn);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && void handle());
    return () => subscription.remove();
  }, []);
}
