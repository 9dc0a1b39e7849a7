/*
 * Turns touches over the picture into clicks and into three kinds of pan: seeking, and one for
 * each half. Every pan event goes through report, which settles the direction, lets readPan name
 * the kind and value, and calls the matching listener. The refs hold the layout and the current
 * touch, so moving a finger causes no render here.
 */
import {useRef, type ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {GestureDetector, usePanGesture, useTapGesture} from 'react-native-gesture-handler';

import {touchInApp} from '../../utils/device/orientation';
import {readPan, TAP_REACH} from './gestures';

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  onClick?: () => void;
  /** Along the picture, as a part of its width. */
  onProgress?: (part: number) => void;
  onProgressEnd?: (part: number) => void;
  /** Upwards in the left half, as a part of the height. */
  onLeftProgress?: (part: number) => void;
  onLeftProgressEnd?: (part: number) => void;
  onRightProgress?: (part: number) => void;
  onRightProgressEnd?: (part: number) => void;
}

/** Takes taps and pans over the picture. A pan keeps the direction in which it set out. */
export function GestureView({style, children, onClick, ...listeners}: Props) {
  // Stays at zero until the first layout.
  const size = useRef({width: 0, height: 0});
  const startX = useRef(0);
  const isHorizontal = useRef<boolean>(undefined);

  const report = (touch: Parameters<typeof touchInApp>[0] & {canceled?: boolean}, isEnd = false) => {
    const {translationX, translationY} = touchInApp(touch);
    // The first movement decides: after (12, 5) the pan is horizontal and remains so at (12, 40).
    // A tie counts as vertical.
    if (translationX || translationY) isHorizontal.current ??= Math.abs(translationX) > Math.abs(translationY);
    const distance = isHorizontal.current ? translationX : translationY;
    const pan = readPan({startX: startX.current, distance, isHorizontal: isHorizontal.current === true}, size.current);
    // A release that readPan does not take for a pan is a click, unless the phone broke the touch
    // off.
    if (!pan) return isEnd && !touch.canceled && onClick?.();
    const {onProgress, onProgressEnd, onLeftProgress, onLeftProgressEnd, onRightProgress, onRightProgressEnd} = listeners;
    const [onMove, onRelease] = {
      seek: [onProgress, onProgressEnd],
      left: [onLeftProgress, onLeftProgressEnd],
      right: [onRightProgress, onRightProgressEnd],
    }[pan.kind];
    // A pan that the phone breaks off takes its change back.
    (isEnd ? onRelease : onMove)?.(touch.canceled ? 0 : pan.value);
  };

  // Starts one beyond the farthest a tap may move, so the two do not claim the same distance.
  const pan = usePanGesture({
    runOnJS: true,
    minDistance: TAP_REACH + 1,
    onBegin: (touch) => {
      startX.current = touchInApp(touch).x;
      // Without this the next pan would keep the direction of the last.
      isHorizontal.current = undefined;
    },
    onUpdate: (touch) => report(touch),
    onDeactivate: (touch) => report(touch, true),
  });
  // With no limit on time, a long press is a click as well.
  const tap = useTapGesture({runOnJS: true, maxDistance: TAP_REACH, maxDuration: Infinity, onActivate: () => onClick?.()});

  // The tap layer lies below the children, so their own buttons get their taps first, while pans
  // are taken over both.
  return (
    <GestureDetector gesture={pan}>
      <View style={style} onLayout={({nativeEvent: {layout}}) => (size.current = layout)}>
        <GestureDetector gesture={tap}>
          <View style={StyleSheet.absoluteFill} />
        </GestureDetector>
        {children}
      </View>
    </GestureDetector>
  );
}
