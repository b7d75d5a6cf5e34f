/*
 * Plays a looping stream in a `video` element and passes its media events on to the caller. An
 * effect, not the tag's attributes, starts, pauses and mutes it, because the browser may refuse to
 * play and then needs a second try.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { VideoPlayerProps } from './VideoPlayer';

export function VideoPlayer({ ref, uri, paused, muted, testID, ...events }: VideoPlayerProps) {
  const element = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    const video = element.current;
    if (!video) return;
    // The tag itself is always drawn muted, so sound comes only from this line.
    video.muted = muted;
    if (paused) return video.pause();
    // A pause or a new source that interrupts the start also rejects this promise, and that needs
    // no answer.
    video.play().catch((error: DOMException) => {
      // Before the first touch a browser plays only without sound. Other failures arrive as error events.
      if (error.name !== 'NotAllowedError') return;
      // Lasts until the effect runs again, so the next change of `uri`, `paused` or `muted` tries
      // with the caller's setting once more.
      video.muted = true;
      video.play().catch(() => {});
    });
  }, [uri, paused, muted]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (element.current) element.current.currentTime = seconds;
    },
  }));

  return (
    <video
      ref={element}
      data-testid={testID}
      src={uri}
      muted
      loop
      playsInline
      onLoadStart={() => events.onLoadStart?.()}
      onLoadedMetadata={({ currentTarget }) => events.onLoad?.(currentTarget.duration)}
      onTimeUpdate={({ currentTarget }) =>
        !currentTarget.paused && events.onProgress?.(currentTarget.currentTime)
      }
      onWaiting={() => events.onBuffer?.(true)}
      onCanPlay={() => events.onBuffer?.(false)}
      onError={() => {
        // No `canplay` follows a failure, so the caller would go on showing that it buffers.
        events.onBuffer?.(false);
        events.onError?.();
      }}
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        pointerEvents: 'none',
      }}
    />
  );
}
