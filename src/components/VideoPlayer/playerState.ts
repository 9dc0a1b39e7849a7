import {isPad, isPortrait, isIphoneX, screenH, screenW} from '../../utils/device/deviceUtils';
import type {CaptionCue} from './captions';
import type {PlayRate, VideoPlayerProps} from './types';

/** The window when the app started. */
export const screenWidth = screenW;
export const screenHeight = screenH;
export const defaultVideoHeight = (screenWidth * 9) / 16;
export const statusBarHeight = isIphoneX() ? 44 : 20;

export const rateList: PlayRate[] = [
  {rate: 2, text: '2.0X'},
  {rate: 1.75, text: '1.75X'},
  {rate: 1.5, text: '1.5X'},
  {rate: 1.25, text: '1.25X'},
  {rate: 1, text: '1.0X'},
  {rate: 0.75, text: '0.75X'},
];

/** The player's box before its page has told how much room there is. */
function firstSize(isLandscape: boolean) {
  const short = Math.min(screenWidth, screenHeight);
  const long = Math.max(screenWidth, screenHeight);
  if (isLandscape && !isPad) return {videoWidth: screenHeight, videoHeight: screenWidth};
  if (!isPortrait()) return {videoWidth: long, videoHeight: short};
  if (isLandscape) return {videoWidth: short, videoHeight: long};
  return {videoWidth: isPad ? short : screenWidth, videoHeight: 0.5625 * short};
}

export const firstState = ({videoURL = '', videoCover, videoTitle = '', initIsPaused, isLandscape = false}: VideoPlayerProps) => ({
  ...firstSize(isLandscape),
  videoUrl: videoURL,
  /** Counts the loads, so that the same address can be loaded anew. */
  load: 0,
  videoTitle,
  videoCover: videoCover ?? '',
  captions: [] as CaptionCue[],
  isPaused: initIsPaused ?? true,
  duration: 0,
  currentTime: 0,
  isFullScreen: false,
  /** The bars and buttons are up. */
  isShowControl: false,
  isShowVideoCover: Boolean(videoCover),
  volume: 1,
  brightness: 1,
  playRate: 1,
  /** The rate chooser is open. */
  chooserate: false,
  isDefinitionShow: false,
  /** The question about mobile data is due. */
  isNetworkChange: false,
  hasNetwork: true,
  lockOrientation: false,
  buffering: videoURL !== '',
  canPlayInBackground: false,
  isEnd: false,
  /** Captions are switched on. */
  subtitle: true,
  videoOperationModalShow: false,
  /** Tells that the video goes on where the student left it. */
  showLastTimeDialog: false,
});

export type PlayerState = ReturnType<typeof firstState>;
