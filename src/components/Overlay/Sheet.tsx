import {memo, useContext, useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ComponentRef, type ReactNode} from 'react';
import {
  Animated,
  Platform,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';

import {useBackKey} from '../../hooks/useBackKey';
import {useInFront} from '../../hooks/useInFront';
import {useKeyboardSpace} from '../../hooks/useKeyboardSpace';
import {Covered} from './covered';
import {dialogFocus} from './dialogFocus';
import {Overlay} from './Overlay';
import {takeSecondTap, type Tap} from './secondTap';

export interface SheetProps {
  isVisible: boolean;
  /** What the screen reader calls it. */
  label?: string;
  /** "fade" in place, or "slide" from the bottom. */
  animation?: 'fade' | 'slide';
  backdropColor?: string;
  backdropOpacity?: number;
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  /** Runs when the animation has ended. */
  onModalShow?: () => void;
  /** Runs once for each closing, when the sheet has gone. What follows a dialog belongs here. */
  onModalHide?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const DURATION = 250;

/**
 * The modal sheet under every dialog: a backdrop, an animated layer, and the back key while it shows. A link or a notice
 * can open another screen meanwhile: there it doesn't show, and back on its own screen it stands as it was.
 */
export function Sheet({isVisible, onModalShow, onModalHide, ...look}: SheetProps) {
  const [isMounted, setMounted] = useState(isVisible);
  const isInFront = useInFront();
  if (isVisible && !isMounted) setMounted(true);
  useLayoutEffect(() => (isMounted ? dialogFocus.leavePage() : undefined), [isMounted]);

  if (!isMounted) return null;
  return (
    <Overlay isModal={isVisible && isInFront}>
      <SheetLayer
        {...look}
        isVisible={isVisible}
        isInFront={isInFront}
        onShown={onModalShow}
        onHidden={() => {
          setMounted(false);
          onModalHide?.();
        }}
      />
    </Overlay>
  );
}

interface LayerProps extends Omit<SheetProps, 'onModalShow' | 'onModalHide'> {
  isInFront: boolean;
  onShown?: () => void;
  onHidden: () => void;
}

function SheetLayer({
  isVisible,
  isInFront,
  label,
  animation = 'slide',
  backdropColor = '#000',
  backdropOpacity = 0.7,
  onBackdropPress,
  onBackButtonPress,
  onShown,
  onHidden,
  style,
  children,
}: LayerProps) {
  const {height} = useWindowDimensions();
  const keyboardSpace = useKeyboardSpace();
  const layer = useRef<ComponentRef<typeof View>>(null);
  const lastTap = useRef<Tap>(undefined);
  const [progress] = useState(() => new Animated.Value(0));
  const onEnd = useEffectEvent(() => (isVisible ? onShown?.() : onHidden()));

  const isShown = isVisible && isInFront;
  const takesTaps = !useContext(Covered) && isShown;
  useEffect(() => {
    if (!isShown) return;
    dialogFocus.enter(layer.current);
    return () => {
      if (lastTap.current) takeSecondTap(lastTap.current);
    };
  }, [isShown]);
  useEffect(() => {
    const move = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: DURATION,
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start(({finished}) => finished && onEnd());
    return () => move.stop();
  }, [isVisible, progress]);

  useBackKey(() => {
    onBackButtonPress?.();
    return true;
  }, isShown);

  const moved =
    animation === 'fade'
      ? {opacity: progress}
      : {transform: [{translateY: progress.interpolate({inputRange: [0, 1], outputRange: [height, 0]})}]};
  return (
    <Animated.View
      ref={layer}
      style={[StyleSheet.absoluteFill, styles.layer, {paddingBottom: keyboardSpace}, !isInFront && styles.behind]}
      role="dialog"
      aria-modal
      aria-label={label}
      tabIndex={-1}
      onAccessibilityEscape={onBackButtonPress}
      pointerEvents={takesTaps ? 'auto' : 'none'}
      onStartShouldSetResponderCapture={({nativeEvent: {pageX, pageY}}) => {
        lastTap.current = {pageX, pageY, at: Date.now()};
        return false;
      }}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          {backgroundColor: backdropColor, opacity: Animated.multiply(progress, backdropOpacity)},
        ]}
      />
      <Pressable style={StyleSheet.absoluteFill} onPress={onBackdropPress} aria-hidden tabIndex={-1} />
      {/* In a browser the layer can't keep taps from what it holds, so this view says itself that it takes none while it goes. */}
      <Animated.View pointerEvents={takesTaps ? 'box-none' : 'none'} style={[styles.sheet, style, moved]}>
        <Content isLive={isVisible}>{children}</Content>
      </Animated.View>
    </Animated.View>
  );
}

/** Closing often empties what a dialog shows: while it goes, it keeps what it showed last. */
const Content = memo(
  function Content({children}: {isLive: boolean; children: ReactNode}) {
    return children;
  },
  (_, {isLive}) => !isLive,
);

const styles = StyleSheet.create({
  // The browser draws a focus ring even without a width.
  layer: {outlineWidth: 0, outlineColor: 'transparent'},
  behind: {display: 'none'},
  sheet: {flex: 1, justifyContent: 'center', margin: 20},
});
