/*
 * Draws the upper bar of the controls from the player's state. The way back goes through goBack
 * with the player, the subtitle switch writes straight into the player's store, and sharing is
 * left to the page's callback. The switch comes and goes with the captions, which Player empties
 * at each new video and fills once they have loaded.
 */
import {StyleSheet, Text} from 'react-native';

import ImageRes from '../../image/ImageRes';
import {scaleSize} from '../../utils/device/deviceUtils';
import {Bar} from './Bar';
import {IconButton} from './buttons';
import type {ControlsProps} from './Controls';
import {goBack} from './fullScreen';

export function TopBar({player, state, props}: ControlsProps) {
  const {videoTitle, captions, subtitle, isFullScreen} = state;
  return (
    <Bar edge="top" style={isFullScreen ? styles.full : styles.bar}>
      <IconButton picture={ImageRes.back} aria-label="返回" size={scaleSize(23)} onPress={() => goBack(player)} />
      <Text numberOfLines={1} style={styles.title}>
        {videoTitle}
      </Text>
      {captions.length > 0 && (
        <IconButton
          picture={subtitle ? ImageRes.subtitle_on : ImageRes.subtitle_off}
          role="switch"
          aria-label="字幕"
          aria-checked={subtitle}
          onPress={() => player.set({subtitle: !subtitle})}
        />
      )}
      {props.showShareBtn !== false && props.onTabShareButton && (
        <IconButton picture={ImageRes.share_white} aria-label="分享" onPress={props.onTabShareButton} />
      )}
    </Bar>
  );
}

/**
 * A plain object, so that full can spread it and widen nothing but the side padding.
 */
const bar = {height: scaleSize(42), paddingHorizontal: 2};
const styles = StyleSheet.create({
  bar,
  full: {...bar, paddingHorizontal: 12},
  title: {flex: 1, fontSize: 15, fontWeight: '500', color: '#fff'},
});
