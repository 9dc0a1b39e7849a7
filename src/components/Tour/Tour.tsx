import {useState} from 'react';
import {StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';

import {getCommonConfig, type Highlight} from './highlight';
import {TooltipComponent} from './TooltipComponent';

interface Props {
  tourKey: string;
  steps: readonly {order: number; highlight: Highlight}[];
  onEnd: () => void;
}

/** Between the highlight and its tip. */
const GAP = 12;
/** The backdrop is the highlight's border: so wide that it reaches past every edge of the screen. */
const BORDER = 2000;

/** Darkens the screen but for one control, says what that is for, and glides on to the next. */
export function Tour({tourKey, steps, onEnd}: Props) {
  const window = useWindowDimensions();
  const [place, setPlace] = useState(0);
  const {order, highlight} = steps[place]!;
  const {x, y, width, height, radius} = highlight;

  const isBelow = y + height / 2 < window.height / 2;
  // The tip shares the free room beside it in the way that the control does: it stays near it and on the screen.
  const left = Math.min(Math.max((x + width / 2) / window.width, 0), 1);
  return (
    <>
      <View style={styles.screen}>
        <Animated.View
          style={[
            styles.backdrop,
            {left: x - BORDER, top: y - BORDER, width: width + 2 * BORDER, height: height + 2 * BORDER, borderRadius: radius + BORDER},
            glide('left', 'top', 'width', 'height', 'borderRadius'),
          ]}
        />
      </View>
      <Animated.View
        style={[
          styles.tip,
          {top: isBelow ? y + height + GAP : y - GAP, transform: [{translateY: isBelow ? '0%' : '-100%'}]},
          glide('top', 'transform'),
        ]}
      >
        <Animated.View style={[{flexGrow: left}, glide('flexGrow')]} />
        <TooltipComponent
          currentStep={{tourKey, order}}
          isLastStep={place === steps.length - 1}
          handleNext={() => setPlace(place + 1)}
          handleStop={onEnd}
        />
        <Animated.View style={[{flexGrow: 1 - left}, glide('flexGrow')]} />
      </Animated.View>
    </>
  );
}

const {backdropColor, animationDuration} = getCommonConfig();
const glide = (...properties: (keyof ViewStyle)[]) => ({transitionProperty: properties, transitionDuration: animationDuration});

const styles = StyleSheet.create({
  // A browser would scroll to what reaches past the edges.
  screen: {...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none'},
  backdrop: {position: 'absolute', borderWidth: BORDER, borderColor: backdropColor},
  tip: {position: 'absolute', left: GAP, right: GAP, flexDirection: 'row', pointerEvents: 'box-none'},
});
