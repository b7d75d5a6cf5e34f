import { formatTime } from '@/i18n/clock';
/** Times are in seconds. */
export interface VideoPlaybackState {
  isLoading: boolean;
  /** The customer's choice. The player also rests while its page is out of view. */
  isPaused: boolean;
  currentTime: number;
  duration: number;
  isBuffering: boolean;
  isError: boolean;
  isSeeking: boolean;
  /** `isPaused` when the current seek began. */
  isOriginallyPaused: boolean;
  /** How often the stream has been asked for again. */
  retries: number;
}

export type PlaybackEvent =
  | { type: 'loadStart' | 'error' | 'retry' | 'tap' | 'seekStart' }
  | { type: 'load'; duration: number }
  | { type: 'buffer'; isBuffering: boolean }
  | { type: 'progress' | 'seekMove' | 'seekEnd'; time: number };

export const INITIAL_PLAYBACK: VideoPlaybackState = {
  isLoading: true,
  isPaused: false,
  currentTime: 0,
  duration: 0,
  isBuffering: false,
  isError: false,
  isSeeking: false,
  isOriginallyPaused: false,
  retries: 0,
};

export function playbackAfter(state: VideoPlaybackState, event: PlaybackEvent): VideoPlaybackState {
  switch (event.type) {
    case 'loadStart':
      return { ...state, currentTime: 0, duration: 0, isLoading: true };
    case 'load':
      return { ...state, duration: event.duration, isLoading: false };
    case 'buffer':
      return { ...state, isBuffering: event.isBuffering };
    case 'progress':
      // Each restart of the loop may report 0, at which the poster would flash up.
      if (state.isSeeking || event.time === 0) return state;
      return { ...state, currentTime: event.time, isLoading: false };
    case 'error':
      return { ...state, isLoading: false, isError: true };
    case 'retry':
      return { ...INITIAL_PLAYBACK, retries: state.retries + 1 };
    case 'tap':
      return { ...state, isPaused: !state.isPaused };
    case 'seekStart':
      return { ...state, isSeeking: true, isPaused: true, isOriginallyPaused: state.isPaused };
    case 'seekMove':
      return { ...state, currentTime: event.time };
    case 'seekEnd': {
      const isAtEnd = state.duration > 0 && event.time === state.duration;
      return {
        ...state,
        currentTime: event.time,
        isSeeking: false,
        isPaused: isAtEnd || state.isOriginallyPaused,
      };
    }
  }
}

export const timeLabel = ({ currentTime, duration }: VideoPlaybackState) =>
  `${formatTime(currentTime || 0)} / ${formatTime(duration || 0)}`;
