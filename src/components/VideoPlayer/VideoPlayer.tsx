/*
 * Draws the player as a stack of layers over one Player object, which holds the state that all the
 * layers share. State flows down from its store into the picture, buttons, bars and notices;
 * presses and pans call back into the player, whose changed state draws the layers anew. Effects
 * tie the player to the connection, the app's state and the page's focus, and undo those ties when
 * they end. Later layers lie over earlier ones, so the mobile data question covers the controls,
 * and the end view takes the top bar's place.
 */
import {useEffect, useImperativeHandle, useLayoutEffect, useState} from 'react';
import {ActivityIndicator, Image, Pressable, StyleSheet, View} from 'react-native';

import {useBackKey} from '../../hooks/useBackKey';
import {useInFront} from '../../hooks/useInFront';
import {useStore} from '../../utils/Store';
import {PlayButton} from './buttons';
import {findCaptionText} from './captions';
import {Controls} from './Controls';
import {allowTurning, canGoBack, followApp, goBack} from './fullScreen';
import {GestureView} from './GestureView';
import {followConnection, NetworkChanged, useMobileDataAllowed} from './mobileData';
import {MobileNetTip} from './MobileNetTip';
import {CaptionLine, ResumeNotice} from './notices';
import {createPans} from './pans';
import {Player} from './Player';
import {TopBar} from './TopBar';
import type {VideoPlayerProps} from './types';
import {Video} from './Video';
import {VideoEndView} from './VideoEndView';
import {hasNext, practiceOf} from './videoList';
import {VideoOperationModal} from './VideoOperationModal';

/**
 * The player inside the app's own pages. The page tells it how much room there is with `changeLayout`.
 * In full screen it always takes gestures and has its bars.
 */
export default function VideoPlayer({ref, ...props}: VideoPlayerProps) {
  // The initializer keeps one player across renders; props that change later reach it through
  // follow below, not through a second constructor call.
  const [player] = useState(() => new Player(props));
  const [pans] = useState(() => createPans(player));
  // Takes the whole state, since the children get it as one object. A changed load remounts Video,
  // because it is that element's key.
  const state = useStore(player, (current) => current);
  const {isFullScreen, isPaused, isEnd, captions, currentTime, duration} = state;

  useImperativeHandle(ref, () => player, [player]);
  // Without a dependency list this runs after every commit, so the player isn't left with the
  // props of the first render.
  useLayoutEffect(() => player.follow(props));
  useEffect(() => {
    pans.readLevels();
    const stops = [followConnection(player), followApp(player), pans.stop];
    return () => stops.forEach((stop) => stop());
  }, [player, pans]);
  const isFocused = useInFront();
  // False tells that there is nothing to go back to: neither a full screen that can be left nor an
  // onTapBackButton.
  useBackKey(() => {
    if (!canGoBack(player)) return false;
    goBack(player);
    return true;
  });
  // The function from allowTurning is this effect's cleanup. When the page loses focus, it runs
  // first and a phone leaves full screen; then the new run pauses the film.
  useEffect(() => {
    if (isFocused) return allowTurning(player);
    player.pause();
    return undefined;
  }, [player, isFocused]);

  const isMobileDataAllowed = useMobileDataAllowed();
  // Without a network there is nothing to ask. Agreeing in one player sets a global flag, which
  // takes the question away here too.
  const isAsking = state.isNetworkChange && state.hasNetwork && !isMobileDataAllowed;
  // The bar above holds the way back: only a film that plays may hide it.
  const isPlaying = !isPaused && !state.buffering && !isAsking;
  // A locked film that plays has no top bar, but the same film paused, buffering or asking gets it
  // back.
  const hasTopBar = !isPlaying || (state.isShowControl && !state.lockOrientation);
  // Undefined between two cues, so no caption line is drawn then.
  const caption = state.subtitle && findCaptionText(captions, currentTime);
  const shade = [StyleSheet.absoluteFill, {backgroundColor: isPaused ? '#00000033' : 'transparent'}];
  return (
    <View
      style={[styles.player, {width: state.videoWidth, height: state.videoHeight}, props.style]}
      onStartShouldSetResponderCapture={() => {
        // The capture phase comes before the touched child, so the player hears of touches on
        // buttons as well. Returning true would take the touch away from them.
        player.keepControls();
        return false;
      }}
    >
      <Video key={state.load} player={player} state={state} />
      {state.isShowVideoCover && <Image source={{uri: state.videoCover}} style={StyleSheet.absoluteFill} />}
      {state.showLastTimeDialog && <ResumeNotice isFullScreen={isFullScreen} />}
      {isFullScreen || props.canOperation !== false ? (
        <GestureView style={shade} onClick={player.tapVideo} {...pans.listeners}>
          <PlayButton player={player} state={state} />
          <VideoOperationModal
            ref={(operation) => player.setOperation(operation)}
            currentTime={currentTime}
            duration={duration}
            dismissOrShow={(videoOperationModalShow) => player.set({videoOperationModalShow})}
          />
        </GestureView>
      ) : (
        <Pressable style={shade} onPress={props.onVideoPress}>
          <PlayButton player={player} state={state} />
        </Pressable>
      )}
      {state.buffering && <ActivityIndicator aria-label="缓冲中" size="large" color="#fff" style={StyleSheet.absoluteFill} pointerEvents="none" />}
      {caption && <CaptionLine text={caption} isFullScreen={isFullScreen} isRaised={state.isShowControl && !state.lockOrientation} />}
      <Controls player={player} state={state} props={props} />
      {isAsking && (
        <MobileNetTip
          style={StyleSheet.absoluteFill}
          onTapNO={(code) => NetworkChanged(player, code)}
          onTapYES={(code) => NetworkChanged(player, code)}
        />
      )}
      {isEnd ? (
        <VideoEndView
          title={state.videoTitle}
          isFullScreen={isFullScreen}
          isShowPractice={() => practiceOf(props.switchVideoList)}
          onBackAction={() => goBack(player)}
          againAction={player.replay}
          nextAction={hasNext(props) ? player.playNext : undefined}
        />
      ) : (
        hasTopBar && (isFullScreen || props.showTopControl !== false) && <TopBar player={player} state={state} props={props} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  player: {zIndex: 1, overflow: 'hidden', backgroundColor: '#000'},
});
