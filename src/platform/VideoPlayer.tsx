import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';

export interface VideoPlayerHandle {
  seek(seconds: number): void;
}

export interface VideoPlayerProps {
  ref?: Ref<VideoPlayerHandle>;
  uri: string;
  paused: boolean;
  muted: boolean;
  testID?: string;
  onLoadStart?(): void;
  onLoad?(duration: number): void;
  /** Only while it plays. */
  onProgress?(seconds: number): void;
  onBuffer?(isBuffering: boolean): void;
  onError?(): void;
}

const PROGRESS_INTERVAL_SECONDS = 0.25;

/** Covers its parent with a looping stream, without controls. It sounds despite the silent switch. */
export function VideoPlayer({ ref, uri, paused, muted, testID, ...events }: VideoPlayerProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.loop = true;
    // On iOS even a muted video would stop the customer's music.
    created.audioMixingMode = 'auto';
    created.allowsExternalPlayback = false;
    created.timeUpdateEventInterval = PROGRESS_INTERVAL_SECONDS;
  });

  const reportLoadStart = useEffectEvent(() => events.onLoadStart?.());
  useEffect(() => void reportLoadStart(), [player]);
  useEffect(() => {
    player.muted = muted;
    if (paused) player.pause();
    else player.play();
  }, [player, paused, muted]);

  useEventListener(player, 'sourceLoad', ({ duration }) => events.onLoad?.(duration));
  useEventListener(
    player,
    'timeUpdate',
    ({ currentTime }) => player.playing && events.onProgress?.(currentTime),
  );
  useEventListener(player, 'statusChange', ({ status }) => {
    events.onBuffer?.(status === 'loading');
    if (status === 'error') events.onError?.();
  });

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      player.currentTime = seconds;
    },
  }));

  return (
    <VideoView
      testID={testID}
      player={player}
      nativeControls={false}
      contentFit="cover"
      // Android's surface views ignore their bounds when several covering videos lie side by side.
      surfaceType="textureView"
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
    />
  );
}
