/*
 * Shows one message at a time above the other layers and takes it away after a while or at a tap.
 * All toasts share one layer id, and the timer belongs to the view: mounting starts it, unmounting
 * clears it.
 */
import {useEffect} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import {overlays} from './overlays';

interface Look {
  backgroundColor?: string;
  textColor?: string;
  /**
   * Fades the box together with its text; 0 counts, as only undefined leaves it out.
   */
  opacity?: number;
}

const SHORT = 2000;
/** A toast stays above what opens after it. */
const id = Infinity;
const hide = () => overlays.remove(id);

/** Shows a message in the middle of the screen for a moment; the newest replaces the last. */
export function toast(text: string, look: Look = {}) {
  // The fresh key mounts a new view and so restarts the time: a toast that replaces another after
  // 1500 ms still gets its full 2000.
  overlays.put(id, <ToastView key={overlays.newId()} text={text} look={look} />);
}

function ToastView({text, look}: {text: string; look: Look}) {
  useEffect(() => {
    const timer = setTimeout(hide, SHORT);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.layer} pointerEvents="box-none">
      <Pressable
        onPress={hide}
        style={[styles.box, look.backgroundColor && {backgroundColor: look.backgroundColor}, look.opacity !== undefined && {opacity: look.opacity}]}
      >
        <Text role="status" style={[styles.text, look.textColor && {color: look.textColor}]}>
          {text}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  box: {
    maxWidth: '80%',
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: '#000000CC',
    boxShadow: '0 2px 8px #00000040',
  },
  text: {color: '#fff', fontSize: 14, lineHeight: 20, textAlign: 'center'},
});
