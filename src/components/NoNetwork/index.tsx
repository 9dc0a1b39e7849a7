/*
 * Draws a full cover with a picture and two lines of text, all of it one pressable area that calls
 * the caller's handler.
 */
import {Image, StyleSheet, Text} from 'react-native';

import {useDarkMode} from '../../hooks/useDarkMode';
import {createStyles} from '../createStyles';
import {shades} from '../shades';
import Touchable from '../Touchable';

const picture = require('./network_error_tip.png') as number;

/** Covers its parent while there is no network; a press anywhere tries again. */
export default function NoNetwork({retry}: {retry: () => void}) {
  const styles = useStyles();
  // One picture serves both modes; dark mode only lowers its opacity to 0.8.
  const isDark = useDarkMode();
  return (
    <Touchable style={styles.cover} onPress={retry}>
      <Image source={picture} style={[styles.picture, isDark && styles.dimmed]} />
      <Text style={styles.text}>网络丢失，刷新重试</Text>
      <Text style={styles.retry}>点击重试</Text>
    </Touchable>
  );
}

/**
 * Absolute placing fills the parent's box without moving its siblings, and the opaque picture area
 * needs no layout room of its own.
 */
const useStyles = createStyles({
  cover: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: shades.paper},
  picture: {width: 300, height: 200, resizeMode: 'stretch'},
  dimmed: {opacity: 0.8},
  text: {color: shades.ink},
  retry: {marginTop: 20, fontSize: 22, fontWeight: '800', textAlign: 'center', color: '#adadb1'},
});
