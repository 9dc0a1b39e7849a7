/*
 * Shows a tagged cover picture; a tap hands the film's ID to the slide context, which takes the
 * student to the player.
 */
import {useContext} from 'react';
import {Image, StyleSheet, View} from 'react-native';

import Touchable from '../../../../../components/Touchable';
import {useDarkMode} from '../../../../../hooks/useDarkMode';
import {SlideContext} from '../../renderer';
import {Tag} from './Tag';

/** The analysis as a film; it plays on a page of its own. */
export function VideoAnalysis({describe: {videoID = 0}}: {describe: {videoID?: number}}) {
  // The default of 0 satisfies the optional type. Analysis mounts this only for an ID other than
  // 0.
  const {redirectVideoPlayer} = useContext(SlideContext);
  const isDark = useDarkMode();
  return (
    <View style={styles.part}>
      <Tag icon={require('../image/film.png') as number} label="视频解析" />
      <Touchable aria-label="播放视频解析" style={styles.cover} onPress={() => redirectVideoPlayer(videoID)}>
        <Image source={require('../image/cover.png') as number} style={[styles.picture, isDark && styles.dimmed]} />
      </Touchable>
    </View>
  );
}

/**
 * The cover's height follows its width: 345 wide gives 150 high.
 */
const styles = StyleSheet.create({
  part: {gap: 10, marginTop: 18},
  cover: {aspectRatio: 345 / 150},
  picture: {width: '100%', height: '100%', borderRadius: 10},
  dimmed: {opacity: 0.8},
});
