import type {VideoInfo} from '../src/services/videoInfoApi.ts';
import type {Endpoints} from './endpoint.ts';

/** One lesson on film stands for every video. */
export const videos: Endpoints = {
  'GET /api/v1/videos/info/:id': ({root}): VideoInfo => ({playURL: `${root}/static/video/lesson.mp4`}),
};
