/*
 * Holds the playback state of one player and keeps its web page in step. Presses and page messages
 * change `playback`; an effect turns its play and sound flags into commands, while `seek` sends
 * positions directly. Commands wait for the page's `playerReady`, and what changed before then is
 * sent as the state at that moment. While the view is active, changes of `playback` also go to
 * `onUpdateState`, through which another player can carry on from the same position.
 */
import { useEffect, useId, useRef, useState } from 'react';
import { useDebounce } from '@/components/hooks/useDebounce';
import { useInterval } from '@/components/hooks/useInterval';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import type { WebViewHandle } from '@/platform/WebView.types';
import { PLAYER_STATE_ENDED, PlayerCommands, readPlayerMessage } from './playerPage';
import type { VideoPlaybackState } from './videoRules';

export interface VideoOptions {
  /** Taken up when the view becomes active or its page ready; not followed in between. */
  data: VideoPlaybackState;
  isSimpleMode?: boolean;
  /**
   * Counts as true when left out. Turning it false pauses the player and ends its reports.
   */
  isViewActive?: boolean;
  /**
   * Called on each polled change of position too, so several times a second during play.
   */
  onUpdateState?: (state: VideoPlaybackState) => void;
  onFullscreenClickListener?: () => void;
}

const POLL_MS = 125;
const CONTROLS_MS = 3000;
const REPLAY_FROM = 0.1;
/**
 * The base that handed-over data is laid on: a field left out there falls back to the value here.
 */
const AT_REST = { isPlay: false, isMuted: true, seekTo: 0, isVideoAvailable: true, isReplay: false };

export function useVideoView({
  data,
  isSimpleMode = false,
  isViewActive = true,
  onUpdateState,
  onFullscreenClickListener,
}: VideoOptions) {
  const page = useRef<WebViewHandle>(null);
  const controlId = useId();
  const [playback, setPlayback] = useState(AT_REST);
  const [isReady, setIsReady] = useState(false);
  const [duration, setDuration] = useState(0);
  const [hasStarted, setHasStarted] = useState(false);
  const [areControlsShown, setAreControlsShown] = useState(true);
  // A ref, because `report` must see a change at once and not at the next render.
  const isReporting = useRef(false);
  const playedBeforeSeeking = useRef(false);
  const { isPlay, isMuted, isVideoAvailable } = playback;

  const run = (script: string) => page.current?.injectJavaScript(script);
  // Merges into the latest state, so several calls in a row, as in `takeUpData`, all take effect.
  const change = (changes: Partial<typeof AT_REST>) => setPlayback((before) => ({ ...before, ...changes }));
  const pause = () => change({ isPlay: false });
  // Starting in the full view also turns the sound on, even after it was muted. Simple mode leaves
  // the sound as it is.
  const play = () => change({ isPlay: true, isReplay: false, ...(!isSimpleMode && { isMuted: false }) });
  const askTime = () => isVideoAvailable && run(PlayerCommands.askTime);

  // For jumps only. A polled position goes through `change` alone, or each poll would send the
  // player back to where it just was.
  function seek(seekTo: number) {
    change({ seekTo });
    run(PlayerCommands.seek(seekTo));
  }

  // `play` comes last because it overrides the flags set before it. In the full view `{ seekTo: 4
  // }` ends as position 4, playing, with sound; a missing `isPlay` counts as true.
  function takeUpData() {
    const { videoId, ...handedOver } = data;
    change({ ...AT_REST, ...handedOver });
    seek(data.seekTo ?? 0);
    if (data.isPlay ?? true) play();
  }

  function report(state: typeof AT_REST) {
    if (isReporting.current) onUpdateState?.({ videoId: data.videoId, ...state });
  }
  useOnChange(playback, report);

  // The pause is an inactive player's last word: the other player may own the shared state by now.
  const setActive = useLatestCallback((isActive: boolean) => {
    if (isActive) takeUpData();
    else if (isPlay) {
      pause();
      // Reported by hand: the pause reaches `useOnChange` only after reporting is off. `playback`
      // is still the state before the pause, hence the explicit false.
      report({ ...playback, isPlay: false });
    }
    // Must stay last, or the report above would be dropped.
    isReporting.current = isActive;
  });
  useEffect(() => setActive(isViewActive), [setActive, isViewActive]);

  const hideControlsSoon = useDebounce(() => setAreControlsShown(false), CONTROLS_MS);
  function showControls() {
    setAreControlsShown(true);
    // Controls hide by themselves only over a playing full view. Otherwise the timer is cancelled,
    // so a countdown begun during play cannot hide them after a pause.
    if (isPlay && !isSimpleMode) hideControlsSoon();
    else hideControlsSoon.cancel();
  }

  const commandPlayer = useLatestCallback((plays: boolean, isSilent: boolean) => {
    showControls();
    // Never set back, so the cover does not return after the first start.
    if (plays) setHasStarted(true);
    askTime();
    run(plays ? PlayerCommands.play : PlayerCommands.pause);
    run(isSilent ? PlayerCommands.mute : PlayerCommands.unmute);
  });
  // Play and sound are sent together, whichever of them changed.
  useEffect(() => {
    if (isReady) commandPlayer(isPlay, isMuted);
  }, [commandPlayer, isReady, isPlay, isMuted]);
  useInterval(askTime, isReady && isPlay && isVideoAvailable ? POLL_MS : null);

  const onMessage = useLatestCallback((text: string) => {
    const { eventType, value } = readPlayerMessage(text);
    if (eventType === 'playerReady') {
      // An inactive player keeps its resting state, so becoming ready sends it a pause and a mute.
      if (isViewActive) takeUpData();
      run(PlayerCommands.askDuration);
      setIsReady(true);
    } else if (eventType === 'playerStateChange' && value === PLAYER_STATE_ENDED) {
      // The pause command follows from the effect, after the seek below has been sent.
      change({ isPlay: false, isReplay: true });
      seek(REPLAY_FROM);
    } else if (eventType === 'getCurrentTime' && value !== undefined) {
      change({ seekTo: value });
    } else if (eventType === 'getDuration' && value !== undefined) {
      setDuration(value);
      // A length of 0 marks the video as unavailable, which hides cover and controls and stops the
      // polling.
      change({ isVideoAvailable: value !== 0 });
    }
  });

  function pressVideo() {
    // A tap in the full view only brings the controls back; in simple mode it starts a resting
    // video and hands a playing one over.
    if (!isSimpleMode) return showControls();
    if (!isPlay) return play();
    // The full player carries on from the last report, so this pause is not reported.
    isReporting.current = false;
    onFullscreenClickListener?.();
    pause();
  }

  return {
    page,
    controlId,
    playback,
    duration,
    isReady,
    isCoverShown: !hasStarted && isVideoAvailable,
    areControlsShown: areControlsShown && isVideoAvailable,
    onMessage,
    pressVideo,
    togglePlay: isPlay ? pause : play,
    toggleSound: () => change({ isMuted: !isMuted }),
    // The pause also stops the polling, which would pull the thumb away from the finger.
    beginSeeking() {
      playedBeforeSeeking.current = isPlay;
      pause();
    },
    // The page gets the position only now, and play resumes only if the drag interrupted it.
    endSeeking(seconds: number) {
      seek(seconds);
      if (playedBeforeSeeking.current) play();
    },
  };
}
