import {useEventListener} from 'expo';
import {useVideoPlayer, VideoView, type VideoPlayer} from 'expo-video';
import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';

import {isIOS} from '../../utils/device/deviceUtils';
import {followPhone} from './followPhone';
import type {Player} from './Player';
import type {PlayerState} from './playerState';
import {startFilm} from './startFilm';

/** How often a playing video is asked where it is. */
const TICK = 250;

/** The picture and its sound, as the player's state wants them. Each load has one of its own. */
export function Video({player, state}: {player: Player; state: PlayerState}) {
  const {videoUrl, isPaused, playRate, canPlayInBackground} = state;
  const [title] = useState(state.videoTitle);
  const video = useVideoPlayer(videoUrl ? {uri: videoUrl, metadata: {title}} : null);
  const [isLoaded, setLoaded] = useState(false);
  // Never 0: the film would stay silent when the student turns the phone's volume up.
  const volume = state.volume || 0.9;

  useEffect(() => player.attach(video), [player, video]);
  useEventListener(video, 'statusChange', ({status}) => {
    player.set({buffering: status === 'loading'});
    if (status === 'error') player.onError();
    if (status !== 'readyToPlay' || isLoaded) return;
    setLoaded(true);
    player.onLoad(video.duration);
  });
  useEventListener(video, 'playToEnd', player.onEnd);

  useEffect(() => set(video, {volume}), [video, volume]);
  useEffect(() => set(video, {staysActiveInBackground: canPlayInBackground}), [video, canPlayInBackground]);
  // Android soon stops a film in the background, unless a notice tells of it. That has a button for a pause.
  const hasNotice = canPlayInBackground && !isPaused && !isIOS();
  useEffect(() => set(video, {showNowPlayingNotification: hasNotice}), [video, hasNotice]);
  useEffect(() => {
    if (isPaused) return video.pause();
    void startFilm(video).then((isAllowed) => isAllowed || player.pause());
    // An iPhone plays a film as soon as its speed is set, so a film at rest gets its speed when it goes on.
    set(video, {playbackRate: playRate});
  }, [player, video, isPaused, playRate]);
  useEffect(() => followPhone(player, video, isPaused), [player, video, isPaused]);
  useEffect(() => {
    if (isPaused || !isLoaded) return;
    const timer = setInterval(() => player.onProgress(video.currentTime), TICK);
    return () => clearInterval(timer);
  }, [player, video, isPaused, isLoaded]);

  // The browser's view names the same player by a type of its own.
  return <VideoView player={video as never} nativeControls={false} contentFit="contain" playsInline style={styles.video} />;
}

const styles = StyleSheet.create({video: {width: '100%', height: '100%'}});

const set = (video: VideoPlayer, values: Partial<VideoPlayer>): void => void Object.assign(video, values);
