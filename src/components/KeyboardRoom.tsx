import {Fragment, useEffect, useRef, useState, type ComponentRef, type ReactNode} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';

import {isIOS} from '../utils/device/deviceUtils';
import {measureBox} from './measureBox';

/**
 * Keeps all that it holds above Android's keyboard. Older phones shrink the window for it, since Android 15 it covers
 * the app: what counts is how much of it the keyboard really covers.
 */
function AndroidRoom({children}: {children: ReactNode}) {
  const room = useRef<ComponentRef<typeof View>>(null);
  const [covered, setCovered] = useState(0);
  const measure = async () => {
    const box = await measureBox(room.current);
    const keyboard = Keyboard.metrics();
    setCovered(box && keyboard ? Math.max(0, box.y + box.height - keyboard.screenY) : 0);
  };
  useEffect(() => {
    const listeners = [Keyboard.addListener('keyboardDidShow', measure), Keyboard.addListener('keyboardDidHide', measure)];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return (
    <View ref={room} style={[styles.room, {paddingBottom: covered}]} onLayout={measure}>
      {children}
    </View>
  );
}

/** On iPhones lists make room for the keyboard by themselves, and `Sheet` rises above it. */
export const KeyboardRoom = isIOS() ? Fragment : AndroidRoom;

const styles = StyleSheet.create({room: {flex: 1}});
