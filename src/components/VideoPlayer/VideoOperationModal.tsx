/*
 * Keeps the overlay of a pan in its own state, which others drive through the ref instead of
 * through props. Both methods of the ref also pass the visibility on to dismissOrShow, so the
 * parent can follow. The drawing then splits by type: a level with its picture, or the time that a
 * jump would reach.
 */
import {useImperativeHandle, useState, type Ref} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import ImageRes from '../../image/ImageRes';
import {minutesAndSeconds} from '../../utils/dates/duration';
import {isIOS} from '../../utils/device/deviceUtils';
import {shades} from '../shades';
import {timeFastForward} from './gestures';

/** 0 a jump in seconds, 1 the volume, 2 the brightness. */
type OperationType = 0 | 1 | 2;

export interface VideoOperationRef {
  /**
   * For type 0 the distance is in seconds; for the volume and the brightness it is a share from 0
   * to 1, which Bar draws as it is.
   */
  setData: (visible: boolean, distance: number, type: OperationType) => void;
  setVisible: (visible: boolean) => void;
}

interface Props {
  ref: Ref<VideoOperationRef>;
  currentTime: number;
  duration: number;
  dismissOrShow: (visible: boolean) => void;
}

/** Shows what a pan over the picture is about to do. */
export function VideoOperationModal({ref, currentTime, duration, dismissOrShow}: Props) {
  const [{visible, distance, type}, setOperation] = useState({visible: false, distance: 0, type: 0 as OperationType});

  // There is no dependency list, so the handle is made anew at each drawing and setData compares
  // with the state now shown, not with an old one.
  useImperativeHandle(ref, () => ({
    setData(toVisible, toDistance, toType) {
      // Whole seconds, rounded down: 12.7 becomes 12 and -3.2 becomes -4.
      const next = {visible: toVisible, distance: toType === 0 ? Math.floor(toDistance) : toDistance, type: toType};
      // A pan reports far more often than its result changes; equal values neither redraw nor call
      // the parent.
      if (next.visible === visible && next.distance === distance && next.type === type) return;
      setOperation(next);
      dismissOrShow(toVisible);
    },
    setVisible(toVisible) {
      // The type stays as it was, while hiding sets the distance back to 0. Unlike setData, this
      // tells the parent each time.
      setOperation((last) => ({...last, visible: toVisible, ...(!toVisible && {distance: 0})}));
      dismissOrShow(toVisible);
    },
  }));

  if (!visible) return null;
  if (type !== 0) {
    return (
      <View style={styles.level} pointerEvents="none">
        <Image source={type === 1 ? ImageRes.volume : ImageRes.brightness} style={styles.picture} />
        <Bar part={distance} width={134} />
      </View>
    );
  }
  // The bar shows the place in the whole film, not the length of the jump, and stays empty while
  // the duration is 0.
  const target = timeFastForward(distance, currentTime, duration);
  return (
    <View style={styles.jump} pointerEvents="none">
      <Text style={styles.target}>{minutesAndSeconds(target)}</Text>
      <Bar part={duration > 0 ? target / duration : 0} width={180} />
    </View>
  );
}

/**
 * A part of 0.5 in a width of 134 fills 67.
 */
function Bar({part, width}: {part: number; width: number}) {
  return (
    <View style={[styles.bar, {width}]}>
      <View style={[styles.filled, {width: `${part * 100}%`}]} />
    </View>
  );
}

const styles = StyleSheet.create({
  jump: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 10, backgroundColor: '#00000066'},
  target: {fontSize: 40, fontWeight: 'bold', fontVariant: ['tabular-nums'], textAlign: 'center', color: '#fff'},
  level: {
    position: 'absolute',
    top: 40,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 200,
    height: 40,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: '#00000059',
  },
  picture: {width: 20, height: 20},
  bar: {height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: isIOS() ? '#CBCBCB' : '#fff'},
  filled: {height: 4, backgroundColor: shades.accent},
});
