/*
 * Turns a finger's place on the track into seconds of film. One pan gesture does it all: its begin
 * and its updates go through move, which holds the second under the finger and reports it, and its
 * end lets go and reports the last place. While a second is held it hides the value from the
 * parent, so progress of the video can't pull the thumb away.
 */
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {GestureDetector, usePanGesture} from 'react-native-gesture-handler';

import {minutesAndSeconds} from '../../utils/dates/duration';
import {touchInApp} from '../../utils/device/orientation';
import {shades} from '../shades';

interface Props {
  /** In seconds, like all that it reports. */
  value: number;
  maximum: number;
  onSlidingStart?: (seconds: number) => void;
  onValueChange: (seconds: number) => void;
  onSlidingComplete?: (seconds: number) => void;
}

/** Follows the video, and leads it while a finger holds it: from any place, also by a tap. */
export function SeekSlider({value, maximum, onSlidingStart, onValueChange, onSlidingComplete}: Props) {
  // Measured at layout and read at a touch; a ref, because no drawing depends on it.
  const width = useRef(0);
  // Null means that no finger is down. 0 is a held second like others, hence ?? and not || below.
  const [held, setHeld] = useState<number | null>(null);
  const shown = held ?? value;

  // The share of the width, kept within 0 and 1, times the length: at x 100 on a track of 300, a
  // film of 600 seconds gives 200. A finger beyond either end gives 0 or the maximum.
  const secondsAt = (touch: Parameters<typeof touchInApp>[0]) =>
    Math.round(Math.min(1, Math.max(0, touchInApp(touch).x / width.current)) * maximum);
  const move = (seconds: number) => {
    // Small moves within one second would otherwise seek the film again and again.
    if (seconds === held) return;
    setHeld(seconds);
    onValueChange(seconds);
  };
  const pan = usePanGesture({
    runOnJS: true,
    enabled: maximum > 0,
    minDistance: 0,
    onBegin: (touch) => {
      onSlidingStart?.(value);
      move(secondsAt(touch));
    },
    onUpdate: (touch) => move(secondsAt(touch)),
    onFinalize: (touch) => {
      setHeld(null);
      onSlidingComplete?.(secondsAt(touch));
    },
  });

  // Without a length it is 0%, not a division by zero; 90 of 120 seconds gives 75%.
  const place = `${maximum > 0 ? Math.min(1, shown / maximum) * 100 : 0}%` as const;
  return (
    <GestureDetector gesture={pan}>
      <View
        role="slider"
        aria-label="播放进度"
        aria-valuemin={0}
        aria-valuemax={Math.floor(maximum)}
        aria-valuenow={Math.floor(shown)}
        aria-valuetext={minutesAndSeconds(shown)}
        style={styles.slider}
        onLayout={({nativeEvent: {layout}}) => (width.current = layout.width)}
      >
        <View style={styles.track}>
          <View style={[styles.played, {width: place}]} />
        </View>
        <View style={[styles.thumb, {left: place}, held !== null && styles.heldThumb]} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  slider: {flex: 1, alignSelf: 'stretch', justifyContent: 'center', marginHorizontal: 10},
  track: {height: 3, borderRadius: 2, overflow: 'hidden', backgroundColor: '#FFFFFF59'},
  played: {height: 3, backgroundColor: shades.accent},
  thumb: {position: 'absolute', width: 12, height: 12, marginLeft: -6, borderRadius: 6, backgroundColor: '#fff', boxShadow: '0 1px 4px #00000066'},
  heldThumb: {transform: [{scale: 1.5}]},
});
