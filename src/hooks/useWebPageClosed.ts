import {useEffect, useEffectEvent} from 'react';

import {listenToHost} from '../host/hostModule';
import {listen} from '../utils/events';

/** iPhones tell it through a module of their own, Android as an event of the app. */
const listenToWebPageClosed = (onClosed: () => void) =>
  listenToHost('WebViewGoBackEvent', 'webViewGoBackEvent', onClosed) ?? listen('webViewGoBackEvent', onClosed);

/** Calls back each time the student has closed a web page, while this view is there. */
export function useWebPageClosed(onClosed: () => unknown, isListening = true) {
  const onEvent = useEffectEvent(onClosed);
  useEffect(() => {
    if (!isListening) return;
    const subscription = listenToWebPageClosed(() => void onEvent());
    return () => subscription.remove();
  }, [isListening]);
}
