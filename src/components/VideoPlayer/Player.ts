import type {VideoPlayer} from 'expo-video';

import {network} from '../../utils/request/network';
import {Storage} from '../../utils/storage/Storage';
import {alert} from '../Overlay/alert';
import {findCaptionText, loadCaptions} from './captions';
import {reportEnd} from './endReport';
import {askForMobileData, needNet} from './mobileData';
import {firstState, type PlayerState} from './playerState';
import type {PlayRate, VideoDefinition, VideoPlayerProps, VideoPlayerRef} from './types';
import {nextVideo} from './videoList';
import type {VideoOperationRef} from './VideoOperationModal';

/** What the controls and notices wait before they come or go. */
const A_MOMENT = 2000;

/** One player: its state, and what the video, the buttons and the page do to it. */
export class Player implements VideoPlayerRef {
  state: PlayerState;
  operation: VideoOperationRef | null = null;
  private video: VideoPlayer | null = null;
  /** Where the video that is loading will begin. */
  private startAt = 0;
  private readonly listeners = new Set<() => void>();

  constructor(public props: VideoPlayerProps) {
    this.state = firstState(props);
  }
  /** The callbacks are those of the last drawing. */
  follow(props: VideoPlayerProps) {
    this.props = props;
  }
  attach(video: VideoPlayer) {
    this.video = video;
  }
  setOperation(operation: VideoOperationRef | null) {
    this.operation = operation;
  }

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };
  readonly current = () => this.state;
  readonly update = (change: Partial<PlayerState>) => {
    this.state = {...this.state, ...change};
    this.listeners.forEach((listener) => listener());
  };
  private updateLater(change: Partial<PlayerState>) {
    setTimeout(() => this.update(change), A_MOMENT);
  }

  get isFullScreen() {
    return this.state.isFullScreen;
  }
  readonly pause = () => this.update({isPaused: true});
  readonly seek = (seconds = 0) => {
    if (this.video) this.video.currentTime = seconds;
  };
  readonly updateLayout: VideoPlayerRef['updateLayout'] = (videoWidth, videoHeight, isFullScreen) => {
    this.update({videoWidth, videoHeight, isFullScreen, lockOrientation: isFullScreen && this.state.lockOrientation});
  };

  readonly updateVideo: VideoPlayerRef['updateVideo'] = (videoUrl, start = 0, title, captionURL) => {
    this.startAt = start;
    this.load({videoUrl, videoTitle: title ?? this.state.videoTitle, currentTime: start, captions: []});
    if (captionURL) void this.loadCaptions(captionURL);
  };
  private load(change: Partial<PlayerState>) {
    this.update({isPaused: false, isEnd: false, isShowVideoCover: false, ...change, load: this.state.load + 1});
  }
  private async loadCaptions(url: string) {
    const {load} = this.state;
    const captions = await loadCaptions(url).catch(() => []);
    if (load === this.state.load) this.update({captions});
  }

  readonly togglePlay = () => this.setPlaying(this.state.isPaused);
  private setPlaying(isPlaying: boolean) {
    if (isPlaying && needNet(this.state.videoUrl) && !network.isOnline()) {
      alert('当前无可用网络连接');
      return;
    }
    this.update({isPaused: !isPlaying, isShowVideoCover: false});
    this.updateLater({isShowControl: isPlaying});
    this.props.onTapPlayButton?.(isPlaying);
  }
  private readonly retry = () => {
    // A video that has failed plays only after another load.
    this.load({isPaused: true, currentTime: 0});
    this.setPlaying(true);
  };

  readonly replay = () => {
    this.update({isEnd: false});
    this.setPlaying(true);
  };
  readonly playNext = () => {
    this.update({isEnd: false});
    const next = nextVideo(this.props.switchVideoList);
    if (next) this.props.onTapNextButton?.(next);
  };

  readonly slide = (currentTime: number) => {
    this.seek(currentTime);
    this.update({currentTime, ...(this.state.isPaused && {isPaused: false, isShowVideoCover: false})});
  };
  readonly chooseRate = ({rate}: PlayRate) => {
    this.update({playRate: rate, chooserate: false, isShowControl: true});
    Storage.setStorageValue('videoSpeed', String(rate)).catch(() => undefined);
    this.props.onChangePlayRate?.(rate);
  };
  readonly chooseDefinition = (definition: VideoDefinition, index: number) => {
    this.update({isDefinitionShow: false, isShowControl: true});
    this.updateVideo(definition.src, this.state.currentTime);
    this.props.onDefinitionItemSelected?.(definition, index);
  };
  readonly tapVideo = () => {
    const {lockOrientation, isShowControl} = this.state;
    this.update({isShowControl: !isShowControl, ...(!lockOrientation && {chooserate: false, isDefinitionShow: false})});
    if (!lockOrientation) this.operation?.setVisible(false);
  };

  readonly onLoad = (duration: number) => {
    this.update({duration});
    if (this.startAt > 0) {
      this.seek(this.startAt);
      this.startAt = 0;
      this.update({showLastTimeDialog: true, isShowControl: true});
      this.updateLater({showLastTimeDialog: false, isShowControl: false});
    }
    askForMobileData(this);
    this.props.onLoad?.({duration});
  };
  readonly onProgress = (currentTime: number) => {
    const {currentTime: last, captions} = this.state;
    const isNewSecond = Math.floor(currentTime) !== Math.floor(last);
    if (isNewSecond || findCaptionText(captions, currentTime) !== findCaptionText(captions, last)) this.update({currentTime});
    if (isNewSecond) this.props.onProgress?.({currentTime});
  };
  readonly onEnd = () => {
    this.seek(0);
    const isShowVideoCover = this.state.videoCover !== '';
    this.update({currentTime: 0, isPaused: true, isEnd: true, isShowVideoCover, isShowControl: false, buffering: false});
    reportEnd(this.state).catch(() => undefined);
    this.props.onEnd?.();
  };
  readonly onError = () => {
    this.update({isShowControl: true, isPaused: true});
    alert('视频播放失败', '播放异常，请重新进入播放！', [
      {text: '消失', style: 'cancel'},
      {text: '重试', onPress: this.retry},
    ]);
    this.props.onPlayError?.();
  };
}
