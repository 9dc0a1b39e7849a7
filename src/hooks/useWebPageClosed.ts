import {useEffect, useEffectEvent} from 'react';

import {listenToWebPageClosed} from '../navigation/webPageClosed';

/** Calls back each time the student has closed a web page, while this view is there. */
export function useWebPageClosed(onClosed: () => unknown, isListening = true) {
  const onEvent = useEffectEvent(onClosed);
  useEffect(() => {
    if (!isListening) return;
    const subscription = listenToWebPageClosed(() => void onEvent());
    return () => subscription.remove();
  }, [isListening]);
}
