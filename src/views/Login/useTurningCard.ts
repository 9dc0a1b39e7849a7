import {useEffect, useState} from 'react';
import {Easing, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

const HALF_TURN = {duration: 250, easing: Easing.linear};

/** A card with two faces. It turns edge-on, changes its face while that can't be seen, and turns back. */
export function useTurningCard<Face>(first: Face) {
  const [face, setFace] = useState(first);
  const rotation = useSharedValue(0);

  useEffect(() => {
    rotation.set(withTiming(0, HALF_TURN));
  }, [face, rotation]);

  const turnTo = (next: Face) => {
    if (next === face) return rotation.set(withTiming(0, HALF_TURN));
    rotation.set(
      withTiming(90, HALF_TURN, (finished) => {
        'worklet';
        if (finished) scheduleOnRN(setFace, next);
      }),
    );
  };
  const turning = useAnimatedStyle(() => ({transform: [{perspective: 1200}, {rotateY: `${rotation.get()}deg`}]}));
  return {face, turnTo, turning};
}
