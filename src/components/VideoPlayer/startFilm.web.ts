import type {VideoPlayer} from 'expo-video';

/** A browser plays nothing before the first tap. The library does not hear of that, so its own elements are asked. */
export async function startFilm(video: VideoPlayer): Promise<boolean> {
  const {_mountedVideos: elements} = video as unknown as {_mountedVideos: Set<HTMLVideoElement>};
  const starts = await Promise.allSettled([...elements].map((element) => element.play()));
  // A start that a pause or the end of the page has overtaken is no refusal.
  return !starts.some((start) => start.status === 'rejected' && (start.reason as Error).name === 'NotAllowedError');
}
