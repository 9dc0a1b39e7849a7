import type {LiveCourseInfo, LiveRoomParams} from '../views/Live/params';
import {hostModule} from './hostModule';

/** A room that comes with an access token. */
export interface LiveShowRequest extends LiveCourseInfo {
  accessToken: string;
  title?: string;
  type: 'live' | 'playback';
  liveName?: string;
  playbackId?: number | string;
}

/** Live rooms, replays and downloads. A room call returns when the student leaves the room. Without it none of them opens. */
export const LiveShow = hostModule<{
  LiveShow(request: LiveShowRequest): Promise<void>;
  LiveCCShow(room: LiveRoomParams): Promise<void>;
  LivebaijiayunShow(room: LiveRoomParams): Promise<void>;
  /** The replays or handouts of one course. */
  openLiveVideoOrPdfDownload(course: {courseId: string; courseImg?: string; courseName?: string; type: 'live' | 'pdf'}): void;
  /** All downloads: the first on Android, the second on iOS. */
  openDownloadAll(): void;
  DownloadList(unused: ''): void;
}>('LiveShow');
