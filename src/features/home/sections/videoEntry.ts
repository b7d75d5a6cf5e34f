import type { VideoThumbnail } from '../homeData';

export const MIN_VIDEOS = 6;

export interface VideoEntry {
  name: 'VideoViral';
  data?: readonly VideoThumbnail[];
}

/** The video row's entry in the list: none for a row that would be too short. */
export function videoEntry(videos: VideoEntry['data'] | null, isLoading: boolean): VideoEntry[] {
  if (!videos?.length) return isLoading ? [{ name: 'VideoViral' }] : [];
  return videos.length >= MIN_VIDEOS ? [{ name: 'VideoViral', data: videos }] : [];
}
