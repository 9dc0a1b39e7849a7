import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';

import {isIOS} from '../utils/device/deviceUtils';

/** How much of the app an iPhone's keyboard covers; 0 while it is away. On Android `KeyboardRoom` keeps the app above it. */
export function useKeyboardSpace(): number {
  const [space, setSpace] = useState(0);
  useEffect(() => {
    if (!isIOS()) return;
    const listeners = [
      Keyboard.addListener('keyboardWillShow', ({endCoordinates}) => setSpace(endCoordinates.height)),
      Keyboard.addListener('keyboardWillHide', () => setSpace(0)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return space;
}
