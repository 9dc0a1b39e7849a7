import type {VideoPlayer} from 'expo-video';

import {harmless} from '../../utils/harmless';
import {network} from '../../utils/request/network';
import {Storage} from '../../utils/storage/Storage';
import {Store} from '../../utils/Store';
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
export class Player extends Store<PlayerState> implements VideoPlayerRef {
  operation: VideoOperationRef | null = null;
  /** For this film the device was turned or held: a tablet is free again once the film is left. */
  hasTurned = false;
  /** When it was told to stand upright, until it does. */
  uprightSince = Infinity;
  private video: VideoPlayer | null = null;
  /** Where the video that is loading will begin. */
  private startAt = 0;
  /** A video that has failed plays only after another load. */
  private hasFailed = false;
  private barsTimer?: ReturnType<typeof setTimeout>;

  constructor(public props: VideoPlayerProps) {
    super(firstState(props));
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

  /** Decides alone what lies over the picture: the bars, one of the two lists, or nothing. */
  readonly show = (controls?: 'bars' | 'rates' | 'definitions') => {
    this.keepControls();
    this.set({isShowControl: controls === 'bars', chooserate: controls === 'rates', isDefinitionShow: controls === 'definitions'});
  };
  private showLater(controls?: 'bars') {
    this.keepControls();
    this.barsTimer = setTimeout(() => this.show(controls), A_MOMENT);
  }
  /** Under the student's finger nothing comes or goes by itself. */
  readonly keepControls = () => clearTimeout(this.barsTimer);

  get isFullScreen() {
    return this.state.isFullScreen;
  }
  readonly play = () => {
    if (!this.hasFailed) return this.set({isPaused: false, isEnd: false, isShowVideoCover: false});
    this.startAt = this.state.currentTime;
    this.load();
  };
  readonly pause = () => this.set({isPaused: true});
  readonly seek = (seconds = 0) => {
    // A film that is still loading then begins there.
    if (this.startAt > 0) this.startAt = seconds;
    if (this.video) this.video.currentTime = seconds;
  };
  readonly updateLayout: VideoPlayerRef['updateLayout'] = (videoWidth, videoHeight, isFullScreen) => {
    if (!isFullScreen) this.uprightSince = Infinity;
    this.set({videoWidth, videoHeight, isFullScreen, lockOrientation: isFullScreen && this.state.lockOrientation});
  };

  readonly updateVideo: VideoPlayerRef['updateVideo'] = (videoUrl, start = 0, title, captionURL) => {
    this.startAt = start;
    this.load({videoUrl, videoTitle: title ?? this.state.videoTitle, currentTime: start, captions: []});
    if (captionURL) void this.loadCaptions(captionURL);
  };
  private load(change?: Partial<PlayerState>) {
    this.hasFailed = false;
    this.set({isPaused: false, isEnd: false, isShowVideoCover: false, ...change, load: this.state.load + 1});
  }
  private async loadCaptions(url: string) {
    const {load} = this.state;
    const captions = await loadCaptions(url).catch(() => []);
    if (load === this.state.load) this.set({captions});
  }

  readonly togglePlay = () => this.setPlaying(this.state.isPaused);
  private setPlaying(isPlaying: boolean) {
    if (isPlaying && needNet(this.state.videoUrl) && !network.isOnline()) {
      alert('当前无可用网络连接');
      return;
    }
    if (isPlaying) this.play();
    else this.set({isPaused: true, isShowVideoCover: false});
    this.showLater(isPlaying ? 'bars' : undefined);
    this.props.onTapPlayButton?.(isPlaying);
  }
  private readonly retry = () => {
    this.set({currentTime: this.startAt});
    this.setPlaying(true);
  };

  readonly replay = () => {
    this.set({isEnd: false});
    this.setPlaying(true);
  };
  readonly playNext = () => {
    this.set({isEnd: false});
    const next = nextVideo(this.props.switchVideoList);
    if (next) this.props.onTapNextButton?.(next);
  };

  readonly slide = (currentTime: number) => {
    this.keepControls();
    this.seek(currentTime);
    this.set({currentTime});
    // A film that has failed would load anew with each move of the finger.
    if (!this.hasFailed) this.play();
  };
  readonly chooseRate = ({rate}: PlayRate) => {
    this.set({playRate: rate});
    this.show('bars');
    Storage.setStorageValue('videoSpeed', String(rate)).catch(harmless);
    this.props.onChangePlayRate?.(rate);
  };
  readonly chooseDefinition = (definition: VideoDefinition, index: number) => {
    this.show('bars');
    this.updateVideo(definition.src, this.state.currentTime);
    this.props.onDefinitionItemSelected?.(definition, index);
  };
  readonly tapVideo = () => {
    this.show(this.state.isShowControl ? undefined : 'bars');
    if (!this.state.lockOrientation) this.operation?.setVisible(false);
  };

  readonly onLoad = (duration: number) => {
    this.set({duration});
    if (this.startAt > 0) {
      this.seek(this.startAt);
      this.startAt = 0;
      this.noticeResume();
    }
    askForMobileData(this);
    this.props.onLoad?.({duration});
  };
  private noticeResume() {
    this.set({showLastTimeDialog: true});
    setTimeout(() => this.set({showLastTimeDialog: false}), A_MOMENT);
    const {chooserate, isDefinitionShow} = this.state;
    if (chooserate || isDefinitionShow) return;
    this.show('bars');
    this.showLater();
  }
  readonly onProgress = (currentTime: number) => {
    const {currentTime: last, captions} = this.state;
    const isNewSecond = Math.floor(currentTime) !== Math.floor(last);
    if (isNewSecond || findCaptionText(captions, currentTime) !== findCaptionText(captions, last)) this.set({currentTime});
    if (isNewSecond) this.props.onProgress?.({currentTime});
  };
  readonly onEnd = () => {
    this.seek(0);
    const isShowVideoCover = this.state.videoCover !== '';
    this.set({currentTime: 0, isPaused: true, isEnd: true, isShowVideoCover, buffering: false});
    this.show();
    reportEnd(this.state).catch(harmless);
    this.props.onEnd?.();
  };
  readonly onError = () => {
    this.hasFailed = true;
    this.set({isPaused: true});
    this.show('bars');
    alert('视频播放失败', '播放异常，请重新进入播放！', [
      {text: '消失', style: 'cancel'},
      {text: '重试', onPress: this.retry},
    ]);
    this.props.onPlayError?.();
  };
}
