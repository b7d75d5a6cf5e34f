import { settings } from '@/config/settings';

/** What one player hands to the next. */
export interface VideoPlaybackState {
  videoId: string;
  isPlay?: boolean;
  isMuted?: boolean;
  /** The position, in seconds. */
  seekTo?: number;
  isVideoAvailable?: boolean;
  /** The video has ended. */
  isReplay?: boolean;
}

export const videoPictureUrl = (videoId: string, file: 'default.jpg' | 'hqdefault.jpg') =>
  `${settings.video.pictureUrl}/vi/${encodeURIComponent(videoId)}/${file}`;
