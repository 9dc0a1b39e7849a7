export {default as VideoPlayer} from './VideoPlayer';
export {usePlayerBox} from './usePlayerBox';
export * as videoUtils from './videoUtils';
export type {VideoDefinition, VideoItem, VideoPlayerProps, VideoPlayerRef, VideoSwitchList} from './types';
