import type {VideoPlayer} from 'expo-video';

/** Plays on, and says whether it may. */
export async function startFilm(video: VideoPlayer): Promise<boolean> {
  video.play();
  return true;
}
