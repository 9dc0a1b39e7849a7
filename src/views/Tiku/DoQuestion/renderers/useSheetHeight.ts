import {useRef, useState} from 'react';
import {Keyboard, useWindowDimensions, type GestureResponderEvent} from 'react-native';

import {useKeyboardSpace} from '../../../../hooks/useKeyboardSpace';
import {isIphoneX, scaleSize} from '../../../../utils/device/deviceUtils';
import {marginTop} from '../../../../utils/device/statusBarRoom';

/** What the page keeps below the sheet for its tools. */
const BELOW = isIphoneX() ? 90 : 70;
const LOWEST = scaleSize(200);
const HIGHEST = scaleSize(144) + marginTop;

/** How high the sheet stands: half the screen at first, then where a finger leaves it. Lengths count from the screen's foot. */
export function useSheetHeight(onDrag: (isDragged: boolean) => void) {
  const {height: screen} = useWindowDimensions();
  const [chosen, setChosen] = useState(screen / 2);
  const isTyping = useKeyboardSpace() > 0;
  // An iPhone lays the keyboard over the page.
  const height = isTyping ? Math.max(chosen, screen - HIGHEST) : chosen;
  /** From the finger up to the sheet's edge. */
  const grip = useRef(0);

  return {
    height: height - BELOW,
    handle: {
      onStartShouldSetResponder: () => true,
      onResponderTerminationRequest: () => false,
      onResponderGrant({nativeEvent: {pageY}}: GestureResponderEvent) {
        grip.current = height - (screen - pageY);
        Keyboard.dismiss();
        onDrag(true);
      },
      onResponderMove({nativeEvent: {pageY}}: GestureResponderEvent) {
        if (screen - pageY >= LOWEST && pageY >= HIGHEST) setChosen(screen - pageY + grip.current);
      },
      onResponderRelease: () => onDrag(false),
      onResponderTerminate: () => onDrag(false),
    },
  };
}
