import type {Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface VideoItem {
  id: number | string;
  totalQuestionNum: number;
  answeredQuestionNum: number;
  knowledgeID: number;
  subjectID: number | string;
}

export interface VideoSwitchList {
  videoList: VideoItem[];
  /** The video that plays. */
  activeID: number | string;
}

/** The same video in one quality. */
export interface VideoDefinition {
  src: string;
  label: string;
}

export interface PlayRate {
  rate: number;
  text: string;
}

/** What pages do with a player that they hold. */
export interface VideoPlayerRef {
  readonly isFullScreen: boolean;
  pause: () => void;
  seek: (seconds?: number) => void;
  updateLayout: (width: number, height: number, isFullScreen: boolean) => void;
  /** Plays another video, from `start` seconds on. Without a title the last one stays. */
  updateVideo: (url: string, start?: number, title?: string | null, captionURL?: string) => void;
}

export interface VideoPlayerProps {
  ref?: Ref<VideoPlayerRef>;
  /** The first video. `updateVideo` changes to another one. */
  videoURL?: string;
  videoCover?: string | null;
  videoTitle?: string;
  initIsPaused?: boolean | null;
  /** The page itself lies on its side: the player neither turns it nor leaves full screen. */
  isLandscape?: boolean;
  /** False: the picture takes no gestures, and a tap calls `onVideoPress`. Full screen always takes them. */
  canOperation?: boolean;
  showTopControl?: boolean;
  showBottomControl?: boolean;
  showShareBtn?: boolean;
  enableSwitchScreen?: boolean;
  /** No button for the next video. */
  isNextActionDismiss?: boolean;
  /** False: plays over mobile data without asking. */
  mobileNetNeedTip?: boolean;
  showEvaluation?: boolean;
  definition?: VideoDefinition[];
  switchVideoList?: VideoSwitchList;
  /** Places the lock button: half of it from the top. */
  videoWidth?: number;
  style?: StyleProp<ViewStyle>;

  onTapBackButton?: () => void;
  onTapPlayButton?: (isPlaying: boolean) => void;
  onVideoPress?: () => void;
  onLoad?: (event: {duration: number}) => void;
  /** Once a second while it plays. */
  onProgress?: (event: {currentTime: number}) => void;
  onEnd?: () => void;
  onPlayError?: () => void;
  onTapNextButton?: (next: VideoItem) => void;
  onChangePlayRate?: (rate: number) => void;
  onSlidingStart?: (seconds: number) => void;
  onSlidingComplete?: (seconds: number) => void;
  /** After a swipe along the picture. */
  onSliderValueChange?: (seconds: number) => void;
  onTabShareButton?: () => void;
  onDefinitionItemSelected?: (definition: VideoDefinition, index: number) => void;
  /** While the page's keyboard is up, the full-screen button calls `onChangeOrientation` in place of turning. */
  isKeyBoardShow?: () => boolean;
  onChangeOrientation?: (toFullScreen: boolean) => void;
  onClickEvaluation?: () => void;
}
