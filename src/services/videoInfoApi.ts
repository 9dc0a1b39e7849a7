/*
 * Asks the school's server where a video can be played; the id is escaped so that it stays one
 * segment of the path.
 */
import {xhr} from '../utils/request/clients';

export interface VideoInfo {
  /** The address of the video. */
  playURL: string;
}

export const videoInfoApi = {
  getVideoInfo: ({id}: {id: number | string}) => xhr<VideoInfo>({url: `/videos/info/${encodeURIComponent(id)}`}),
};
