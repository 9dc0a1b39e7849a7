import {useEffect, useState, type ReactNode} from 'react';
import {Animated, Pressable, StyleSheet, useWindowDimensions, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';

interface Props {
  isOpen: boolean;
  /** Takes a tap beside the panel; without it only what stands in the panel closes it. */
  onClose?: () => void;
  children: ReactNode;
}

/** Slides in from the right over a tab. The bar of the tabs stays within reach: nobody has to choose here. */
export function SideDrawer({isOpen, onClose, children}: Props) {
  const styles = useStyles();
  const {width} = useWindowDimensions();
  const [isMounted, setMounted] = useState(isOpen);
  if (isOpen && !isMounted) setMounted(true);
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const move = Animated.timing(progress, {toValue: isOpen ? 1 : 0, duration: 250, useNativeDriver: false});
    move.start(({finished}) => finished && !isOpen && setMounted(false));
    return () => move.stop();
  }, [isOpen, progress]);

  if (!isMounted) return null;
  const left = progress.interpolate({inputRange: [0, 1], outputRange: [width, 0]});
  return (
    <View style={StyleSheet.absoluteFill} aria-hidden={!isOpen} pointerEvents={isOpen ? 'auto' : 'none'}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shadow, {opacity: progress}]} />
      <Pressable style={StyleSheet.absoluteFill} aria-hidden tabIndex={-1} onPress={onClose} />
      <Animated.View style={[styles.panel, {transform: [{translateX: left}]}]}>{children}</Animated.View>
    </View>
  );
}

const useStyles = createStyles({
  shadow: {backgroundColor: '#00000080'},
  panel: {position: 'absolute', top: 0, right: 0, bottom: 0, width: '86%', maxWidth: 420, backgroundColor: shades.page},
});
