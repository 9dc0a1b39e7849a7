import {useEffect, useEffectEvent, useState} from 'react';
import {Keyboard} from 'react-native';

/** Whether the keyboard takes its part of the screen. `onHide` runs when it goes, which leaves Android's field focused. */
export function useKeyboardShown(onHide?: () => void): boolean {
  const [isShown, setShown] = useState(false);
  const hide = useEffectEvent(() => {
    setShown(false);
    onHide?.();
  });
  useEffect(() => {
    const subscriptions = [Keyboard.addListener('keyboardDidShow', () => setShown(true)), Keyboard.addListener('keyboardDidHide', () => hide())];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return isShown;
}
