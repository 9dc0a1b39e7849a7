import type {VideoItem, VideoPlayerProps, VideoSwitchList} from './types';

export interface Practice {
  isShow: boolean;
  data?: Omit<VideoItem, 'id'>;
}

// An id arrives as a number from one service and as text from another.
const placeOf = ({videoList, activeID}: VideoSwitchList): number => videoList.findIndex(({id}) => String(id) === String(activeID));

/** The video after the one that plays; the first follows the last. */
export function nextVideo(list?: VideoSwitchList): VideoItem | undefined {
  return list && list.videoList[(Math.max(0, placeOf(list)) + 1) % list.videoList.length];
}

/** Whether the page gives another video and takes the tap on it. */
export const hasNext = ({switchVideoList, onTapNextButton}: VideoPlayerProps): boolean =>
  Boolean(onTapNextButton && nextVideo(switchVideoList));

/** The questions that belong to the video that plays. */
export function practiceOf(list?: VideoSwitchList): Practice {
  const playing = list?.videoList[placeOf(list)];
  if (!playing || !(playing.totalQuestionNum > 0)) return {isShow: false};
  const {totalQuestionNum, answeredQuestionNum, knowledgeID, subjectID} = playing;
  return {isShow: true, data: {totalQuestionNum, answeredQuestionNum, knowledgeID, subjectID}};
}
