/*
 * Follows the keyboard's events for as long as the component is mounted and hands its current
 * height to the layout.
 */
import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';

import {isIOS} from '../../../utils/device/deviceUtils';

/** How much of the screen the keyboard covers; 0 while it is away. */
export function useKeyboardSpace(): number {
  const [space, setSpace] = useState(0);
  useEffect(() => {
    // Android doesn't send the "will" events; on iOS they come before the keyboard moves, so the
    // layout can move along.
    const [show, hide] = isIOS() ? (['keyboardWillShow', 'keyboardWillHide'] as const) : (['keyboardDidShow', 'keyboardDidHide'] as const);
    const listeners = [Keyboard.addListener(show, ({endCoordinates}) => setSpace(endCoordinates.height)), Keyboard.addListener(hide, () => setSpace(0))];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return space;
}
