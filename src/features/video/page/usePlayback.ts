/*
 * Connects the playback reducer to a real player. Player callbacks and slider gestures are
 * dispatched as events, and the new state returns to the player as its paused flag. Positions take
 * a second path: a seek goes straight to the player through a ref, at a limited rate, while the
 * reducer only records the time for the label.
 */
import { useEffect, useReducer, useRef } from 'react';
import { useIsInFront } from '@/components/hooks/useIsInFront';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useThrottle } from '@/components/hooks/useThrottle';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import type { VideoPlayerHandle } from '@/platform/VideoPlayer';
import { INITIAL_PLAYBACK, playbackAfter } from './playback';

const SEEK_INTERVAL_MS = 200;

/** Moves the player at once for the first call of a burst, and then once in each interval. */
function useThrottledSeek() {
  const player = useRef<VideoPlayerHandle>(null);
  // Starting at 0 puts the last move far in the past, so the first seek is never held back.
  const movedAt = useRef(0);

  function move(time: number) {
    movedAt.current = Date.now();
    player.current?.seek(time);
  }
  const moveLater = useThrottle(move, SEEK_INTERVAL_MS);

  // A call 50 ms after the last move goes to the throttle; one 250 ms after it moves the player at
  // once. The cancel comes first so that an older, waiting time cannot pull the player back
  // afterwards.
  function seek(time: number) {
    if (Date.now() - movedAt.current < SEEK_INTERVAL_MS) return moveLater(time);
    moveLater.cancel();
    move(time);
  }
  return { player, seek };
}

/** `onView` runs at the first progress after each gain of focus. */
export function usePlayback(isFocus: boolean, onView: () => void) {
  const [state, dispatch] = useReducer(playbackAfter, INITIAL_PLAYBACK);
  const { player, seek } = useThrottledSeek();
  const isInFront = useIsInFront();

  // Armed by a gain of focus and disarmed by the first progress, so later progress and further
  // loops report no second view. A ref is enough, since nothing drawn depends on it.
  const isViewReportArmed = useRef(false);
  useEffect(() => {
    isViewReportArmed.current = isFocus;
  }, [isFocus]);

  const retry = () => dispatch({ type: 'retry' });
  useOnReturn(isFocus && state.isError ? retry : undefined);
  // A video that failed gets a new try when the feed comes back to its page.
  useOnChange(isFocus, () => isFocus && state.isError && retry());

  return {
    state,
    // On a failed video there is nothing to pause, so the same tap loads it again.
    togglePause: () => dispatch({ type: state.isError ? 'retry' : 'tap' }),
    playerProps: {
      ref: player,
      paused: state.isPaused || !(isFocus && isInFront),
      onLoadStart: () => dispatch({ type: 'loadStart' }),
      onLoad: (duration: number) => dispatch({ type: 'load', duration }),
      onBuffer: (isBuffering: boolean) => dispatch({ type: 'buffer', isBuffering }),
      onError: () => dispatch({ type: 'error' }),
      onProgress(time: number) {
        if (isViewReportArmed.current) onView();
        isViewReportArmed.current = false;
        dispatch({ type: 'progress', time });
      },
    },
    seekProps: {
      onSlidingStart: () => dispatch({ type: 'seekStart' }),
      onValueChange(time: number) {
        dispatch({ type: 'seekMove', time });
        // The touch itself moves only the label; the player follows from the first drag on.
        if (state.isSeeking) seek(time);
      },
      // A touch without a drag reaches the player only through this seek.
      onSlidingComplete(time: number) {
        dispatch({ type: 'seekEnd', time });
        seek(time);
      },
    },
  };
}
