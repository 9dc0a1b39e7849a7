/*
 * Draws an icon above its label and passes the label back on a press, so one handler could serve
 * several items; without a handler the press does nothing.
 */
import {Image, StyleSheet, Text} from 'react-native';

import Touchable from '../Touchable';

interface Props {
  img: number;
  title: string;
  itemClicked?: (title: string) => void;
  isDark?: boolean;
  isFullscreen?: boolean;
}

/** One way to share. */
export function SocialShareItem({img, title, itemClicked, isDark = false, isFullscreen = false}: Props) {
  // Later styles win: in fullscreen the label is white even when `isDark` is set, and the width of
  // 110 replaces 84.
  return (
    <Touchable style={[styles.item, isFullscreen && styles.spacious]} onPress={() => itemClicked?.(title)}>
      <Image source={img} style={styles.icon} />
      <Text style={[styles.label, isDark && styles.nightLabel, isFullscreen && styles.lightLabel]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: {alignItems: 'center', width: 84, gap: 8},
  spacious: {width: 110},
  icon: {width: 45, height: 45},
  label: {fontSize: 12, color: '#2B2B2B'},
  nightLabel: {color: '#D1D1D1'},
  lightLabel: {color: 'white'},
});
