/*
 * The buttons that lie on the picture, all drawn by IconButton. The play and lock buttons choose
 * their look from the state they are given and send a press to the player; the state that changes
 * there then brings the other picture. Whether the play button shows at all is decided here, while
 * the other two leave that to whoever renders them.
 */
import {useEffect, useState} from 'react';
import {Image, StyleSheet, type ImageSourcePropType} from 'react-native';

import {AppSet} from '../../host/AppSet';
import ImageRes from '../../image/ImageRes';
import {isIOS, isIphoneX, scaleSize} from '../../utils/device/deviceUtils';
import {harmless} from '../../utils/harmless';
import Touchable, {type TouchableProps} from '../Touchable';
import {toggleLock} from './fullScreen';
import type {Player} from './Player';
import {screenWidth, statusBarHeight, type PlayerState} from './playerState';

/**
 * The bundler turns a required image into a numeric id, hence the cast.
 */
const lock = require('./image/lock_orientation.png') as number;
const unlock = require('./image/unlock_orientation.png') as number;
const evaluation = require('./image/evaluation.png') as number;

interface IconButtonProps extends TouchableProps {
  picture: ImageSourcePropType;
  /**
   * Side of the square picture, 24 by default. The area that takes the touch comes from the style
   * instead.
   */
  size?: number;
}

/** A picture to tap; `aria-label` names it. */
export function IconButton({picture, size = 24, style, ...props}: IconButtonProps) {
  // The order matters: props may replace the opacity, and a caller's style comes after the base,
  // so the lock's width of 50 wins over 40.
  return (
    <Touchable activeOpacity={0.6} {...props} style={[styles.icon, style]}>
      <Image source={picture} style={{width: size, height: size}} />
    </Touchable>
  );
}

/** Starts and stops in the middle of the picture. A video at rest always offers it: some pages have no other way to start. */
export function PlayButton({player, state}: {player: Player; state: PlayerState}) {
  const {isPaused, isShowControl, isFullScreen, lockOrientation, videoOperationModalShow, buffering, isEnd} = state;
  // Being paused outweighs hidden controls only. A lock, the operation modal, buffering or the end
  // hides the button even from a paused film.
  if ((!isShowControl && !isPaused) || lockOrientation || videoOperationModalShow || buffering || isEnd) return null;
  // The style puts the button's top left corner at the centre, and margins of minus half the size
  // pull it back: 50 gives -25 each way.
  const size = isFullScreen ? scaleSize(65) : 50;
  return (
    <IconButton
      picture={isPaused ? ImageRes.icon_video_play : ImageRes.icon_video_pause}
      size={size}
      aria-label={isPaused ? '播放' : '暂停'}
      style={[styles.play, {width: size, marginTop: -size / 2, marginLeft: -size / 2}]}
      onPress={player.togglePlay}
    />
  );
}

/** Keeps the picture on its side of the phone and takes all other controls away. */
export function LockButton({player, state, width = screenWidth}: {player: Player; state: PlayerState; width?: number}) {
  const {lockOrientation} = state;
  const [isAndroidNotch, setAndroidNotch] = useState(false);
  // Asked once, and not on iOS. Until the answer comes, or if the host has no isNotch, the button
  // stays at the left edge.
  useEffect(() => {
    if (!isIOS()) void AppSet.isNotch?.().then(setAndroidNotch, harmless);
  }, []);
  // A width of 390 puts the top at 184. The left offset keeps clear of a notch: 44 on iPhones that
  // have one, the status bar's height on such Androids.
  return (
    <IconButton
      picture={lockOrientation ? unlock : lock}
      aria-label={lockOrientation ? '解锁屏幕' : '锁定屏幕'}
      style={[styles.lock, {top: width / 2 - 11, left: isIphoneX() ? 44 : isAndroidNotch ? statusBarHeight : 0}]}
      onPress={() => toggleLock(player)}
    />
  );
}

export function EvaluationButton({onPress}: {onPress?: () => void}) {
  return <IconButton picture={evaluation} size={56} aria-label="评价" style={styles.evaluation} onPress={onPress} />;
}

const styles = StyleSheet.create({
  icon: {alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', width: 40},
  play: {position: 'absolute', top: '50%', left: '50%'},
  lock: {position: 'absolute', width: 50, height: 50, borderRadius: 25, backgroundColor: '#00000059'},
  evaluation: {position: 'absolute', top: 100, right: 50, width: 56, height: 56},
});
