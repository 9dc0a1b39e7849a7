/*
 * Two lines of text laid over the film: the notice about resuming and the current caption. Both
 * take their place from flags that the player passes in, and neither keeps state.
 */
import {StyleSheet, Text, View} from 'react-native';

import {isIphoneX, scaleSize} from '../../utils/device/deviceUtils';
import {shades} from '../shades';

/** Tells that the video goes on where the student left it. */
export function ResumeNotice({isFullScreen}: {isFullScreen: boolean}) {
  return (
    <Text role="status" style={[styles.notice, isFullScreen && styles.fullNotice]}>
      已定位到<Text style={styles.place}>上次浏览</Text>位置
    </Text>
  );
}

interface CaptionProps {
  text: string;
  isFullScreen: boolean;
  /** Makes room for the bar below. */
  isRaised: boolean;
}

export function CaptionLine({text, isFullScreen, isRaised}: CaptionProps) {
  // Distance from the bottom edge for full screen on iPhones with a notch; there a raised caption
  // needs 34 more than elsewhere to clear the bar.
  const onNotch = isRaised ? scaleSize(44) + 34 : scaleSize(40);
  // Used for all other cases, also for a small player on such an iPhone.
  const elsewhere = isRaised ? scaleSize(44) : scaleSize(6);
  return (
    <View pointerEvents="none" style={[styles.caption, {bottom: isFullScreen && isIphoneX() ? onNotch : elsewhere}]}>
      <Text style={styles.captionText}>{text}</Text>
    </View>
  );
}

/**
 * fullNotice is listed after notice, so only its bottom and left replace the smaller offsets.
 */
const styles = StyleSheet.create({
  notice: {
    position: 'absolute',
    bottom: 33,
    left: 30,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 13,
    color: '#fff',
    backgroundColor: '#000000A6',
  },
  fullNotice: {bottom: isIphoneX() ? scaleSize(70) : scaleSize(40), left: scaleSize(75)},
  place: {color: shades.accent},
  caption: {position: 'absolute', right: 12, left: 12, alignItems: 'center'},
  captionText: {
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: '#fff',
    backgroundColor: '#00000080',
  },
});
