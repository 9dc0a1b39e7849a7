import {useEffect, useEffectEvent, useState, type ReactNode} from 'react';
import {Animated, Platform, Pressable, StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle} from 'react-native';

import {useBackKey} from '../useBackKey';
import {Overlay} from './Overlay';

export interface SheetProps {
  isVisible: boolean;
  /** "fade" in place, or "slide" from the bottom. */
  animation?: 'fade' | 'slide';
  backdropColor?: string;
  backdropOpacity?: number;
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  /** Runs when the animation has ended. What follows a dialog belongs here. */
  onModalShow?: () => void;
  onModalHide?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const DURATION = 250;

/** The modal sheet under every dialog: a backdrop, an animated layer, and the back key while it shows. */
export function Sheet({isVisible, onModalShow, onModalHide, ...look}: SheetProps) {
  const [isMounted, setMounted] = useState(isVisible);
  if (isVisible && !isMounted) setMounted(true);

  if (!isMounted) return null;
  return (
    <Overlay>
      <SheetLayer
        {...look}
        isVisible={isVisible}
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
  onShown?: () => void;
  onHidden: () => void;
}

function SheetLayer({
  isVisible,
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
  const [progress] = useState(() => new Animated.Value(0));
  const onEnd = useEffectEvent(() => (isVisible ? onShown?.() : onHidden()));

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
  }, isVisible);

  const moved =
    animation === 'fade'
      ? {opacity: progress}
      : {transform: [{translateY: progress.interpolate({inputRange: [0, 1], outputRange: [height, 0]})}]};
  return (
    <Animated.View style={StyleSheet.absoluteFill} aria-modal role="dialog" pointerEvents={isVisible ? 'auto' : 'none'}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          {backgroundColor: backdropColor, opacity: Animated.multiply(progress, backdropOpacity)},
        ]}
      />
      <Pressable style={StyleSheet.absoluteFill} onPress={onBackdropPress} aria-hidden tabIndex={-1} />
      <Animated.View pointerEvents="box-none" style={[styles.sheet, style, moved]}>
        {children}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: {flex: 1, justifyContent: 'center', margin: 20},
});
